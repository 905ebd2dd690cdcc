import { requestAddBookmarkStoreSpot, requestRemoveBookmarkStoreSpot } from "@/api";
import { useEvent } from "@/platform/useEvent";
import type { ServerKey } from "@/query";
import { useSnackBarStore } from "@/stores";

import { useDialog } from "./useDialog";
import { useEagerChange } from "./useEagerChange";

type BookmarkedStore = { id: number; name: string; isBookmarked: boolean };

/**
 * Sets or takes back a store's bookmark. `flip` changes the star on show, which stands in the entry of `key`: at once,
 * and back when the service refuses.
 */
export const useStoreBookmark = (key: ServerKey, flip: (storeId: number) => void) => {
  const change = useEagerChange();
  const { tellFailure } = useDialog();
  return useEvent(({ id, name, isBookmarked }: BookmarkedStore) => {
    const send = async () => {
      try {
        await (isBookmarked ? requestRemoveBookmarkStoreSpot : requestAddBookmarkStoreSpot)(id);
        const label = isBookmarked ? `${name} 매장 스팟의 즐겨찾기를 해제했어요` : `${name} 매장 스팟을 즐겨찾기했어요`;
        useSnackBarStore.getState().show({ label, position: "top" });
      } catch (failure) {
        flip(id);
        tellFailure(failure);
      }
    };
    change({ key, show: () => flip(id), send });
  });
};
