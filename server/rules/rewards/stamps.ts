/*
 * Records a check-in as a stamp, moves the customer's badges forward and turns every full count of
 * stamps into a ticket. The new-spot test reads the stamps before the new one is pushed, the
 * ticket test counts them afterwards, so the order of steps matters.
 */
import { now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import type { CheckIn } from "../../world/rewards/stamps";
import { advanceBadge } from "./badges";
import { giveReward } from "./held";

const STAMPS_FOR_A_TICKET = 30;

const titleOf = ({ personalSpot, store }: CheckIn) => {
  if (personalSpot) return "내 스팟 체크인";
  return store ? "매장 스팟 체크인" : "동네 스팟 체크인";
};

/** Every check-in that counts gives a stamp, and every thirtieth a ticket for a new shared spot. */
export const giveStamp = (world: World, customer: Customer, checkIn: CheckIn, at = now()) => {
  const { rewards } = world;
  const { spotGroup } = checkIn;
  // A check-in without a spot group is falsy here and earns no explorer progress. Pushed first,
  // the stamp would match its own group.
  const isNewSpot =
    spotGroup && rewards.stampsOf(customer).every(({ spotActivity }) => spotActivity.spotGroup?.id !== spotGroup.id);
  if (isNewSpot) advanceBadge(world, customer, "spot-explorer");
  advanceBadge(world, customer, "regular-spot");
  rewards.stamps.push({
    id: newId(),
    customerId: customer.id,
    title: titleOf(checkIn),
    createdAt: at.toISOString(),
    store: checkIn.store,
    spotActivity: checkIn,
  });
  // Stamp 30 or 60 brings a ticket, stamp 31 none.
  if (rewards.stampsOf(customer).length % STAMPS_FOR_A_TICKET === 0) {
    giveReward(world, customer, { type: "CHECK_IN_STAMP", at });
  }
};
