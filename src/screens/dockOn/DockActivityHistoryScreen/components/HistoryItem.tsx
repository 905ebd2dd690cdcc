/*
 * Draws one activity of the history: the station's picture, what was done with which sort of
 * kickboard, the place and the time it ended. The wording comes from the two label functions,
 * joined with the word for completion. An activity may have no station; the row then cannot be
 * pressed and shows substitute texts for name and address.
 */
import { StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { Icon, Photo, Pressable, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { formatDate } from "@/utils";

import { getStrDeviceStatus, getStrSpotActivityType } from "../labels";

type Props = {
  activity: SpotActivityRow;
  /** Another one of the same day stands below. */
  hasNext: boolean;
};

export const HistoryItem = ({ activity, hasNext }: Props) => {
  const navigation = useScreenNavigation();
  const { spotGroup: station, activityEndAt } = activity;
  // Undefined without a station or without its media, in which case the chevron is left out as
  // well.
  const picture = station?.spotGroupMedia?.mediumFullUrl;
  // Missing parts are dropped before joining, so no double spaces arise: "A", undefined and "C"
  // give "A C". Without a station the result is empty. The address below is joined the same way,
  // so an empty region leaves no blank first line.
  const region = [station?.regionDepth1, station?.regionDepth2, station?.regionDepth3].filter(Boolean).join(" ");
  return (
    <Pressable
      disabled={!station}
      onPress={() => navigation.navigate("MainTab", { screen: "Mission" })}
      style={styles.item}
    >
      <View style={styles.mark}>
        <Photo source={picture} style={styles.picture} />
        {hasNext && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Typography variant="H8_M" color="GRAY11">
          {[getStrDeviceStatus(activity), getStrSpotActivityType(activity.spotActivityType), strings.COMPLETE].join(
            " ",
          )}
        </Typography>
        <Typography variant="BODY7" color="GRAY10" mt={2}>
          {station ? station.name : strings.EMPTY_SPOT_GROUP}
        </Typography>
        <Typography variant="BODY9" color="GRAY7" mt={2}>
          {station ? [region, station.detail].filter(Boolean).join("\n") : strings.CHAR_DASH}
        </Typography>
      </View>
      <Typography variant="BODY9" color="GRAY7">
        {formatDate(activityEndAt, "HH:mm")}
      </Typography>
      {picture && <Icon name="CHEVRON_RIGHT" size={16} color="GRAY6" />}
    </Pressable>
  );
};

/**
 * The line starts at 48, 6 below the 42 high picture, and runs 20 past the end of its column. As
 * the row has 24 of padding there, it stops 4 short of the next row. Changing the picture's height
 * or that padding means changing these numbers too.
 */
const styles = StyleSheet.create({
  item: { flexDirection: "row", gap: 12, paddingBottom: 24 },
  mark: { alignItems: "center" },
  picture: { width: 42, height: 42, borderRadius: 21, backgroundColor: colors.GRAY3 },
  line: { position: "absolute", top: 48, bottom: -20, width: 2, backgroundColor: colors.GRAY3 },
  texts: { flex: 1 },
});
