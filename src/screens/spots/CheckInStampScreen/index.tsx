import { useEffect } from "react";
import { StyleSheet } from "react-native";

import { customCheckInEventCategories as events, sendView } from "@/analytics";
import { DayList, LoadFailure, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors } from "@/constants";
import { build, Reward } from "@/models";
import { checkInRewardsQuery, useServerQuery } from "@/query";

import { CheckInHistoryItem } from "./components/CheckInHistoryItem";
import { CheckInStamps } from "./components/CheckInStamps";
import { EmptyHistory } from "./components/EmptyHistory";
import { MissionHeader } from "./components/MissionHeader";
import { SharedSpotPermissionModal } from "./components/SharedSpotPermissionModal";
import { useCheckInHistory } from "./useCheckInHistory";

/** The stamps of the user's check-ins, of which thirty make a neighbourhood spot, and what the check-ins paid. */
export default function CheckInStampScreen() {
  const stamps = useServerQuery(checkInRewardsQuery);
  const rewards = build(Reward, stamps.data?.rows ?? []);
  const history = useCheckInHistory();

  useBackArrow({ event: events.checkinmission_back_btn });
  useEffect(() => void sendView(events.checkinmission), []);

  if (stamps.isLoadingError && history.isError && !history.rows.length) {
    const readBoth = () => Promise.all([stamps.refetch(), history.refetch()]);
    return (
      <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
        <LoadFailure failure={stamps.error} onRetry={readBoth} style={styles.failure} />
      </SafeAreaView>
    );
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <DayList
        query={history}
        dateOf={({ activityEndAt }) => activityEndAt}
        renderItem={({ item, isLast }) => <CheckInHistoryItem activity={item} isLast={isLast} />}
        ListHeaderComponent={
          <>
            <MissionHeader count={stamps.data && rewards.length} />
            {stamps.isLoadingError ? (
              <LoadFailure failure={stamps.error} onRetry={stamps.refetch} />
            ) : (
              <CheckInStamps rewards={rewards} updatedAt={stamps.dataUpdatedAt} />
            )}
            <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" mt={28} mx={20}>
              체크인 기록
            </Typography>
          </>
        }
        empty={<EmptyHistory />}
        footer={history.rows.length ? <KeptDays /> : undefined}
        onRefresh={stamps.refetch}
        contentContainerStyle={styles.list}
      />
      <SharedSpotPermissionModal />
    </SafeAreaView>
  );
}

const KeptDays = () => (
  <Typography variant="BODY8" color="GRAY6" textAlign="center" mt={32}>
    체크인 기록은 90일 동안 보관됩니다
  </Typography>
);

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: "center" },
  list: { paddingBottom: 40 },
});
