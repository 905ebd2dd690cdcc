/*
 * Describes the reads of a store and of its coupons as key, fetcher and, for the store, a switch.
 */
import { requestFetchStore, requestFetchStoreCoupons } from "@/api/stores";

import { type PlaceView, queryKeys } from "./keys";

/** A partner store, for whoever shows it. */
export const storeQuery = (id?: number, shownOn?: PlaceView) => ({
  key: [`/customers/me/stores/${id}`, ...(shownOn ? [shownOn] : [])],
  queryFn: () => requestFetchStore(id as number),
  enabled: typeof id === "number",
});

/**
 * Has no `enabled`, so the caller must already know the id.
 */
export const storeCouponsQuery = (storeId: number) => ({
  key: [queryKeys.storeCoupons, storeId],
  queryFn: () => requestFetchStoreCoupons(storeId),
});
