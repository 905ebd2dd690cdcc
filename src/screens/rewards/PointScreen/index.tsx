/*
 * Shows the point balance above a paged history that two tabs switch between earned and used
 * points. Both histories are queried side by side, and `shown` picks which query and which row
 * renderer the one list gets. The balance comes from the user store, so it is reread together with
 * the histories when the screen regains focus. The scroll position goes through a shared value to
 * the header.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";

import { lastPage, type PointHistoryRow, requestPointHistories } from "@/api";
import { MainHeader, PagedList, Placeholder, SafeAreaView, TabBar, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { useOnLeave, useReloadOnFocus } from "@/hooks";
import { usePagedQuery } from "@/query";
import { useUserStore } from "@/stores";

import { ListHeader } from "./components/ListHeader";
import { PointHistory } from "./components/PointHistory";

/**
 * The same string is the tab's key, the value of `shown` and the key of the query, and the earned
 * one also decides the sign that is asked for.
 */
const EARNED = "earedPointHistories";
const USED = "usedPointHistories";
const tabs = [
  { key: EARNED, title: strings.EARED_POINT_HISTORIES },
  { key: USED, title: strings.USED_POINT_HISTORIES },
];

const usePointHistories = (key: string) =>
  usePagedQuery({
    key,
    // The answer is spread last, so what it brings wins over `lastPage(page)`, and a field that it
    // leaves out keeps the value from there.
    queryFn: async (page) => ({
      ...lastPage(page),
      ...(await requestPointHistories({ isValuePositive: key === EARNED, page })),
    }),
    retry: false,
  });

const renderEarned = ({ item }: { item: PointHistoryRow }) => <PointHistory history={item} />;
/**
 * Works on a copy, so the row held by the query keeps its `subDescription`.
 */
const renderUsed = ({ item }: { item: PointHistoryRow }) => (
  <PointHistory history={{ ...item, subDescription: undefined }} />
);

/** The user's points, what they buy, and where they came from and went. */
export default function PointScreen() {
  const totalPoint = useUserStore((state) => state.user?.totalPoint);
  const [shown, setShown] = useState(EARNED);
  const scrollOffset = useSharedValue(0);
  const paddingBottom = useBottomSpace();
  const earned = usePointHistories(EARNED);
  const used = usePointHistories(USED);
  const isEarned = shown === EARNED;

  const { refetchUser } = useUserStore.getState();
  useReloadOnFocus((options) => Promise.all([refetchUser(), earned.refetch(options), used.refetch(options)]));
  // Leaving puts the first tab back, so a return starts with the earned points.
  useOnLeave(() => setShown(EARNED));

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="bottom">
      <MainHeader title={strings.POINT} scrollOffset={scrollOffset} />
      <PagedList
        query={isEarned ? earned : used}
        renderItem={isEarned ? renderEarned : renderUsed}
        onRefresh={() => Promise.all([refetchUser(), (isEarned ? used : earned).refetch()])}
        onScroll={({ nativeEvent }) => scrollOffset.set(nativeEvent.contentOffset.y)}
        scrollEventThrottle={16}
        ListHeaderComponent={
          <View style={styles.header}>
            <ListHeader totalPoint={totalPoint} />
            <TabBar tabs={tabs} index={isEarned ? 0 : 1} onSelect={setShown} tabHeight={44} />
          </View>
        }
        empty={
          <Placeholder prefix={isEarned ? strings.HISTORIES : strings.USED_POINT_HISTORIES} style={styles.empty} />
        }
        contentContainerStyle={{ paddingBottom }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  empty: { paddingVertical: 40 },
});
