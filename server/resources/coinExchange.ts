/*
 * Serves the exchange of points for coins: the price, the customer's progress through the events,
 * the linked wallet and the exchanges themselves. Link and progress state is held by the world's
 * coin exchange, and the two point exchanges run through the reward rules. Every route except the
 * price demands a customer.
 */
import { Hono } from "hono";

import { hederaEventStatus } from "@/constants/enums/missions";

import { bodyOf, text, whole } from "../body";
import { answerDone, answerRow, notFound, Refusal, requireCustomer, type ServiceEnv } from "../http";
import { bonusPointsLeft, COIN_PRICE, exchangeBonusPoints, exchangePoints } from "../rules/rewards/coinExchange";

export const coinExchange = new Hono<ServiceEnv>()
  .basePath("/customers/hedera")
  .get("/", (call) => answerRow(call, { prevClosingPrice: COIN_PRICE }))
  .get("/event-status", (call) =>
    answerRow(call, { status: call.get("world").rewards.coinExchange.statusOf(requireCustomer(call)) }),
  )
  .get("/link-status", (call) =>
    answerRow(call, { isLinked: call.get("world").rewards.coinExchange.hasEverLinked(requireCustomer(call)) }),
  )
  .get("/available-point", (call) =>
    answerRow(call, { availablePoint: bonusPointsLeft(call.get("world"), requireCustomer(call)) }),
  )
  .get("/wallet-addr", (call) => {
    const walletAddr = call.get("world").rewards.coinExchange.addressOf(requireCustomer(call));
    if (!walletAddr) throw notFound("연결된 지갑이 없습니다");
    return answerRow(call, { walletAddr });
  })
  .post("/link", async (call) => {
    const customer = requireCustomer(call);
    const { walletAddr } = await bodyOf(call, { walletAddr: text });
    // Refuses an empty address as well as a missing one, before anything is linked.
    if (!walletAddr) throw new Refusal(400, "지갑 주소가 없습니다");
    call.get("world").rewards.coinExchange.link(customer, walletAddr);
    return answerDone(call);
  })
  .post("/events/1", (call) => {
    const { LINKED, EVENT_1_COMPLETED } = hederaEventStatus;
    // Names both the stage to leave and the stage to reach, so the store can tell whether the
    // customer is at the right point.
    call.get("world").rewards.coinExchange.advance(requireCustomer(call), LINKED, EVENT_1_COMPLETED);
    return answerRow(call, { isSuccess: true });
  })
  .post("/events/2", (call) => {
    exchangePoints(call.get("world"), requireCustomer(call));
    return answerRow(call, { isSuccess: true });
  })
  .post("/events/bonus", async (call) => {
    const customer = requireCustomer(call);
    // A body without `point` is passed on as 0, and the exchange rules decide what becomes of it.
    const { point = 0 } = await bodyOf(call, { point: whole });
    exchangeBonusPoints(call.get("world"), customer, point);
    return answerRow(call, { isSuccess: true });
  });
