/*
 * Loads the earned or the spent points page by page and lists them with dividers. The hook and the
 * list are separate, so that the screen can hold both queries and hand each list its own.
 */
import { StyleSheet, View } from "react-native";

import { type PointHistoryRow, requestPointHistoryPage } from "@/api";
import { PagedList, Placeholder, useBottomSpace } from "@/components";
import { colors } from "@/constants";
import { type PagedRows, usePagedQuery } from "@/query";
import { formatAmount } from "@/utils";

import { HistoryRow } from "../../shared/HistoryRow";

/** Points earned, or with `usage` points spent. */
export const usePointHistory = (usage: boolean) =>
  usePagedQuery({
    key: ["/customers/me/point-histories", usage],
    // The request takes the opposite flag, true for earned points, hence the negation.
    queryFn: (page) => requestPointHistoryPage(!usage, page),
    staleTime: 0,
  });

const points = ({ value }: PointHistoryRow) => formatAmount(Math.abs(value), "P");

/**
 * Both renderers live outside the component, so the list gets the same function on every render.
 */
const renderEarned = ({ item }: { item: PointHistoryRow }) => (
  <HistoryRow history={item} amount={`+ ${points(item)}`} amountColor="MAIN5" />
);
const renderUsed = ({ item }: { item: PointHistoryRow }) => (
  <HistoryRow history={item} amount={`- ${points(item)}`} amountColor="RED5" />
);

export const PointHistory = ({ query, usage }: { query: PagedRows<PointHistoryRow>; usage: boolean }) => {
  const paddingBottom = useBottomSpace();
  return (
    <PagedList
      query={query}
      renderItem={usage ? renderUsed : renderEarned}
      ItemSeparatorComponent={Divider}
      empty={<Placeholder replace="내역이 없습니다" />}
      contentContainerStyle={[styles.list, { paddingBottom }]}
    />
  );
};

/**
 * Declared after its use, which works because PointHistory reads it only when it renders.
 */
const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingHorizontal: 20 },
  divider: { height: 1, marginVertical: 16, backgroundColor: colors.GRAY3 },
});
