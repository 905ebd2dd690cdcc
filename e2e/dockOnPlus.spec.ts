/*
 * Plays the plus mission from the map through reservation, scan and unlocking to the ride's end,
 * and checks messages, points and what the service received. The map has to be opened with
 * `openMissionMap` first; `reserve` may follow or be left out, and `startRide` goes on from the
 * map either way. Unlocking, parking and running out are posted through `control`, so a test
 * decides at which moment they meet the app. The last two tests leave the ride aside and look at
 * the licence form and at the keyboard's focus.
 */
import type { Page } from "@playwright/test";

import { type Control, expect, type OpenApp, test } from "./fixtures";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name });
const snack = (page: Page, text: string) => page.getByText(text, { exact: true });
/**
 * The callback runs in the browser and can't see this scope, so the text is passed along as an
 * argument.
 */
const showCode = (page: Page, text: string) =>
  page.evaluate((code) => {
    if (window.orvesta) window.orvesta.shownCode = code;
  }, text);
const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);

const CODE = "https://gbike.example/k/GB3144";
const IN_TIME = { timeout: 10_000 };

/** The next such call is carried out, but the app doesn't hear of it. */
const loseAnswer = (control: Control, path: string) =>
  control.post("next-call", { method: "POST", path, carryOut: true, drop: true });

type Road = { page: Page; control: Control; openApp: OpenApp };

// A whole ride takes its time on a busy machine.
test.describe.configure({ timeout: 120_000 });

/** What the map tells once a day has been told, and nothing outside the phone happens by itself. */
test.beforeEach(async ({ page, control }) => {
  await control.post("mission-pace", { unlock: null, dock: null, ride: null });
  // An init script runs anew on each load, so the popups stay away after a reload as well.
  await page.addInitScript(() => {
    for (const popup of ["pickup-plus", "area"]) {
      localStorage.setItem(`${popup}-popup-latest-saw-date`, new Date().toUTCString());
    }
  });
});

/** Signed in, with the stake agreed to, on the map of the kickboard that stands near. */
const openMissionMap = async ({ page, openApp }: Road) => {
  await openApp({ as: "rich", phone: { permissions: { camera: "granted" } } });
  await openScreen(page, "PlusMissionMap", { targetPmId: 501 });
  // This first press raises the stake notice; it takes another one, in `reserve`, to get to the
  // reservation.
  await button(page, "킥보드 예약").click();
  const stakeNotice = heading(page, /포인트 차감 내용을 확인해주세요/);
  await expect(stakeNotice).toBeVisible();
  await button(page, "확인").click();
  // The steps that follow press buttons of the map, so the notice has to be out of their way.
  await expect(stakeNotice).toBeHidden();
};

/**
 * Expects the stake to be agreed to already. It ends when the cancel button shows, so it also
 * serves where the answer to the reservation is lost and the app has to find out by itself.
 */
const reserve = async ({ page }: Road) => {
  await button(page, "킥보드 예약").click();
  await button(page, "예약하기").click();
  await expect(page.getByText("킥보드가 예약되었습니다")).toBeVisible();
  await button(page, "확인").click();
  await expect(button(page, "예약취소")).toBeVisible(IN_TIME);
};

/** From the scanner to the running ride. */
const scanAndUnlock = async ({ page, control }: Road) => {
  await expect(page.getByText("zuva 플러스 QR")).toBeVisible();
  await showCode(page, CODE);
  await button(page, "zuva 플러스 시작하기").click();
  // Seen before `unlock` is posted, because the running ride takes the place of this text.
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  await control.post("unlock");
  await expect(button(page, "그만하기")).toBeVisible(IN_TIME);
};

const startRide = async (road: Road) => {
  await button(road.page, "킥보드 QR촬영 후 시작").click();
  await scanAndUnlock(road);
};

test("a kickboard that is reserved, ridden and parked in time pays, also when the app was closed on the way", async ({
  page,
  control,
  openApp,
}) => {
  const road = { page, control, openApp };
  await openMissionMap(road);
  await reserve(road);
  await startRide(road);
  await expect(snack(page, "참여 포인트 1,000P가 차감됐어요")).toBeVisible();
  await expect(page.getByRole("timer")).toContainText("남은 시간");

  // Nobody has told yet that a ride goes on.
  const question = { method: "GET", path: "/rozode-vuzed-plus/customer/checkLimitAt" };
  // Posted before the reload, so that the first two answers to the question fail and the app has
  // to get over them; hence the 20 seconds for the ride's button to come back.
  await control.post("next-call", { ...question, status: 502, times: 2 });
  await page.reload();
  await button(page, /^남은 시간/).click({ timeout: 20_000 });
  await expect(button(page, "그만하기")).toBeVisible();

  // Leaving for a blank page stands for closing the app: the kickboard is parked while no page
  // listens, and the result has to be found at the next start.
  await page.goto("about:blank");
  await control.post("dock");
  await page.goto("/");
  await expect(heading(page, /1,500P 획득했어요/)).toBeVisible({ timeout: 20_000 });
  await button(page, "지도로 이동").click();
  const countReadings = async () => (await control.received()).filter(({ path }) => path.endsWith("/new-map")).length;
  await expect.poll(countReadings).toBeGreaterThan(0);
  await page.waitForTimeout(1500);
  // One to four readings pass. A map that asks again after each answer would soon be past that
  // within the 1.5 seconds.
  expect(await countReadings(), "the map rests once it is read").toBeLessThan(5);

  await page.getByRole("tab", { name: "홈" }).click();
  // The stake has come back, and the reward with it.
  await expect(page.getByText("13,840", { exact: true })).toBeVisible();
});

test("a ride that is parked over the question whether to end it shows its result", async ({
  page,
  control,
  openApp,
}) => {
  const road = { page, control, openApp };
  await openMissionMap(road);
  await startRide(road);
  await button(page, "그만하기").click();
  await expect(button(page, "종료하기")).toBeVisible();
  // The question is still open and nobody answers it; the result has to come up without a press.
  await control.post("dock");
  await expect(heading(page, /1,500P 획득했어요/)).toBeVisible(IN_TIME);
});

test("pushes lead away from a ride that has begun, and tell once how it has ended", async ({
  page,
  control,
  openApp,
}) => {
  const tapPush = (data: Record<string, string>) =>
    page.evaluate((tapped) => window.orvesta?.tapNotification?.(tapped), data);
  await openMissionMap({ page, control, openApp });
  await button(page, "킥보드 QR촬영 후 시작").click();
  await expect(page.getByText("zuva 플러스 QR")).toBeVisible();
  await showCode(page, CODE);
  await button(page, "zuva 플러스 시작하기").click();
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  // Listening starts before the unlocking and is awaited further down, so the response can't slip
  // by in between. Its address ends in the activity's id, which the last push needs.
  const started = page.waitForResponse(/activity\/me\/\d+$/);
  // Tapped while the kickboard is still unlocking: the app goes to the notice, and the message
  // about the stake has to reach the user there.
  await tapPush({ linkTo: "Notice", linkToId: "110" });
  await control.post("unlock");
  await expect(snack(page, "참여 포인트 1,000P가 차감됐어요")).toBeVisible(IN_TIME);
  await tapPush({ linkTo: "Point" });
  await expect(button(page, /^남은 시간/)).toBeVisible();

  await control.post("dock");
  const activityId = (await started).url().split("/").at(-1) ?? "";
  // Tells of the same end that `dock` has just caused, so the app can hear of it twice, by its own
  // asking and by this push.
  await tapPush({ linkTo: "DockOnPlusResult", targetPmId: "501", activityId, isSuccess: "Y" });
  await expect(heading(page, /1,500P 획득했어요/)).toBeVisible();
  await button(page, "지도로 이동").click();
  // `toBeHidden` passes at once if the button is away, so the pause gives a ride that wrongly
  // comes back the time to show.
  await page.waitForTimeout(3500);
  await expect(button(page, /^남은 시간/)).toBeHidden();
  await page.getByRole("tab", { name: "홈" }).click();
  await expect(button(page, "보유 포인트")).toHaveText("13,840");
});

test("a reservation runs out, and the kickboard can be reserved again", async ({ page, control, openApp }) => {
  const road = { page, control, openApp };
  await openMissionMap(road);
  await reserve(road);
  await expect(page.getByRole("timer")).toContainText("예약 남은 시간");
  await control.post("run-out");
  await expect(page.getByText("예약 시간이 종료됐어요")).toBeVisible(IN_TIME);
  await button(page, "확인").click();
  // The reservation is made but its answer gets lost; `reserve` still expects the usual
  // confirmation.
  await loseAnswer(control, "/rozode-vuzed-plus/reservation/registReservation");
  await reserve(road);

  // The first round answers the question with 계속하기, and the reservation has to stay, since the
  // same button is pressed again below. The second round cancels it, with the answer lost once
  // more.
  await button(page, "예약취소").click();
  await button(page, "계속하기").click();
  await loseAnswer(control, "/rozode-vuzed-plus/reservation/cancelReservation");
  await button(page, "예약취소").click();
  await button(page, "취소하기").click();
  await expect(snack(page, "zuva 플러스 예약이 취소되었습니다.")).toBeVisible();
});

test("the sheet of a kickboard leads to the ride and out of it", async ({ page, control, openApp }) => {
  await openMissionMap({ page, control, openApp });
  const openSheet = () => openScreen(page, "ComponentGallery", { whole: "PlusDeviceSheet" });
  await openSheet();
  await button(page, "예약하기").click();
  await expect(page.getByText("킥보드를 예약할까요?")).toBeVisible();
  // The sheet's own button has the same name, and a locator that matches two elements can't be
  // clicked; the question's button comes later in the document.
  await button(page, "예약하기").last().click();
  await button(page, "확인").click();
  await expect(button(page, "예약취소")).toBeVisible();
  await button(page, "QR 촬영 후 시작").click();
  // Joins the road at the scanner, as the sheet's start button is worded differently from the
  // map's that `startRide` presses.
  await scanAndUnlock({ page, control, openApp });

  // The same sheet once more, now during a ride: it has to offer the way out in place of the
  // reservation.
  await openSheet();
  await expect(button(page, "지쿠 앱으로 이동")).toBeVisible(IN_TIME);
  await button(page, "그만하기").click();
  await button(page, "종료하기").click();
  await expect(snack(page, "zuva 플러스가 종료되었습니다.")).toBeVisible();
});

test("who ends a ride in a no-parking zone is warned, reports a fault and leaves a photo", async ({
  page,
  context,
  control,
  openApp,
}) => {
  const road = { page, control, openApp };
  // Takes the latest matching call, because places are reported again and again and an older
  // report would hold the old place.
  const received = async (path: string) => (await control.received()).findLast((call) => call.path.endsWith(path));
  await openMissionMap(road);
  // The ride begins at the service while the app gets no answer; `startRide` passes if the app
  // notices the ride nonetheless.
  await loseAnswer(control, "/rozode-vuzed-plus/activity/startActivity");
  await startRide(road);

  await context.setGeolocation({ latitude: 37.529659, longitude: 126.924572 });
  await page.reload();
  // Holds the ride's end back until the service has been told of the new place. The polling itself
  // starts with the matcher in the next line.
  const lastReport = expect.poll(async () => (await received("/locations"))?.body, { timeout: 30_000 });
  await lastReport.toContain("37.529659");
  await button(page, /^남은 시간/).click(IN_TIME);
  await button(page, "그만하기").click();
  await button(page, "종료하기").click();
  await expect(heading(page, /현재 주차금지 구역에 있어요/)).toBeVisible();
  // Nobody loses the ride by seconds that they didn't see.
  await openScreen(page, "PlusNoParkingZone");
  await control.post("move-clock", { minutes: 1 });
  await page.waitForTimeout(4500);
  await page.evaluate(() => window.orvesta?.pressBack?.());
  // A minute on the service's clock and 4.5 seconds on the opened screen have gone by, yet the
  // button has to show a number from 20 to 30.
  await expect(button(page, "계속하기")).toContainText(/2\d|30/);
  await button(page, "계속하기").click();
  await button(page, "그만하기").click();
  await button(page, "종료하기").click();
  await expect(heading(page, /현재 주차금지 구역에 있어요/)).toBeVisible();
  await loseAnswer(control, "/rozode-vuzed-plus/activity/stopActivity");
  await button(page, "종료하기").click();
  await expect(heading(page, /1,000P가 반환되지 않아요/)).toBeVisible(IN_TIME);

  await button(page, "오류 제보하기").click();
  await page.getByRole("radio", { name: "기타" }).click();
  await button(page, "다음").click();
  await page.getByLabel("내용 입력").fill("브레이크가 잘 안 들어요");
  await button(page, "완료").click();
  await expect(snack(page, "오류가 성공적으로 접수되었습니다.")).toBeVisible();
  // The body arrives as text. If no such call was received, `JSON.parse` throws on the empty
  // string, and the test fails here as well.
  expect(JSON.parse((await received("/registBoard"))?.body ?? "")).toMatchObject({ targetPmId: 501, reason: "기타" });

  await button(page, /현장 사진 촬영하기/).click();
  await expect(page.getByText("주차 사진을 촬영해주세요")).toBeVisible();
  await page.waitForTimeout(1500);
  await button(page, "촬영하기").click();
  await expect(page.getByRole("tab", { name: "킥보드" })).toBeVisible(IN_TIME);
  expect(JSON.parse((await received("/notifyParkingTrip"))?.body ?? "")).toMatchObject({ mediaId: expect.any(Number) });
});

test("a start and an end that are answered late are followed up, also behind another page", async ({
  page,
  control,
  openApp,
}) => {
  // Holds one answer back for 11 seconds, so it has to be posted before the button is pressed. The
  // app's own message about the delay gets up to 12 seconds to appear.
  const late = (path: string) => control.post("next-call", { method: "POST", path, delay: 11_000 });
  await openMissionMap({ page, control, openApp });
  await button(page, "킥보드 QR촬영 후 시작").click();
  await expect(page.getByText("zuva 플러스 QR")).toBeVisible();
  await showCode(page, CODE);
  await late("/rozode-vuzed-plus/activity/startActivity");
  await button(page, "zuva 플러스 시작하기").click();
  await button(page, "확인").click({ timeout: 12_000 });
  await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible(IN_TIME);

  const notice = { linkTo: "Notice", linkToId: "110" };
  // Leads away from the unlocking, so the late start has to be followed up behind the notice.
  await page.evaluate((push) => window.orvesta?.tapNotification?.(push), notice);
  await control.post("unlock");
  await expect(snack(page, "참여 포인트 1,000P가 차감됐어요")).toBeVisible(IN_TIME);

  await button(page, "그만하기").click();
  await late("/rozode-vuzed-plus/activity/stopActivity");
  await button(page, "종료하기").click();
  await button(page, "확인").click({ timeout: 12_000 });
  // Ended by hand and not parked, the ride keeps its stake of 1,000P.
  await expect(heading(page, /1,000P가 반환되지 않아요/)).toBeVisible(IN_TIME);
  await button(page, /현장 사진 촬영하기/).click();
  await expect(page.getByText("주차 사진을 촬영해주세요")).toBeVisible();
});

test("a kickboard that stays locked is told of wherever its rider is, also when the app was closed meanwhile", async ({
  page,
  control,
  openApp,
}) => {
  // Stops at the unlocking, unlike `scanAndUnlock`, so that each round can go elsewhere first and
  // then let the unlocking fail.
  const begin = async () => {
    await button(page, "킥보드 QR촬영 후 시작").click();
    await expect(page.getByText("zuva 플러스 QR")).toBeVisible();
    await showCode(page, CODE);
    await button(page, "zuva 플러스 시작하기").click();
    await expect(page.getByText("잠금을 열심히 풀고 있어요..")).toBeVisible();
  };
  const locked = heading(page, "앗! 잠금이 풀리지 않았어요.");
  await openMissionMap({ page, control, openApp });
  await begin();
  await openScreen(page, "NoticeList");
  await control.post("unlock", { isFailing: true });
  await expect(locked).toBeVisible(IN_TIME);
  await page.evaluate(() => window.orvesta?.pressBack?.());
  // Going back closes the message alone; the list that was open when it came is still there.
  await expect(heading(page, "공지사항")).toBeVisible();

  await openScreen(page, "PlusMissionMap", { targetPmId: 501 });
  await begin();
  await page.reload();
  // The stake is out: 12,340 − 1,000 = 11,340. After the failed unlocking below it's back at
  // 12,340.
  await expect(button(page, "보유 포인트")).toHaveText("11,340");
  await control.post("unlock", { isFailing: true });
  await expect(locked).toBeVisible(IN_TIME);
  await button(page, "지도로 이동").click();
  await expect(button(page, "보유 포인트")).toHaveText("12,340");
});

test("a licence is enrolled on the way, and a refused one keeps what was typed", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "AddDriversLicense");
  await page.getByLabel("이름").fill("남의이름");
  // Five digits, one short of the six typed further down, to bring up the complaint about the
  // date.
  await page.getByLabel("생년월일").fill("90010");
  await page.getByLabel("면허증 번호").fill("112233445566");
  // The field sets the hyphens itself: 112233445566 becomes 11-22-334455-66.
  await expect(page.getByLabel("면허증 번호")).toHaveValue("11-22-334455-66");
  await page.getByLabel("일련번호").fill("AB12CD");
  await expect(page.getByText("잘못된 생년월일입니다")).toBeVisible();
  await page.getByLabel("생년월일").fill("900101");
  await page.getByLabel("생년월일").blur();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  // Going back with a filled form raises a question; 취소 stays on the form.
  await button(page, "취소").click();
  await button(page, "등록하기").click();
  await expect(snack(page, "운전면허와 회원 정보가 일치하지 않아요.")).toBeVisible();
  // Just the name is typed again. The second try can succeed only if the refused form has kept the
  // date, the number and the serial.
  await page.getByLabel("이름").fill("김산책");
  await button(page, "등록하기").click();
  await expect(snack(page, "운전면허가 등록되었습니다.")).toBeVisible();
});

test("the keyboard goes into a sheet, passes by what it covers, and back to where it came from", async ({
  page,
  openApp,
}) => {
  // So small a screen leaves the next tile partly outside, which the first check relies on.
  await page.setViewportSize({ width: 320, height: 568 });
  await openApp({ as: "rich" });
  const focus = page.locator(":focus");
  // A tile of which only the edge shows until the keyboard gets there.
  await button(page, /^회사 로비/).focus();
  await page.keyboard.press("Tab");
  await expect(focus).toHaveAccessibleName(/^우리 집 앞/);
  // A ratio of 1 asks for the whole tile, so the focus has to scroll it in and not merely land on
  // it.
  await expect(focus).toBeInViewport({ ratio: 1 });

  await openScreen(page, "PlusMissionMap", { targetPmId: 501 });
  const card = button(page, /^1,500P/);
  await card.focus();
  await page.keyboard.press("Enter");
  await expect(button(page, "주소 복사").first()).toBeInViewport();
  const lastButton = button(page, "킥보드 QR촬영 후 시작").last();
  // Measured before the presses and compared after them: moving the focus mustn't shift the sheet.
  const place = await lastButton.boundingBox();
  for (let presses = 0; presses < 12; presses++) {
    await page.keyboard.press("Tab");
    // Matches a points card that also has the focus. None may turn up in twelve presses, since the
    // cards lie on the map that the sheet covers.
    await expect(button(page, /^[\d,]+P/).and(focus)).toHaveCount(0);
  }
  expect(await lastButton.boundingBox()).toEqual(place);
  await lastButton.focus();
  await page.keyboard.press("Escape");
  await page.keyboard.press("Escape");
  // The focus returns to the card that opened the sheet, so a keyboard user goes on from the same
  // place.
  await expect(card).toBeFocused();
});
