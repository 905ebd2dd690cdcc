import { useRef } from "react";

import { requestAddBookmarkStoreSpot, requestRemoveBookmarkStoreSpot } from "@/api";
import { useEvent } from "@/platform/useEvent";
import { tellFailure, useSnackBarStore } from "@/stores";

type BookmarkedStore = { id: number; name: string; isBookmarked: boolean };

/** Sets or takes back a store's bookmark. `flip` changes the star on show: at once, and back when the service refuses. */
export const useStoreBookmark = (flip: (storeId: number) => void) => {
  /** Quick presses reach the service one after the other, or the first could come last. */
  const lastRequest = useRef<Promise<void>>(Promise.resolve());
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
    flip(id);
    lastRequest.current = lastRequest.current.then(send);
  });
};
