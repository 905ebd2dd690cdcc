import { useEffect } from "react";

import { requestFetchAccountSession, requestUpdateAccountSession } from "@/api";
import { useUserQuery } from "@/hooks/useUserQuery";
import { currentAppState, onAppState } from "@/platform/appState";
import { checkPermission } from "@/platform/permissions";
import { getFcmToken, onForegroundMessage, showNotification } from "@/platform/push";
import { useEvent } from "@/platform/useEvent";
import { outdate, queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { notificationChannelInfo } from "./push";

const sendPushToken = async () => {
  if ((await checkPermission("push")) !== "granted") return;
  const pushToken = await getFcmToken();
  if (pushToken) await requestUpdateAccountSession({ pushToken });
};

/** Shows the pushes that arrive while the app is in front, and keeps the service able to reach this phone. */
export const useNotification = () => {
  useUserQuery();
  const userId = useUserStore((state) => state.user?.id);
  const { data: device } = useServerQuery({
    key: ["requestFetchAccountSession", userId],
    queryFn: async () => (await requestFetchAccountSession()).row,
    enabled: userId !== undefined,
    retry: false,
    staleTime: Infinity,
  });

  /** Notifications may just have been allowed in the phone's settings. */
  const returnToFront = useEvent(() => {
    if (userId !== undefined && !device?.pushToken) void sendPushToken().catch(() => {});
  });
  useEffect(() => {
    let last = currentAppState();
    return onAppState((state) => {
      if (last !== "active" && state === "active") returnToFront();
      last = state;
    });
  }, [returnToFront]);

  useEffect(
    () =>
      onForegroundMessage((message) => {
        void showNotification(message, notificationChannelInfo.id).catch(() => {});
        // There is one more in the inbox, too, and it may tell of points.
        void outdate([queryKeys.notifications, queryKeys.inbox]);
        if (useUserStore.getState().user) void useUserStore.getState().refetchUser();
      }),
    [],
  );
};
