import { hederaEventStatus, type HederaEventStatus } from "@/constants/enums/missions";

import type { Customer } from "../customers";
import { Refusal } from "../refusals";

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

  firstExchangeOf(customer: Customer): number | undefined {
    return this.wallets.get(customer.id)?.exchangeId;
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
