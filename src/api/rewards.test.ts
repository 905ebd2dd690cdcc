/** @jest-environment node */
import { Reward } from "@/models";

import { spotIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import { requestFetchUser } from "./account";
import { requestCreateAttendancePuzzle, requestFetchAttendancePuzzle } from "./attendancePuzzles";
import {
  requestCreateBadgeOrders,
  requestFetchShouldCheckBadges,
  requestFetchUserBadgeList,
  requestUpdateShouldCheckBadge,
} from "./badges";
import { requestFetchHomeBanners, requestFetchStoreBannerAd, requestFetchWelcomeMessage } from "./banners";
import {
  requestCreateRewardCampaign,
  requestFetchRewardCampaignAll,
  requestFetchRewardCampaignAttended,
  requestFetchRewardCampaigns,
} from "./campaigns";
import {
  requestFetchHederaAvailablePoint,
  requestFetchHederaEventStatus,
  requestFetchHederaWalletAddress,
  requestLinkHederaWallet,
  requestParticipateHederaBonusEvent,
  requestParticipateHederaEvent1,
  requestParticipateHederaEvent2,
} from "./coinExchange";
import { requestFetchDownloadedCoupons, requestUseCoupon } from "./coupons";
import {
  requestFetchCheckInRewards,
  requestFetchRewardList,
  requestPointHistories,
  requestReceiveReward,
} from "./rewards";
import { requestCreateTutorialComplete, requestFetchTutorialCards } from "./tutorialCards";

// Plays through what customers earn, win, spend and exchange, and checks the answers against the
// balance and the lists that the service gives afterwards. The service is reset before each test,
// and each test signs in the customer it needs. Many read the balance first and compare
// differences, so they don't depend on what the customer starts with. Where time matters, the
// service's clock is set or moved between two requests. The push module is replaced by one whose
// token is null, so these tests need no device.
jest.mock("@/platform/push", () => ({ getFcmToken: async () => null }));

const service = testService();
// The arrow hands its promise back to Jest, which therefore waits for the reset before the test
// signs in.
beforeEach(() => service.reset());

const totalPoint = async () => (await requestFetchUser()).row.totalPoint;
/**
 * The moment is taken anew at each call, so a chance that has ended by then is left out along with
 * those already played.
 */
const ready = (rewardType: Reward.Type) =>
  requestFetchRewardList({ rewardType, rewardStatus: Reward.Status.READY, expiredAtFrom: new Date() });

test("a played chance is gone, and what it won stands in the balance and its history", async () => {
  await service.signIn("rich");
  const before = await totalPoint();
  const [chance] = (await ready(Reward.Type.GOLDEN)).rows;
  const { row } = await requestReceiveReward({ rewardId: chance.id });
  // One chance is played and none remains: the count of 0 here has to agree with the empty list
  // read below.
  expect(row).toEqual({ point: 3000, totalPoint: before + 3000, remainRewardCount: 0 });
  expect(await totalPoint()).toBe(before + 3000);
  expect(await ready(Reward.Type.GOLDEN)).toEqual({ rows: [], count: 0 });
  expect((await requestPointHistories({ isValuePositive: true })).rows[0]).toMatchObject({ value: 3000 });
  // The same id again: a chance that was played is refused and not paid a second time.
  await expect(requestReceiveReward({ rewardId: chance.id })).rejects.toMatchObject({ statusCode: 400 });
});

test("a golden chance ends with the day after", async () => {
  await service.signIn("newcomer");
  // Set before the chance is given, so that its life starts at 08:00 on 31 December.
  await service.control("set-clock", { time: "2026-12-31T08:00:00+09:00" });
  await service.control("give-reward", { type: "GOLDEN" });
  // Sends no `expiredAtFrom`, unlike `ready`, so it is the service that has to drop the chance
  // once its time is over.
  const countAt = async (time: string) => {
    await service.control("set-clock", { time });
    return (await requestFetchRewardList({ rewardType: Reward.Type.GOLDEN, rewardStatus: Reward.Status.READY })).count;
  };
  // The chance lasts to the end of the next day, not for 24 hours, which would have ended at 08:00
  // on 1 January. It still counts one minute before midnight and is gone one second after.
  expect(await countAt("2027-01-01T23:59:00+09:00")).toBe(1);
  expect(await countAt("2027-01-02T00:00:01+09:00")).toBe(0);
});

test("each day brings one puzzle piece, the last of a board more points, and a missed day a new board", async () => {
  await service.signIn("rich");
  const before = await totalPoint();
  expect(await requestFetchAttendancePuzzle()).toHaveLength(7);
  expect(await requestCreateAttendancePuzzle()).toMatchObject({ isSuccess: true });
  expect(await totalPoint()).toBe(before + 100);
  // The refusal comes on the same day as the first piece; the list read next has grown by that one
  // piece only, from 7 to 8.
  await expect(requestCreateAttendancePuzzle()).rejects.toMatchObject({ statusCode: 400 });
  expect(await requestFetchAttendancePuzzle()).toHaveLength(8);
  const [points] = (await requestPointHistories({ isValuePositive: true })).rows;
  expect(points).toMatchObject({ value: 100, pointTemplate: { pointTemplateMedia: expect.anything() } });

  // 1440 minutes lead to the next day, when the full board has given way to a new one. On arrays
  // `toMatchObject` compares the length too, so the default entry must be the only one.
  await service.control("move-clock", { minutes: 24 * 60 });
  expect(await requestFetchAttendancePuzzle()).toMatchObject([{ isDefault: true }]);
  await requestCreateAttendancePuzzle();
  // 2880 minutes jump over a whole day without a piece, which is what breaks the series.
  await service.control("move-clock", { minutes: 2 * 24 * 60 });
  expect(await requestFetchAttendancePuzzle()).toHaveLength(1);
});

test("an earned badge is announced until it was shown, and can be exchanged for goods", async () => {
  await service.signIn("rich");
  const { rows } = await requestFetchShouldCheckBadges();
  expect(rows).toHaveLength(1);
  await requestUpdateShouldCheckBadge(rows[0]);
  expect((await requestFetchShouldCheckBadges()).rows).toEqual([]);
  const earned = (await requestFetchUserBadgeList()).rows.filter(({ isSuccess }) => isSuccess);
  // Two separate answers have to agree: the badges marked as earned in the list, and the count in
  // the user's own record.
  expect(earned).toHaveLength((await requestFetchUser()).row.badgeCnt);

  const before = await totalPoint();
  const address = { receiverName: "김한별", deliveryAddress: "여의동로 330 101호", phone: "010-1234-5678" };
  const order = (badgeKeys: (typeof earned)[number]["key"][]) => requestCreateBadgeOrders({ ...address, badgeKeys });
  const [{ key }] = rows;
  // Tried before the valid order: once the badge has been exchanged, its key is refused anyway,
  // and the doubled key would prove nothing.
  await expect(order([key, key])).rejects.toMatchObject({ statusCode: 400 });
  await order([key]);
  await expect(order([key])).rejects.toMatchObject({ statusCode: 400 });
  await expect(order(["share_mania"])).rejects.toMatchObject({ statusCode: 400 });
  // Of the four orders only one went through, so 3000 points are gone once; a refused order costs
  // nothing.
  expect(await totalPoint()).toBe(before - 3000);
});

test("the last tutorial pays for all", async () => {
  await service.signIn("newcomer");
  const cards = await requestFetchTutorialCards();
  const answers = [];
  // One after another, not at once: the place of the single true in the answers depends on which
  // card is completed last.
  for (const { id } of cards) answers.push((await requestCreateTutorialComplete(id)).isWatchedAllTutorials);
  expect(answers).toEqual([false, false, false, false, true]);
  expect(await totalPoint()).toBe(1000);
});

test("campaigns come in pages and can be joined once", async () => {
  await service.signIn("rich");
  const pages = [];
  for (const pageParam of [1, 2]) {
    pages.push(await requestFetchRewardCampaigns({ platform: "android", subType: [2], isRandom: true, pageParam }));
  }
  expect(pages).toMatchObject([{ isLast: false }, { isLast: true }]);
  // Both pages together must hold 12 different campaigns. One that came on both pages would count
  // once in the set, so the random order has to hold from page to page.
  expect(new Set(pages.flatMap(({ rows }) => rows.map(({ campid }) => campid))).size).toBe(12);

  const join = (campid: number) => requestCreateRewardCampaign({ campid, ip: "10.0.0.1", adid: "ad", cbparam: "SNS" });
  const pointsLeft = async () => (await requestFetchRewardCampaignAll({ platform: "android" })).totalPrice!;
  const before = await pointsLeft();
  expect((await join(3600)).lurl).toContain("/campaigns/3600");
  // Joining takes the campaign's 35 points out of what can still be earned.
  expect(await pointsLeft()).toBe(before - 35);
  expect(await requestFetchRewardCampaignAttended(3600)).toEqual({ isAttended: true });
  await expect(join(3600)).rejects.toMatchObject({
    message: "Error: 이미 참여한 광고예요.\n다른 광고를 이용해 주세요.",
  });
  await expect(join(3204)).rejects.toMatchObject({ message: "Error: 종료된 광고예요.\n다른 광고를 이용해 주세요." });
  // Neither of the known refusals: the message is a general one, and the failure carries no
  // status.
  await expect(join(3602)).rejects.toMatchObject({
    message: "Error: 앗! 지금은 광고를 확인하기 어려워요. 잠시 뒤에 다시 이용해 주세요.",
    statusCode: undefined,
  });
});

test("points become coins one step after another", async () => {
  await service.signIn("rich");
  const before = await totalPoint();
  const prevClosingPrice = 95.4;
  // Refused because no wallet is linked yet; the same call succeeds after the next step.
  await expect(requestParticipateHederaEvent1()).rejects.toMatchObject({ statusCode: 400 });
  await requestLinkHederaWallet({ walletAddr: "0.0.4711" });
  await requestParticipateHederaEvent1();
  expect((await requestParticipateHederaEvent2({ prevClosingPrice })).row).toEqual({ isSuccess: true });
  await expect(requestParticipateHederaBonusEvent({ point: 150, prevClosingPrice })).rejects.toMatchObject({
    statusCode: 400,
  });
  // Only what check-ins and zuva have brought since counts.
  await expect(requestParticipateHederaBonusEvent({ point: 200, prevClosingPrice })).rejects.toMatchObject({
    statusCode: 400,
  });
  // Of these two earnings only the check-in's 250 become available for the bonus event; the 100
  // for the tutorial raise the balance alone.
  await service.control("earn-points", { customer: "rich", amount: 250, description: "체크인", spotActivityId: 1 });
  await service.control("earn-points", { customer: "rich", amount: 100, description: "튜토리얼 완료" });
  expect((await requestFetchHederaAvailablePoint()).row.availablePoint).toBe(250);
  await requestParticipateHederaBonusEvent({ point: 200, prevClosingPrice });
  // The 350 are both earnings, 250 and 100. Of the 3200 spent, 200 went into the bonus event,
  // which leaves 3000 for the two events before it; the refused tries took nothing.
  expect(await totalPoint()).toBe(before - 3200 + 350);
  expect((await requestFetchHederaEventStatus()).row.status).toBe("BONUS_EVENT_COMPLETED");
  expect((await requestFetchHederaWalletAddress()).row.walletAddr).toBe("0.0.4711");
});

test("a used coupon moves to the other half of the box", async () => {
  await service.signIn("rich");
  const box = (isUsedOrExpired: boolean) => requestFetchDownloadedCoupons({ isUsedOrExpired, page: 1, pageSize: 10 });
  const [usable, over] = await Promise.all([box(false), box(true)]);
  const closed = usable.rows.find(({ coupon: { store } }) => store?.deletedAt);
  // The password is the one accepted below, so the refusal comes from the closed store; a wrong
  // password gives 401 instead.
  await expect(requestUseCoupon({ id: closed!.id, couponPassword: "1234" })).rejects.toMatchObject({ statusCode: 400 });
  const coupon = usable.rows.find(({ id }) => id !== closed!.id)!;
  // A wrong password must not use the coupon up, since the same one is redeemed on the next line.
  await expect(requestUseCoupon({ id: coupon.id, couponPassword: "9999" })).rejects.toMatchObject({ statusCode: 401 });
  expect((await requestUseCoupon({ id: coupon.id, couponPassword: "1234" })).row.isUsed).toBe(true);
  // Compared with the counts read at the start: one fewer usable, one more used, so the coupon is
  // neither lost nor listed twice.
  expect([(await box(false)).count, (await box(true)).count]).toEqual([usable.count! - 1, over.count! + 1]);
});

test("stores advertise at the spots before their door", async () => {
  await service.signIn("rich");
  const adsAt = async (spotGroupId: number) =>
    (await requestFetchStoreBannerAd({ spotGroupId, type: "SPOT_CHECK_IN" })).rows.map(({ name }) => name);
  expect(await adsAt(spotIds.subwayExit)).toEqual(["카페 물결", "봄날 꽃집", "강변 분식"]);
  expect(await adsAt(spotIds.golden)).toEqual([]);
});

test("each list has its own way to say that there is nothing", async () => {
  // Replaces the state of the common reset, and has to come before the sign-in.
  await service.reset("quiet");
  await service.signIn("newcomer");
  expect(await requestPointHistories({ isValuePositive: true })).toEqual({ rows: [] });
  expect(await requestFetchRewardList({})).toEqual({ rows: [], count: 0 });
  expect(await requestFetchCheckInRewards()).toEqual({ rows: [], count: 0 });
  expect(await requestFetchHomeBanners()).toEqual({ rows: [] });
  expect(await requestFetchStoreBannerAd({ spotGroupId: 1, type: "SPOT_CHECK_IN", storeIds: [] })).toEqual({
    rows: [],
  });
  // An empty `storeIds` leaves no trace in the query, because `serializeQuery` makes no pair for
  // an empty array.
  expect((await service.received()).at(-1)?.query).toBe("?type=SPOT_CHECK_IN");
  expect((await requestFetchWelcomeMessage()).message).toMatch(/^새봄이님 /);

  // Two failures for the two campaign requests below, one each; both have to turn the 404 into
  // their own empty answer.
  await service.control("next-call", {
    method: "get",
    path: "/advertisement/adbc/reward/campaigns/*",
    status: 404,
    times: 2,
  });
  expect(await requestFetchRewardCampaigns({ platform: "ios", subType: [1, 2] })).toEqual({ rows: [], isLast: true });
  expect(await requestFetchRewardCampaignAll({ platform: "ios" })).toEqual({
    ...{ st0: [], st1: [], st2: [], st3: [], st4: [], st5: [], st6: [] },
    totalPrice: 0,
  });
});
