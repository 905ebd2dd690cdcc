import { Hono } from "hono";

import { Reward } from "@/models/rewards/Reward";

import {
  answerPage,
  answerRow,
  answerRows,
  flagOf,
  idOf,
  notFound,
  numberOf,
  requireCustomer,
  type ServiceEnv,
} from "../http";
import { heldRewardRow, playReward } from "../rules/rewards/held";
import type { HeldReward } from "../world/rewards/held";

const lastsAfter = ({ expiredAt }: HeldReward, moment: string) =>
  expiredAt === null || new Date(expiredAt) > new Date(moment);

export const rewards = new Hono<ServiceEnv>()
  .get("/customers/me/point-histories", (call) => {
    const isEarned = flagOf(call, "isValuePositive");
    const activity = numberOf(call, "spotActivityId");
    const found = requireCustomer(call).pointHistories.filter(
      ({ value, spotActivityId }) =>
        (isEarned === undefined || isEarned === value > 0) && (activity === undefined || activity === spotActivityId),
    );
    if (!found.length) throw notFound();
    const { pointPicture } = call.get("world").rewards;
    return answerPage(
      call,
      found.map((entry) => ({
        ...entry,
        pointTemplate: { pointTemplateMedia: entry.pointTemplate.pointTemplateMedia ?? pointPicture },
      })),
    );
  })
  .get("/customers/me/rewards", (call) => {
    const customer = requireCustomer(call);
    const { rewardType, rewardStatus, expiredAtFrom, idSortDirection } = call.req.query();
    const activity = numberOf(call, "spotActivityId");
    const found = call
      .get("world")
      .rewards.held.filter(
        (reward) =>
          reward.customerId === customer.id &&
          (!rewardType || rewardType === Reward.Type[reward.type]) &&
          (rewardStatus !== Reward.Status.READY ||
            call.get("world").rewards.ready(customer, reward.type).includes(reward)) &&
          (!expiredAtFrom || lastsAfter(reward, expiredAtFrom)) &&
          (activity === undefined || activity === reward.spotActivityId),
      );
    if (!found.length) throw notFound();
    found.sort((one, other) => (idSortDirection === "DESC" ? other.id - one.id : one.id - other.id));
    return answerRows(call, found.map(heldRewardRow));
  })
  .post("/customers/me/rewards/:id/play", (call) =>
    answerRow(call, playReward(call.get("world"), requireCustomer(call), idOf(call))),
  )
  .get("/customers/me/check-in-rewards", (call) => {
    const stamps = call.get("world").rewards.stampsOf(requireCustomer(call));
    if (!stamps.length) throw notFound();
    return answerRows(call, stamps);
  });
