/*
 * Turns a store review into the row that the app gets, joined with its author and a short record
 * of its store.
 */
import type { Sent } from "@/api/sent";
import type { StoreReviewRow } from "@/models";

import type { World } from "../../world";
import { mediaEntries } from "../../world/media";
import type { StoreReview } from "../../world/places/reviews";
import { customerRecord } from "../customers";

export const reviewRow = (world: World, review: StoreReview): Sent<StoreReviewRow> => {
  const store = world.places.stores.get(review.storeId);
  // store is undefined if the store can't be found. One that has been deleted is still named,
  // along with its deletedAt.
  return {
    id: review.id,
    createdAt: review.createdAt,
    description: review.description,
    customer: customerRecord(world, review.customerId),
    comment: review.comment,
    commentedAt: review.commentedAt,
    storeReviewMedias: mediaEntries(review.medias),
    store: store && {
      id: store.id,
      name: store.name,
      deletedAt: store.deletedAt,
      operationalStatus: store.operationalStatus,
    },
  };
};
