/*
 * Adds bulk rows on top of what is already seeded, in three loops that don't depend on each other.
 * Each count is zero unless given, so a caller can fill just one of the lists. The coupon loop
 * hands out coupons the world already knows, so those must be seeded before it runs.
 */
import { ago, endOfDayIn, MINUTE } from "../../clock";
import { earnPoints } from "../../rules/customers";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { picture, type Scene } from "../pictures";

export type RewardCrowd = { histories?: number; coupons?: number; campaigns?: number };

const scenes: Scene[] = ["river", "coffee", "park", "scooter", "bread", "street"];
/**
 * Matches the kinds 0 to 6 of the hand-written campaigns; a new kind there needs a higher number
 * here to turn up in the crowd.
 */
const KINDS = 7;

/** Many more changes of a customer's balance, coupons in the box and campaigns. Every third change spends points. */
export const fillRewards = (
  world: World,
  customer: Customer,
  { histories = 0, coupons = 0, campaigns = 0 }: RewardCrowd,
) => {
  // Runs from the oldest change to the newest: of five, the first is dated five minutes ago and
  // the last one minute ago. The remainder is 0 at indexes 0, 3 and 6, so the run opens with a
  // change of -10.
  for (let index = 0; index < histories; index++) {
    earnPoints(customer, {
      amount: index % 3 ? 10 : -10,
      description: `${index + 1}번째 기록\n동네를 걸었어요`,
      subDescription: "동네 스팟 체크인",
      picture: picture(world, scenes[index % scenes.length], index),
      at: ago((histories - index) * MINUTE),
    });
  }
  const { all: offers, downloaded } = world.places.coupons;
  // Goes round the known coupons again when more are asked for than exist. The last days of use
  // are spread from 1 to 30 days ahead.
  for (let index = 0; index < coupons; index++) {
    downloaded.push({
      id: newId(),
      couponId: offers[index % offers.length].id,
      customerId: customer.id,
      useStartedAt: ago((coupons - index) * MINUTE).toISOString(),
      useEndedAt: endOfDayIn((index % 30) + 1),
      usedAt: index % 2 ? ago(index * MINUTE).toISOString() : null,
    });
  }
  for (let index = 0; index < campaigns; index++) {
    world.rewards.campaigns.all.push({
      campid: newId(),
      name: `${index + 1}번째 미션`,
      sub_type: index % KINDS,
      rewarddesc: "참여하면 적립",
      joindesc: "안내를 따라 참여해 주세요.",
      price: 10,
      ctv: [{ type: 1, url: picture(world, scenes[index % scenes.length], index).largeFullUrl }],
    });
  }
};
