import { useRef } from "react";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { requestAddBookmarkSpotGroup, requestRemoveBookmarkSpotGroup } from "@/api";
import type { SharedSpot } from "@/models";
import { queryClient, sharedSpotQuery } from "@/query";
import { tellFailure, useSnackBarStore } from "@/stores";


/** Sets or takes back the bookmark. The star changes at once, and back when the service doesn't take it. */
export const useBookmark = ({ id, name, isBookmarked }: SharedSpot, isScreen: boolean) => {
  /** Quick presses reach the service one after the other, or the first could come last. */
  const lastRequest = useRef<Promise<void>>(Promise.resolve());
  return () => {
    const flip = () => {
      queryClient.setQueryData<SharedSpot>(sharedSpotQuery(id).key, (shown) => shown?.toggleBookmarked());
    };
    const request = isBookmarked ? requestRemoveBookmarkSpotGroup : requestAddBookmarkSpotGroup;
    flip();
    lastRequest.current = lastRequest.current
      .then(() => request(id))
      .catch((failure) => {
        flip();
        tellFailure(failure);
      });

    const label = isBookmarked ? `${name} 동네 스팟의 즐겨찾기를 해제했어요` : `${name} 동네 스팟을 즐겨찾기 했어요`;
    useSnackBarStore.getState().show({ label, position: "top" });
    const key = isScreen ? events.TOWNSPOT_DETAIL_FAV_BTN : events.MAP_TOWNSPOT_DETAIL_FAV_BTN;
    sendClick(key, { label: name });
  };
};
