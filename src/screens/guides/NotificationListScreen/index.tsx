import { useFocusEffect } from "@react-navigation/native";
import { ActivityIndicator, FlatList, StyleSheet } from "react-native";

import { pageOf, requestFetchPushAlarms, requestUpdatePushAlarms } from "@/api";
import { LoadFailure, Placeholder, SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useEvent } from "@/hooks";
import { usePagedQuery } from "@/query";
import { tellFailure, useUserStore } from "@/stores";

import { NotificationItem } from "./components/NotificationItem";
import { useOpenNotification } from "./useOpenNotification";

const PAGE_SIZE = 10;

const fetchPage = async (page: number) =>
  pageOf(await requestFetchPushAlarms({ page, pageSize: PAGE_SIZE }), page, PAGE_SIZE);

/** Everything that the service has told the user, each entry leading to what it is about. */
export default function NotificationListScreen() {
  const { openNotification, refetchChances } = useOpenNotification();
  const { rows, isPending, isError, loadMore, refetch } = usePagedQuery({
    key: "requestFetchNotificationListScreen",
    queryFn: fetchPage,
    retry: false,
    onFetched: () => void requestUpdatePushAlarms().catch(() => {}),
    onFailed: tellFailure,
  });

  const refresh = useEvent(() => {
    void refetch({ cancelRefetch: false });
    if (useUserStore.getState().user) void refetchChances({ cancelRefetch: false });
  });
  useFocusEffect(refresh);

  if (isPending) {
    return (
      <ActivityIndicator size="large" color={colors.MAIN5} accessibilityLabel="불러오는 중" style={styles.loading} />
    );
  }
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <NotificationItem notification={item} onPress={() => openNotification(item)} />}
        ListEmptyComponent={
          isError ? (
            <LoadFailure onRetry={refetch} style={styles.empty} />
          ) : (
            <Placeholder prefix={strings.NOTIFICATION_HISTORIES} />
          )
        }
        ListFooterComponent={
          <Typography variant="BODY8" color="GRAY6" textAlign="center" my={24}>
            {strings.NOTIFICATION_LIST_DESCRIPTION}
          </Typography>
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        contentContainerStyle={rows.length === 0 && styles.whole}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, backgroundColor: colors.WHITE },
  whole: { flexGrow: 1 },
  empty: { flex: 1, justifyContent: "center" },
});
