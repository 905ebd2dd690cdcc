/*
 * Shows the inbox page by page and reloads it when the screen gains focus. Rows come through
 * fetchPage into a paged query, and a press on a row goes to openNotification. That press depends
 * on the roulette chances, so a refresh reloads them too when the store holds a user.
 */
import { useFocusEffect } from "@react-navigation/native";

import { pageOf, requestFetchPushAlarms, requestUpdatePushAlarms } from "@/api";
import { PagedList, Placeholder, SafeAreaView, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useEvent } from "@/hooks";
import { queryKeys, readAnew, usePagedQuery } from "@/query";
import { useUserStore } from "@/stores";

import { NotificationItem } from "./components/NotificationItem";
import { useOpenNotification } from "./useOpenNotification";

const PAGE_SIZE = 10;

/**
 * The same page size goes into the request and into pageOf, so the two can't disagree.
 */
const fetchPage = async (page: number) =>
  pageOf(await requestFetchPushAlarms({ page, pageSize: PAGE_SIZE }), page, PAGE_SIZE);

/** Everything that the service has told the user, each entry leading to what it is about. */
export default function NotificationListScreen() {
  const { tellFailure } = useDialog();
  const { openNotification, refetchChances } = useOpenNotification();
  const query = usePagedQuery({
    key: queryKeys.inbox,
    queryFn: fetchPage,
    retry: false,
    // Fire and forget: a rejection is swallowed here and doesn't reach tellFailure.
    onFetched: () => void requestUpdatePushAlarms().catch(() => {}),
    onFailed: tellFailure,
  });

  const refresh = useEvent(() => {
    readAnew(query.refetch);
    if (useUserStore.getState().user) readAnew(refetchChances);
  });
  // The callback needs a stable identity; a new one per render would reload on every render.
  useFocusEffect(refresh);

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges="top">
      <PagedList
        query={query}
        empty={<Placeholder prefix={strings.NOTIFICATION_HISTORIES} />}
        footer={
          <Typography variant="BODY8" color="GRAY6" textAlign="center" my={24}>
            {strings.NOTIFICATION_LIST_DESCRIPTION}
          </Typography>
        }
        renderItem={({ item }) => <NotificationItem notification={item} onPress={() => openNotification(item)} />}
      />
    </SafeAreaView>
  );
}
