/** @jest-environment node */
import * as api from "@/api";
import { DEFAULT_LOCATION, postPointStatus } from "@/constants";
import { Reward } from "@/models";

import { couponIds, kickboardIds, spotIds, stationIds, storeIds } from "./seed/placeIds";
import { testService } from "./testing";

const service = testService();

const MINUTES_OF_A_DAY = 24 * 60;

/**
 * The day on which the service's clock stands, counted from the start of the story that is
 * running. Only months and onDay write it.
 */
let today = 0;

/** One customer's months, told by what holds on some of their days. */
const months = (title: string, as: Parameters<typeof service.signIn>[0], story: () => void) =>
  describe(title, () => {
    // The reset comes once for a story, not before each test: later days build on what earlier
    // ones did, so a day can't be run alone or moved. Were today not set back, a story after one
    // that ended on day 200 would begin by moving the clock 200 days back.
    beforeAll(async () => {
      today = 0;
      await service.reset();
      await service.signIn(as);
    });
    // This only declares the tests, since describe collects them before any has run. Values such
    // as ownId must therefore be read inside a day's check, not in the story around it.
    story();
  });

/** Finds the town as the days before have left it. */
const onDay = (day: number, whatHolds: string, check: () => Promise<void>) =>
  test(`day ${day}: ${whatHolds}`, async () => {
    // The step moves the clock by a difference, not to a date: from day 9 to day 23 it is 14 times
    // 1,440, or 20,160 minutes. The days of a story have to be told in rising order.
    await service.control("move-clock", { minutes: (day - today) * MINUTES_OF_A_DAY });
    // Noted before the check, so that the next day still counts from the right place when this
    // check fails.
    today = day;
    await check();
  });

const inbox = async () => (await api.requestFetchPushAlarms({})).rows.map(({ pushAlarmBody }) => pushAlarmBody);

const tickets = async () =>
  (
    await api.requestFetchRewardList({
      rewardType: Reward.Type.CHECK_IN_STAMP,
      rewardStatus: Reward.Status.READY,
      expiredAtFrom: new Date(),
    })
  ).rows.length;

months("a ticket for a neighbourhood spot", "newcomer", () => {
  onDay(0, "thirty check-ins have earned it", async () => {
    await service.control("give-reward", { type: "CHECK_IN_STAMP" });
    expect(await tickets()).toBe(1);
  });

  onDay(200, "it waits until it is used", async () => expect(await tickets()).toBe(1));
});

const ownPlace = { latitude: 37.5225, longitude: 126.933 };
/**
 * Set on day 0 of the story below, and read by its later days.
 */
let ownId: number;
const own = () => api.requestFetchSharedSpot(ownId);
const checkInAtOwn = () => api.requestSharedSpotCheckIn({ location: ownPlace, spotId: ownId });
const goneSpots = async () => (await api.requestFetchExtinguishedSpots("owner")).map(({ id }) => id);

months("a neighbourhood spot of one's own", "newcomer", () => {
  onDay(0, "it is asked for, with a ticket", async () => {
    await service.control("give-reward", { type: "CHECK_IN_STAMP" });
    ownId = (await api.requestCreateSharedSpot({ location: ownPlace })).id;
    // A spot that is only asked for takes no check-ins yet; the same call succeeds on day 9.
    await expect(checkInAtOwn()).rejects.toThrow("체크인할 수 없는");
    expect((await api.requestFetchSharedSpot(spotIds.extinctSoon)).status).toBe("extinctSoon");
  });

  onDay(8, "it waits for the end of the fortnight", async () => expect((await own()).status).toBe("request"));

  onDay(9, "it is open, and one that nobody has saved is gone", async () => {
    expect(await own()).toMatchObject({ status: "visible", owner: { nick: "새봄이" } });
    // The first ranking ends 14 days after the spot has opened. That gives the story its rhythm:
    // open on day 9, then rankings settled by days 23, 37, 51 and 65.
    expect((await own()).createdAt).toEqual((await own()).rankResetAt?.subtract(14, "day"));
    expect(await api.requestFetchSharedSpot(spotIds.extinctSoon)).toMatchObject({
      status: "extinct",
      rankResetAt: undefined,
    });
    await checkInAtOwn();
  });

  onDay(23, "the first of its ranking has got the extra points of each day", async () => {
    // The newest entry comes first. 140 points are 10 for each of the 14 days, and the balance
    // beside them must follow straight on that of the check-in.
    const [extra, checkIn] = (await api.requestPointHistories({ isValuePositive: true })).rows;
    expect(extra).toMatchObject({ value: 140, totalPoint: checkIn.totalPoint + 140 });
    // From here on rich stays signed in, and newcomer makes no more visits. The next ranking
    // therefore has rich alone in it, and the inbox read on day 37 is that of the new owner.
    await service.signIn("rich");
    await checkInAtOwn();
  });

  onDay(37, "it belongs to whoever came instead, who hears of it", async () => {
    expect((await own()).owner?.nick).toBe("여의도산책러");
    expect((await inbox())[0]).toContain("주인이 됐어요");
  });

  // Nobody has come between days 37 and 51. The visit changes the status at once, without waiting
  // for the next ranking to end.
  onDay(51, "after a fortnight without a visit it is about to go, and a visit saves it", async () => {
    expect((await own()).status).toBe("extinctSoon");
    await checkInAtOwn();
    expect((await own()).status).toBe("visible");
  });

  onDay(65, "it is still there", async () => expect((await own()).status).toBe("visible"));

  onDay(100, "nobody has come any more: it is a former place of both who had it", async () => {
    expect((await own()).status).toBe("extinct");
    await expect(api.requestCreatePost({ spotGroupId: ownId, body: "늦었네요" })).rejects.toThrow("사라진 스팟");
    // Rich may have other former places, so the list need only contain this one; newcomer's must
    // hold this one and nothing else.
    expect(await goneSpots()).toContain(ownId);
    await service.signIn("newcomer");
    expect(await goneSpots()).toEqual([ownId]);
    expect(await inbox()).toEqual([expect.stringContaining("주인이 바뀌었어요")]);
    // What a neighbour's visit brought.
    expect((await api.requestPointHistories({ isValuePositive: true })).rows[0]).toMatchObject({ value: 10 });
  });
});

/** Whether the bakery's coupon stands at its store, and has a page. */
const findsCoupon = async () => {
  const { coupons } = await api.requestFetchStore(storeIds.bakery);
  // Only a 404 means that there is no page. A call that fails in another way still counts as a
  // page, so it can't pass for a coupon that is gone.
  const hasPage = await api.requestFetchCoupon(couponIds.bakery).then(
    () => true,
    ({ statusCode }) => statusCode !== 404,
  );
  return [coupons.some(({ id }) => id === couponIds.bakery), hasPage];
};

months("a coupon that was taken", "rich", () => {
  onDay(1, "it is good for thirty days", async () => void (await api.requestDownloadCoupon(couponIds.bakery)));

  onDay(20, "its offer has ended, and only who holds it finds it", async () => {
    expect(await findsCoupon()).toEqual([true, true]);
    // The same day seen by somebody without the coupon. Rich signs in again afterwards, because
    // day 32 must ask as the one who held it.
    await service.signIn("newcomer");
    expect(await findsCoupon()).toEqual([false, false]);
    await service.signIn("rich");
  });

  onDay(32, "it has run out, and is gone", async () => expect(await findsCoupon()).toEqual([false, false]));
});

/**
 * The number of neighbours is exact, while their check-ins and walks need only pass a lower bound.
 * Comparing all three as one list shows each of them when the test fails.
 */
const neighboursAreOut = async () => {
  const { customerCnt, checkInCnt, dockOnCnt } = await api.requestFetchSpotActivityDashBoard();
  expect([customerCnt, checkInCnt > 12, dockOnCnt > 0]).toEqual([12, true, true]);
};

months("what the neighbours do today", "newcomer", () => {
  onDay(0, "they check in and walk kickboards", neighboursAreOut);

  onDay(1, "as they do on the next day", neighboursAreOut);

  onDay(100, "and on each one", neighboursAreOut);
});

months("a neighbour's question", "newcomer", () => {
  onDay(0, "it promises points for an answer", async () => {
    const { rows } = await api.requestFetchCommunityPostsOnlyUser({ postSubjectId: 2 });
    // A question that promises points and has no chosen answer yet; the seed has to hold one, or
    // the next line throws.
    const open = rows.find(({ postPoint }) => postPoint && !postPoint.receivedPostId)!;
    await api.requestCreatePost({ parentPostId: open.id, body: "해 뜰 무렵이요!" });
  });

  onDay(30, "which came the next day, though nobody has looked until now", async () => {
    const { rows } = await api.requestFetchPushAlarms({});
    expect(rows).toEqual([expect.objectContaining({ pushAlarmBody: expect.stringContaining("150P") })]);
    // Moving the clock changes only the service's offset, so Date.now() still stands near day 0. A
    // line dated less than a day and a half after it was written as of day 1, when the answer was
    // due, and not on day 30, when somebody first looked.
    expect(Date.parse(rows[0].createdAt) - Date.now()).toBeLessThan(1.5 * MINUTES_OF_A_DAY * 60_000);
  });
});

/**
 * Looks the mission up by its key each time, as its id may be another one on day 30. The count
 * must be 2 on both days: fruit from the first walk doesn't carry over to the second.
 */
const joinWalk = async () => {
  const walk = (await api.requestFetchMission()).rows.find(({ key }) => key === "goAroundTown")!;
  await api.requestCreateGoAroundTown(walk.id);
  await api.requestSharedSpotCheckIn({ location: DEFAULT_LOCATION, spotId: spotIds.subwayExit });
  expect((await api.requestFetchGoAroundMissionStat(walk.id)).row.fruitCnt).toBe(2);
};

months("the walk around town", "newcomer", () => {
  onDay(0, "it can be joined", joinWalk);

  onDay(30, "another one has begun", joinWalk);
});

/**
 * Events come first and notices after them, so the expected ids depend on that order. Only events
 * are filtered by whether they may pop up.
 */
const popUps = async () => {
  const [events, notices] = [await api.requestFetchPopUpEvents(), await api.requestFetchPopUpNotices()];
  return [...events.rows.filter(({ appPopUpViewable }) => appPopUpViewable), ...notices.rows].map(({ id }) => id);
};
const eventsOnHome = async () =>
  (await api.requestFetchHomeBanners())?.rows.flatMap(({ landingPageType, landingPageReferenceId }) =>
    landingPageType === "Event" ? [landingPageReferenceId] : [],
  );

months("events and news", "rich", () => {
  onDay(12, "on its last day an event's coupons are all still to be had", async () => {
    expect(await popUps()).toEqual([206, 205, 111]);
    expect(await eventsOnHome()).toEqual([207, 206]);
    const { body } = (await api.requestFetchEvent(205)).row;
    // Takes the first two cells of each table row in the event's page, a store's name and its
    // coupon, and drops the whole match that stands before them. The stores below must be listed
    // in the order of the rows.
    const promised = [...body!.matchAll(/<tr><td>(.+?)<\/td><td>(.+?)<\/td>/g)].map(([, ...cells]) => cells);
    const stores = [storeIds.bakery, storeIds.cafe, storeIds.bookshop].map(api.requestFetchStore);
    const offered = (await Promise.all(stores)).map(({ name, coupons }) => [name, coupons[0].couponContent]);
    expect(promised).toEqual(offered);
  });

  onDay(13, "it is over, wherever it stood", async () =>
    expect([await popUps(), await eventsOnHome()]).toEqual([[111], [207]]),
  );

  onDay(120, "nothing is new any more, and the ticker has what goes on", async () => {
    expect(await popUps()).toEqual([]);
    expect((await api.requestFetchNoticeList({ bannerViewable: true })).rows).toEqual([]);
    const { rows } = await api.requestFetchEvents({ bannerViewable: true, presentActivated: true });
    expect(rows.map(({ id }) => id)).toEqual([207, 204]);
  });
});

const { PRE_PAID_WRITER, REASON_ENTERED, PRE_PAYMENT_OTHER_USER_PLEASE_DO, EXPIRED } = postPointStatus;
/** Two requests for a deed that bring 100P for three days: one gets an answer in time, the other one late. */
const requests = { answered: 0, late: 0 };
/**
 * Ids of newcomer's answers, under the same names as the requests they belong to. Both records are
 * filled as the days pass.
 */
const answers = { answered: 0, late: 0 };
/** The subject of requests. */
const postSubjectId = 1;
/**
 * Reckoned once, when the tests are loaded, so it falls on about day 3: day 1 lies before it and
 * day 4 after it.
 */
const pointEndedAt = new Date(Date.now() + 3 * MINUTES_OF_A_DAY * 60_000).toISOString();

/**
 * Leaves that customer signed in, so whatever a test does next is done as the one who read last.
 * The status depends on the reader: the writer and the others see the same request differently.
 */
const readBy = async (as: Parameters<typeof service.signIn>[0]) => {
  await service.signIn(as);
  const state = async (postId: number) => (await api.requestFetchPost({ postId })).row.description;
  return [await state(requests.answered), await state(requests.late)];
};
const answer = async (name: keyof typeof requests) => {
  await service.signIn("newcomer");
  answers[name] = await api.requestCreatePost({ parentPostId: requests[name], body: "다녀왔어요" });
};
const hotPosts = async () => [await api.requestFetchHotPosts(), await api.requestFetchHotPostsWeekly()];

months("what the community promises", "rich", () => {
  onDay(0, "a request promises points to others, and its writer has nothing to choose from yet", async () => {
    const request = { postSubjectId, body: "우산을 찾아주세요", point: 100, pointEndedAt };
    for (const name of ["answered", "late"] as const) requests[name] = await api.requestCreatePost(request);
    expect(await readBy("rich")).toEqual([undefined, undefined]);
    expect(await readBy("newcomer")).toEqual(Array(2).fill(PRE_PAYMENT_OTHER_USER_PLEASE_DO));
  });

  onDay(1, "once somebody has answered, the promise can still be lessened, dropped or bettered", async () => {
    await answer("answered");
    expect(await readBy("rich")).toEqual([PRE_PAID_WRITER, undefined]);
    const postId = requests.answered;
    await expect(api.requestCreatePointUnpaidReason({ postId, reason: "기타" })).rejects.toMatchObject({
      statusCode: 400,
    });
    // The order matters: 200 comes last and stays, and it is what the chosen answer brings on day
    // 9. Undefined takes the promise away, so the post then has no points to show.
    for (const point of [90, undefined, 200]) {
      await api.requestUpdatePost({ postId, postSubjectId, body: "빨간 우산을 찾아주세요", point, pointEndedAt });
      expect((await api.requestFetchPost({ postId })).row.postPoint?.point).toBe(point);
    }
  });

  onDay(4, "others are promised nothing more, and who was answered in time is asked to choose", async () => {
    await answer("late");
    expect(await readBy("newcomer")).toEqual([undefined, EXPIRED]);
    expect(await readBy("rich")).toEqual([REASON_ENTERED, EXPIRED]);
    // Rich read last and is the writer here, yet may not choose an answer that came after the
    // promise had ended.
    await expect(api.requestCreateReceivedPost(answers.late)).rejects.toMatchObject({ statusCode: 403 });
    await api.requestDeletePost(requests.late);
  });

  onDay(9, "whoever is chosen hears of it, and of many hearts in one line", async () => {
    await api.requestCreateReceivedPost(answers.answered);
    await service.signIn("penalised");
    const postId = await api.requestCreatePost({ parentPostId: requests.answered, body: "광고예요" });
    await service.signIn("newcomer");
    // Three hearts follow, but the inbox speaks of rich and one other: the heart of the penalised
    // customer, whose comment newcomer reports here, isn't counted.
    await api.requestCreatePostReport({ postId, reason: "기타" });
    for (const as of ["poor", "rich", "penalised"] as const) {
      await service.signIn(as);
      await api.requestCreatePostEmotion({ postId: answers.answered, type: "HEART" });
    }
    await service.signIn("newcomer");
    expect(await inbox()).toEqual([
      "여의도산책러님 외 1명이 내 댓글에 공감했어요.",
      "내 댓글이 선택되어 200P를 받았어요.",
    ]);
    // With these messages off, rich's reply below leaves no line, which is why the inbox still has
    // two on day 98.
    await api.requestModifyUser({ communityPushReceivable: false });
    await service.signIn("rich");
    await api.requestCreatePost({ parentPostId: answers.answered, body: "고마워요" });
    expect((await hotPosts()).map(({ length }) => length)).toEqual([0, 0]);
  });

  onDay(98, "nothing is hot that nobody has talked about", async () => {
    await service.signIn("newcomer");
    await api.requestCreatePost({ body: "아무도 안 읽는 글" });
    expect(await hotPosts()).toEqual([[], []]);
    expect(await inbox()).toHaveLength(2);
  });

  // Both lines date from day 9, so their 90 days end on day 99.
  onDay(100, "the inbox has kept its lines for 90 days", async () => expect(await inbox()).toEqual([]));
});

/**
 * Null stops kickboards from unlocking, docking or running out by themselves, so that only the
 * control steps move them on.
 */
const letNothingHappen = () => service.control("mission-pace", { unlock: null, dock: null, ride: null });

/** Walks a kickboard to the nearest station, and gives that and the points. */
const walk = async (pmDeviceId: number) => {
  const { row } = await api.requestCreateDockOnSpotActivity({
    pmDeviceId,
    spotActivityType: "DockOn",
    isGoldenActivity: false,
    dynamicPoint: 100,
  });
  // Each step acts on the walk under way of whoever signed in last. The activity is read again
  // afterwards, because the station and the points are known only once it has been docked.
  await service.control("unlock");
  await service.control("dock");
  const { spotGroup, pointHistory } = (await api.requestFetchSpotActivity(row.id)).row;
  return { stationId: spotGroup?.id, points: pointHistory?.value };
};
const isGolden = async () => (await api.requestFetchUser()).row.hasGoldenChance;

months("kickboards that are walked", "newcomer", () => {
  onDay(0, "the nearest station takes all, also when it is full, and the third makes the next golden", async () => {
    await letNothingHappen();
    const { near, withinReach, lowOnCharge } = kickboardIds;
    expect(await walk(near)).toEqual({ stationId: stationIds.near, points: 200 });
    for (const id of [withinReach, lowOnCharge]) expect((await walk(id)).stationId).toBe(stationIds.near);
    // The first kickboard is at the station since its walk, so a second one on the same day is
    // refused. On day 1 the same call succeeds.
    await expect(walk(near)).rejects.toMatchObject({ errorCode: "CANNOT_DOCK_ON_PARKING_DEVICE" });
    expect(await isGolden()).toBe(true);
  });

  onDay(1, "they are in the street again, and the golden one still waits", async () => {
    expect(await isGolden()).toBe(true);
    // This walk asks for no golden activity, so the chance is left over and can lapse by day 2.
    expect(await walk(kickboardIds.near)).toEqual({ stationId: stationIds.near, points: 200 });
  });

  onDay(2, "it has gone unused", async () => expect(await isGolden()).toBe(false));
});

const wish = { targetPmId: 501, ...DEFAULT_LOCATION };
/**
 * Leaves the ride running: a test parks it with the dock step, or lets time pass.
 */
const ride = async () => {
  await api.requestCreatePlusActivity(wish);
  await service.control("unlock");
};

months("kickboards that are ridden against the clock", "rich", () => {
  onDay(0, "each takes part once a day", async () => {
    await letNothingHappen();
    await ride();
    await service.control("dock");
    await expect(ride()).rejects.toThrow("오늘 이미 스테이션에 주차된 킥보드예요.");
  });

  // Nobody parks this ride. It is the one that day 5 finds run out.
  onDay(1, "and on the next day again", ride);

  onDay(5, "a ride that has run out while the app was closed stands in the inbox, with its own day", async () => {
    const [newest, before] = (await api.requestFetchPushAlarms({ page: 1 })).rows;
    expect(newest.pushAlarmBody).toContain("1,000P가 반환되지 않아요");
    expect(before.pushAlarmBody).toContain("1,500P를 받았어요");
    // Day 0 brought the success and day 1 the failure, so the two lie about one day apart. The
    // check allows 0.05 days, or 72 minutes; a line dated when the app was opened again would be
    // some five days off.
    const days = (Date.parse(newest.createdAt) - Date.parse(before.createdAt)) / 86_400_000;
    expect(days).toBeCloseTo(1, 1);
  });

  onDay(8, "one more begins on the last day of a ranking", async () => {
    // Now the ride goes by itself, unlocking after 5 seconds and lasting 90. Nothing asks about it
    // until day 12, when the ranking has ended too.
    await service.control("mission-pace", { unlock: 5, ride: 90 });
    await api.requestCreatePlusActivity(wish);
  });

  onDay(12, "what it brought stands below what the ranking did, each with the balance of its time", async () => {
    const { rows } = await api.requestPointHistories({ pageSize: 50 });
    const [ranking, reward] = [/1위/, /zuva 플러스 성공/].map((name) =>
      rows.findIndex(({ description, subDescription }) => name.test(`${description} ${subDescription}`)),
    );
    // The newest entry stands first, so a lower index means a later time: the ranking was settled
    // after the ride had paid out, though both are seen only now.
    expect(ranking).toBeLessThan(reward);
    const balances = rows.map(({ totalPoint }) => totalPoint);
    // Going back in time, each balance is the newer one less what the newer entry brought: after
    // an entry of 1,500 with a balance of 10,000, the next older one must say 8,500. An entry put
    // in late with today's balance would break the chain.
    expect(balances.slice(1)).toEqual(rows.slice(0, -1).map(({ totalPoint, value }) => totalPoint - value));
  });
});
