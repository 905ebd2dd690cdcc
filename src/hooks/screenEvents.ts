import { type DependencyList, useEffect } from "react";

import type { StoreCouponRow } from "@/models";

/** A channel by which an open screen follows what happens on another. */
const screenEventNotifier = <Payload>() => {
  const listeners = new Set<(payload: Payload) => void>();
  return {
    notify: (payload: Payload) => {
      for (const listener of [...listeners]) listener(payload);
    },
    useEventListener: (callback: (payload: Payload) => void, dependencies: DependencyList) =>
      useEffect(() => {
        listeners.add(callback);
        return () => void listeners.delete(callback);
        // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what its callback depends on
      }, dependencies),
  };
};

/** `isBookmarked` is the store's state before the change. */
export const storeBookmarkNotifier = screenEventNotifier<{ spotId: number; isBookmarked: boolean }>();
export const useStoreBookmarkListener = storeBookmarkNotifier.useEventListener;

export const downloadCouponNotifier = screenEventNotifier<{ spotId: number; coupon: StoreCouponRow }>();
export const useDownloadCouponListener = downloadCouponNotifier.useEventListener;
