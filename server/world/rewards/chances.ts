import type { RewardRow } from "@/models";
import type { PlayRow } from "@/api/rewards";
import { Reward } from "@/models/rewards/Reward";

import { DAY, now } from "../../clock";
import { notFound, Refusal } from "../../http";
import type { World } from "..";
import { type Customer, earnPoints } from "../customers";

/** A roulette chance, a golden chance, or a ticket for opening a neighbourhood spot. */
export type Chance = {
  id: number;
  customerId: number;
  type: Reward.Type;
  title: string;
  createdAt: string;
  expiredAt: string;
  isUsed: boolean;
  spotActivityId: number | null;
  /** What playing it wins; drawn then unless it is settled before. */
  prize?: number;
};

const titles: Record<Reward.Type, string> = {
  [Reward.Type.SINGLE]: "룰렛 기회",
  [Reward.Type.GOLDEN]: "황금 킥보드 랜덤 포인트",
  [Reward.Type.CHECK_IN_STAMP]: "동네 스팟 개설권",
};

/** Small prizes are the likely ones: each stands here as often as it comes in sixteen draws. */
const prizes = [100, 100, 100, 100, 100, 100, 100, 300, 300, 300, 300, 500, 500, 500, 1000, 3000];

export const readyChances = ({ rewards }: World, customer: Customer, type: Reward.Type): Chance[] =>
  rewards.chances.filter(
    (chance) =>
      chance.customerId === customer.id &&
      chance.type === type &&
      !chance.isUsed &&
      new Date(chance.expiredAt) > now(),
  );

type Grant = { type: Reward.Type; spotActivityId?: number; prize?: number; at?: Date; days?: number };

/** Gives the customer a chance or a ticket. */
export const grantChance = (world: World, customer: Customer, grant: Grant): Chance => {
  const at = grant.at ?? now();
  const chance: Chance = {
    id: world.newId(),
    customerId: customer.id,
    type: grant.type,
    title: titles[grant.type],
    createdAt: at.toISOString(),
    expiredAt: new Date(at.getTime() + (grant.days ?? 90) * DAY).toISOString(),
    isUsed: false,
    spotActivityId: grant.spotActivityId ?? null,
    prize: grant.prize,
  };
  world.rewards.chances.push(chance);
  return chance;
};

/** Uses up a ticket for opening a neighbourhood spot; without one the customer is refused. */
export const spendSpotTicket = (world: World, customer: Customer) => {
  const [ticket] = readyChances(world, customer, Reward.Type.CHECK_IN_STAMP);
  if (!ticket) throw new Refusal(400, "체크인 스탬프 30개를 모으면 동네 스팟을 만들 수 있어요.");
  ticket.isUsed = true;
};

/** Plays a roulette or golden chance, which can be done once. */
export const playChance = (world: World, customer: Customer, id: number): PlayRow => {
  const chance = world.rewards.chances.find((candidate) => candidate.id === id);
  if (!chance || chance.customerId !== customer.id) throw notFound("없는 기회입니다");
  if (chance.type === Reward.Type.CHECK_IN_STAMP || !readyChances(world, customer, chance.type).includes(chance)) {
    throw new Refusal(400, "이미 사용했거나 기간이 지난 기회예요.");
  }
  chance.isUsed = true;
  const point = chance.prize ?? prizes[Math.floor(Math.random() * prizes.length)];
  if (point > 0) earnPoints(world, customer, { amount: point, description: chance.title, subDescription: "이벤트" });
  return {
    point,
    totalPoint: customer.totalPoint,
    remainRewardCount: readyChances(world, customer, chance.type).length,
  };
};

export const chanceRow = ({ id, title, createdAt }: Chance): RewardRow => ({ id, title, createdAt });
