import { BottomSheetFlatList } from "@gorhom/bottom-sheet";
import { memo, type ReactElement, type Ref, use } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";

import { InsideSheetContext } from "../../sheets/insideSheet";
import { type PagedListState, usePagedList } from "./usePagedList";

export { DayHeader, DayList, type DaySection, toDaySections } from "./DayList";

type Entry<Row> = { item: Row; index: number };

type Props<Row> = PagedListState<Row> &
  Omit<
    FlatListProps<Row>,
    "data" | "renderItem" | "refreshControl" | "onRefresh" | `List${"Empty" | "Footer"}Component`
  > & {
    ref?: Ref<FlatList<Row>>;
    renderItem: (entry: Entry<Row>) => ReactElement | null;
  };

/** The list draws its cells anew with each step of scrolling; their contents stay as they are. */
const Cell = memo(function Cell({ item, index, render }: Entry<object> & { render: (entry: Entry<never>) => unknown }) {
  return render({ item: item as never, index }) as ReactElement | null;
});

/**
 * The rows of `usePagedQuery`, from the first spinner to the last page; a failure is told as such and can be tried
 * again. Works on a page and in a sheet.
 */
export const PagedList = <Row extends object>({
  query,
  empty,
  onRefresh,
  renderItem,
  footer,
  contentContainerStyle,
  ...props
}: Props<Row>) => {
  const state = usePagedList({ query, empty, footer, onRefresh });
  const List = (use(InsideSheetContext) ? BottomSheetFlatList : FlatList) as typeof FlatList;
  const { rows } = query;
  return (
    <List
      data={rows}
      keyExtractor={(row, index) => ("id" in row ? String(row.id) : String(index))}
      renderItem={({ item, index }) => <Cell item={item} index={index} render={renderItem} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[contentContainerStyle, !rows.length && styles.whole]}
      {...state}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ whole: { flexGrow: 1 } });
