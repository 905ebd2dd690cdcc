/*
 * Exchanges points for coins in two steps: first a fixed amount, then a bonus out of what was
 * earned since. Both go through exchange, which moves the customer's event status on, takes the
 * points and notes the entry. bonusPointsLeft starts from the first such entry, and without one it
 * gives 0, so that the bonus is refused.
 */
import { hederaEventStatus, type HederaEventStatus } from "@/constants/enums/missions";

import type { World } from "../../world";
import type { Customer } from "../../world/customers";
import { Refusal } from "../../world/refusals";
import { earnPoints } from "../customers";

/** Points that a coin cost yesterday. */
export const COIN_PRICE = 95.4;

const EXCHANGED_POINTS = 3000;
const BONUS = { least: 100, most: 2000, step: 100 };

const exchange = (
  world: World,
  customer: Customer,
  points: number,
  steps: [from: HederaEventStatus, to: HederaEventStatus],
) => {
  if (points > customer.totalPoint) throw new Refusal(400, "포인트가 부족합니다");
  world.rewards.coinExchange.advance(customer, ...steps);
  const { id } = earnPoints(customer, {
    amount: -points,
    description: "헤데라 코인 교환",
    subDescription: "이벤트",
  });
  world.rewards.coinExchange.noteExchange(customer, id);
};

export const exchangePoints = (world: World, customer: Customer) =>
  exchange(world, customer, EXCHANGED_POINTS, [
    hederaEventStatus.EVENT_1_COMPLETED,
    hederaEventStatus.EVENT_2_COMPLETED,
  ]);

/** What zuva and check-ins have brought since the first exchange, and is still there. */
export const bonusPointsLeft = ({ rewards, missions }: World, customer: Customer): number => {
  const exchangeId = rewards.coinExchange.firstExchangeOf(customer);
  if (exchangeId === undefined) return 0;
  const takeOuts = missions.activitiesOf(customer).filter(({ type }) => type.startsWith("DockOut"));
  // Ids serve as the order of time here: an entry is later than the exchange if its id is higher.
  // Payments, entries without an activity and those of a take-out don't count.
  const earned = customer.pointHistories.filter(
    ({ id, value, spotActivityId }) =>
      id > exchangeId && value > 0 && spotActivityId !== null && !takeOuts.some((one) => one.id === spotActivityId),
  );
  // Whoever has earned 800 since but is down to 500 in all has 500 left.
  return Math.min(
    customer.totalPoint,
    earned.reduce((sum, { value }) => sum + value, 0),
  );
};

export const exchangeBonusPoints = (world: World, customer: Customer, points: number) => {
  // As a negation this refuses NaN too, which fails every comparison. 1,050 is in range but fails
  // on the step.
  if (!(points >= BONUS.least && points <= BONUS.most && points % BONUS.step === 0)) {
    throw new Refusal(400, "100P부터 2,000P까지 100P 단위로 교환할 수 있어요.");
  }
  if (points > bonusPointsLeft(world, customer)) {
    throw new Refusal(400, "추가 교환을 위해 획득한 포인트가 부족합니다.");
  }
  exchange(world, customer, points, [hederaEventStatus.EVENT_2_COMPLETED, hederaEventStatus.BONUS_EVENT_COMPLETED]);
};
