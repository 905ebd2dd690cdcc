/*
 * Walks through the kickboard mission from the map over the scanner and the guide to the timer,
 * and through the similar timer for taking a kickboard out of a station. The tests play the
 * outside world: they post unlock, dock and clock changes through control, and the app has to find
 * out by itself. Road carries the fixtures into openScanner, toGuide and toTimer, each of which
 * builds on the one before. Much of the rest disturbs this path with back presses, pushes,
 * reloads, lost connections and late answers.
 */
import type { Page } from "@playwright/test";

import { moveDate } from "../server/testClock";
import { type Control, endSession, expect, type OpenApp, test } from "./fixtures";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name });
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());
/**
 * An assignment can't go through optional chaining, hence the check inside the page.
 */
const showCode = (page: Page, text: string) =>
  page.evaluate((code) => {
    if (window.orvesta) window.orvesta.shownCode = code;
  }, text);
const tapPush = (page: Page, data: Record<string, string>) =>
  page.evaluate((tapped) => window.orvesta?.tapNotification?.(tapped), data);
const mapTab = (page: Page) => page.getByRole("tab", { name: "킥보드" });

/** Each road waits for a kickboard that unlocks and for a station that looks. */
test.describe.configure({ timeout: 120_000 });

type Road = { page: Page; control: Control; openApp: OpenApp };

/** What the map tells once a day has been told, and nothing outside the phone happens by itself. */
test.beforeEach(async ({ page, control }) => {
  // With both paces null, unlocking and docking wait for the posts of each test, so a test decides
  // what the app is showing when they happen.
  await control.post("mission-pace", { unlock: null, dock: null });
  // Runs before the page's own scripts on every load, so the popups count as seen after a reload,
  // too. The keys come out like area-popup-latest-saw-date.
  await page.addInitScript(() => {
    for (const popup of ["pickup-plus", "area", "golden-chance", "store-onboarding"]) {
      localStorage.setItem(`${popup}-popup-latest-saw-date`, new Date().toUTCString());
    }
  });
});

/** From the map to the scanner, as somebody does who has found a kickboard. */
const openScanner = async ({ page, openApp }: Road, as: "rich" | "poor" = "poor") => {
  await openApp({ as, phone: { permissions: { camera: "granted" } } });
  // The wait is set up before the click, since an answer that came earlier would be missed. It is
  // awaited before the map is moved, so that the first loading is over by then.
  const arrival = page.waitForResponse((answer) => /by-check-in-mission.*zoomLevel=19/.test(answer.url()));
  await page.getByRole("tab", { name: "지도" }).click();
  await arrival;
  await mapTab(page).click();
  await page.getByRole("radio", { name: "zuva", exact: true }).click();
  await page.evaluate((to) => window.orvesta?.moveMap?.(to), { latitude: 37.5278, longitude: 126.929325, zoom: 17 });
  // A dispatched event skips the checks for visibility and for other elements on top, which a
  // marker on a crowded map might not pass.
  await button(page, "알파카 킥보드").first().dispatchEvent("click");
  await button(page, "zuva Beta").click();
  await expect(page.getByText("킥보드 상단의\nQR코드를 찍어주세요")).toBeVisible();
};

/**
 * Leaving out the account hands undefined on to openScanner, whose default then makes it the poor
 * one.
 */
const toGuide = async (road: Road, as?: "rich" | "poor") => {
  await openScanner(road, as);
  await showCode(road.page, "https://alpc.example/q/AP4001");
  await button(road.page, "확인").click();
  await expect(button(road.page, /^킥보드 zuva$/)).toBeVisible();
};

const toTimer = async (road: Road, as?: "rich" | "poor") => {
  await toGuide(road, as);
  await button(road.page, /^킥보드 zuva$/).click();
  await expect(road.page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  // Posted only once the waiting text is on show, because there has to be a walk under way that
  // can be unlocked. The longer timeout below leaves the app time to notice.
  await road.control.post("unlock");
  await expect(heading(road.page, "제한시간 내 킥보드를\nzuva 완료해 주세요")).toBeVisible({ timeout: 8000 });
};

test("a kickboard that is docked in time pays, whatever the back button was pressed for", async ({
  page,
  control,
  openApp,
}) => {
  await toGuide({ page, control, openApp });
  await expect(heading(page, "200P를 받으세요")).toBeVisible();
  // Two presses in direct succession must end at the scanner and not lead past it. From there the
  // same code has to be accepted a second time.
  await pressBack(page);
  await pressBack(page);
  await expect(page.getByText("킥보드 상단의")).toBeVisible();
  await page.waitForTimeout(1000);
  await showCode(page, "https://alpc.example/q/AP4001");
  await button(page, "확인").click();
  await button(page, /^킥보드 zuva$/).click();

  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  await pressBack(page);
  await expect(page.getByText("zuva 절차를 종료하시겠어요?")).toBeVisible();
  // Another back press while the question is asked must not end the walk: the button for going on
  // still has to be there.
  await pressBack(page);
  await button(page, "계속하기").click();
  await control.post("unlock");
  await expect(heading(page, "제한시간 내 킥보드를")).toBeVisible({ timeout: 8000 });

  await pressBack(page);
  await expect(page.getByText("zuva를 종료하시겠어요?")).toBeVisible();
  // The kickboard is docked while the question about giving up is still open, and the success has
  // to get through regardless.
  await control.post("dock");
  await expect(page.getByText("킥보드를 주워심으셨네요!")).toBeVisible({ timeout: 8000 });
  await button(page, "다음").click();
  await expect(heading(page, "200P 획득했어요.")).toBeVisible();
  await pressBack(page);
  await expect(mapTab(page)).toBeVisible();
  await page.getByRole("tab", { name: "홈" }).click();
  // Home must count in the 200P just earned; a balance kept from before the walk would not show
  // 260.
  await expect(page.getByText("260", { exact: true })).toBeVisible();
});

test("a golden kickboard brings a draw, which Home offers until it is played", async ({ page, control, openApp }) => {
  const offer = button(page, "랜덤 포인트 기회가 있어요!");
  await toTimer({ page, control, openApp }, "rich");
  await control.post("dock");
  await expect(page.getByText("보유한 기회: 2회")).toBeVisible({ timeout: 8000 });
  await button(page, "황금킥보드 포인트 받기").click();
  await expect(page.getByText("획득 기회가 아직 남았어요.")).toBeVisible();
  await expect(page.getByText("보유한 기회: 1회")).toBeVisible();
  // The first win has to be gone before the second draw, or the next check for the same text could
  // pass on the old message.
  await expect(page.getByText("랜덤 포인트를 받았어요")).toBeHidden({ timeout: 5000 });

  await button(page, "황금킥보드 포인트 받기").click();
  await expect(page.getByText("랜덤 포인트를 받았어요")).toBeVisible();
  // Nothing is pressed here: after the last draw the app must return to the map by itself.
  await expect(mapTab(page)).toBeVisible({ timeout: 6000 });
  await page.getByRole("tab", { name: "홈" }).click();
  // Home's own text is awaited first, so that the offer isn't found hidden merely because the page
  // has not been drawn.
  await expect(page.getByText("스팟 체크인하기")).toBeVisible();
  await expect(offer).toBeHidden();
});

test("a push that leads to the draw before the clock has noticed ends the walk, too", async ({
  page,
  control,
  openApp,
}) => {
  await toTimer({ page, control, openApp }, "rich");
  await control.post("dock");
  // The push follows the docking at once, before the timer is likely to have noticed. The pause
  // after it gives a leftover timer the chance to interfere; then a single back press must reach
  // the map.
  await tapPush(page, { linkTo: "GoldenChanceRandomPoint" });
  await expect(page.getByText("보유한 기회: 2회")).toBeVisible();
  await page.waitForTimeout(3500);
  await pressBack(page);
  await expect(mapTab(page)).toBeVisible();
  await page.getByRole("tab", { name: "홈" }).click();
  await expect(button(page, "랜덤 포인트 기회가 있어요!")).toBeVisible();
});

test("a phone whose clock is ahead gives the whole three minutes", async ({ page, control, openApp }) => {
  // The phone runs 180,000 ms ahead, just as long as the time limit. Reckoned by the phone's clock
  // alone, nothing would be left; the timer must still start between 2:40 and 2:59. The script has
  // to be added before toTimer opens the app.
  await page.addInitScript(moveDate, 3 * 60_000);
  await toTimer({ page, control, openApp });
  await expect(page.getByText(/02분\s[45]\d초/)).toBeVisible();
});

test("who comes too late may try again, and after the third time no more", async ({ page, control, openApp }) => {
  // Plays one failed walk from the scanner on. The running timer is awaited before the clock jumps
  // by 3.1 minutes, which is 186 seconds and so just beyond the limit of 180; a jump before the
  // start would use up nothing.
  const walkTooLong = async (code: string) => {
    await showCode(page, code);
    await button(page, "확인").click();
    await button(page, /^킥보드 zuva$/).click();
    await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
    await control.post("unlock");
    await expect(page.getByText(/02분\s5\d초/)).toBeVisible({ timeout: 8000 });
    await control.post("move-clock", { minutes: 3.1 });
  };

  await openScanner({ page, control, openApp });
  await walkTooLong("https://alpc.example/q/AP4001");
  await expect(page.getByText("제한시간 내 스테이션에 주차되지 않았어요. 다시 zuva 해보세요.")).toBeVisible();
  await button(page, "다시하기").click();
  await expect(heading(page, /^알파카 AP/)).toBeInViewport();
  await button(page, "zuva Beta").click();
  await expect(page.getByText("킥보드 상단의")).toBeVisible();
  await walkTooLong("https://gbike.example/k/GB4002");
  await button(page, "지도로 이동").click();

  // Opens the scanner directly, without choosing a kickboard on the map again. The third failure
  // must bring the message for the day in place of another try.
  await page.evaluate(() => window.orvesta?.openScreen?.("QrCamera"));
  await expect(page.getByText("킥보드 상단의")).toBeVisible();
  await walkTooLong("https://xingxing.example/r?c=XG4004");
  await expect(page.getByText("zuva 3회 연속 실패해서 오늘은 zuva 기회가 없어요.")).toBeVisible();
  await button(page, "확인").click();
  await expect(mapTab(page)).toBeVisible();
});

test("a kickboard that doesn't unlock, and one that is given up", async ({ page, control, openApp }) => {
  await toGuide({ page, control, openApp });
  await button(page, /^킥보드 zuva$/).click();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  await control.post("unlock", { isFailing: true });
  await expect(heading(page, "앗! 잠금이 풀리지 않았어요.")).toBeVisible({ timeout: 8000 });
  await pressBack(page);
  await expect(mapTab(page)).toBeVisible();

  await page.evaluate(() => window.orvesta?.openScreen?.("QrCamera"));
  await showCode(page, "https://gbike.example/k/GB4002");
  await button(page, "확인").click();
  await button(page, /^킥보드 zuva$/).click();
  await page.getByRole("dialog").getByRole("button", { name: "뒤로" }).click();
  await button(page, "종료하기").click();
  await expect(mapTab(page)).toBeVisible();
  // Leaves time for a late request, which would then be the last in the list. The slash at the end
  // of the filter keeps out calls to the bare list and to spot-activities-with-loading.
  await page.waitForTimeout(3500);
  const calls = (await control.received()).filter(({ path }) => path.includes("/spot-activities/"));
  // If no call was recorded, the path is undefined and the match fails, so an empty list can't
  // pass.
  expect(calls.at(-1)?.path).toMatch(/fail$/);
  await page.evaluate(() => window.orvesta?.openScreen?.("KickboardMissionStatus"));
  await expect(page.getByText("zuva 한 킥보드가 없어요.")).toBeVisible();
  await button(page, "킥보드 찾기").click();
  await expect(mapTab(page)).toBeVisible();
});

test("whoever has missed the unlocking goes to the map, without another question", async ({
  page,
  control,
  openApp,
}) => {
  await toGuide({ page, control, openApp });
  await button(page, /^킥보드 zuva$/).click();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  // Arranged before the unlocking, so that the app's next PUT for this walk meets the refusal. One
  // press must then be enough to reach the map.
  await control.post("next-call", {
    method: "PUT",
    path: "/customers/me/spot-activities/*",
    status: 400,
    body: { errorCode: "CANNOT_DELETE_REFERENCE_CODE_ENDED_SPOT_ACTIVITY" },
  });
  await control.post("unlock");
  await button(page, "지도로 이동").click({ timeout: 8000 });
  await expect(mapTab(page)).toBeVisible();
});

test("the scanner says why a kickboard can't be walked, and reads on", async ({ page, control, openApp }) => {
  await openScanner({ page, control, openApp });
  // The last code carries the number AP4001 under a foreign host and must be refused, while the
  // same number under alpc.example is accepted after the loop. The number alone is therefore not
  // enough. The scanner isn't reopened in between.
  const refusals = [
    ["https://gbike.example/k/GB4005", "선택한 킥보드와 다른 킥보드의\nQR코드가 촬영되었습니다"],
    ["https://xingxing.example/r?c=XG4003", "zuva가 불가능한 기기예요"],
    ["https://scooters.example/AP4001", "촬영한 킥보드는 zuva 불가능한 기기예요."],
  ];
  for (const [code, reason] of refusals) {
    await showCode(page, code);
    await expect(page.getByText(reason)).toBeVisible();
    await button(page, "확인").click();
    await page.waitForTimeout(1100);
  }
  await showCode(page, "https://alpc.example/q/AP4001");
  await expect(heading(page, /꼭 확인해 주세요/)).toBeVisible();
});

test("neither a torn connection nor a session that runs out ends the walk", async ({
  page,
  context,
  control,
  openApp,
}) => {
  await toGuide({ page, control, openApp });
  const path = "/customers/me/spot-activities-with-loading";
  // The walk begins on the server, but the connection breaks before the answer arrives, so the app
  // has to find the walk by other means.
  await control.post("next-call", { method: "POST", path, carryOut: true, drop: true });
  await button(page, /^킥보드 zuva$/).click();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  // Only the browser is cut off; control still reaches the server. The unlocking thus happens
  // unseen, and the app must catch up when the connection returns.
  await context.setOffline(true);
  await control.post("unlock");
  await page.waitForTimeout(3500);
  await context.setOffline(false);
  await expect(heading(page, "제한시간 내 킥보드를")).toBeVisible({ timeout: 10_000 });

  await endSession(page);
  await button(page, "카카오로 로그인").click({ timeout: 10_000 });
  await page.getByText("정이슬").click();
  // The button belongs to the timer, so finding it after the new login shows that the walk was
  // kept.
  await expect(button(page, "그만 할래요")).toBeInViewport();

  await context.setOffline(true);
  await control.post("dock");
  await page.waitForTimeout(3500);
  // Without a connection the timer has to stay as it is, and the docking may be told only after
  // the network is back.
  await expect(heading(page, "제한시간 내 킥보드를")).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText("킥보드를 주워심으셨네요!")).toBeVisible({ timeout: 10_000 });
});

test("neither a push nor the app's end takes the walk away", async ({ page, control, openApp }) => {
  await toGuide({ page, control, openApp });
  // A minute before midnight.
  await control.post("move-clock", { minutes: 12 * 60 - 1 });
  await button(page, /^킥보드 zuva$/).click();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  await tapPush(page, { linkTo: "Point" });
  await expect(page.getByText("zuva 절차를 종료하시겠어요?")).toBeVisible();
  await button(page, "계속하기").click();

  // A reload drops whatever the page held in memory; the app must come back to the waiting screen
  // with no press at all.
  await page.reload();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible({ timeout: 20_000 });

  // Whoever reads something else meanwhile still gets to the clock.
  await tapPush(page, { linkTo: "Notice", linkToId: "110" });
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeHidden();
  await control.post("unlock");
  const clock = heading(page, "제한시간 내 킥보드를");
  await expect(clock).toBeVisible({ timeout: 8000 });

  // After midnight, with a poor connection.
  await control.post("move-clock", { minutes: 1.5 });
  // Both lookups fail twice in a row, so a single retry would not be enough to restore the timer.
  const fail = (path: string) => control.post("next-call", { method: "GET", path, status: 503, times: 2 });
  await fail("/customers/me/spot-activities");
  await fail("/map-elements/simple-spot-groups/nearest-thing");
  await page.reload();
  await expect(clock).toBeVisible({ timeout: 20_000 });
  await expect(page.getByText(/01분\s\d\d초/)).toBeVisible();

  // Leaving the app's page stops it altogether, so the docking happens while nothing listens, and
  // the next start has to discover it.
  await page.goto("about:blank");
  await control.post("dock");
  await fail("/customers/me/spot-activities");
  await page.goto("/");
  // Nobody has to wait at Home for that.
  await page.getByRole("tab", { name: "지도" }).click();
  const docked = page.getByText("킥보드를 주워심으셨네요!");
  await expect(docked).toBeVisible({ timeout: 20_000 });
  await button(page, "다음").click();
  await expect(heading(page, "200P 획득했어요.")).toBeVisible();
  await page.reload();
  await expect(page.getByText("스팟 체크인하기")).toBeVisible({ timeout: 20_000 });
  // A check for hidden passes at once, so the pause gives a repeated message time to turn up. A
  // result that has been told must not be told again after a reload.
  await page.waitForTimeout(2000);
  await expect(docked).toBeHidden();
});

test("a walk that ends behind another page is told over it, once, and to nobody who is writing", async ({
  page,
  control,
  openApp,
}) => {
  const docked = page.getByText("킥보드를 주워심으셨네요!");
  const notice = heading(page, "포인트 유효기간 안내");
  await toTimer({ page, control, openApp });
  await tapPush(page, { linkTo: "Notice", linkToId: "110" });
  // The pages now lie on top of each other: the map, the notice and the posting form. The text
  // typed next makes leaving the form ask a question first.
  await page.evaluate(() => window.orvesta?.openScreen?.("CommunityPosting"));
  await page.getByRole("textbox").first().fill("스테이션이 어디 있나요");
  await control.post("dock");
  await page.waitForTimeout(4000);
  // Four seconds after the docking the writer must still be undisturbed; the message may come only
  // when the form has been left.
  await expect(docked).toBeHidden();
  await pressBack(page);
  await button(page, "나가기").click();

  await expect(docked).toBeVisible();
  await button(page, "다음").click();
  await expect(heading(page, "200P 획득했어요.")).toBeVisible();
  // Whoever was reading goes on there; the walk's clock has gone.
  await pressBack(page);
  await expect(notice).toBeVisible();
  // One press from the notice has to reach the map. A timer left between the two would show up
  // here.
  await pressBack(page);
  await expect(mapTab(page)).toBeVisible();
  await expect(docked).toBeHidden();
});

test("a walk that began after its answer was given up is found by another scan, and ends once", async ({
  page,
  control,
  openApp,
}) => {
  await toGuide({ page, control, openApp });
  // The answer is held back for ten seconds, longer than the app is expected to wait, so the walk
  // comes into being when the app has already given it up.
  await control.post("next-call", {
    method: "POST",
    path: "/customers/me/spot-activities-with-loading",
    delay: 10_000,
  });
  await button(page, /^킥보드 zuva$/).click();
  await button(page, "확인").click({ timeout: 12_000 });
  await expect(mapTab(page)).toBeVisible();
  // Lets the delayed request finish, so that there is a walk for the unlocking that follows.
  await page.waitForTimeout(2500);
  await control.post("unlock");
  await page.evaluate(() => window.orvesta?.openScreen?.("QrCamera"));
  await showCode(page, "https://alpc.example/q/AP4001");
  // The scan leads straight to the timer, without the guide and its button, because the walk is
  // already running.
  await expect(heading(page, "제한시간 내 킥보드를")).toBeVisible({ timeout: 10_000 });

  // Two seconds of delay keep the progress bar on show long enough for a back press during the
  // ending. That press must not bring the question up again.
  await control.post("next-call", { method: "PUT", path: "/customers/me/spot-activities/*", delay: 2000 });
  await button(page, "그만 할래요").click();
  await button(page, "종료하기").click();
  await expect(page.getByRole("progressbar", { name: "잠시만 기다려 주세요" })).toBeVisible();
  await pressBack(page);
  await expect(page.getByText("zuva를 종료하시겠어요?")).toBeHidden();
  await expect(mapTab(page)).toBeVisible();
});

/** A kickboard is being taken out of its station. */
const toStationTimer = async ({ page, openApp }: Omit<Road, "control">) => {
  await openApp({ as: "poor", phone: { permissions: { camera: "granted" } } });
  // The request is made inside the page and so goes out from the app's own origin. Its first slot
  // has to hold a kickboard, since the next lines take it apart unchecked.
  const { row } = (await page.evaluate(async () => {
    const answer = await fetch("/api/spot-groups/30101");
    return answer.json();
  })) as {
    row: { spots: { spotSlots: { id: number; slotStatus: string; pmDevice: { id: number; pmId: string } }[] }[] };
  };
  const { pmDevice, ...slot } = row.spots[0].spotSlots[0];
  const pmCompany = { id: 1, name: "씽씽", pmCompanyEnum: "xingxing", fee: 1200, feePerMin: 130 };
  // Turns the nesting around: the answer has the device inside its slot, while DeviceInfo is given
  // the device with the slot inside. A slot { id, slotStatus, pmDevice } becomes a device whose
  // spotSlot holds id, slotStatus, slotNumber 1 and shouldDockOut true.
  const board = { ...pmDevice, rxId: "RX", pmCompany, spotSlot: { ...slot, slotNumber: 1, shouldDockOut: true } };
  await page.evaluate((given) => window.orvesta?.openScreen?.("DeviceInfo", { pmDevice: given }), board);

  await button(page, "떼어놓기").click();
  await expect(page.getByText("제한시간 1분")).toBeVisible();
};

test("a kickboard taken out of its station is photographed, and brings points", async ({ page, control, openApp }) => {
  await toStationTimer({ page, openApp });
  // Lets the first minute pass without success, so the kickboard is taken out on a second try with
  // a fresh minute.
  await control.post("run-out");
  await button(page, "다시 떼어놓기").click({ timeout: 10_000 });
  await expect(page.getByText("제한시간 1분")).toBeVisible();
  await tapPush(page, { linkTo: "Notice", linkToId: "110" });
  // The service may not have heard of the second try yet.
  await expect(async () => {
    await control.post("dock");
    await expect(button(page, "다음")).toBeVisible({ timeout: 4000 });
  }).toPass();
  await button(page, "다음").click();
  await button(page, "촬영하기").click();
  await expect(heading(page, "100P를 받았습니다!")).toBeVisible({ timeout: 10_000 });
  await expect(button(page, "포인트 및 스탬프 확인하기")).toBeVisible();
  await button(page, "팜으로 이동").click();
  await expect(mapTab(page)).toBeVisible();

  // A negative amount stands for points spent, and the page has to show it with its sign and a
  // thousands separator.
  await control.post("earn-points", { amount: -1000, description: "모바일 쿠폰 교환" });
  await tapPush(page, { linkTo: "QrPoint" });
  await expect(heading(page, "-1,000P")).toBeVisible();
});

test("whoever writes while a kickboard is taken out hears of it afterwards, and once", async ({
  page,
  control,
  openApp,
}) => {
  await toStationTimer({ page, openApp });
  await page.evaluate(() => window.orvesta?.openScreen?.("PersonalSpotComment", { spotId: 1 }));
  await page.getByRole("textbox").last().fill("역 앞에서");
  await control.post("dock");
  await page.waitForTimeout(4000);
  // The click goes through only if nothing covers the button, which also proves that the docking
  // did not interrupt the writing.
  await button(page, "남기기").click();
  await page.getByRole("dialog").getByRole("button", { name: "확인" }).click();
  await pressBack(page);
  await button(page, "나가기").click();
  await page.waitForTimeout(1000);
  // The result has waited until the writing page was left, and its steps must still lead on to the
  // photograph.
  await button(page, "다음").click();
  await button(page, "촬영하기").click();
});
