import { randomUUID } from "node:crypto";

export type SocialProvider = "KAKAO" | "NAVER" | "GOOGLE" | "APPLE";

export type Customer = {
  id: number;
  aId: string;
  nick: string;
  totalPoint: number;
  json: Record<string, unknown>;
  /** The identity at the sign-in provider. */
  provider: SocialProvider;
  pId: string;
  suspended: boolean;
};

/** Who has an account, and who is signed in with which token. */
export class Customers {
  readonly all: Customer[] = [];
  private readonly sessions = new Map<string, number>();

  byId(id: number): Customer | undefined {
    return this.all.find((customer) => customer.id === id);
  }

  byIdentity(provider: string, pId: string): Customer | undefined {
    return this.all.find((customer) => customer.provider === provider && customer.pId === pId);
  }

  bySession(token: string): Customer | undefined {
    const id = this.sessions.get(token);
    return id === undefined ? undefined : this.byId(id);
  }

  /** Opens a session; the customer's older phones lose theirs. */
  signIn(customer: Customer): string {
    for (const [token, id] of this.sessions) if (id === customer.id) this.sessions.delete(token);
    const token = randomUUID();
    this.sessions.set(token, customer.id);
    return token;
  }
}
