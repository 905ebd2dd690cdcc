import { randomUUID } from "node:crypto";
import type { CustomerJson, PushConsents } from "@/api/account";
import type { PushAlarmRow } from "@/api/content";
import type { MediaRow } from "@/api/media";
import type { Sent } from "@/api/sent";
import type { Social } from "@/constants/enums/account";

import { DAY, now } from "../clock";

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
  /** On the last day on which check-ins brought points, how many did. */
  paidCheckIns: { day: string; count: number };
  badgeCnt: number;
  /** Until then the next kickboard that they dock on is golden. */
  goldenChanceExpireAt: string | null;
  isAuthorizedCustomer: boolean;
  penaltyEndAt: string | null;
  consents: Sent<PushConsents>;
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

/** One phone's sign-in. */
type Session = { customerId: number; pushToken: string | null; startedAt: Date; isReplaced: boolean };

/** There the service starts anew with each change of its code, and whoever was signed in stays so. */
const isInDevelopment = process.env.IN_DEVELOPMENT !== undefined;

/** Who has an account, and who is signed in with which token. */
export class Customers {
  readonly all: Customer[] = [];
  /** Those of them whom the service itself sends through the town: nobody signs in as one. */
  readonly neighbours: Customer[] = [];
  /** Proofs of identity of those who have left: they may come back, but are no new customers. */
  private readonly left = new Set<string>();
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
    for (const [token, { customerId }] of this.sessions) if (customerId === customer.id) this.sessions.delete(token);
    this.all.splice(this.all.indexOf(customer), 1);
    this.left.add(customer.resSeq);
  }

  /** Ends one phone's session, with all tokens that it has had. */
  signOut(token: string) {
    const ended = this.sessions.get(token);
    for (const [known, session] of this.sessions) if (session === ended) this.sessions.delete(known);
  }

  session(token: string | undefined): Session | undefined {
    if (!token) return undefined;
    const customerId = Number.parseInt(token);
    if (isInDevelopment && !this.sessions.has(token) && this.byId(customerId)) {
      this.sessions.set(token, { customerId, pushToken: null, startedAt: now(), isReplaced: false });
    }
    return this.sessions.get(token);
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

  /** Whoever signed in last: whom a test means when it names nobody. */
  latest(): Customer | undefined {
    const session = [...this.sessions.values()].at(-1);
    return session && this.byId(session.customerId);
  }

  private keep(session: Session): string {
    const token = `${session.customerId}-${randomUUID()}`;
    this.sessions.set(token, session);
    return token;
  }
}
