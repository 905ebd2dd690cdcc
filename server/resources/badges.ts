import { Hono } from "hono";

import { answerDone, answerRows, bodyOf, requireCustomer, type ServiceEnv } from "../http";
import { orderBadgeGoods } from "../rules/rewards/badges";
import type { BadgeOrder } from "../world/rewards/badges";

export const badges = new Hono<ServiceEnv>()
  .get("/customers/me/badges", (call) =>
    answerRows(call, call.get("world").rewards.badges.rowsOf(requireCustomer(call))),
  )
  .get("/customers/me/badges/all", (call) => answerRows(call, call.get("world").rewards.badges.templates))
  .get("/customers/me/badges/should-check-badges", (call) =>
    answerRows(call, call.get("world").rewards.badges.unshownOf(requireCustomer(call))),
  )
  .put("/customers/me/badges/:key/check", (call) => {
    const { badges: known } = call.get("world").rewards;
    known.progressOf(requireCustomer(call), known.byKey(call.req.param("key")).key).isShown = true;
    return answerDone(call);
  })
  .post("/badge-orders", async (call) => {
    const customer = requireCustomer(call);
    const { badgeKeys = [], receiverName = "", deliveryAddress = "", phone = "" } = await bodyOf<BadgeOrder>(call);
    orderBadgeGoods(call.get("world"), customer, { badgeKeys, receiverName, deliveryAddress, phone });
    return answerDone(call);
  });
