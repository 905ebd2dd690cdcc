import type { Sent } from "@/api/sent";
import type { StoreReviewRow } from "@/models";

import type { World } from "../../world";
import type { StoreReview } from "../../world/places/reviews";
import { customerRecord } from "./sharedSpots";

export const reviewRow = (world: World, review: StoreReview): Sent<StoreReviewRow> => {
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
