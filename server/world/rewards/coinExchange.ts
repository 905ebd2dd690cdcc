import { hederaEventStatus, type HederaEventStatus } from "@/constants/enums/missions";

import { Refusal } from "../refusals";
import type { World } from "..";
import { type Customer, earnPoints } from "../customers";

/** Points that a coin cost yesterday. */
export const COIN_PRICE = 95.4;

const EXCHANGED_POINTS = 3000;
const BONUS = { least: 100, most: 2000, step: 100 };

type Wallet = {
  address: string;
  status: HederaEventStatus;
  /** The entry of the first exchange among the customer's points. */
  exchangeId?: number;
};

export class CoinExchange {
  private readonly wallets = new Map<number, Wallet>();
  /** Who has ever linked a wallet, by their sign-in: it outlives the account. */
  private readonly people = new Set<string>();

  statusOf(customer: Customer): HederaEventStatus {
    return this.wallets.get(customer.id)?.status ?? hederaEventStatus.UNLINKED;
  }

  addressOf(customer: Customer): string | undefined {
    return this.wallets.get(customer.id)?.address;
  }

  hasEverLinked({ pId }: Customer): boolean {
    return this.people.has(pId);
  }

  /** What was earned since the first exchange, and is still there. */
  availablePointsOf({ id, totalPoint, pointHistories }: Customer): number {
    const { exchangeId } = this.wallets.get(id) ?? {};
    if (exchangeId === undefined) return 0;
    const earned = pointHistories.filter((entry) => entry.id > exchangeId && entry.value > 0);
    return Math.min(
      totalPoint,
      earned.reduce((sum, { value }) => sum + value, 0),
    );
  }

  noteExchange(customer: Customer, exchangeId: number) {
    const wallet = this.wallets.get(customer.id);
    if (wallet) wallet.exchangeId ??= exchangeId;
  }

  link(customer: Customer, address: string) {
    if (this.hasEverLinked(customer)) throw new Refusal(400, "이미 연결된 지갑이 있어요.");
    this.people.add(customer.pId);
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

export const exchangeBonusPoints = (world: World, customer: Customer, points: number) => {
  if (!(points >= BONUS.least && points <= BONUS.most && points % BONUS.step === 0)) {
    throw new Refusal(400, "100P부터 2,000P까지 100P 단위로 교환할 수 있어요.");
  }
  if (points > world.rewards.coinExchange.availablePointsOf(customer)) {
    throw new Refusal(400, "추가 교환을 위해 획득한 포인트가 부족합니다.");
  }
  exchange(world, customer, points, [hederaEventStatus.EVENT_2_COMPLETED, hederaEventStatus.BONUS_EVENT_COMPLETED]);
};
