/*
 * Heads the page of the running walk with the fruits, a title, a bar, what is left of each fruit,
 * and the period and reward. Everything comes from the stats that the caller has already read, and
 * the parts that these lack are left out or count as zero. A stamp lies over the corner once the
 * service calls the walk a success.
 */
import { Image, StyleSheet, View } from "react-native";

import { icons } from "@/assets";
import { Progress as ProgressBar, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { getGoodsStrToKorea } from "@/missions/goAroundTown/fruits";
import { getFruitHeadIcon, type MissionDto } from "@/models";

import { periodOf } from "../period";

/** How far the running walk is, and what it still asks for. */
export const Progress = ({ stats }: { stats: MissionDto }) => {
  // Stats without progress read as zero, which gives the title for no harvest yet and an empty
  // bar.
  const { current = 0, requires = 0, percentage = 0 } = stats.goAroundMissionProgress ?? {};
  const fruits = stats.goAroundMissionLeftFruits ?? [];
  // The order matters: no harvest is checked first, so the title for success needs at least one
  // fruit as well as the flag.
  const title = () => {
    if (!current) return strings.EMPTY_HARVEST_FRUIT_YET_DESCRIPTION;
    if (stats.isGoAroundMissionSuccess) return strings.HARVESTED_ALL_FRUITS_DESCRIPTION;
    // With 3 of 5 harvested this reads "총 3/5개의 과일을 수확했어요".
    return `총 ${current}/${requires}개의 과일을 수확했어요`;
  };

  return (
    <View style={styles.block}>
      {stats.isGoAroundMissionSuccess && <Image source={icons.MISSION_COMPLETE_STAMP} style={styles.stamp} />}
      <View style={styles.heads}>
        {fruits.map(({ goods }, index) => (
          <Image key={index} source={getFruitHeadIcon(goods, 60)} style={[styles.head, index > 0 && styles.nextHead]} />
        ))}
      </View>
      <Typography variant="H3_B" color="GRAY11" accessibilityRole="header" mt={12} mb={16}>
        {title()}
      </Typography>
      <ProgressBar percentage={percentage} thickness={8} />
      <View style={styles.lines}>
        {fruits.map(({ goods, leftCount }, index) => (
          <View key={index} style={styles.line}>
            <Image source={getFruitHeadIcon(goods)} style={styles.smallHead} />
            <Typography variant="BODY6" color="GRAY10" flex={1}>
              {getGoodsStrToKorea(goods)}
            </Typography>
            <Typography variant="H8_M" color={leftCount > 0 ? "GRAY11" : "MAIN5"}>
              {strings.TEMPLATE_LEFT_COUNT(leftCount)}
            </Typography>
          </View>
        ))}
      </View>
      {stats.missionToDate && <Fact name={strings.DURATION_OF_PROGRESS} value={periodOf(stats)} />}
      {!!stats.missionAdditionalPoint && (
        <Fact name={strings.GO_AROUND_TOWN_REWARD} value={`${stats.missionAdditionalPoint}P`} />
      )}
    </View>
  );
};

/**
 * A name at the left and its value at the right; the value takes the remaining width, so that it
 * lines up with the right edge.
 */
const Fact = ({ name, value }: { name: string; value: string }) => (
  <View style={styles.fact}>
    <Typography variant="BODY7" color="GRAY7">
      {name}
    </Typography>
    <Typography variant="BODY7" color="GRAY10" textAlign="right" flex={1}>
      {value}
    </Typography>
  </View>
);

/**
 * Each head after the first slides 20 under its neighbour's edge, so three heads of 60 take 60 +
 * 40 + 40 = 140. The stamp is positioned absolutely and takes no room from the heads or the title.
 */
const styles = StyleSheet.create({
  block: { padding: 20, paddingBottom: 24, borderBottomWidth: 10, borderBottomColor: colors.GRAY1 },
  stamp: { position: "absolute", top: 16, right: 20, width: 80, height: 80 },
  heads: { flexDirection: "row" },
  head: { width: 60, height: 60 },
  nextHead: { marginLeft: -20 },
  lines: { gap: 12, marginVertical: 20 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  smallHead: { width: 20, height: 20 },
  fact: { flexDirection: "row", gap: 16, paddingTop: 6 },
});
