/*
 * Walks a phone through check-ins at spots and stores and looks at what the screens make of them:
 * points, stamps, tickets, advertisements, stars and refusals. Screens are opened and left mostly
 * by the hooks on `window.orvesta`; the rest is pressed as a person would press it. `control`
 * works on the service's side, where it gives rewards, makes coming calls fail and tells which
 * calls have arrived. The tests open the app as "rich" first, whose 29 stamps and 12,340 points
 * the expected numbers build on.
 */
import type { Page } from "@playwright/test";

import { spotIds, storeIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/**
 * `page.evaluate` hands over a single argument, so route and values travel as a pair, and `as
 * const` keeps their types apart. Without the hook nothing happens here, and the next expectation
 * is what fails.
 */
const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);

/**
 * Goes by the beginning alone, as the rest of the name may differ. "체크인 완료" and the bare "체크인"
 * don't match.
 */
const checkIn = (page: Page) => page.getByRole("button", { name: /^체크인하고/ });
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());
const toSpot = (page: Page) => page.getByRole("button", { name: /스팟으로 이동/ });

/** The stage is 99.9 m from where the phone starts. */
const aStepSouth = { latitude: 37.5279, longitude: 126.929325 };
/**
 * 0.000142 degrees of latitude north of `aStepSouth`, which is about 16 m and decides between a
 * refusal and a success below.
 */
const start = { latitude: 37.528042, longitude: 126.929325 };

test.use({ contextOptions: { reducedMotion: "no-preference" } });

test("the thirtieth check-in pays, stamps and brings a ticket, all seen without a reload", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "CheckInStamp");
  // Also makes sure that the board has been read before the check-in, so the 30 further down can't
  // come from a first reading.
  await expect(page.getByText("29회차 성공")).toBeVisible();

  await openScreen(page, "SharedSpot", { id: spotIds.stage });
  await checkIn(page).click();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
  await pressBack(page);
  // It stays for a second only.
  await Promise.all([page.getByText("현재 포인트 : 12,360P").waitFor(), toSpot(page).click()]);
  // The place itself has to know of the check-in now and take no second one.
  await expect(page.getByRole("button", { name: "체크인 완료" })).toBeDisabled();

  await page.getByRole("button", { name: "뒤로" }).last().click();
  await expect(page.getByText("30회차 성공")).toBeVisible();
  await expect(page.getByText("현재 보유한 생성권 : 총 1회")).toBeVisible();
  await page.getByRole("button", { name: "만들기" }).click();
  // The ticket is out of sight, not spent: with the one given below there are 2.
  await expect(page.getByText("현재 보유한 생성권 : 총 1회")).toBeHidden();

  await openScreen(page, "MainTab", { screen: "Home" });
  // As by another phone.
  await control.post("give-reward", { type: "CHECK_IN_STAMP" });
  // The page took no part in giving that reward, so the 2 appears only if the tickets are read
  // again on opening.
  await openScreen(page, "CheckInStamp");
  await expect(page.getByText("현재 보유한 생성권 : 총 2회")).toBeVisible();
  await page.getByRole("button", { name: "다음에" }).click();

  // The next stamp is the first on a new board, though the last page of the old one is still known.
  await openScreen(page, "SharedSpot", { id: spotIds.golden });
  await checkIn(page).click();
  await page.getByText("체크인 스탬프 보기").click();
  await expect(page.getByText("31회차 성공")).toBeVisible();
  await page.getByRole("button", { name: "다음에" }).click();
  // `exact` keeps out numbers that merely contain a 2, such as 12. Being in the viewport shows
  // that the screen has moved there, which being in the page wouldn't.
  await expect(page.getByText("2", { exact: true })).toBeInViewport();
});

test("a check-in is celebrated also when its place has been left meanwhile", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "SharedSpot", { id: spotIds.stage });
  // The promise below runs its function at once, so `letGo` is the real resolver long before it is
  // called. The empty function only satisfies the compiler.
  let letGo = () => {};
  const hasLeft = new Promise<void>((resolve) => (letGo = resolve));
  // Holds the request back in the browser until the place has been left, then lets it go on
  // unchanged.
  await page.route("**/check-in-test", (call) => hasLeft.then(() => call.continue()));
  // Begun before the press, because only requests made from now on are noticed.
  const isSent = page.waitForRequest(/check-in-test$/);
  await checkIn(page).click();
  await isSent;
  await pressBack(page);
  // Proves that the place is gone before the answer may come. Released earlier, the check-in could
  // be celebrated on its own screen and the test would show nothing.
  await expect(page.getByRole("tablist")).toBeVisible();
  letGo();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
});

test("a refused check-in says why, and works once its reason has gone", async ({
  page,
  context,
  control,
  openApp,
  walkTo,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "SharedSpot", { id: spotIds.stage });
  const confirm = async (message: string) => {
    await expect(page.getByText(message)).toBeVisible();
    await page.getByRole("button", { name: "확인" }).click();
  };
  /** The button takes one press in five seconds. */
  const press = async () => {
    await page.waitForTimeout(5000);
    await checkIn(page).click();
  };

  await walkTo(aStepSouth);
  await checkIn(page).click();
  await confirm("체크인은 스팟 근처에서 할 수 있어요");
  const sent = async () => (await control.received()).filter(({ path }) => path.endsWith("/check-in-test")).length;
  // None has reached the service: the distance is judged on the phone.
  expect(await sent()).toBe(0);

  // Back in reach first, so that the missing network is the only reason left for the next refusal.
  await walkTo(start);
  await context.setOffline(true);
  await press();
  await confirm("통신 상태가 불안정합니다");
  await context.setOffline(false);

  await press();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
});

test("advertisements go by before the way on opens, and follow what happens at their stores", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "SharedSpot", { id: spotIds.subwayExit });
  await checkIn(page).click();
  await expect(page.getByText("광고 확인후 포인트를 받을 수 있어요")).toBeVisible();
  await pressBack(page);
  // Going back doesn't cut the advertisement short. The way on is still closed now and gets 8
  // seconds to open.
  await expect(toSpot(page)).toBeHidden();
  await expect(toSpot(page)).toBeVisible({ timeout: 8000 });

  // A locator is looked up anew at each use, so `star` means the advertisement's star here, the
  // store's once that screen is on top, and the advertisement's again after going back.
  const star = page.getByRole("button", { name: "즐겨찾기" }).last();
  await star.click();
  await expect(page.getByText("강변 분식 매장 스팟을 즐겨찾기했어요")).toBeVisible();
  await page.getByRole("button", { name: /^강변 분식 서울/ }).click();
  await expect(page.getByRole("button", { name: "지도보기" })).toBeVisible();
  await star.click();
  await expect(page.getByText("강변 분식 매장 스팟의 즐겨찾기를 해제했어요")).toBeVisible();
  await pressBack(page);
  await expect(toSpot(page)).toBeVisible();
  // The star was taken back on the store's screen, and the advertisement beneath has to follow.
  await expect(star).toHaveAttribute("aria-selected", "false");
});

test("after the day's paid check-ins, nothing promises points, and no store is blamed", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await control.post("use-up-paid-check-ins");
  await openScreen(page, "SharedSpot", { id: spotIds.stage });
  // The exact name is the point: a button that promises something reads "체크인하고…" and would not be
  // found. Through `last()` the same locator serves the store's screen further down.
  const stamp = page.getByRole("button", { name: "체크인", exact: true }).last();
  await expect(stamp).toBeEnabled();

  await openScreen(page, "StoreSpot", { id: storeIds.cafe });
  await expect(page.getByText("카페 물결").last()).toBeVisible();
  await stamp.click();
  // Without `exact`, "50P 획득 성공!" would pass too, though it names points.
  await expect(page.getByText("획득 성공!", { exact: true })).toBeVisible();
  await expect(page.getByText(/매장의 사정으로/)).toBeHidden();
});

test("nobody is kept where a store can't be loaded after its check-in", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "StoreSpot", { id: storeIds.cafe });
  await expect(checkIn(page)).toBeVisible();
  // Asked for only when the store is on the screen, so that just the readings after the check-in
  // fail. Nine times leaves room for repeated attempts, which must fail as well.
  await control.post("next-call", {
    method: "GET",
    path: `/customers/me/stores/${storeIds.cafe}`,
    times: 9,
    status: 500,
  });
  await checkIn(page).click();
  await expect(page.getByText("50P 획득 성공!")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await page.getByRole("button", { name: "체크인 스탬프 보기" }).click();
  await expect(page.getByText("30회차 성공")).toBeVisible();
});

test("what a check-in and a star change is seen on every screen below, and little is read for it", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "CheckInMissionHistory");
  const total = page.getByText(/^총\s[\d,]+회 체크인 했어요$/).first();
  // "총 1,234회 체크인 했어요" is to give 1234. The comma has to go too, since `Number` would make NaN of
  // it.
  const count = async () => Number((await total.innerText()).replace(/\D/g, ""));
  const countBefore = await count();
  await openScreen(page, "SpotFavorite");
  const favorite = page.getByText("한강공원 버스킹 무대", { exact: true }).filter({ visible: true });
  await favorite.click();
  await page.getByRole("button", { name: "즐겨찾기", exact: true }).last().click();
  await expect(page.getByText("한강공원 버스킹 무대 동네 스팟의 즐겨찾기를 해제했어요")).toBeVisible();

  await checkIn(page).click();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
  await toSpot(page).click();
  await expect(page.getByRole("button", { name: "체크인 완료" })).toBeDisabled();
  const calls = await control.received();
  const sent = calls.findIndex(({ path }) => path.endsWith("/check-in-test"));
  // From the check-in on, no call may ask for activities: the screens beneath are not read again
  // while they are covered.
  expect(calls.slice(sent).filter(({ path }) => path.includes("activities"))).toEqual([]);

  await pressBack(page);
  await expect(page.getByRole("button", { name: /즐겨찾기 해제$/ }).first()).toBeVisible();
  await expect(favorite).toBeHidden();
  await pressBack(page);
  // The history was opened before the check-in and is merely uncovered here. It may need a moment
  // to catch up, hence the poll.
  await expect.poll(count).toBe(countBefore + 1);
  await openScreen(page, "MainTab", { screen: "Home" });
  // 12,340 and the 20 for this check-in.
  await expect(page.getByText("12,360").filter({ visible: true }).first()).toBeVisible();
});
