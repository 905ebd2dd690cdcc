import type { MediaRow } from "@/api/media";

/** What a customer wrote about a store, with the owner's reply. */
export type StoreReview = {
  id: number;
  storeId: number;
  customerId: number;
  description: string;
  medias: MediaRow[];
  createdAt: string;
  comment: string | null;
  commentedAt: string | null;
};
