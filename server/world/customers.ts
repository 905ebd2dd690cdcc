import { randomUUID } from "node:crypto";

import type { CustomerJson, PushConsents } from "@/api/account";
import type { PushAlarmRow } from "@/api/content";
import type { MediaRow } from "@/api/media";
import type { Social } from "@/constants/enums/account";

import { DAY, now } from "../clock";
import { newId } from "./ids";

/** One change of the balance; the newest stands first. */
export type PointHistory = {
  id: number;
  /** Below zero when points were spent. */
  value: number;
  /** The balance afterwards. */
  totalPoint: number;
  description: string;
  subDescription: string | null;
  createdAt: string;
  spotActivityId: number | null;
  pointTemplate: { pointTemplateMedia: MediaRow | null };
};

export type PendingTerms = { toAgree: number[]; toChoose: number[]; toRead: number[] };

export type Customer = {
  id: number;
  aId: string;
  nick: string;
  profileMedia: MediaRow | null;
  /** The id at the sign-in providers, of which the one used last stands first. */
  pId: string;
  providers: Social[];
  /** The proof of the identity check: one person has one account. */
  resSeq: string;
  inviteCode: string;
  totalPoint: number;
  checkInCnt: number;
  badgeCnt: number;
  hasGoldenChance: boolean;
  goldenChanceExpireAt: string | null;
  isAuthorizedCustomer: boolean;
  penaltyEndAt: string | null;
  consents: PushConsents;
  json: CustomerJson;
  isSuspended: boolean;
  regionIds: number[];
  /** The optional terms that the customer agrees to. */
  agreedTermsIds: number[];
  /** Revised or new terms that the customer hasn't answered yet. */
  pendingTerms: PendingTerms;
  pointHistories: PointHistory[];
  /** The inbox; the newest stands first. */
  pushAlarms: PushAlarmRow[];
};

/** What a new customer has agreed to. */
export const CONSENTS: PushConsents = {
  pushReceivable: true,
  marketingPushReceivable: false,
  attendancePushReceivable: true,
  checkInPushReceivable: true,
  devicePushReceivable: true,
  communityPushReceivable: true,
  additionalFeaturesPushReceivable: true,
  storePushReceivable: true,
  messageReceivable: true,
  disturbForbiddenHHMMStartAt: null,
  disturbForbiddenHHMMEndAt: null,
};

/** A customer who has nothing yet. */
export const newCustomer = (
  known: Pick<Customer, "id" | "nick" | "pId" | "providers"> & { resSeq?: string; consents?: Partial<PushConsents> },
): Customer => ({
  aId: `orvesta-${known.id}`,
  profileMedia: null,
  resSeq: `REQ_${known.id}`,
  inviteCode: `ORV${String(known.id).padStart(5, "0")}`,
  totalPoint: 0,
  checkInCnt: 0,
  badgeCnt: 0,
  hasGoldenChance: false,
  goldenChanceExpireAt: null,
  isAuthorizedCustomer: true,
  penaltyEndAt: null,
  json: {},
  isSuspended: false,
  regionIds: [],
  agreedTermsIds: [],
  pendingTerms: { toAgree: [], toChoose: [], toRead: [] },
  pointHistories: [],
  pushAlarms: [],
  ...known,
  consents: { ...CONSENTS, ...known.consents },
});

/** One phone's sign-in. */
type Session = { customerId: number; pushToken: string | null; startedAt: Date; isReplaced: boolean };

/** Who has an account, and who is signed in with which token. */
export class Customers {
  readonly all: Customer[] = [];
  /** Proofs of identity of those who have left: they may come back, but are no new customers. */
  private readonly left = new Set<string>();
  private readonly giftShopCodes = new Map<string, number>();
  private readonly sessions = new Map<string, Session>();

  byId(id: number): Customer | undefined {
    return this.all.find((customer) => customer.id === id);
  }

  byIdentity(provider: string, pId: string): Customer | undefined {
    return this.all.find((customer) => customer.pId === pId && customer.providers.some((known) => known === provider));
  }

  byInviteCode(inviteCode: string): Customer | undefined {
    return this.all.find((customer) => customer.inviteCode === inviteCode);
  }

  hasLeft(resSeq: string): boolean {
    return this.left.has(resSeq);
  }

  leave(customer: Customer) {
    this.signOut(customer);
    this.all.splice(this.all.indexOf(customer), 1);
    this.left.add(customer.resSeq);
  }

  session(token: string | undefined): Session | undefined {
    return token ? this.sessions.get(token) : undefined;
  }

  /** Opens a session and gives its token; the customer's older phones are told at their next call. */
  signIn(customer: Customer, pushToken: string | null = null): string {
    for (const session of this.sessions.values()) if (session.customerId === customer.id) session.isReplaced = true;
    return this.keep({ customerId: customer.id, pushToken, startedAt: now(), isReplaced: false });
  }

  /** A new token for a session that is older than a day; the old one goes on working for calls under way. */
  renewed(token: string): string | undefined {
    const session = this.sessions.get(token);
    if (!session || now().getTime() - session.startedAt.getTime() < DAY) return undefined;
    session.startedAt = now();
    return this.keep(session);
  }

  signOut(customer: Customer) {
    for (const [token, { customerId }] of this.sessions) if (customerId === customer.id) this.sessions.delete(token);
  }

  /** Whoever signed in last: whom a test means when it names nobody. */
  latest(): Customer | undefined {
    const session = [...this.sessions.values()].at(-1);
    return session && this.byId(session.customerId);
  }

  /** A code that lets the customer into the gift shop. */
  openGiftShop(customer: Customer): string {
    const code = randomUUID();
    this.giftShopCodes.set(code, customer.id);
    return code;
  }

  byGiftShopCode(code: string): Customer | undefined {
    return this.byId(this.giftShopCodes.get(code) ?? 0);
  }

  private keep(session: Session): string {
    const token = randomUUID();
    this.sessions.set(token, session);
    return token;
  }
}

export type Earning = {
  /** Below zero when points are spent; whether there are enough is the caller's to check. */
  amount: number;
  description: string;
  subDescription?: string;
  spotActivityId?: number;
  picture?: MediaRow;
  at?: Date;
};

/** Changes the balance and writes it into the point history. */
export const earnPoints = (customer: Customer, earning: Earning): PointHistory => {
  customer.totalPoint += earning.amount;
  const entry: PointHistory = {
    id: newId(),
    value: earning.amount,
    totalPoint: customer.totalPoint,
    description: earning.description,
    subDescription: earning.subDescription ?? null,
    createdAt: (earning.at ?? now()).toISOString(),
    spotActivityId: earning.spotActivityId ?? null,
    pointTemplate: { pointTemplateMedia: earning.picture ?? null },
  };
  customer.pointHistories.unshift(entry);
  return entry;
};

export type Notice = { title: string; body: string; payload: PushAlarmRow["payload"]; isRead?: boolean; at?: Date };

/** Puts a notification into the customer's inbox. */
export const notify = (
  customer: Customer,
  { title, body, payload, isRead, at }: Notice,
): PushAlarmRow => {
  const alarm: PushAlarmRow = {
    id: newId(),
    pushAlarmTitle: title,
    pushAlarmBody: body,
    payload,
    createdAt: (at ?? now()).toISOString(),
    isRead: isRead ?? false,
  };
  customer.pushAlarms.unshift(alarm);
  return alarm;
};
