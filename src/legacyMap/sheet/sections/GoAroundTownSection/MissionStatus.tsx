/*
 * How the user stands in the running walk around town, as rows of a label and a value. Without a
 * mission or its stats nothing is drawn, and a user who isn't taking part sees only the end date.
 * For one who is, the rows show the fruit of this spot, the progress and the end, with a countdown
 * below on the last day. The end comes from the mission, while the progress and the harvest come
 * from the stats.
 */
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";

import { Progress, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import type { GoAroundTownState } from "@/missions/goAroundTown/useGoAroundTown";
import { getFruitHeadIcon, type MissionDto } from "@/models";
import { formatDate } from "@/utils";

import { Timer } from "./Timer";

type Props = {
  spotGroup: { id: number };
  /** The walk that runs, and how the user has done in it. */
  mission?: MissionDto;
  stats?: MissionDto;
  userState: GoAroundTownState;
};

export const MissionStatus = ({ spotGroup, mission, stats, userState }: Props) => {
  if (!mission || !stats) return null;
  if (userState !== "IN_PROGRESS") return <MissionEndDate mission={mission} />;
  // Stats without progress read as 0/0 with an empty bar.
  const { current, requires, percentage } = stats.goAroundMissionProgress ?? { current: 0, requires: 0, percentage: 0 };
  // More than required also counts as done, and the row then shows the goal itself: 7 of 5 reads
  // 5/5.
  const isAllHarvested = current >= requires;
  return (
    <>
      <View style={styles.facts}>
        <SpotGroupFruit spotGroup={spotGroup} stats={stats} />
        <Fact label={strings.HARVEST_STATE}>
          <Progress percentage={percentage} width={60} thickness={8} bg={colors.GRAY4} />
          <Value>{`${isAllHarvested ? requires : current}/${requires}`}</Value>
        </Fact>
        <MissionEndDate mission={mission} />
      </View>
      {stats.isSameDayOfMissionToDate && <Timer isAllHarvested={isAllHarvested} endTime={mission.missionToDate} />}
    </>
  );
};

/** What a check-in here brings, and whether the user still needs it. */
const SpotGroupFruit = ({ spotGroup, stats }: { spotGroup: { id: number }; stats: MissionDto }) => {
  // The fruit that the mission gives to this spot group; undefined where it lists none, and then
  // the circle stays empty.
  const fruit = stats.missionSpotGroup?.find(({ spotGroupId }) => spotGroupId === spotGroup.id)?.missionKey;
  // Two ways to be done here: the user has harvested at this very spot, or needs no more of its
  // fruit because other spots have filled that count. Either list may be missing, which counts as
  // no match.
  const isHarvested =
    stats.spotGroupIdStats?.some(({ spotGroupId }) => spotGroupId === spotGroup.id) ||
    stats.goAroundMissionLeftFruits?.some(({ goods, leftCount }) => goods === fruit && leftCount < 1);
  return (
    <Fact
      label={strings.FRUIT_OF_SPOT}
      state={
        <View style={[styles.pill, isHarvested && styles.done]}>
          <Typography variant="H12_M" color={isHarvested ? "WHITE" : "GRAY8"}>
            {isHarvested ? strings.COMPLETE_HARVEST : strings.BEFORE_HARVEST}
          </Typography>
        </View>
      }
    >
      <View style={styles.fruit}>{fruit && <Image source={getFruitHeadIcon(fruit)} style={styles.head} />}</View>
      <Value>{`${1 + (stats.boostFruits ?? 0)}${strings.SUFFIX_GAE}`}</Value>
    </Fact>
  );
};

/**
 * Stands alone for a user outside the walk and as the last row for one in it. The time is shown
 * down to the minute, as a mission needn't end at midnight.
 */
const MissionEndDate = ({ mission }: { mission: MissionDto }) => (
  <Fact label={strings.MISSION_END}>
    <Value>{formatDate(mission.missionToDate, "YYYY.MM.DD (dd) HH:mm")}</Value>
  </Fact>
);

/**
 * The label and the optional state keep to the left; the value takes the rest of the row and is
 * pushed to its right end.
 */
const Fact = ({ label, state, children }: { label: string; state?: ReactNode; children: ReactNode }) => (
  <View style={styles.fact}>
    <Typography variant="BODY8" color="GRAY8">
      {label}
    </Typography>
    {state}
    <View style={styles.value}>{children}</View>
  </View>
);

const Value = ({ children }: { children: string }) => (
  <Typography variant="H9_M" color="GRAY11">
    {children}
  </Typography>
);

/**
 * minHeight keeps the rows equally tall, whether they hold plain text, a bar or a picture. The
 * done style comes after pill in its list and so overrides the grey background.
 */
const styles = StyleSheet.create({
  facts: { gap: 8 },
  fact: { flexDirection: "row", alignItems: "center", gap: 6, minHeight: 24 },
  value: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end", gap: 6 },
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: radii.full, backgroundColor: colors.GRAY3 },
  done: { backgroundColor: colors.MAIN5 },
  fruit: { width: 20, height: 20, borderRadius: 10, backgroundColor: colors.GRAY3 },
  head: { width: 20, height: 20 },
});
