import type { Reward } from "@/models/rewards/Reward";

/** A turn of the roulette, a golden chance, or a ticket for a new shared spot. */
export type RewardKind = keyof typeof Reward.Type;

export type HeldReward = {
  id: number;
  customerId: number;
  type: RewardKind;
  createdAt: string;
  /** Nothing ends a ticket. */
  expiredAt: string | null;
  isUsed: boolean;
  /** The activity that earned it. */
  spotActivityId: number | null;
  /** What playing it wins; drawn then unless it is settled before. */
  prize?: number;
};
