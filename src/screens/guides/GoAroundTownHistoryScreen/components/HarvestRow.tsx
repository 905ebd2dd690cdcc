/*
 * Draws one harvest as a row: the farm's picture with the fruit's icon on it, and beside it what
 * was harvested, the farm's name, its address and the time. A line running down from the picture
 * joins rows of the same day, so the caller has to say whether another row follows. The caller
 * also hands in the wanted fruits, and a match adds a mark beside the count.
 */
import { Image, StyleSheet, View } from "react-native";

import { Icon, Photo, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { getGoodsStrToKorea } from "@/missions/goAroundTown/fruits";
import { getFruitHeadIcon } from "@/models";
import { formatDate } from "@/utils";

import type { Harvest } from "../harvests";

type Props = {
  harvest: Harvest;
  /** The fruits that the walk asks for. */
  wanted?: string[];
  /** Another one of the same day stands below. */
  hasNext: boolean;
};

/** What was harvested at a farm. */
export const HarvestRow = ({ harvest, wanted, hasNext }: Props) => {
  // Harvest guarantees a spotGroup, since harvestsQuery drops the rows without one, so the farm is
  // read without a check.
  const { spotGroup: farm, missionKey: fruit, activityCount, activityEndAt } = harvest;
  const picture = farm.spotGroupMedia?.mediumFullUrl;
  // Parts that are absent or empty are dropped before joining, so with the second region missing,
  // "A", "B" and "C" give "A B C" without a double space.
  const address = [farm.regionDepth1, farm.regionDepth2, farm.regionDepth3, farm.detail].filter(Boolean).join(" ");
  return (
    <View style={styles.row}>
      <View>
        {hasNext && <View style={styles.line} />}
        <Photo source={picture} style={styles.picture} />
        {fruit && <Image source={getFruitHeadIcon(fruit, 60)} style={styles.fruit} />}
      </View>
      <View style={styles.texts}>
        {!!fruit && !!activityCount && (
          <View style={styles.harvest}>
            <Typography variant="H8_M" color="GRAY11">
              {`${getGoodsStrToKorea(fruit)} ${activityCount}${strings.SUFFIX_GAE} ${strings.HARVESTING}`}
            </Typography>
            {wanted?.includes(fruit) && (
              <>
                <Typography variant="BODY7" color="MAIN5">
                  {`${strings.CHAR_DOT} ${strings.MISSION_FRUIT}`}
                </Typography>
                <Icon name="VERIFIED_CIRCLE" size={14} />
              </>
            )}
          </View>
        )}
        <Typography variant="BODY7" color="GRAY10">
          {farm.name}
        </Typography>
        <Typography variant="BODY9" color="GRAY7">
          {address}
        </Typography>
        <Typography variant="BODY9" color="GRAY7">
          {formatDate(activityEndAt, "HH:mm")}
        </Typography>
      </View>
    </View>
  );
};

/**
 * The line starts at 42, the picture's lower edge, and reaches 24 past its box, through the row's
 * bottom padding to the next picture. Left 20 with width 2 puts its middle at 21, half of the
 * picture's 42. Change these sizes together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingHorizontal: 20, paddingBottom: 24 },
  line: { position: "absolute", top: 42, bottom: -24, left: 20, width: 2, backgroundColor: colors.GRAY3 },
  picture: { width: 42, height: 42, borderRadius: 21, backgroundColor: colors.GRAY3 },
  fruit: { position: "absolute", top: 24, left: 26, width: 20, height: 20 },
  texts: { flex: 1, gap: 2 },
  harvest: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
});
