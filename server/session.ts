import type { MiddlewareHandler } from "hono";

import { Refusal, type ServiceEnv } from "./http";
import type { Customer } from "./world/customers";

export const refuseSuspended = ({ isSuspended }: Customer) => {
  if (isSuspended) throw new Refusal(403, "이용이 정지된 계정입니다", { errorCode: "notActivatedUser" });
};

/**
 * Finds out who calls, and refuses what concerns the whole app: maintenance, a phone whose account has
 * signed in elsewhere, a suspended account. A call without a session goes on as a guest's.
 */
export const knowCustomer: MiddlewareHandler<ServiceEnv> = async (call, next) => {
  const { customers, content } = call.get("world");
  if (content.maintenance) throw new Refusal(503, content.maintenance.message, content.maintenance);

  // Whoever signs in or up does so with nothing but what they send.
  if (/\/customer\/sign(in|up)$/.test(call.req.path)) return next();

  const token = call.req.header("authorization");
  const session = customers.session(token);
  if (!token || !session) return next();
  if (session.isReplaced) {
    throw new Refusal(401, "다른 기기에서 로그인되어\n로그아웃되었습니다", {
      errorCode: "alreadyLogOutedBecauseOfDuplicateLogin",
      subMessage: "본인이 로그인하지 않았다면 고객센터로 문의해 주세요",
    });
  }
  const customer = customers.byId(session.customerId);
  if (customer) refuseSuspended(customer);
  call.set("customer", customer);
  await next();
};

export const renewSession: MiddlewareHandler<ServiceEnv> = async (call, next) => {
  await next();
  const token = call.get("customer") && call.req.header("authorization");
  const renewed = token && call.res.ok && call.get("world").customers.renewed(token);
  if (renewed) call.header("authorization", renewed);
};
