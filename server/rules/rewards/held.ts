import type { PlayRow } from "@/api/rewards";
import type { RewardRow } from "@/models";

import { endOfDayIn, now } from "../../clock";
import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { newId } from "../../world/ids";
import { notFound, Refusal } from "../../world/refusals";
import type { HeldReward, RewardKind } from "../../world/rewards/held";
import { earnPoints } from "../customers";

const titles: Record<RewardKind, string> = {
  SINGLE: "룰렛 기회",
  GOLDEN: "황금 킥보드 랜덤 포인트",
  CHECK_IN_STAMP: "동네 스팟 개설권",
};

/** Small prizes are the likely ones: each stands here as often as it comes in sixteen draws. */
const prizes = [100, 100, 100, 100, 100, 100, 100, 300, 300, 300, 300, 500, 500, 500, 1000, 3000];

export const heldRewardRow = ({ id, type, createdAt }: HeldReward): RewardRow => ({
  id,
  title: titles[type],
  createdAt,
});

/** A golden chance lasts until the midnight that ends the next day, a roulette for some months, a ticket until it is used. */
const endOf = (type: RewardKind, at: Date): string | null => {
  if (type === "CHECK_IN_STAMP") return null;
  return endOfDayIn(type === "GOLDEN" ? 1 : 90, at);
};

type Grant = { type: RewardKind; spotActivityId?: number; prize?: number; at?: Date };

export const giveReward = (world: World, customer: Customer, grant: Grant): HeldReward => {
  const at = grant.at ?? now();
  const reward: HeldReward = {
    id: newId(),
    customerId: customer.id,
    type: grant.type,
    createdAt: at.toISOString(),
    expiredAt: endOf(grant.type, at),
    isUsed: false,
    spotActivityId: grant.spotActivityId ?? null,
    prize: grant.prize,
  };
  world.rewards.held.push(reward);
  return reward;
};

/** Uses up a ticket for a new shared spot; without one the customer is refused. */
export const spendSpotTicket = ({ rewards }: World, customer: Customer) => {
  const [ticket] = rewards.ready(customer, "CHECK_IN_STAMP");
  if (!ticket) throw new Refusal(400, "체크인 스탬프 30개를 모으면 동네 스팟을 만들 수 있어요.");
  ticket.isUsed = true;
};

/** Plays a roulette or golden chance, which can be done once. */
export const playReward = (world: World, customer: Customer, id: number): PlayRow => {
  const { rewards } = world;
  const reward = rewards.held.find((held) => held.id === id && held.customerId === customer.id);
  if (!reward) throw notFound("없는 기회입니다");
  if (reward.type === "CHECK_IN_STAMP" || !rewards.ready(customer, reward.type).includes(reward)) {
    throw new Refusal(400, "이미 사용했거나 기간이 지난 기회예요.");
  }
  reward.isUsed = true;
  const point = reward.prize ?? prizes[Math.floor(Math.random() * prizes.length)];
  if (point > 0) {
    earnPoints(customer, {
      amount: point,
      description: titles[reward.type],
      subDescription: "이벤트",
      // A golden chance pays for the walk that brought it.
      spotActivityId: reward.spotActivityId ?? undefined,
    });
  }
  return { point, totalPoint: customer.totalPoint, remainRewardCount: rewards.ready(customer, reward.type).length };
};
