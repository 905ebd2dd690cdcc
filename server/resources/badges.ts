/*
 * Lists a customer's badges, records that a badge has been shown, and takes orders for badge
 * goods. Badge state is kept in the world's badge store, while ordering goes through the badge
 * rules.
 */
import { Hono } from "hono";

import { badgeTemplates } from "@/constants/enums/account";

import { bodyOf, many, oneOf, text } from "../body";
import { answerDone, answerRows, requireCustomer, type ServiceEnv } from "../http";
import { orderBadgeGoods } from "../rules/rewards/badges";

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
    // The key from the path is resolved to a known badge first, and that badge's own key finds the
    // progress. The flag is set directly on the progress record that the store returns.
    known.progressOf(requireCustomer(call), known.byKey(call.req.param("key")).key).isShown = true;
    return answerDone(call);
  })
  .post("/badge-orders", async (call) => {
    const customer = requireCustomer(call);
    const { badgeKeys = [] } = await bodyOf(call, {
      badgeKeys: many(oneOf(Object.values(badgeTemplates))),
      receiverName: text,
      deliveryAddress: text,
      phone: text,
    });
    orderBadgeGoods(call.get("world"), customer, badgeKeys);
    return answerDone(call);
  });
