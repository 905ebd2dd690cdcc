/*
 * Checks the home feed: what it shows to different users, where its banners and cards lead, when
 * it reads anew and in which order its popups come. Answers are bent through control.post before
 * the app opens or the press that needs them, while window.orvesta plays the phone: back button,
 * app state, permissions and pushes. Tests about time move the service's clock and the page's
 * clock separately, so the two have to be kept in step. Which screen is in front is told by the
 * latest screenView report.
 */
import type { Page } from "@playwright/test";

import { spotIds } from "../server/seed/placeIds";
import { type Control, expect, test } from "./fixtures";

/**
 * Reports pile up in the order they come, so the last screenView names the current screen; before
 * the first one this is undefined.
 */
const screenOf = (page: Page) =>
  page.evaluate(() => window.orvesta?.reports?.findLast(({ kind }) => kind === "screenView")?.value);
/**
 * Polled, because the report may follow the press by a moment.
 */
const expectScreen = (page: Page, name: string) => expect.poll(() => screenOf(page)).toBe(name);
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());

/**
 * Compares the whole path, so calls to longer paths beneath it don't count.
 */
const countCalls = async (control: Control, path: string) =>
  (await control.received()).filter((call) => call.path === path).length;

/** The home feed of somebody who has everything, of a new customer and of a guest. */
const feeds = {
  rich: [
    /여의도산책러님 지금까지 체크인 29회\s성공/,
    "29/30회 체크인 후 동네 스팟 생성가능!",
    "3/5개",
    "랜덤 포인트 기회가 있어요!",
  ],
  newcomer: [/새봄이님 첫 체크인/, "0/30회 체크인 후 동네 스팟 생성가능!", "0/5개", /체크인 30회 달성 후/],
  guest: [
    "0/30회 체크인 후 동네 스팟 생성가능!",
    "0/5개",
    "여의도동 동네 스팟",
    "물빛광장 분수대",
    "1,000 포인트 받기",
  ],
};

// Each key becomes a test of its own, and all but the guest are also the name of the user to sign
// in as.
for (const [who, texts] of Object.entries(feeds)) {
  test(`the feed of ${who}`, async ({ page, openApp }) => {
    await openApp(who === "guest" ? {} : { as: who as "rich" | "newcomer" });
    // Asks for presence in the document alone, and takes the first match because a text may occur
    // more than once.
    for (const text of texts) await expect(page.getByText(text).first()).toBeAttached();
  });
}

test("what couldn't be read is asked for again, once, when its screen comes back", async ({
  page,
  openApp,
  control,
}) => {
  const path = "/customers/me/check-in-rewards";
  // The greeting's end brings the screen to the front, too.
  await control.post("next-call", { method: "GET", path, status: 400, delay: 3000 });
  // Listening starts before the app opens, or the refusal could pass unheard.
  const isRefused = page.waitForResponse((answer) => answer.url().includes(path));
  await openApp({ as: "rich" });
  await isRefused;
  const stamps = page.getByText("30회 체크인 후 동네 스팟 생성가능!");
  // While the stamps are unknown the sentence begins with 30회, without the count and the slash
  // that stand before it once they are read.
  await expect(stamps).toHaveText(/^30회/);
  await page.evaluate(() => window.orvesta?.openScreen?.("SlotGuide"));
  await expect(stamps).toBeHidden();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(stamps).toHaveText("29/30회 체크인 후 동네 스팟 생성가능!");
  // One refused call and one after the way back make two; a third would mean that it was asked for
  // more than once again.
  expect((await control.received()).filter((call) => call.path === path)).toHaveLength(2);
});

test("the first screen stands still while the service answers", async ({ page, openApp, control }) => {
  const slow = ["/customers/home-banners", "/notices", "/events", "/customers/me/welcome-messages"];
  // Holding these four answers back for 1.5 seconds leaves time to measure the card before they
  // can push it about.
  for (const path of slow) await control.post("next-call", { method: "get", path, delay: 1500 });
  await openApp({ as: "rich" });
  const card = page.getByRole("button", { name: /출석하고 퍼즐 맞추기/ });
  const before = await card.boundingBox();
  // The banners and the greeting have to be there before the second measurement, otherwise it
  // would compare the waiting screen with itself.
  await expect(page.getByRole("link", { name: /\/5$/ }).first()).toBeAttached();
  await expect(page.getByText(/지금까지 체크인/)).toBeVisible();
  expect(await card.boundingBox()).toEqual(before);
});

/**
 * The ways a banner can lead somewhere: by its landing page, by a marker in its name, or by an
 * address in the name. An unknown screen leaves the user at home, and so does the tel: address,
 * which isn't opened even though a community marker follows it.
 */
const places = [
  { banner: { name: "산책", landingPageType: "Event", landingPageReferenceId: "206" }, leadsTo: "Event" },
  { banner: { name: "&[해주세요]부탁" }, leadsTo: "Community" },
  { banner: { name: "어디로", landingPageType: "NoSuchScreen", landingPageReferenceId: 1 }, leadsTo: "Home" },
  {
    banner: { name: "#[1]@[https://orvesta.example/walk]" },
    leadsTo: "Home",
    opened: ["https://orvesta.example/walk"],
  },
  { banner: { name: "#[1]@[tel:110]&[해주세요]" }, leadsTo: "Home" },
];

for (const { banner, leadsTo, opened = [] } of places) {
  test(`a banner named ${banner.name} leads to ${opened[0] ?? leadsTo}`, async ({ page, openApp, control }) => {
    // The banner is spread last, so its own fields win over the two defaults.
    const rows = [{ id: 1, homeBannerMedia: {}, ...banner }];
    // Good for five calls, so that reading the banners again doesn't bring the seeded ones back.
    await control.post("next-call", {
      method: "get",
      path: "/customers/home-banners",
      status: 200,
      body: { rows },
      times: 5,
    });
    await openApp();
    // The count 1/1 also shows that the list given above is the one on the screen.
    await page.getByRole("link", { name: /1\/1$/ }).click();
    await expectScreen(page, leadsTo);
    // Cases without opened expect an empty list, which proves that nothing left the app.
    expect(await page.evaluate(() => window.orvesta?.openedUrls)).toEqual(opened);
  });
}

test("the chosen neighbourhood decides what the feed shows", async ({ page, openApp }) => {
  await openApp();
  // The seeded neighbourhood counts five banners and the other one four, so the number at the end
  // tells which list is shown.
  await expect(page.getByRole("link", { name: / .\/5$/ }).first()).toBeAttached();
  await page.getByRole("button", { name: "여의도동", exact: true }).click();
  await page.getByRole("textbox", { name: "동네 검색" }).fill("행궁");
  await page.getByRole("button", { name: "경기 수원시 팔달구 행궁동" }).click();
  await expect(page.getByText("현재 행궁동에 동네 스팟이 없어요")).toBeAttached();
  await expect(page.getByRole("link", { name: / .\/4$/ }).first()).toBeAttached();
});

test("a neighbourhood that couldn't be found is looked for again, and one that couldn't be sent is sent again", async ({
  page,
  openApp,
  control,
}) => {
  await control.post("next-call", { method: "get", path: "/regions", status: 400 });
  await openApp({ as: "rich" });
  // Leaving the home tab and coming back gives the app its occasion to look again; the button
  // below bears the name only once the lookup has worked.
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  await page.getByRole("tab", { name: "홈" }).click();
  await page.getByRole("button", { name: "여의도동", exact: true }).click();

  // The feed has to follow the choice even though the first attempt to store it fails.
  await control.post("next-call", { method: "put", path: "/customer-regions/me", status: 500 });
  await page.getByRole("textbox", { name: "동네 검색" }).fill("행궁");
  await page.getByRole("button", { name: "경기 수원시 팔달구 행궁동" }).click();
  await expect(page.getByText("현재 행궁동에 동네 스팟이 없어요")).toBeAttached();
});

test("a permission given in the phone's settings counts as soon as the user is back", async ({ page, openApp }) => {
  await openApp({ phone: { permissions: { location: "blocked" } } });
  await page.getByText("설정으로 이동").click();
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  // The permission changes while the app is in the background and nothing tells of it, so the app
  // has to look for itself when it becomes active.
  await page.evaluate(() => {
    window.orvesta!.permissions!.location = "granted";
    window.orvesta?.setAppState?.("active");
  });
  await expect(page.getByRole("button", { name: "여의도동", exact: true })).toBeVisible();
});

test("a place's card opens it on the map", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await page.getByRole("button", { name: /저녁 운동/ }).click();
  await expectScreen(page, "Mission");
  await expect(page.getByRole("button", { name: /체크인하고/ })).toBeVisible();
});

test("a guest who presses a place is asked to sign in, and nothing else", async ({ page, openApp }) => {
  await openApp();
  await page.getByRole("button", { name: /물빛광장 분수대/ }).click();
  const signIn = page.getByRole("button", { name: "카카오로 로그인" });
  await expect(signIn).toBeVisible();
  // Gives whatever else the press may have set off time to appear; a single step back must then be
  // enough to lose the sign-in.
  await page.waitForTimeout(500);
  await pressBack(page);
  await expect(signIn).toBeHidden();
});

test("the last day of the ranking is counted down, an earlier one is told by date", async ({
  page,
  openApp,
  control,
}) => {
  // Opens the app with a ranking that ends in the given minutes. The extra 30 seconds keep the
  // displayed minute steady while the app loads: 307 minutes and a half still read as 05시간 07분
  // until that half is used up. The answer serves one call, so it is set anew for each opening.
  const rankingEndsIn = async (minutes: number) => {
    const missionToDate = new Date(Date.now() + minutes * 60_000 + 30_000).toISOString();
    await control.post("next-call", {
      method: "get",
      path: "/missions",
      status: 200,
      body: { rows: [{ missionToDate }] },
    });
    await openApp();
  };
  await rankingEndsIn(5 * 60 + 7);
  await expect(page.getByText("05시간 07분 뒤에 체크인 랭킹 1위가 주인이 돼요.")).toBeAttached();
  // 30 hours are more than a day, so a date takes the place of the countdown.
  await rankingEndsIn(30 * 60);
  await expect(page.getByText(/^\d+월\s\d+일에 순위가 변경돼요\.$/)).toBeAttached();
});

// 30 stamps are exactly one full card, which offers the making of a spot; with 31 the button
// counts the next card instead, 31 - 30 = 1, hence 1/30.
for (const stamps of [30, 31]) {
  test(`whoever holds a ticket and ${stamps} stamps sees one button that leads to them`, async ({
    page,
    openApp,
    control,
  }) => {
    const rows = Array.from({ length: stamps }, (_, index) => ({
      id: index + 1,
      title: "체크인",
      createdAt: "2026-06-01",
    }));
    // The same rows answer for the stamps and for the rewards, so the user holds both at once.
    for (const path of ["/customers/me/check-in-rewards", "/customers/me/rewards"]) {
      await control.post("next-call", { method: "get", path, status: 200, body: { rows }, times: 3 });
    }
    await openApp({ as: "rich" });
    const button = page.getByRole("button", { name: /동네 스팟 (1회 생성하기|생성가능!)/ });
    await expect(button).toHaveText(stamps === 30 ? "동네 스팟 1회 생성하기" : "1/30회 체크인 후 동네 스팟 생성가능!");
    await button.click();
    await expectScreen(page, "CheckInStamp");
  });
}

test("news, badges and the question for notifications come one after the other", async ({ page, openApp, control }) => {
  await openApp({ as: "rich", withPopups: true });
  const close = page.getByRole("button", { name: "닫기", exact: true });
  const badge = page.getByRole("button", { name: "확인" });
  await expect(page.getByText("1/3")).toBeVisible();
  await expect(badge).toBeHidden();
  // Nothing is pressed between the first page and the second: the news turn by themselves.
  await expect(page.getByText("2/3")).toBeVisible();
  await pressBack(page);
  // The close button still has to be there after the step back, or this click would run into its
  // timeout.
  await close.click();

  // The service doesn't hear that the badge was seen, and tells of it again.
  await control.post("next-call", { method: "put", path: "/customers/me/badges/*", status: 500 });
  // Switches off the five kinds of push directly at the service, with the token that the app keeps
  // in local storage. The keys are built from the kinds, such as attendancePushReceivable. It
  // happens before the badge is closed, because the question for notifications is expected after
  // it.
  await page.evaluate(async () => {
    const { state } = JSON.parse(localStorage.getItem("user-store") ?? "{}") as { state: { authorization: string } };
    const kinds = ["attendance", "checkIn", "device", "community", "additionalFeatures"];
    await fetch("/api/customers/me", {
      method: "PUT",
      headers: { "content-type": "application/json", authorization: state.authorization },
      body: JSON.stringify(Object.fromEntries(kinds.map((kind) => [`${kind}PushReceivable`, false]))),
    });
  });
  await badge.click();
  await expect(badge).toBeHidden();
  await page.evaluate(() => window.orvesta?.openScreen?.("NoticeList"));
  await expectScreen(page, "NoticeList");
  await pressBack(page);
  await expect(page.getByText("활동에 유용한 정보를 알려드려요")).toBeVisible();
  // The badge was confirmed on this phone, so it must not return although the service still counts
  // it as unseen.
  await expect(badge).toBeHidden();
});

test("the news stands back while a tapped push asks a guest to sign in", async ({ page, openApp }) => {
  await openApp({ withPopups: true });
  const news = page.getByRole("button", { name: "3일간 보지 않기" });
  await expect(news).toBeVisible();
  // The point history needs a signed-in user, so the tapped push brings up the sign-in first and
  // its target only afterwards.
  await page.evaluate(() => window.orvesta?.tapNotification?.({ linkTo: "PointHistory" }));
  await expect(news).toBeHidden();
  await page.getByRole("button", { name: "카카오로 로그인" }).click();
  await page.getByText("김한별").click();
  await expectScreen(page, "PointHistory");
  await pressBack(page);
  await expect(news).toBeVisible();
});

test("news that come late interrupt nobody who chooses a neighbourhood", async ({ page, openApp, control }) => {
  await control.post("next-call", { method: "GET", path: "/events", delay: 6000, times: 2 });
  await openApp({ withPopups: true });
  const news = page.getByRole("button", { name: "3일간 보지 않기" });
  await page.getByRole("button", { name: "여의도동", exact: true }).click();
  // Registered while the delayed answer is still on its way, so that the wait below ends when the
  // news have really arrived.
  const answer = page.waitForResponse((response) => response.url().includes("/events?"));
  await page.getByRole("textbox", { name: "동네 검색" }).fill("행궁");
  await answer;
  // Hidden would hold at once, so the news get half a second in which they could wrongly appear.
  await page.waitForTimeout(500);
  await expect(news).toBeHidden();
  await page.getByRole("button", { name: "경기 수원시 팔달구 행궁동" }).click();
  await expect(news).toBeVisible();
});

test("who wants no news has three days of peace", async ({ page, openApp }) => {
  // Installed before the app loads, so that the app takes its time from this clock from the start.
  await page.clock.install();
  await openApp({ withPopups: true });
  const pause = page.getByRole("button", { name: "3일간 보지 않기" });
  await pause.click();
  await expect(pause).toBeHidden();

  // Date.now() is the clock of the test run, not the page's, so both calls count from nearly the
  // same moment: 71 hours fall just short of the three days (72), and 73 lie just beyond, not 71 +
  // 73.
  const reopenAfter = async (hours: number) => {
    await page.clock.setSystemTime(Date.now() + hours * 3_600_000);
    await page.reload();
    await expect(page.getByText("출석하고 퍼즐 맞추기")).toBeVisible();
  };
  await reopenAfter(71);
  await page.waitForTimeout(1000);
  await expect(pause).toBeHidden();
  await reopenAfter(73);
  await expect(pause).toBeVisible();
});

test("an app that was left open for weeks tells no old news", async ({ page, openApp, control }) => {
  await page.clock.install();
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  const minutes = 20 * 24 * 60;
  // The service moves on by the same 20 days, 28,800 minutes, so that both sides agree on what is
  // old.
  await control.post("move-clock", { minutes });
  // Without its timers: what is being read would seem to have taken weeks.
  await page.clock.setSystemTime(Date.now() + minutes * 60_000);
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await expect(page.getByRole("link", { name: "공지사항 1/1" })).toBeVisible();
});

test("with a new day everything is read anew", async ({ page, openApp, control }) => {
  await control.post("set-clock", { time: "2026-06-01T23:50:00+09:00" });
  await page.clock.install();
  await openApp({ as: "rich" });
  await expect(page.getByText("저녁 산책 지도를 새로 그렸어요").first()).toBeAttached();
  const before = await countCalls(control, "/notices");
  // 23:50 and 8 minutes make 23:58, still the same day, so the notices must not be read again.
  await control.post("move-clock", { minutes: 8 });
  await page.clock.fastForward("08:00");
  expect(await countCalls(control, "/notices")).toBe(before);
  // 3.1 minutes are 186 seconds, the same as 03:06 below; together they reach 00:01:06, past the
  // whole first minute of the new day.
  await control.post("move-clock", { minutes: 3.1 });
  // Every phone asks at its own moment of the first minute.
  await page.clock.fastForward("03:06");
  await expect.poll(() => countCalls(control, "/notices")).toBeGreaterThan(before);

  // What a check-in pays is otherwise read once.
  const readings = await countCalls(control, "/global-configurations/point");
  // Opening a spot makes the app need the points again, and after midnight the value it holds no
  // longer serves.
  await page.evaluate((id) => window.orvesta?.openScreen?.("SharedSpot", { id }), spotIds.stage);
  await expect.poll(() => countCalls(control, "/global-configurations/point")).toBeGreaterThan(readings);
});

test("who comes back to the app after some minutes finds the points that have come meanwhile", async ({
  page,
  openApp,
  control,
}) => {
  await page.clock.install();
  await openApp({ as: "rich" });
  const points = page.getByRole("button", { name: /^보유 포인트/ });
  await expect(points).toHaveText("12,340");
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  // Earned while the app is in the background: 12,340 + 777 = 13,117, which it can learn only by
  // reading again.
  await control.post("earn-points", { amount: 777, description: "친구 초대" });
  await control.post("move-clock", { minutes: 5 });
  await page.clock.fastForward("05:00");
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await expect(points).toHaveText("13,117");
});
