import { useEffect } from "react";
import { ActivityIndicator, SectionList, StyleSheet, View } from "react-native";

import { customCheckInEventCategories as events, sendView } from "@/analytics";
import { requestFetchCheckInRewards } from "@/api";
import { LoadFailure, RefreshControl, SafeAreaView, Typography, useBackArrow } from "@/components";
import { colors } from "@/constants";
import { useRefreshControl } from "@/hooks";
import { build, Reward } from "@/models";
import { queryKeys, useServerQuery } from "@/query";

import { CheckInHistoryItem } from "./components/CheckInHistoryItem";
import { CheckInStamps } from "./components/CheckInStamps";
import { DayHeader } from "./components/DayHeader";
import { EmptyHistory } from "./components/EmptyHistory";
import { MissionHeader } from "./components/MissionHeader";
import { SharedSpotPermissionModal } from "./components/SharedSpotPermissionModal";
import { useCheckInHistory } from "./useCheckInHistory";

/** The stamps of the user's check-ins, of which thirty make a neighbourhood spot, and what the check-ins paid. */
export default function CheckInStampScreen() {
  const stamps = useServerQuery({ key: queryKeys.checkInRewards, queryFn: requestFetchCheckInRewards });
  const rewards = build(Reward, stamps.data?.rows ?? []);
  const history = useCheckInHistory();
  const { refreshing, onRefresh } = useRefreshControl(() => Promise.all([history.refetch(), stamps.refetch()]));

  useBackArrow({ event: events.checkinmission_back_btn });
  useEffect(() => void sendView(events.checkinmission), []);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <SectionList
        sections={history.sections}
        keyExtractor={({ id }) => String(id)}
        renderSectionHeader={({ section }) => <DayHeader {...section} />}
        renderItem={({ item, index, section }) => (
          <CheckInHistoryItem activity={item} isLast={index === section.data.length - 1} />
        )}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          <>
            <MissionHeader count={rewards.length} />
            <CheckInStamps rewards={rewards} updatedAt={stamps.dataUpdatedAt} />
            <Typography variant="H5_B" color="GRAY11" accessibilityRole="header" mt={28} mx={20}>
              체크인 기록
            </Typography>
          </>
        }
        ListEmptyComponent={
          history.isPending ? <Loading /> : history.isError ? <LoadFailure onRetry={onRefresh} /> : <EmptyHistory />
        }
        ListFooterComponent={<Footer history={history} />}
        onEndReached={history.loadMore}
        onEndReachedThreshold={0.8}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <SharedSpotPermissionModal />
    </SafeAreaView>
  );
}

const Loading = () => <ActivityIndicator color={colors.MAIN5} style={styles.loading} />;

const Footer = ({ history }: { history: ReturnType<typeof useCheckInHistory> }) => {
  const { isFetching, isPending, hasNextPage, sections } = history;
  if (isFetching && !isPending) return <Loading />;
  if (!sections.length || hasNextPage) return null;
  return (
    <View style={styles.end}>
      <Typography variant="BODY8" color="GRAY6" textAlign="center">
        체크인 기록은 90일 동안 보관됩니다
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { paddingBottom: 40 },
  loading: { marginVertical: 40 },
  end: { marginTop: 32 },
});
