import { DAY, now } from "../clock";
import type { World } from ".";
import type { Customer } from "./customers";

/** What a customer holds: a turn of the roulette, a golden chance, or a ticket for a new shared spot. */
export type Reward = {
  id: number;
  customerId: number;
  rewardType: "SINGLE" | "GOLDEN" | "CHECK_IN_STAMP";
  rewardStatus: "READY" | "USED";
  /** The activity that earned it. */
  spotActivityId: number | null;
  createdAt: string;
  expiredAt: string;
};

/** Stamps, chances, badges, coupons, puzzles and campaigns. */
export class Rewards {
  readonly all: Reward[] = [];

  /** What the customer may still use, the oldest first. */
  ready(customer: Customer, rewardType: Reward["rewardType"]): Reward[] {
    return this.all.filter(
      (reward) =>
        reward.customerId === customer.id &&
        reward.rewardType === rewardType &&
        reward.rewardStatus === "READY" &&
        new Date(reward.expiredAt) > now(),
    );
  }
}

export const giveReward = (
  world: World,
  customer: Customer,
  { type, spotActivityId, at = now() }: { type: Reward["rewardType"]; spotActivityId?: number; at?: Date },
): Reward => {
  const reward: Reward = {
    id: world.newId(),
    customerId: customer.id,
    rewardType: type,
    rewardStatus: "READY",
    spotActivityId: spotActivityId ?? null,
    createdAt: at.toISOString(),
    expiredAt: new Date(at.getTime() + 90 * DAY).toISOString(),
  };
  world.rewards.all.push(reward);
  return reward;
};
