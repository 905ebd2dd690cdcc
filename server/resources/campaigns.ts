/*
 * Exposes the reward campaigns under one base path: a filtered list, an overview by kind, a check
 * for earlier participation, and joining. Handlers turn query text into numbers and flags with
 * defaults, and leave choosing and rewarding to the campaign store and rules.
 */
import { Hono } from "hono";

import { bodyOf, whole } from "../body";
import { answerRow, customerOf, flagOf, numberOf, requireCustomer, type ServiceEnv } from "../http";
import { joinCampaign } from "../rules/rewards/campaigns";

export const campaigns = new Hono<ServiceEnv>()
  .basePath("/advertisement/adbc/reward/campaigns")
  .get("/list", (call) => {
    // "1,3" becomes [1, 3]. Without `sub_type` the result is [0], not an empty list, because
    // `Number("")` is 0.
    const kinds = (call.req.query("sub_type") ?? "").split(",").map(Number);
    const isRandom = flagOf(call, "isRandom") ?? false;
    const page = numberOf(call, "currentPage") ?? 1;
    const pageSize = numberOf(call, "pageSize") ?? 10;
    return answerRow(call, call.get("world").rewards.campaigns.page(kinds, { isRandom, page, pageSize }));
  })
  .get("/mainList", (call) => {
    // Each kind may have its own size: for kind 2, `st2PageSize` comes first, then `pageSize`,
    // then 5.
    const sizeOf = (kind: number) => numberOf(call, `st${kind}PageSize`) ?? numberOf(call, "pageSize") ?? 5;
    const isRandom = flagOf(call, "isRandom") ?? false;
    return answerRow(call, call.get("world").rewards.campaigns.overview(isRandom, sizeOf, customerOf(call)));
  })
  .get("/attended", (call) => {
    const isAttended = call
      .get("world")
      .rewards.campaigns.hasJoined(requireCustomer(call), numberOf(call, "campid") ?? 0);
    return answerRow(call, { isAttended });
  })
  .post("/join", async (call) => {
    const customer = requireCustomer(call);
    const { campid = 0 } = await bodyOf(call, { campid: whole });
    const { result } = joinCampaign(call.get("world"), customer, campid);
    // The link is made absolute on the origin that the request came to.
    return answerRow(call, { result, lurl: new URL(`/campaigns/${campid}`, call.req.url).href });
  });
