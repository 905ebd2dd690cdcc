import { fillRewards, type RewardCrowd } from "../seed/rewards/crowd";
import { isPaidForCheckIns, notePaidCheckIn } from "../rules/customers";
import { advanceBadge } from "../rules/rewards/badges";
import { giveReward } from "../rules/rewards/held";
import { type ControlSteps, customerMeant, type Whom } from "./steps";

export const rewardSteps = {
  /** Today's check-ins that bring points have all been made: the next one brings a stamp alone. */
  "use-up-paid-check-ins": (world, whom: Whom) => {
    const customer = customerMeant(world, whom);
    while (isPaidForCheckIns(customer)) notePaidCheckIn(customer);
  },
  /** Such as `{ type: "SINGLE", prize: 3000 }` for a turn of the roulette that wins 3,000 points. */
  "give-reward": (world, { customer, ...grant }: Whom & Parameters<typeof giveReward>[2]) =>
    giveReward(world, customerMeant(world, { customer }), grant),
  /** `steps` of progress, 1 unless given. */
  "advance-badge": (
    world,
    { customer, key, steps }: Whom & { key: Parameters<typeof advanceBadge>[2]; steps?: number },
  ) => advanceBadge(world, customerMeant(world, { customer }), key, steps),
  /** Adds as many as it says of `histories`, `coupons` and `campaigns`, to measure how the app bears them. */
  "fill-rewards": (world, { customer, ...crowd }: Whom & RewardCrowd) =>
    fillRewards(world, customerMeant(world, { customer }), crowd),
} satisfies ControlSteps;
