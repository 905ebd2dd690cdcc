import { Hono } from "hono";

import type { MediaRow } from "@/api/media";

import { bodyOf, many, text, whole } from "../body";
import { newestFirst, now } from "../clock";
import {
  answerDone,
  answerPage,
  answerRow,
  answerRows,
  type Call,
  idOf,
  listOf,
  notFound,
  numberOf,
  Refusal,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { downloadCoupon, storeCouponRow } from "../rules/places/coupons";
import { reviewRow } from "../rules/places/reviews";
import { publicStoreRow, storeRow } from "../rules/places/stores";
import { newId } from "../world/ids";
import type { StoreReview } from "../world/places/reviews";
import type { Store } from "../world/places/stores";

const storeMeant = (call: Call): Store => {
  const store = call.get("world").places.stores.get(idOf(call));
  if (!store || store.deletedAt) throw notFound("운영이 중지된 매장이에요.");
  return store;
};

/** The caller's own review that the path names. */
const reviewMeant = (call: Call): StoreReview => {
  const customer = requireCustomer(call);
  const review = call.get("world").places.reviews.find(({ id }) => id === idOf(call));
  if (review?.customerId !== customer.id) throw notFound("없는 리뷰예요.");
  return review;
};

const reviewFields = { description: text, storeReviewMediaIds: many(whole) };

/** The text of a review; with photos it may be empty. */
const textOf = ({ description = "" }: { description?: string }, medias: MediaRow[]) => {
  if (!description.trim() && !medias.length) throw new Refusal(400, "내용을 입력해 주세요.");
  return description;
};

const answerReviews = (call: Call, isMeant: (review: StoreReview) => boolean) => {
  const world = call.get("world");
  const found = world.places.reviews.filter(isMeant).sort(newestFirst);
  if (!found.length) throw notFound();
  return answerPage(call, found, (review) => reviewRow(world, review));
};

export const stores = new Hono<ServiceEnv>()
  .get("/customers/me/store-coupons", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const found = world.places.coupons.ofStore(numberOf(call, "storeId") ?? 0, customer);
    if (!found.length) throw notFound();
    return answerRows(
      call,
      found.map((coupon) => storeCouponRow(world, coupon, customer)),
    );
  })
  .post("/customers/me/coupons/:id", (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const coupon = world.places.coupons.byId(idOf(call));
    if (!coupon) throw notFound("없는 쿠폰이에요.");
    downloadCoupon(world, customer, coupon);
    return answerRow(call, storeCouponRow(world, coupon, customer));
  })
  .get("/customers/me/stores/:id", (call) =>
    answerRow(call, storeRow(call.get("world"), storeMeant(call), requireCustomer(call))),
  )
  .post("/customers/me/stores/:id/store-bookmarks", (call) => {
    storeMeant(call).bookmarkedBy.add(requireCustomer(call).id);
    return answerDone(call);
  })
  .delete("/customers/me/stores/:id/store-bookmarks", (call) => {
    call.get("world").places.stores.get(idOf(call))?.bookmarkedBy.delete(requireCustomer(call).id);
    return answerDone(call);
  })
  .get("/customers/stores/:id/store-reviews", (call) => answerReviews(call, ({ storeId }) => storeId === idOf(call)))
  .post("/customers/stores/:id/store-reviews", async (call) => {
    const world = call.get("world");
    const customer = requireCustomer(call);
    const { id: storeId } = storeMeant(call);
    const body = await bodyOf(call, reviewFields);
    const medias = world.media.rows(body.storeReviewMediaIds);
    world.places.reviews.push({
      id: newId(),
      storeId,
      customerId: customer.id,
      description: textOf(body, medias),
      medias,
      createdAt: now().toISOString(),
      comment: null,
      commentedAt: null,
    });
    return answerDone(call);
  })
  .get("/customers/me/store-reviews", (call) => {
    const { id } = requireCustomer(call);
    return answerReviews(call, ({ customerId }) => customerId === id);
  })
  .put("/customers/me/store-reviews/:id", async (call) => {
    const review = reviewMeant(call);
    const body = await bodyOf(call, reviewFields);
    const medias = body.storeReviewMediaIds ? call.get("world").media.rows(body.storeReviewMediaIds) : review.medias;
    Object.assign(review, { description: textOf(body, medias), medias });
    return answerDone(call);
  })
  .delete("/customers/me/store-reviews/:id", (call) => {
    const { reviews } = call.get("world").places;
    reviews.splice(reviews.indexOf(reviewMeant(call)), 1);
    return answerDone(call);
  })
  .post("/customers/store-reviews/:id/reports", (call) => {
    requireCustomer(call);
    if (!call.get("world").places.reviews.some(({ id }) => id === idOf(call))) throw notFound("없는 리뷰예요.");
    return answerDone(call);
  })
  .post("/customers/store-reports", (call) => {
    requireCustomer(call);
    return answerDone(call);
  })
  .get("/stores", (call) => {
    const world = call.get("world");
    const wanted = new Set(listOf(call, "ids").map(Number));
    const found = [...world.places.stores.values()].filter(({ id, deletedAt }) => wanted.has(id) && !deletedAt);
    return answerRows(
      call,
      found.map((store) => publicStoreRow(world, store)),
    );
  })
  .get("/stores/:id", (call) => answerRow(call, publicStoreRow(call.get("world"), storeMeant(call))));
