import type { AddressRow } from "@/api/addresses";
import type { MediaRow } from "@/api/media";
import type { Sent } from "@/api/sent";

import { koreanDay, now } from "../../clock";
import type { Position } from "./geography";

/** What the service keeps of every place, of whatever kind. */
export type Place = Sent<AddressRow> &
  Position & {
    id: number;
    name: string;
    media: MediaRow | null;
    createdAt: string;
    deletedAt: string | null;
    visits: Visits;
  };

/** Who has checked in at a place, how often, and on which day last. */
export class Visits {
  private readonly byCustomer = new Map<number, { count: number; lastDay: string }>();
  /** How often each has since the ranking began, whoever came first before the others. */
  private readonly ranked = new Map<number, number>();

  add(customerId: number, at = now(), times = 1) {
    this.byCustomer.set(customerId, { count: this.of(customerId) + times, lastDay: koreanDay(at) });
    this.ranked.set(customerId, this.rankedOf(customerId) + times);
  }

  rankedOf(customerId: number | undefined): number {
    return this.ranked.get(customerId ?? 0) ?? 0;
  }

  leaveRanking(customerId: number) {
    this.ranked.delete(customerId);
  }

  beginRankingAnew() {
    this.ranked.clear();
  }

  of(customerId: number | undefined): number {
    return this.byCustomer.get(customerId ?? 0)?.count ?? 0;
  }

  /** A place gives something once a day. */
  hasBeenToday(customerId: number | undefined): boolean {
    return this.byCustomer.get(customerId ?? 0)?.lastDay === koreanDay();
  }

  get total(): number {
    let total = 0;
    for (const { count } of this.byCustomer.values()) total += count;
    return total;
  }

  get visitors(): number {
    return this.byCustomer.size;
  }

  /** A customer's place in the ranking; 0 without a visit since it began. */
  rankOf(customerId: number | undefined): number {
    return this.ranking().findIndex((visitor) => visitor.customerId === customerId) + 1;
  }

  /** The most faithful visitors first; of two with equal counts, whoever came first. */
  ranking(): { customerId: number; count: number }[] {
    return [...this.ranked]
      .map(([customerId, count]) => ({ customerId, count }))
      .sort((one, other) => other.count - one.count);
  }
}
