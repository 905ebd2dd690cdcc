import type { Locator, Page, Route } from "@playwright/test";

import { expect, test } from "./fixtures";

/** The screen on show, as app analytics were told. */
const screenOf = (page: Page) =>
  page.evaluate(() => window.orvesta?.reports?.findLast(({ kind }) => kind === "screenView")?.value);
const expectScreen = (page: Page, name: string) => expect.poll(() => screenOf(page)).toBe(name);
const open = (page: Page, name: string) => page.evaluate((route) => window.orvesta?.openScreen?.(route), name);
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());
/** None while it couldn't be loaded. */
const widthOf = (picture: Locator) => picture.evaluate((shown: HTMLImageElement) => shown.naturalWidth);

const KICKBOARD = { eventTargetId: 501, customerLat: 37.528042, customerLng: 126.929325 };

/** What the customer does on another phone. */
const callService = async (page: Page, path: string, body?: object) => {
  const answer = await page.evaluate(
    async ([url, sent]) => {
      const { state } = JSON.parse(localStorage.getItem("user-store") ?? "{}") as { state: { authorization: string } };
      const response = await fetch(`/api${url}`, {
        method: sent ? "POST" : "GET",
        headers: { "content-type": "application/json", authorization: state.authorization },
        body: sent && JSON.stringify(sent),
      });
      return (await response.json()) as {
        rows: { spotGroup: { id: number } }[];
        row: { data: { activityId: number } };
      };
    },
    [path, body] as const,
  );
  return answer;
};

const reserve = async (page: Page) => {
  const { rows } = await callService(page, `/rozode-vuzed-plus/pm/getTargetStation/${KICKBOARD.eventTargetId}`);
  await callService(page, "/rozode-vuzed-plus/reservation/registReservation", {
    ...KICKBOARD,
    spotGroupId: rows[0].spotGroup.id,
  });
};

test("guests see the tabs that are for everybody, and the sign-in sheet for the others", async ({ page, openApp }) => {
  await openApp();
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  await expectScreen(page, "Community");
  await page.getByRole("tab", { name: "리워드" }).click();
  await expect(page.getByRole("button", { name: "카카오로 로그인" })).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole("button", { name: "카카오로 로그인" })).toBeHidden();
  expect(await screenOf(page)).toBe("Community");
});

test("who signs in on the community's tab reads it anew", async ({ page, openApp, control }) => {
  await openApp();
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  await expect(page.getByText("실시간 인기글")).toBeVisible();
  // Guests' posts come from elsewhere.
  const countReads = async () => (await control.received()).filter(({ path }) => path === "/customers/posts").length;
  await page.getByRole("tab", { name: "리워드" }).click();
  await page.getByRole("button", { name: "카카오로 로그인" }).click();
  await page.getByText("풍성한 사용자").click();
  await expect.poll(countReads).toBeGreaterThan(0);
});

test("a guest who comes to something of one's own is asked to sign in, and then sees it", async ({ page, openApp }) => {
  await openApp();
  await open(page, "CheckInStamp");
  await page.getByRole("button", { name: "로그인하기" }).click();
  await expect(page.getByText(/연결을 확인/)).toBeHidden();
  await page.getByRole("button", { name: "카카오로 로그인" }).click();
  await page.getByText("풍성한 사용자").click();
  await expect(page.getByText("체크인 기록", { exact: true })).toBeVisible();
});

test("a second back press on the tabs closes the app", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await expectScreen(page, "Home");
  await open(page, "NoticeList");
  await expectScreen(page, "NoticeList");
  await pressBack(page);
  await expectScreen(page, "Home");
  await pressBack(page);
  await expect(page.getByText("버튼을 한번 더 누르면 앱이 종료됩니다")).toBeVisible();
  await pressBack(page);
  await expect(page.getByTestId("app-closed")).toBeAttached();
});

test("an app that the connection keeps away comes once it is back, and then needs it for no screen", async ({
  page,
  context,
}) => {
  let isAway = true;
  await page.route(/\/main-\w+\.js$/, (call) => (isAway ? call.abort() : call.continue()));
  await page.goto("/");
  await expect(page.getByText(/^연결이 느려요/)).toBeVisible({ timeout: 8000 });
  isAway = false;
  await page.getByRole("button", { name: "바로 시작하기" }).waitFor();
  await context.setOffline(true);
  await open(page, "AppVersion");
  await expect(page.getByText("현재 버전")).toBeVisible();
  const arrow = page.getByRole("button", { name: "뒤로" }).locator("img");
  await expect.poll(() => widthOf(arrow)).toBeGreaterThan(0);
});

test("pictures that a missing connection kept away are there once it is back", async ({ page, context, openApp }) => {
  const photos: Route[] = [];
  await page.route("**/media/**", (photo) => void photos.push(photo));
  await openApp({ as: "rich" });
  const banner = page.getByRole("link", { name: /1\/5$/ }).locator("img");
  await expect(banner).toBeAttached();
  await context.setOffline(true);
  await Promise.all(photos.map((photo) => photo.abort("internetdisconnected")));
  await page.unroute("**/media/**");

  await page.getByRole("tab", { name: "지도" }).click();
  const marker = page.getByRole("img", { name: "내 위치" }).locator("img");
  const flag = page.getByRole("button", { name: "체크인" }).locator("img");
  await expect(marker).toBeHidden();
  await expect(flag).toHaveCount(0);

  await context.setOffline(false);
  for (const picture of [marker, flag]) await expect.poll(() => widthOf(picture)).toBeGreaterThan(0);
  await expect(marker).toBeVisible();
  await page.getByRole("tab", { name: "홈" }).click();
  await expect.poll(() => widthOf(banner)).toBeGreaterThan(0);
});

test("a tapped push opens its screen, whether it starts the app or arrives while it runs", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich", phone: { initialNotification: { linkTo: "Notice", linkToId: "110" } } });
  await expectScreen(page, "Notice");

  await page.evaluate(() => window.orvesta?.receivePush?.({ id: "1", title: "포인트", data: { linkTo: "Point" } }));
  const shown = await page.evaluate(() => window.orvesta?.notifications?.[0]);
  expect(shown).toMatchObject({ title: "포인트" });
  await page.evaluate((data) => window.orvesta?.tapNotification?.(data ?? {}), shown?.data);
  await expectScreen(page, "Reward");
});

test("a tapped push opens its screen once the question on screen is answered", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await open(page, "Exit");
  await page.getByRole("checkbox", { name: "회원탈퇴 안내를 모두 확인하였습니다" }).click();
  await page.getByRole("button", { name: "탈퇴하기" }).click();
  await page.evaluate(() => window.orvesta?.tapNotification?.({ linkTo: "Notice", linkToId: "110" }));
  const refuse = page.getByRole("button", { name: "취소" });
  await expect(refuse).toBeVisible();
  expect(await screenOf(page)).toBe("Exit");
  await refuse.click();
  await expectScreen(page, "Notice");
});

test("points that a partner's rental brought show when the user comes back, or hears of them", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  const balance = page.getByRole("button", { name: "보유 포인트" });
  await expect(balance).toHaveText("12,340");
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  await control.post("earn-points", { amount: 100, description: "킥보드 빌려타기" });
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await expect(balance).toHaveText("12,440");

  await control.post("earn-points", { amount: 100, description: "킥보드 주차" });
  await page.evaluate(() => window.orvesta?.receivePush?.({ id: "1", title: "포인트", data: { linkTo: "Point" } }));
  await expect(balance).toHaveText("12,540");
});

test("the service learns how to reach this phone once notifications are allowed", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich", phone: { pushToken: "this-phone", permissions: { push: "blocked" } } });
  await expectScreen(page, "Home");
  const returnToFront = (push: "blocked" | "granted") =>
    page.evaluate((status) => {
      Object.assign(window.orvesta?.permissions ?? {}, { push: status });
      window.orvesta?.setAppState?.("background");
      window.orvesta?.setAppState?.("active");
    }, push);
  const sent = async () =>
    (await control.received()).filter(({ method, path }) => method === "PUT" && path.endsWith("/this"));

  await returnToFront("blocked");
  await returnToFront("granted");
  await expect.poll(async () => (await sent()).map(({ body }) => body)).toEqual(['{"pushToken":"this-phone"}']);
});

test("a push that a guest taps leads to the sign-in sheet, and on to its screen", async ({ page, openApp }) => {
  await openApp({ phone: { initialNotification: { linkTo: "Notice", linkToId: "110" } } });
  await expect(page.getByRole("button", { name: "카카오로 로그인" })).toBeVisible();
  expect(await screenOf(page)).toBe("Home");
  await page.getByRole("button", { name: "카카오로 로그인" }).click();
  await page.getByText("풍성한 사용자").click();
  await expectScreen(page, "Notice");
});

test("links open posts for anybody, and other screens for customers at home", async ({ page, openApp }) => {
  await openApp({ as: "rich", phone: { initialLink: "https://orvesta.page.link/event?id=206" } });
  await expectScreen(page, "Event");

  const follow = (url: string) => page.evaluate((address) => window.orvesta?.receiveLink?.(address), url);
  await follow("https://orvesta.page.link/navigate?to=NoticeList");
  await page.waitForTimeout(700);
  expect(await screenOf(page)).toBe("Event");
  await pressBack(page);
  await expectScreen(page, "NoticeList");

  await pressBack(page);
  await expectScreen(page, "Home");
  // A reward that nobody has earned, a success of nothing, and an agreement to terms that nobody has seen.
  for (const to of ["DockOnComplete&rewardType=point&rewardValue=1000000", "AcceptRevisedTerms"]) {
    await follow(`https://orvesta.page.link/navigate?to=${to}`);
    await expect(page.getByText("유효하지 않은 접근입니다")).toBeVisible();
    await page.getByText("확인", { exact: true }).click();
  }
  // Necessary terms can be read, and no consent to them is withdrawn.
  await follow("https://orvesta.page.link/navigate?to=Terms&id=1&isReAgreeable=true&isAgree=true");
  await expect(page.locator("iframe")).toBeVisible();
  await expect(page.getByRole("button", { name: /철회|동의/ })).toBeHidden();
  await pressBack(page);
  await follow("https://orvesta.page.link/navigate?to=Community&subject=foo");
  await expect(page.getByText("실시간 인기글")).toBeVisible();
  await expect(page.getByText(/undefined/)).toBeHidden();
  await page.getByRole("tab", { name: "홈" }).click();

  await follow("https://elsewhere.example/navigate?to=NoticeList");
  await follow("https://orvesta.page.link/join?code=ABC");
  await expect(page.getByText("신규 가입자에게만 지급되는 포인트예요")).toBeVisible();
  await page.getByText("확인", { exact: true }).click();
  await expectScreen(page, "InviteFriends");
});

test("a reservation that runs out is told wherever the user is, also after a lost connection", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await expectScreen(page, "Home");
  await reserve(page);
  await page.reload();
  await expect(page.getByRole("button", { name: /예약 남은 시간 09:\d\d/ })).toBeVisible();

  await control.post("next-call", { method: "get", path: "/rozode-vuzed-plus/customer/checkLimitAt", drop: true });
  await page.waitForTimeout(3500);
  await expect(page.getByRole("button", { name: /예약 남은 시간/ })).toBeVisible();

  await open(page, "NoticeList");
  await control.post("run-out");
  await expect(page.getByText("예약 시간이 종료됐어요")).toBeVisible();
  await page.getByText("확인", { exact: true }).click();
  await pressBack(page);
  await expect(page.getByRole("button", { name: /예약 남은 시간/ })).toBeHidden();
});

test("a ride reports where it is, and its end opens the result over the tabs", async ({ page, openApp, control }) => {
  await control.post("mission-pace", { ride: null });
  await openApp({ as: "rich" });
  await expectScreen(page, "Home");
  const { row } = await callService(page, "/rozode-vuzed-plus/activity/startActivity", KICKBOARD);
  await page.reload();
  await expect(page.getByRole("button", { name: /^남은 시간 \d\d:\d\d/ })).toBeVisible();
  const reports = async () => (await control.received()).filter(({ path }) => path.endsWith("/locations")).length;
  await expect.poll(reports).toBe(1);
  await control.post("move-clock", { minutes: 29 });
  await control.post("bonus-time");
  await expect(page.getByText("제한시간이 2분으로 늘어났어요!")).toBeVisible();
  await expect(page.getByRole("button", { name: /^남은 시간 0(2:00|1:5\d)/ })).toBeVisible();

  await open(page, "NoticeList");
  await expectScreen(page, "NoticeList");
  await control.post("dock");
  await expectScreen(page, "DockOnPlusResult");
  await pressBack(page);
  await expectScreen(page, "Home");

  const push = { linkTo: "DockOnPlusResult", activityId: String(row.data.activityId), isSuccess: "N" };
  await page.evaluate((data) => window.orvesta?.tapNotification?.(data), push);
  await expect(page.getByText(/^축하합니다!/)).toBeVisible();
});

test("revised terms are told one by one, or have to be agreed to first", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await control.post("revise-terms", { toRead: [1, 2] });
  await page.reload();
  await expect(page.getByText(/개정되었습니다$/)).toBeVisible();
  await page.getByText("다음에 하기").click();
  await expect(page.getByText(/개정되었습니다$/)).toBeVisible();
  await page.getByText("확인하러 가기", { exact: true }).click();
  await page.evaluate(() => window.orvesta?.tapNotification?.({ linkTo: "Notice", linkToId: "110" }));
  await expectScreen(page, "Notice");
  await pressBack(page);
  await expectScreen(page, "Terms");
  expect((await control.received()).filter(({ path }) => path === "/customers/me/check-terms")).toHaveLength(1);

  await control.post("revise-terms", { toAgree: [1] });
  await page.reload();
  await expectScreen(page, "AcceptRevisedTerms");
  const terms = page.getByRole("checkbox");
  await terms.last().click();
  await control.post("revise-terms", { toAgree: [1, 2] });
  const submit = page.getByRole("button", { name: "확인", exact: true });
  await submit.click();
  await expect(terms).toHaveCount(3);
  await expect(submit).toBeDisabled();
  await terms.last().click();
  await submit.click();
  await expectScreen(page, "Home");
  expect((await control.received()).filter(({ path }) => path.endsWith("/re-agree-necessary-terms"))).toHaveLength(1);
});
