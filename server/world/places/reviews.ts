import type { MediaRow } from "@/api/media";
import type { StoreReviewRow } from "@/models";

import type { World } from "..";
import { customerRecord } from "./sharedSpots";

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

export const reviewRow = (world: World, review: StoreReview): StoreReviewRow => {
  const store = world.places.stores.get(review.storeId);
  return {
    id: review.id,
    createdAt: review.createdAt,
    description: review.description,
    customer: customerRecord(world, review.customerId),
    comment: review.comment,
    commentedAt: review.commentedAt,
    storeReviewMedias: review.medias.map((media) => ({ id: media.id, media })),
    store: store && {
      id: store.id,
      name: store.name,
      deletedAt: store.deletedAt,
      operationalStatus: store.operationalStatus,
    },
  };
};
