/*
 * Shows the running walk: its progress on top, the harvests by day below, and a button to the map.
 * The state from useGoAroundTown decides first whether there is such a walk for the user, and
 * otherwise a text or a retry takes the whole page. Only with the stats at hand are the harvests
 * asked for and the list drawn.
 */
import { Image, StyleSheet, View } from "react-native";

import { icons } from "@/assets";
import { DayList, LoadingOrFailure, Typography, ViewOnMapButton } from "@/components";
import { BOTTOM_TAB_NAVIGATION_HEIGHT, strings } from "@/constants";
import { useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { usePagedQuery } from "@/query";

import { harvestsQuery } from "../harvests";
import { Empty } from "./Empty";
import { HarvestRow } from "./HarvestRow";
import { Progress } from "./Progress";

type Props = { openGuide: () => void; openMap: () => void };

/** The harvest of the walk that is running, or why there is none. */
export const OngoingPage = ({ openGuide, openMap }: Props) => {
  const { mission, stats, statsFailure, refetchMissionStats, userState, isStateKnown, failure, retry } =
    useGoAroundTown();
  // Hooks have to run on each render, so this stands above the early returns; enabled holds the
  // request back until there are stats.
  const harvests = usePagedQuery({ ...harvestsQuery(mission?.id), enabled: !!stats });

  // Stands before the checks of userState, which tell something only once the state is known.
  if (failure || !isStateKnown) return <LoadingOrFailure failure={failure} onRetry={retry} />;
  if (userState === "NOT_ONGOING") {
    return <Empty text={`${strings.PREPARING_FOR_MISSION_DESCRIPTION}.\n${strings.HOLD_ON_MINUTE_DESCRIPTION}.`} />;
  }
  if (userState === "NOT_IN_PROGRESS") {
    return (
      <Empty
        text={strings.EMPTY_HARVEST_FRUIT_DESCRIPTION}
        action={{ label: strings.ACTION_PARTICIPATE_HARVEST, onPress: openGuide }}
      />
    );
  }
  // The stats can be lacking although the state is known, so they have a failure and a retry of
  // their own.
  if (!stats) return <LoadingOrFailure failure={statsFailure} onRetry={refetchMissionStats} />;

  // Stays undefined when the stats carry no such list, and HarvestRow then marks no fruit as
  // wanted.
  const wanted = stats.goAroundMissionLeftFruits?.map(({ goods }) => goods);
  return (
    <View style={styles.page}>
      <DayList
        query={harvests}
        dateOf={({ activityEndAt }) => activityEndAt}
        ListHeaderComponent={<Progress stats={stats} />}
        empty={
          <View style={styles.noFruit}>
            <Image source={icons.GRAY_FRUITS} style={styles.fruits} />
            <Typography variant="BODY6" color="GRAY7" textAlign="center">
              {strings.EMPTY_HARVEST_FRUIT_TRY_CHECK_IN_DESCRIPTION}
            </Typography>
          </View>
        }
        renderItem={({ item, isLast }) => <HarvestRow harvest={item} wanted={wanted} hasNext={!isLast} />}
        contentContainerStyle={styles.list}
      />
      <ViewOnMapButton label={strings.VIEW_ON_MAP} onPress={openMap} />
    </View>
  );
};

/**
 * The list ends 24 above the height of the bottom tabs, so that its last row can be scrolled clear
 * of them.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  noFruit: { alignItems: "center", gap: 16, paddingVertical: 48, paddingHorizontal: 20 },
  fruits: { width: 112, height: 32 },
  list: { paddingBottom: 24 + BOTTOM_TAB_NAVIGATION_HEIGHT },
});
