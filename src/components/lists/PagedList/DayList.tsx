/*
 * Groups the flat rows of a paged query by day and draws them in a `SectionList`. Paging stays
 * with `usePagedList`, which counts the flat rows and never sees the sections; its result is
 * spread into the list as the empty state, footer, end handlers and pull to refresh. The sections
 * are worked out anew from `query.rows` at each render, so a page that arrives may lengthen a day
 * already on screen as well as add new ones.
 */
import type { ReactElement } from "react";
import { SectionList, type SectionListProps, StyleSheet, View } from "react-native";

import { colors, radii } from "@/constants";
import { formatDate, now } from "@/utils";

import { Typography } from "../../primitives/Typography";
import { ListRow } from "../ListRow";
import { type PagedListState, usePagedList } from "./usePagedList";

type DaySection<Row> = {
  /** The day, as it is shown. */
  date: string;
  data: Row[];
  /**
   * Place among the days, from 0; the first day gets no divider above it.
   */
  index: number;
  /** The section before is of another month. */
  monthChanged: boolean;
};

/** The rows of each day, the days in the order of their first row. */
export const toDaySections = <Row,>(
  rows: readonly Row[],
  dateOf: (row: Row) => string | undefined,
): DaySection<Row>[] => {
  // A `Map` keeps its keys in the order of insertion, which gives the days their order. A later
  // row of an earlier day joins that day's section, even when other days lie between.
  const days = new Map<string, Row[]>();
  for (const row of rows) {
    // A row without a moment counts as today's. The formatted text is the key, so two moments of
    // one day meet in one section.
    const date = formatDate(dateOf(row) ?? now());
    const day = days.get(date);
    if (day) day.push(row);
    else days.set(date, [row]);
  }
  // Takes the middle part of a date such as "2026.12.01", here "12"; it relies on `formatDate`
  // putting dots between year, month and day.
  const monthOf = (date: string) => date.split(".")[1];
  return [...days].map(([date, data], index, all) => ({
    date,
    data,
    index,
    monthChanged: index > 0 && monthOf(date) !== monthOf(all[index - 1][0]),
  }));
};

type Props<Row> = PagedListState<Row> &
  Pick<SectionListProps<Row>, "ListHeaderComponent" | "contentContainerStyle" | "style" | "onScroll"> & {
    /** The moment that tells a row's day. */
    dateOf: (row: Row) => string | undefined;
    /** `isLast` is the last of its day. */
    renderItem: (entry: { item: Row; isLast: boolean }) => ReactElement | null;
  };

/** A `PagedList` whose rows stand below their days, with a word between two months. */
export const DayList = <Row extends { id: number | string }>({
  query,
  empty,
  footer,
  onRefresh,
  dateOf,
  renderItem,
  contentContainerStyle,
  ...props
}: Props<Row>) => {
  // Gets the query with its flat rows, since the hook compares their number with the number at
  // which the end was last reached.
  const state = usePagedList({ query, empty, footer, onRefresh });
  return (
    <SectionList
      sections={toDaySections(query.rows, dateOf)}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => <DayHeader {...(section as DaySection<Row>)} />}
      renderItem={({ item, index, section }) => (
        <ListRow item={item} isLast={index === section.data.length - 1} render={renderItem} />
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[contentContainerStyle, !query.rows.length && styles.whole]}
      {...state}
      {...props}
    />
  );
};

/**
 * From the second day on a line parts the days. Where the month changes, the line is split in two
 * around a pill: "2026.12.01" gives "12월".
 */
export const DayHeader = ({ date, index, monthChanged }: Omit<DaySection<unknown>, "data">) => (
  <View style={styles.header}>
    {index > 0 && (
      <View style={styles.divider}>
        <View style={styles.line} />
        {monthChanged && (
          <>
            <View style={styles.month}>
              <Typography variant="H11_M" color="GRAY8">{`${date.split(".")[1]}월`}</Typography>
            </View>
            <View style={styles.line} />
          </>
        )}
      </View>
    )}
    <Typography variant="H8_M" color="GRAY8" accessibilityRole="header">
      {date}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  header: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 12 },
  divider: { flexDirection: "row", alignItems: "center", marginBottom: 20 },
  line: { flex: 1, height: 1, backgroundColor: colors.GRAY3 },
  month: { paddingVertical: 4, paddingHorizontal: 12, borderRadius: radii.full, backgroundColor: colors.GRAY2 },
});
