import { customNotiReminderEventCategories as events, sendView } from "@/analytics";
import { requestMyTerms } from "@/api";
import { storeBookmarkNotifier, useStoreBookmark } from "@/hooks";
import { changed, type StoreSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { queryClient, storeQuery } from "@/query";
import { isPutOff, useNotificationReminderSheetStore, useUserStore } from "@/stores";

const wantsReminder = (): boolean => {
  const { user } = useUserStore.getState();
  if (!user || user.account.storePushReceivable) return false;
  return !isPutOff(user.json?.storeNotificationReminderLatestSawDate, "STORE");
};

/** Who likes a store may want to hear of it. */
const remindOfNotifications = async () => {
  const { rows } = await requestMyTerms();
  const isAgreed = rows.some(({ isMarketing, isAgree }) => isMarketing && isAgree);
  useNotificationReminderSheetStore.getState().setReminderType(isAgreed ? "STORE" : "STORE_WITH_TERMS");
  sendView(isAgreed ? events.PUSHPOPUP_MKT : events.PUSHPOPUP_MKT_TERM);
};

/** The star of a store. The screen that led to the store's page follows it. */
export const useBookmark = (spot: StoreSpot, isScreen: boolean) => {
  const { params } = useScreenRoute<"StoreSpot">();
  const { key } = storeQuery(spot.id);

  const show = (choose: (isBookmarked: boolean) => boolean) => {
    const shown = queryClient.getQueryData<StoreSpot>(storeQuery(spot.id, isScreen ? "page" : "sheet").key);
    if (!shown || choose(shown.isBookmarked) === shown.isBookmarked) return;
    const isBookmarked = !shown.isBookmarked;
    queryClient.setQueriesData<StoreSpot>({ queryKey: key }, (each) => each && changed(each, { isBookmarked }));
    if (isScreen && params.previous)
      storeBookmarkNotifier.notify({ spotId: spot.id, isBookmarked: shown.isBookmarked });
  };
  const toggle = useStoreBookmark(key, () => show((isBookmarked) => !isBookmarked));

  return {
    toggleBookmark: () => {
      toggle(spot);
      if (isScreen && !spot.isBookmarked && wantsReminder()) remindOfNotifications().catch(() => {});
    },
    showBookmarked: () => show(() => true),
  };
};
