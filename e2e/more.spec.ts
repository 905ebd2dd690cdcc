/*
 * Covers what lies behind the More tab: the account and its picture, notification settings, the
 * inbox, the roulette and the notices. The tests move by pressing buttons or by `open`, which
 * jumps straight to a screen, and check the result on the page, in the app's `screenView` reports
 * or in the requests that `control` received. Each test opens the app itself, and the faults,
 * rewards and clock it needs are set through `control` before the step that depends on them.
 */
import type { Page } from "@playwright/test";

import { endSession, expect, test } from "./fixtures";

/**
 * `as const` keeps the pair a tuple, so that the name and the parameters each keep their own type
 * inside the page.
 */
const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
const openMore = (page: Page) => page.getByRole("tab", { name: "더 보기" }).click();
/**
 * Screens underneath can still have their buttons in the document, so the last visible one is
 * taken as the one in front. `exact` counts for strings only: it keeps 설정 from matching 알림 설정,
 * while a pattern decides for itself.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

/** The screens that have been in front, in order. */
const screens = (page: Page) =>
  page.evaluate(() =>
    (window.orvesta?.reports ?? []).filter(({ kind }) => kind === "screenView").map(({ value }) => value),
  );
/**
 * Polls, because the report may come some time after the press that led to the screen.
 */
const expectScreen = (page: Page, name: string) => expect.poll(async () => (await screens(page)).at(-1)).toBe(name);

test("signing out leads to a Home tab that asks for nothing", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openMore(page);
  await press(page, "여의도산책러");
  // Pressed twice in this test: the first question is cancelled, which has to leave the account
  // screen and its button in place.
  await press(page, "로그아웃");
  await press(page, "취소");
  await press(page, "로그아웃");
  await press(page, "확인");
  await expect(page.getByRole("tab", { name: "홈", selected: true })).toBeVisible();
  // Late requests get time to finish, as one refused for want of a session could still bring up
  // the sign-in or another screen.
  await page.waitForLoadState("networkidle");
  // The order is exact, so neither the cancelled attempt nor the sign-out may put a further screen
  // between SettingAccount and Home.
  expect((await screens(page)).slice(-3)).toEqual(["More", "SettingAccount", "Home"]);
  const signIn = page.getByRole("button", { name: "카카오로 로그인" });
  await expect(signIn).toBeHidden();
  await page.reload();
  await openMore(page);
  await expect(signIn).toBeVisible();
});

test("a session that the service refuses ends on the More tab, where help remains", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openMore(page);
  await expect(page.getByText("알림 설정")).toBeVisible();
  // With `times: 2` a second request is refused too, so one repeat can't rescue the session. The
  // change to the background and back then gives the app cause to ask.
  await control.post("next-call", { method: "get", path: "/customers/me", status: 401, times: 2 });
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await expect(page.getByRole("button", { name: "카카오로 로그인" })).toBeVisible();
  await expect(page.getByText("알림 설정")).toBeHidden();
  await expect(page.getByText("이용 방법")).toBeVisible();
});

test("a new profile picture is taken, and one that can't be is refused in words", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "newcomer" });
  await open(page, "SettingAccount");
  const pick = async (name: string, buffer: Buffer) => {
    await press(page, "프로필 사진 바꾸기");
    const chooser = page.waitForEvent("filechooser");
    await press(page, /앨범에서 사진 선택/);
    await (await chooser).setFiles({ name, mimeType: "image/png", buffer });
  };
  // A screenshot serves as a real PNG. Zeros appended to it change its size but not the picture,
  // since decoders stop at the PNG's end chunk.
  const picture = await page.screenshot();

  // Name and type claim a PNG, so only a look at the content can refuse this one.
  await pick("text.png", Buffer.from("not a picture"));
  await press(page, "확인");
  // One byte over the limit: the padding fills up to 10,000,001 whatever the size of the
  // screenshot. The picture of exactly 10,000,000 bytes below is taken, so the limit is inclusive
  // and counts decimal megabytes.
  await pick("huge.png", Buffer.concat([picture, Buffer.alloc(10_000_001 - picture.length)]));
  await expect(page.getByText("10MB 이하의 이미지 파일만")).toBeVisible();
  await press(page, "확인");
  await pick("me.png", Buffer.concat([picture, Buffer.alloc(10_000_000 - picture.length)]));
  const changes = async () =>
    (await control.received()).filter(({ path }) => path === "/customers/me/media").map(({ body }) => body);
  // Exactly one change is expected, which also shows that neither refused picture got as far as
  // the profile.
  await expect.poll(changes).toEqual([expect.stringMatching(/^{"mediaId":\d+}$/)]);
  await press(page, "프로필 사진 바꾸기");
  await press(page, "기본 이미지로 변경");
  // The list of changes still holds the first one, so the return to the default picture is the
  // entry at index 1, sent as a null id.
  await expect.poll(async () => (await changes()).at(1)).toBe('{"mediaId":null}');
});

test("a profile picture that is still on its way at the sign-out doesn't become the next user's", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "newcomer" });
  await openMore(page);
  await open(page, "SettingAccount");
  // The upload succeeds but its answer is held back for six seconds, long enough for the sign-out
  // and the next sign-in to happen in between.
  await control.post("next-call", { method: "POST", path: "/media/small-images", carryOut: true, delay: 6000 });
  await press(page, "프로필 사진 바꾸기");
  const chooser = page.waitForEvent("filechooser");
  await press(page, /앨범에서 사진 선택/);
  // Registered before the file is chosen, and awaited only after the other user has signed in.
  const upload = page.waitForResponse(/small-images/);
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: await page.screenshot() });
  await press(page, "로그아웃");
  await press(page, "확인");
  await openMore(page);
  await press(page, "카카오로 로그인");
  await page.getByText("풍성한 사용자").click();
  await expect(page.getByRole("button", { name: "보유 포인트" })).toBeVisible();

  await upload;
  // A request that must not come can't be waited for, so the app gets a second after the upload's
  // answer in which it could have sent one.
  await page.waitForTimeout(1000);
  expect((await control.received()).filter(({ path }) => path === "/customers/me/media")).toEqual([]);
  await expect(page.getByRole("alert")).toBeHidden();
});

test("whose session runs out over a setting signs in and goes on there, or leaves", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openMore(page);
  await press(page, /^알림 설정/);
  const toggle = page.getByRole("switch", { name: "킥보드" });
  const signIn = page.getByRole("button", { name: "카카오로 로그인" });
  // The settings have to be loaded while the session is still good; otherwise the loading and not
  // the switch would meet its end.
  await toggle.waitFor();
  await endSession(page);
  await toggle.click();
  await signIn.click();
  await expect(page.getByText("로그인이 필요합니다")).toBeHidden();
  await page.getByText("풍성한 사용자").click();
  await expect(signIn).toBeHidden();

  // The switch is there again without any navigation, so the sign-in led back to the same
  // settings.
  await toggle.waitFor();
  await endSession(page);
  // What is still read after the sign-in may have asked already.
  await toggle.click({ timeout: 2000 }).catch(() => undefined);
  await signIn.waitFor();
  // Going back from the sign-in has to leave the settings too, which can't be used without a
  // session.
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expectScreen(page, "More");
});

test("what is set about notifications is still there after a restart", async ({ page, openApp, control }) => {
  await openApp({ as: "rich", phone: { permissions: { push: "blocked" } } });
  const toggle = (name: string) => page.getByRole("switch", { name });
  await open(page, "SettingNotification");
  await expect(page.getByText("현재 기기 알림이 꺼져 있어요!")).toBeVisible();

  // The refused change has to put the switch back to on. The same press then succeeds, which shows
  // that the failure left it usable.
  await control.post("next-call", { method: "put", path: "/customers/me", status: 500 });
  await toggle("킥보드").click();
  await press(page, "확인");
  await expect(toggle("킥보드")).toBeChecked();
  await toggle("킥보드").click();
  await expect(page.getByText("킥보드 알림 수신 거부하였습니다")).toBeVisible();

  // The push switch stays locked until the marketing consent is given among the terms, hence the
  // detour through MyTerms.
  await expect(toggle("앱 푸시 알림")).toBeDisabled();
  await open(page, "MyTerms");
  await press(page, /개인정보 마케팅 활용/);
  await press(page, "동의하기");
  await open(page, "SettingNotification");
  await toggle("앱 푸시 알림").click();
  await expect(page.getByText("마케팅정보 수신에 동의되었습니다")).toBeVisible();
  await expect(toggle("문자 알림")).toBeVisible();

  await press(page, /방해금지/);
  await toggle("방해금지").click();
  await press(page, "시작 시간 오전 12:00");
  await page.getByText("오후", { exact: true }).click();
  await page.getByText("02", { exact: true }).first().click();
  // The hour has to have settled before it is confirmed, or an earlier value could be taken.
  await expect(page.getByLabel("시", { exact: true })).toHaveAttribute("aria-valuetext", "02");
  await press(page, "설정");
  // Waits for the picker to close, so that the reload doesn't overtake the choice.
  await expect(page.getByRole("button", { name: "설정", exact: true })).toBeHidden();

  await page.reload();
  // The start ends on the tabs, over whatever was opened before.
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible({ timeout: 20_000 });
  await open(page, "SettingNotification");
  await expect(toggle("킥보드")).not.toBeChecked();
  await expect(toggle("앱 푸시 알림")).toBeChecked();
  await press(page, /방해금지 ?켬/);
  await expect(toggle("방해금지")).toBeChecked();
  // 오전 12:00 became 오후 02:00, while the end was never touched and has to keep its time.
  await expect(page.getByRole("button", { name: "시작 시간 오후 02:00" })).toBeVisible();
  await expect(page.getByRole("button", { name: "종료 시간 오전 08:00" })).toBeVisible();
});

test("every entry of the inbox leads to what it is about, and is new only once", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMore(page);
  // The unread count is part of the button's name. At the end of the test the exact name 알림 must
  // be left, with no count.
  await press(page, "알림, 읽지 않음 1");
  for (const [text, screen] of [
    ["스탬프 한 개만 더 모으면", "Reward"],
    ["주말엔 동네 한 바퀴가", "Event"],
    ["동네 소식에 새 글이", "Community"],
    ["황금 킥보드 기회가", "GoldenChanceRandomPoint"],
    ["친구초대 포인트 500P", "PointHistory"],
    ["포인트 유효기간 안내를", "Notice"],
    ["새 퍼즐이 열렸어요", "AttendancePuzzle"],
    ["오르베스타에 오신 걸", "NotificationList"],
  ]) {
    // Each round starts from the inbox again, since the entry before led away from it.
    await open(page, "NotificationList");
    await expectScreen(page, "NotificationList");
    await page.getByRole("button", { name: text }).click();
    await expectScreen(page, screen);
    // Today's piece is handed over with an alert.
    if (screen === "AttendancePuzzle") await press(page, "확인");
  }
  await control.post("notify", {
    title: "룰렛",
    body: "룰렛을 돌려보세요",
    payload: { type: "roulette", linkTo: "Roulette" },
  });
  // Passing through More brings the inbox up afresh, so that the entry sent just now is listed.
  await open(page, "MainTab", { screen: "More" });
  await open(page, "NotificationList");
  await page.getByRole("button", { name: "룰렛을 돌려보세요" }).click();
  await expect(page.getByText("이미 종료된 서비스예요.")).toBeVisible();
  await press(page, "확인");
  await open(page, "MainTab", { screen: "More" });
  await expect(page.getByRole("button", { name: "알림", exact: true }).last()).toBeVisible();
});

test("until its last day the roulette opens for those who have a chance", async ({ page, openApp, control }) => {
  // Ten minutes before the year ends in Korea, when the roulette still runs. The clock is set
  // before the app opens, so that it starts with this time.
  await control.post("set-clock", { time: "2024-12-31T23:50:00+09:00" });
  await openApp({ as: "newcomer" });
  await control.post("notify", {
    customer: "newcomer",
    title: "룰렛",
    body: "룰렛을 돌려보세요",
    payload: { type: "roulette", linkTo: "Roulette" },
  });
  await openMore(page);
  await open(page, "NotificationList");
  await press(page, /룰렛을 돌려보세요/);
  await expect(page.getByText("보유한 룰렛 기회가 없어요.")).toBeVisible();
  await press(page, "확인");
  await expect(page.getByText("룰렛 돌리기")).toBeHidden();

  // The chance is given while the app is running, so More is opened again to show it. The same
  // inbox entry that was turned down before now leads to the roulette.
  await control.post("give-reward", { customer: "newcomer", type: "SINGLE", prize: 100 });
  await open(page, "MainTab", { screen: "More" });
  await expect(page.getByText("룰렛 돌리기")).toBeVisible();
  await open(page, "NotificationList");
  await press(page, /룰렛을 돌려보세요/);
  await expectScreen(page, "Roulette");
});

test("notices of other regions stay away, and a notice's links lead to the map or out of the app", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  // The region decides which notices are listed, so it has to be known before they are opened.
  await expect(page.getByText("여의도동").first()).toBeVisible();
  await openMore(page);
  await press(page, "공지사항");
  await expect(page.getByRole("button", { name: /^여의도 킥보드 스테이션 세\s곳이/ })).toBeVisible();
  // Checked after the local notice has appeared, because an unloaded list would lack this one as
  // well.
  await expect(page.getByRole("button", { name: /행궁동에 킥보드 스테이션이/ })).toHaveCount(0);
  await press(page, /저녁 산책 지도를/);
  const notice = page.frameLocator("iframe");
  await notice.getByRole("link", { name: "오르베스타 이야기" }).click();
  // The hook records the address that is opened outside. The notice stays in front, so its second
  // link can be pressed next.
  await expect.poll(() => page.evaluate(() => window.orvesta?.openedUrls)).toHaveLength(1);
  await notice.getByRole("link", { name: "지도에서 보기" }).click();
  await expectScreen(page, "Mission");
});
