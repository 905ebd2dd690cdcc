/** @jest-environment node */
import * as api from "@/api";
import { Reward } from "@/models";

import { testService } from "./testing";

const service = testService();

const MINUTES_OF_A_DAY = 24 * 60;

type Day = [day: number, whatHolds: string, check: () => Promise<void>];

/** One customer's months: each row finds the town as the days before have left it. */
const months = (title: string, as: Parameters<typeof service.signIn>[0], days: Day[]) =>
  describe(title, () => {
    let today = 0;
    beforeAll(async () => {
      await service.reset();
      await service.signIn(as);
    });
    test.each(days)("day %i: %s", async (day, _, check) => {
      await service.control("move-clock", { minutes: (day - today) * MINUTES_OF_A_DAY });
      today = day;
      await check();
    });
  });

const tickets = async () =>
  (
    await api.requestFetchRewardList({
      rewardType: Reward.Type.CHECK_IN_STAMP,
      rewardStatus: Reward.Status.READY,
      expiredAtFrom: new Date(),
    })
  ).rows.length;

months("a ticket for a neighbourhood spot", "newcomer", [
  [
    0,
    "thirty check-ins have earned it",
    async () => {
      await service.control("give-reward", { type: "CHECK_IN_STAMP" });
      expect(await tickets()).toBe(1);
    },
  ],
  [200, "it waits until it is used", async () => expect(await tickets()).toBe(1)],
]);
