import { Hono } from "hono";

import type { CustomerRow } from "@/api/account";

import { answerRow, bodyOf, notFound, requireCustomer, type ServiceEnv } from "../http";
import { refuseSuspended } from "../session";
import type { Customer } from "../world/customers";

const customerRow = (customer: Customer): CustomerRow => ({
  id: customer.id,
  aId: customer.aId,
  nick: customer.nick,
  profileMedia: customer.profileMedia,
  totalPoint: customer.totalPoint,
  checkInCnt: customer.checkInCnt,
  badgeCnt: customer.badgeCnt,
  hasGoldenChance: customer.hasGoldenChance,
  goldenChanceExpireAt: customer.goldenChanceExpireAt,
  isAuthorizedCustomer: customer.isAuthorizedCustomer,
  penaltyEndAt: customer.penaltyEndAt,
  account: { ...customer.consents, providers: customer.providers.map((provider) => ({ provider })) },
  json: customer.json,
});

export const account = new Hono<ServiceEnv>()
  .post("/customer/signin", async (call) => {
    const { provider = "", pId = "", pushToken } = await bodyOf<{ provider: string; pId: string; pushToken: string }>(call);
    const { customers } = call.get("world");
    const customer = customers.byIdentity(provider, pId);
    if (!customer) throw notFound("가입된 계정이 없습니다");
    refuseSuspended(customer);
    customer.providers.sort((one, other) => Number(other === provider) - Number(one === provider));
    call.header("authorization", customers.signIn(customer, pushToken));
    return answerRow(call, customerRow(customer));
  })
  .get("/customers/me", (call) => answerRow(call, customerRow(requireCustomer(call))));
