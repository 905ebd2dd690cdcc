/*
 * Keeps a store's bookmark flag in step in the query cache. The star and a coupon download both
 * end in `show`, which changes the flag only if the wanted value differs from the cached one.
 */
import { requestMyTerms } from "@/api";
import { offerReminder, wantsReminder } from "@/components";
import { storeBookmarkNotifier, useStoreBookmark } from "@/hooks";
import { changed, type StoreSpot } from "@/models";
import { useScreenRoute } from "@/navigation";
import { queryClient, storeQuery } from "@/query";

/** Who likes a store may want to hear of it. */
const remindOfNotifications = async () => {
  if (!wantsReminder("STORE")) return;
  const { rows } = await requestMyTerms();
  // One agreed marketing term is enough. With none, or an empty list, the reminder that includes
  // the terms is offered.
  const isAgreed = rows.some(({ isMarketing, isAgree }) => isMarketing && isAgree);
  offerReminder(isAgreed ? "STORE" : "STORE_WITH_TERMS");
};

/** The star of a store. The screen that led to the store's page follows it. */
export const useBookmark = (spot: StoreSpot, isScreen: boolean) => {
  const { params } = useScreenRoute<"StoreSpot">();
  const { key } = storeQuery(spot.id);

  // Given the cached flag, `choose` returns the wanted one. From false, both callers below get
  // true and it is written; from true, `() => true` changes nothing and returns early.
  const show = (choose: (isBookmarked: boolean) => boolean) => {
    // Read at the time of the call, since `spot` is only as fresh as the render that made this
    // callback.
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
      // `spot` still has the flag from before the press, so false means that the user is adding
      // the bookmark. A failure to fetch the terms is dropped: it must not disturb the toggle.
      if (isScreen && !spot.isBookmarked) remindOfNotifications().catch(() => {});
    },
    showBookmarked: () => show(() => true),
  };
};
