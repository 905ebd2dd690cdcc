import { Hono } from "hono";

import { answerRow, bodyOf, notFound, requireCustomer, type ServiceEnv } from "../http";
import type { Customer } from "../world/customers";

const customerRow = ({ id, aId, nick, totalPoint, json, provider }: Customer) => ({
  id,
  aId,
  nick,
  totalPoint,
  json,
  account: { providers: [{ provider }] },
});

export const account = new Hono<ServiceEnv>()
  .post("/customer/signin", async (call) => {
    const { provider = "", pId = "" } = await bodyOf<{ provider: string; pId: string }>(call);
    const { customers } = call.get("world");
    const customer = customers.byIdentity(provider, pId);
    if (!customer) throw notFound("가입된 계정이 없습니다");
    call.header("authorization", customers.signIn(customer));
    return answerRow(call, customerRow(customer));
  })
  .get("/customers/me", (call) => answerRow(call, customerRow(requireCustomer(call))));
