/*
 * Joins two queries in one page: a paged list of past rides, whose first page also supplies the
 * two counts, and the ride or reservation in progress. Both keys contain the activity status from
 * the store, so a change there makes both load anew, with the previous data kept meanwhile. A
 * loading view stands in while either is pending. Refreshing the list also refetches the ongoing
 * query, so the card and the list stay in step.
 */
import { useEffect } from "react";
import { Image, StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendView } from "@/analytics";
import { pageOf, requestFetchPlusActivityHistories, requestFetchPlusOngoingActivity } from "@/api";
import { images } from "@/assets";
import { DayList, Loading, Typography } from "@/components";
import { colors, missionKeyType } from "@/constants";
import { useDialog } from "@/hooks";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { ActivityHistory, build } from "@/models";
import { usePagedQuery, useServerQuery } from "@/query";
import { useDockOnPlusActivityStore } from "@/stores";

import { HistoryItem } from "./HistoryItem";
import { OngoingItem } from "./OngoingItem";

/**
 * Adds the success and failure counts to the page, since they come with the same answer as the
 * rides. The screen reads them off the first page.
 */
const fetchHistoryPage = async (page: number) => {
  const { activityList, successCnt, failCnt } = build(
    ActivityHistory,
    await requestFetchPlusActivityHistories({ page }),
  );
  return { ...pageOf({ rows: activityList }, page), successCnt, failCnt };
};

/** The user's rides: how many went well, the one that runs, and all that are over. */
export default function PlusMissionHistoryScreen() {
  useMissionGuideLink(missionKeyType.DOCK_ON_PLUS, { event: events.MYPAGE_PLUS_LIST_MISSION_BTN });
  useEffect(() => sendView(events.MYPAGE_PLUS_LIST), []);
  const { tellFailure } = useDialog();
  // The watch tells when a reservation has run out, or a ride has ended.
  const progress = useDockOnPlusActivityStore((state) => state.activityStatus);
  const history = usePagedQuery({
    key: ["requestFetchPlusActivityHistories", progress],
    queryFn: fetchHistoryPage,
    keepPrevious: true,
  });
  const ongoing = useServerQuery({
    key: ["requestFetchPlusOngoingActivity", progress],
    // Built with the same model as the history, but here the two onGoing fields are used instead
    // of activityList.
    queryFn: async () => build(ActivityHistory, await requestFetchPlusOngoingActivity()),
    keepPrevious: true,
    onFailed: tellFailure,
  });
  // After a failure there may be no data; the empty object keeps the destructuring from throwing
  // and leaves both fields undefined.
  const { onGoingActivity, onGoingReservation } = ongoing.data ?? {};
  // A ride takes precedence over a reservation. If both are present, running is the ride and
  // !onGoingActivity is false, so the card is labelled as a ride.
  const running = onGoingActivity ?? onGoingReservation;

  // What stands above the list would push it down later.
  if (history.isPending || ongoing.isPending) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      {history.firstPage && (
        <View style={styles.counts}>
          <Count label="성공" value={history.firstPage.successCnt} />
          <View style={styles.line} />
          <Count label="실패" value={history.firstPage.failCnt} />
        </View>
      )}
      {running && <OngoingItem activity={running} isReservation={!onGoingActivity} />}
      <DayList
        query={history}
        dateOf={({ createdAt }) => createdAt?.format()}
        renderItem={({ item }) => <HistoryItem activity={item} />}
        empty={ongoing.data && !running ? <NothingYet /> : <View />}
        onRefresh={ongoing.refetch}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * Uses ?? so that a real zero shows as "0회", while a missing value shows as "-회".
 */
const Count = ({ label, value }: { label: string; value?: number }) => (
  <View style={styles.count} accessible>
    <Typography variant="BODY7" color="GRAY8">
      {label}
    </Typography>
    <Typography variant="H4_B" color="GRAY11">
      {`${value ?? "-"}회`}
    </Typography>
  </View>
);

/**
 * Used for an empty list once the ongoing query has delivered and nothing is running. Without that
 * answer a blank View takes its place, so the page doesn't claim that there are no records.
 */
const NothingYet = () => (
  <View style={styles.empty}>
    <Image source={images.EMPTY_HELMET} style={styles.helmet} resizeMode="contain" />
    <Typography variant="H7_M" color="GRAY8">
      아직 zuva 플러스 기록이 없어요
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY1 },
  counts: { flexDirection: "row", alignItems: "center", paddingVertical: 16, backgroundColor: colors.WHITE },
  count: { flex: 1, alignItems: "center", gap: 2 },
  line: { width: 1, height: 32, backgroundColor: colors.GRAY3 },
  list: { paddingBottom: 40 },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 12 },
  helmet: { width: 100, height: 100 },
});
