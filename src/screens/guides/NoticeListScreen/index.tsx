import { useEffect } from "react";
import { ActivityIndicator, FlatList, StyleSheet, View } from "react-native";

import { requestFetchNoticeList } from "@/api";
import { LoadFailure, Placeholder, SafeAreaView } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { usePagedQuery } from "@/query";
import { useUserRegionStore } from "@/stores";
import { filterDatasByRegion } from "@/utils";

import { NoticeItem } from "./components/NoticeItem";

const Line = () => <View style={styles.line} />;

/** The notices for everyone and those for the user's region. */
export default function NoticeListScreen() {
  const navigation = useScreenNavigation();
  const region = useUserRegionStore((state) => state.region);
  const { data, rows, isPending, isError, hasNextPage, isFetching, loadMore, refetch } = usePagedQuery({
    key: "requestFetchNoticeList",
    queryFn: (page) => requestFetchNoticeList({ pageParam: page, pageSize: 10 }),
    retry: false,
  });
  const notices = filterDatasByRegion(rows, region) ?? [];

  // The list asks for more only when it has grown, which a page for other regions doesn't bring about.
  const hasGrown = !!filterDatasByRegion(data?.pages.at(-1)?.rows, region)?.length;
  const isStuck = !hasGrown && hasNextPage && !isFetching && !isError;
  useEffect(() => {
    if (isStuck) loadMore();
  }, [isStuck, loadMore]);

  if (isPending || (notices.length === 0 && isFetching)) {
    return (
      <ActivityIndicator size="large" color={colors.MAIN5} accessibilityLabel="불러오는 중" style={styles.loading} />
    );
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FlatList
        data={notices}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: { id, title, createdAt } }) => (
          <NoticeItem
            title={title.trim()}
            createdAt={createdAt}
            onPress={() => navigation.navigate("Notice", { id })}
          />
        )}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={isError ? <LoadFailure onRetry={refetch} /> : <Placeholder prefix={strings.NOTICE} />}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={notices.length === 0 && styles.empty}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: colors.WHITE },
  line: { height: 1, backgroundColor: colors.GRAY2 },
  empty: { flexGrow: 1, justifyContent: "center" },
});
