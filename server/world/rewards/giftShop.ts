import { randomUUID } from "node:crypto";

import type { MediaRow } from "@/api/media";

import type { Customer } from "../customers";

/** What points buy there. */
export type GiftShopGoods = { id: number; name: string; price: number; picture: MediaRow };

/** The partner's shop, which knows customers by codes that the service gives out. */
export class GiftShop {
  readonly goods: GiftShopGoods[] = [];
  private readonly codes = new Map<string, number>();
  private readonly visits = new Map<string, number>();

  /** A code that lets the customer in once. */
  giveCode(customer: Customer): string {
    const code = randomUUID();
    this.codes.set(code, customer.id);
    return code;
  }

  /** Begins the visit for which the code was given; nothing where it has been used. */
  enter(code: string): string | undefined {
    const customerId = this.codes.get(code);
    if (customerId === undefined) return undefined;
    this.codes.delete(code);
    const visit = randomUUID();
    this.visits.set(visit, customerId);
    return visit;
  }

  visitorOf(visit: string): number | undefined {
    return this.visits.get(visit);
  }
}
