import type { MediaRow } from "@/api/media";

/** The banner with which a store advertises. */
export type StoreAd = { id: number; storeId: number; media: MediaRow };
