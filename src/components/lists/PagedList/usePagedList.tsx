import { type ReactElement, use, useEffect, useEffectEvent, useRef, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";

import { useIsInFront, useRefreshControl } from "@/hooks";
import type { PagedRows } from "@/query";
import { useSnackBarStore } from "@/stores";

import { Button } from "../../primitives/Button";
import { Loading } from "../../primitives/Loading";
import { RefreshControl } from "../../primitives/RefreshControl";
import { Typography } from "../../primitives/Typography";
import { InsideSheetContext } from "../../sheets/insideSheet";
import { LoadFailure } from "../LoadFailure";

export type PagedListState<Row> = {
  query: PagedRows<Row>;
  /** Stands in the list's place when the service has nothing for it. */
  empty: ReactElement;
  /** Comes after the last row. */
  footer?: ReactElement;
  /** What else is read anew when the list is pulled down. */
  onRefresh?: () => Promise<unknown>;
};

/**
 * Brings the next page when the reader is at the end: once nothing else is being read, which a new page would cut
 * off, and until the list has grown, since all rows of a page may have been left out. The toolkit's lists tell of their
 * end when they are scrolled, which can't be done before the rows fill the screen.
 */
const useMorePages = <Row,>({ rows, isFetching, isError, hasNextPage, loadMore }: PagedRows<Row>) => {
  const [reachedCount, setReachedCount] = useState(0);
  const isInFront = useIsInFront();
  const isDue = isInFront && reachedCount === rows.length && hasNextPage && !isFetching && !isError;
  const bringMore = useEffectEvent(loadMore);
  useEffect(() => {
    if (isDue) bringMore();
  }, [isDue]);
  const onEndReached = () => setReachedCount(rows.length);

  const heights = useRef({ list: 0, contents: 0 });
  const measure = (changed: Partial<typeof heights.current>) => {
    const { list, contents } = Object.assign(heights.current, changed);
    if (contents > 0 && contents <= list) onEndReached();
  };
  return {
    onEndReached,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, contents: number) => measure({ contents }),
  };
};

/** What all lists that grow by pages have in common, as the properties of the toolkit's lists. */
export const usePagedList = <Row,>({ query, empty, footer, onRefresh }: PagedListState<Row>) => {
  const { rows, isPending, isError, isFetchNextPageError, hasNextPage, isFetchingNextPage, error } = query;
  const isInSheet = use(InsideSheetContext);
  const ends = useMorePages(query);
  const refreshControl = useRefreshControl(async () => {
    const [answer] = await Promise.all([query.refetch(), onRefresh?.()]);
    if (answer.isError) useSnackBarStore.getState().show({ label: "새로고침하지 못했어요", position: "top" });
  });

  const emptyState = () => {
    if (isError) return <LoadFailure failure={error} onRetry={query.refetch} style={styles.failure} />;
    return isPending || hasNextPage ? <Loading style={styles.loading} /> : empty;
  };
  const end = () => {
    if (!rows.length) return isPending || isError || hasNextPage ? null : footer;
    if (!hasNextPage) return footer;
    if (isError) return <MoreFailure onRetry={isFetchNextPageError ? query.loadMore : query.refetch} />;
    return <View style={styles.more}>{isFetchingNextPage && <Loading size="small" />}</View>;
  };

  return {
    ListEmptyComponent: emptyState(),
    ListFooterComponent: end(),
    ...ends,
    onEndReachedThreshold: 1,
    // In a sheet the same pull takes the sheet down.
    refreshControl: isInSheet ? undefined : <RefreshControl {...refreshControl} />,
  };
};

const MoreFailure = ({ onRetry }: { onRetry: () => unknown }) => (
  <View style={styles.moreFailure}>
    <Typography variant="BODY8" color="GRAY8">
      더 불러오지 못했어요.
    </Typography>
    <Button type="outline-purple" size="H_32" label="다시 시도" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  loading: { paddingVertical: 40 },
  failure: { flexGrow: 1, justifyContent: "center" },
  more: { height: 64, justifyContent: "center" },
  moreFailure: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 12, minHeight: 64 },
});
