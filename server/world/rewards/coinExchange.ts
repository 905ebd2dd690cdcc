import { hederaEventStatus, type HederaEventStatus } from "@/constants/enums/missions";

import { Refusal } from "../refusals";
import type { World } from "..";
import { type Customer, earnPoints } from "../customers";

/** Points that a coin cost yesterday. */
export const COIN_PRICE = 95.4;

const EXCHANGED_POINTS = 3000;
const BONUS = { least: 100, most: 2000, step: 100 };

type Wallet = { address: string; status: HederaEventStatus };

export class CoinExchange {
  private readonly wallets = new Map<number, Wallet>();

  statusOf(customer: Customer): HederaEventStatus {
    return this.wallets.get(customer.id)?.status ?? hederaEventStatus.UNLINKED;
  }

  addressOf(customer: Customer): string | undefined {
    return this.wallets.get(customer.id)?.address;
  }

  link(customer: Customer, address: string) {
    if (this.wallets.has(customer.id)) throw new Refusal(400, "이미 연결된 지갑이 있어요.");
    this.wallets.set(customer.id, { address, status: hederaEventStatus.LINKED });
  }

  /** The steps can only be taken in their order. */
  advance(customer: Customer, from: HederaEventStatus, to: HederaEventStatus) {
    const wallet = this.wallets.get(customer.id);
    if (wallet?.status !== from) throw new Refusal(400, "지금은 참여할 수 없는 단계예요.");
    wallet.status = to;
  }
}

const exchange = (
  world: World,
  customer: Customer,
  points: number,
  steps: [from: HederaEventStatus, to: HederaEventStatus],
) => {
  if (points > customer.totalPoint) throw new Refusal(400, "포인트가 부족합니다");
  world.rewards.coinExchange.advance(customer, ...steps);
  earnPoints(world, customer, { amount: -points, description: "헤데라 코인 교환", subDescription: "이벤트" });
};

export const exchangePoints = (world: World, customer: Customer) =>
  exchange(world, customer, EXCHANGED_POINTS, [
    hederaEventStatus.EVENT_1_COMPLETED,
    hederaEventStatus.EVENT_2_COMPLETED,
  ]);

export const exchangeBonusPoints = (world: World, customer: Customer, points: number) => {
  if (!(points >= BONUS.least && points <= BONUS.most && points % BONUS.step === 0)) {
    throw new Refusal(400, "100P부터 2,000P까지 100P 단위로 교환할 수 있어요.");
  }
  exchange(world, customer, points, [hederaEventStatus.EVENT_2_COMPLETED, hederaEventStatus.BONUS_EVENT_COMPLETED]);
};
