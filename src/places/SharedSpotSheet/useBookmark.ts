/*
 * Builds the press handler that toggles a shared spot's bookmark. The cached spot is flipped as
 * the eager step, the request follows, and a failure flips the cache again and tells the user. The
 * direction comes from the isBookmarked that was rendered at the press, not from the flipped
 * cache.
 */
import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { requestAddBookmarkSpotGroup, requestRemoveBookmarkSpotGroup } from "@/api";
import { useDialog, useEagerChange } from "@/hooks";
import type { SharedSpot } from "@/models";
import { changeRow, queryClient, queryKeys, sharedSpotQuery } from "@/query";
import { useSnackBarStore } from "@/stores";

/** Sets or takes back the bookmark. The star changes at once, and back when the service doesn't take it. */
export const useBookmark = ({ id, name, isBookmarked }: SharedSpot, isScreen: boolean) => {
  const change = useEagerChange();
  const { tellFailure } = useDialog();
  const { key } = sharedSpotQuery(id);
  const flip = () => {
    // Reaches the cached queries whose key begins with this one; an entry without data stays
    // empty.
    queryClient.setQueriesData<SharedSpot>({ queryKey: key }, (shown) => shown?.toggleBookmarked());
  };
  const send = async () => {
    try {
      await (isBookmarked ? requestRemoveBookmarkSpotGroup : requestAddBookmarkSpotGroup)(id);
      if (isBookmarked) changeRow(queryKeys.favoriteSpots, id, () => undefined);
      const label = isBookmarked ? `${name} 동네 스팟의 즐겨찾기를 해제했어요` : `${name} 동네 스팟을 즐겨찾기 했어요`;
      useSnackBarStore.getState().show({ label, position: "top" });
    } catch (failure) {
      // Flipping is its own inverse, so a second call brings back the earlier star.
      flip();
      tellFailure(failure);
    }
  };

  return () => {
    change({ key, show: flip, send });
    sendClick(isScreen ? events.TOWNSPOT_DETAIL_FAV_BTN : events.MAP_TOWNSPOT_DETAIL_FAV_BTN, { label: name });
  };
};
