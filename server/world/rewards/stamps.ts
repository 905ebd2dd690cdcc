import type { RewardRow } from "@/models";
import { Reward } from "@/models/rewards/Reward";

import { now } from "../../clock";
import type { World } from "..";
import type { Customer } from "../customers";
import { grantChance } from "./chances";

const STAMPS_FOR_A_TICKET = 30;

type NamedPlace = { id: number; name: string };

/** Where a stamp was earned: at one of the three kinds of places. */
type CheckIn = { id: number; personalSpot?: NamedPlace; spotGroup?: NamedPlace; store?: NamedPlace };

export type Stamp = { customerId: number; row: RewardRow };

const titleOf = ({ personalSpot, store }: CheckIn) => {
  if (personalSpot) return "내 스팟 체크인";
  return store ? "매장 스팟 체크인" : "동네 스팟 체크인";
};

export const stampsOf = ({ rewards }: World, customer: Customer): RewardRow[] =>
  rewards.stamps.filter(({ customerId }) => customerId === customer.id).map(({ row }) => row);

/** Every check-in that counts gives a stamp, and every thirtieth a ticket for opening a neighbourhood spot. */
export const giveStamp = (world: World, customer: Customer, checkIn: CheckIn, at = now()) => {
  const row: RewardRow = {
    id: world.newId(),
    title: titleOf(checkIn),
    createdAt: at.toISOString(),
    store: checkIn.store ?? null,
    spotActivity: checkIn,
  };
  world.rewards.stamps.push({ customerId: customer.id, row });
  if (stampsOf(world, customer).length % STAMPS_FOR_A_TICKET === 0) {
    grantChance(world, customer, { type: Reward.Type.CHECK_IN_STAMP, at });
  }
};
