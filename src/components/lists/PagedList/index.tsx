import { BottomSheetFlatList } from "@gorhom/bottom-sheet";
import { type ReactElement, type Ref, use } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";

import { InsideSheetContext } from "../../sheets/insideSheet";
import { ListRow } from "../ListRow";
import { type PagedListState, usePagedList } from "./usePagedList";

export { DayHeader, DayList, toDaySections } from "./DayList";

type Props<Row> = PagedListState<Row> &
  Omit<
    FlatListProps<Row>,
    "data" | "renderItem" | "refreshControl" | "onRefresh" | `List${"Empty" | "Footer"}Component`
  > & {
    ref?: Ref<FlatList<Row>>;
    renderItem: (entry: { item: Row; index: number }) => ReactElement | null;
  };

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
      renderItem={({ item, index }) => <ListRow item={item} index={index} render={renderItem} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[contentContainerStyle, !rows.length && styles.whole]}
      {...state}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ whole: { flexGrow: 1 } });
