/*
 * Opens the sheets of stores, stations and kickboards from their pins on the map and follows what
 * can be done there. A test signs in, opens the map, moves it to a fixed place and taps a pin by
 * its name; the sheet is then judged by its headings and buttons. Refusals and delays are set up
 * through control for single calls, so the same press can fail first and succeed afterwards. Where
 * a press leads to another screen, the app's own screenView reports tell which one was reached.
 */
import type { Page } from "@playwright/test";

import { storeIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/** What the map tells once a day has been told. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // Runs before the page's own scripts at each load. With the present time stored, the popups
    // count as seen today and don't cover the map.
    for (const popup of ["pickup-plus", "area", "golden-chance", "store-onboarding"]) {
      localStorage.setItem(`${popup}-popup-latest-saw-date`, new Date().toUTCString());
    }
  }),
);

/** Opens the map, and waits until it has gone to the user. */
const openMap = async (page: Page) => {
  // The wait is set up before the tab is pressed, since the answer could otherwise come first.
  // Zoom level 19 in the address marks the load for the user's own surroundings.
  const arrival = page.waitForResponse((answer) => /by-check-in-mission.*zoomLevel=19/.test(answer.url()));
  await page.getByRole("tab", { name: "지도" }).click();
  await arrival;
};
/**
 * Goes to a fixed centre, whatever the map showed before, so that the pins' surroundings are the
 * same for each tap.
 */
const moveMap = (page: Page) =>
  page.evaluate((to) => window.orvesta?.moveMap?.(to), { latitude: 37.528042, longitude: 126.929325, zoom: 17 });

const openKickboards = async (page: Page, filter: "zuva" | "빌려타기") => {
  await openMap(page);
  await page.getByText("킥보드", { exact: true }).first().click();
  await page.getByRole("radio", { name: filter, exact: true }).click();
};

/** A pin may lie under another one, or under the map's own buttons. */
const tapPin = async (page: Page, name: string) => {
  await moveMap(page);
  const pin = page.getByRole("button", { name }).first();
  // What came into view after the map had loaded is loaded on demand.
  const refresh = page.getByRole("button", { name: "현재 지도에서 보기" });
  // Either the pin is there already or the map offers to load this part. Waiting for whichever
  // comes first avoids a fixed pause.
  await pin.or(refresh).first().waitFor();
  if (!(await pin.isVisible())) await refresh.click();
  // The event goes straight to the pin; a real click would land on whatever covers it.
  await pin.dispatchEvent("click");
};

const heading = (page: Page, name: string | RegExp) => page.getByRole("heading", { name, exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });
/**
 * The last screenView report names the screen the user is on; other kinds of report may follow it
 * and are passed over.
 */
const screenOf = (page: Page) =>
  page.evaluate(() => window.orvesta?.reports?.findLast(({ kind }) => kind === "screenView")?.value);
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());

test("a store's sheet: take its coupon, check in, and see it all changed", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, "매장 스팟 카페 물결");
  await expect(heading(page, "카페 물결")).toBeInViewport();

  await test.step("a coupon for those who like the store", async () => {
    const star = button(page, "즐겨찾기");
    await expect(star).not.toHaveAttribute("aria-selected", "true");
    // The third coupon is the one tied to liking the store: taking it leaves two buttons and also
    // turns the star on.
    await button(page, "쿠폰받기").nth(2).click();
    await button(page, "쿠폰 발급받기").click();
    await expect(page.getByText("쿠폰을 받았습니다.")).toBeVisible();
    await expect(button(page, "쿠폰받기")).toHaveCount(2);
    await expect(star).toHaveAttribute("aria-selected", "true");
  });

  await button(page, "체크인하고 50P 받기").click();
  await expect.poll(() => screenOf(page)).toBe("StoreSpotCheckInComplete");
  // Cuts the list from the last check-in on, so that earlier reads of the same paths don't count.
  // Had there been no check-in, the index of -1 would leave just the last path, which can't
  // satisfy the two expected below.
  const callsAfterwards = async () => {
    const paths = (await control.received()).map(({ path }) => path);
    return paths.slice(paths.findLastIndex((path) => path.endsWith("/check-in")));
  };
  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));
  await expect
    .poll(callsAfterwards)
    .toEqual(expect.arrayContaining(["/customers/me", "/customers/me/map-elements/by-check-in-mission"]));
  // The sheet has to know of the check-in that was finished on another screen.
  await expect(button(page, "체크인 완료")).toBeDisabled();
});

test("a store that can't pay says so first; one that is closed or doesn't answer too", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, "매장 스팟 봄날 꽃집");

  // The answer holds for one call, so a second try reaches the service's own answer.
  const trap = (method: string, path: string, status: number, body?: object) =>
    control.post("next-call", { method, path: `/customers/me/stores/${path}`, status, body });
  await trap("POST", `${storeIds.florist}/check-in`, 409, { errorCode: "CONCURRENCY_CHECK_IN" });
  await button(page, "체크인하고 500P 받기").click();
  await expect(page.getByText("잠시 후 다시 체크인 해주세요!")).toBeVisible();
  await button(page, "확인").click();
  await page.waitForTimeout(5000);
  await button(page, "체크인하고 500P 받기").click();
  await expect(page.getByText("체크인 스탬프로 지급됩니다.")).toBeVisible();
  // Looked at once and not polled: the message has to be confirmed before the next screen comes,
  // and the poll below proves that it then does.
  expect(await screenOf(page)).not.toBe("StoreSpotCheckInComplete");
  await button(page, "확인").click();
  await expect.poll(() => screenOf(page)).toBe("StoreSpotCheckInComplete");
  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));

  await trap("GET", `${storeIds.snackBar}`, 500);
  await tapPin(page, "매장 스팟 강변 분식");
  const checkIn = button(page, /^체크인(하고| 완료)/);
  await expect(button(page, "다시 시도")).toBeVisible();
  // A store that hasn't been read must not offer a check-in.
  await expect(checkIn).toHaveCount(0);
  await button(page, "다시 시도").click();
  await expect(heading(page, "강변 분식")).toBeInViewport();
  // The retry has brought the store, but it is closed, so there is still no check-in.
  await expect(checkIn).toHaveCount(0);

  await trap("GET", `${storeIds.cafe}`, 404, { statusCode: 404 });
  await tapPin(page, "매장 스팟 카페 물결");
  await expect(page.getByText("운영이 중지된 매장 스팟이에요.")).toBeVisible();
  await button(page, "확인").click();
  // The pattern fits a heading of any name, so this means that no sheet is left open.
  await expect(heading(page, /./)).toHaveCount(0);
});

test("only the writer of a review can take it back", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, "매장 스팟 카페 물결");
  const mine = page.getByText("산책하다 쉬어가기 딱 좋아요.");
  await expect(mine).toBeAttached();
  await expect(page.getByText("라테가 고소해요.")).toBeAttached();
  // A click needs a single match, so this also shows that the other writer's review has no menu.
  await button(page, "더보기 메뉴").click();
  await button(page, "삭제하기").click();
  // Calling it off must leave the review in place.
  await button(page, "취소").click();
  await expect(mine).toBeAttached();
  await button(page, "더보기 메뉴").click();
  await button(page, "삭제하기").click();
  // Both the menu's entry and the confirmation may carry this name; the last one is the
  // confirmation's.
  await button(page, "삭제하기").last().click();
  await expect(page.getByText("삭제되었습니다")).toBeVisible();
  await expect(mine).toHaveCount(0);
  await expect(button(page, "더보기 메뉴")).toHaveCount(0);
});

test("a station's sheet tells of each slot, and leads to a ride", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openKickboards(page, "빌려타기");
  // The part of a name is enough for a pin, as its match isn't exact.
  await tapPin(page, "스테이션");
  await expect(heading(page, "여의나루역 스테이션")).toBeInViewport();
  await expect(page.getByText("이용가능 4대")).toBeVisible();
  await expect(page.getByText("XG3***")).toBeVisible();

  await button(page, /^4번 슬롯/).click();
  await expect(page.getByText("이 슬롯은 현재 점검중이에요")).toBeVisible();
  await expect(button(page, "빌려타기").last()).toBeDisabled();
  await button(page, /^2번 슬롯/).click();
  await expect(page.getByText("56%")).toBeVisible();

  await test.step("a lost kickboard", async () => {
    const path = "/pm-devices-with-pm-server-info";
    // The text in the answer's body is what the user has to see, word for word.
    await control.post("next-call", {
      method: "GET",
      path,
      status: 404,
      body: { message: "등록되지 않은 킥보드예요." },
    });
    await button(page, "빌려타기").last().click();
    await expect(page.getByText("등록되지 않은 킥보드예요.")).toBeVisible();
    await button(page, "확인").click();
  });
  // The refusal has been used up, so the same button now leads on to the camera.
  await button(page, "빌려타기").last().click();
  await expect.poll(() => screenOf(page)).toBe("QrCamera");
  await pressBack(page);

  await test.step("back leads up first, then out", async () => {
    // The slot chosen before the camera opened has to be chosen still.
    await expect(page.getByText("56%")).toBeVisible();
    // The wheel acts at the pointer's place, so the pointer has to be over the sheet first.
    await page.mouse.move(195, 500);
    // Until the camera's page has gone and the sheet rests.
    await page.waitForTimeout(2500);
    await page.mouse.wheel(0, 600);
    // The heading is scrolled out of view but still in the page. The first step back brings it
    // into view again, the second removes the sheet and the heading with it.
    await expect(heading(page, "여의나루역 스테이션")).not.toBeInViewport();
    await pressBack(page);
    await expect(heading(page, "여의나루역 스테이션")).toBeInViewport();
    await pressBack(page);
    await expect(heading(page, "여의나루역 스테이션")).toHaveCount(0);
  });
});

test("a kickboard's sheet shows its own fare, and says why it can't be docked on", async ({
  page,
  openApp,
  walkTo,
  control,
}) => {
  await openApp({ as: "rich" });
  await openKickboards(page, "zuva");

  // Holds back the first kickboard's answer, so that it may arrive when the second one's sheet is
  // already open.
  await control.post("next-call", { method: "GET", path: "/map-elements/alpaca-scooters/*", delay: 1500 });
  await tapPin(page, "알파카 킥보드");
  await expect(heading(page, /^알파카 AP/)).toBeInViewport();
  await tapPin(page, "지쿠 킥보드");
  await expect(heading(page, /^지쿠 GB/)).toBeInViewport();
  await expect(page.getByText("잠금해제 800원, 1분당 180원")).toBeVisible();
  // Two seconds outlast the delay of 1.5, so the late answer is in by now. The fare shown must
  // still be the second kickboard's.
  await page.waitForTimeout(2000);
  await expect(page.getByText("잠금해제 800원, 1분당 180원")).toBeVisible();

  // Each refusal serves one press, so it has to be set up again for another.
  const refuse = (errorCode: string) =>
    control.post("next-call", { method: "GET", path: "/customers/me/dock-on", status: 400, body: { errorCode } });
  await refuse("CANNOT_DOCK_ON_BECAUSE_TOO_FAR_SPOT_GROUP");
  await button(page, "zuva Beta").click();
  await expect(page.getByText("킥보드와 스테이션의 거리가 일정 거리 이내일 때 zuva가 가능해요!")).toBeVisible();
  await button(page, "확인").click();

  // About 0.00316 degrees of latitude north of the map's centre, some 350 m. No refusal is set up
  // this time: the distance alone has to bring the message.
  await walkTo({ latitude: 37.5312, longitude: 126.929325 });
  await button(page, "zuva Beta").click();
  await expect(page.getByText("지금 이 킥보드를 찾아서\nzuva를 해보세요.")).toBeVisible();
  await button(page, "확인").click();

  // Back at the centre that moveMap uses, where nothing stands in the way of the camera.
  await walkTo({ latitude: 37.528042, longitude: 126.929325 });
  await button(page, "zuva Beta").click();
  await expect.poll(() => screenOf(page)).toBe("QrCamera");
});

test("with the keyboard alone: from the pin into its sheet, which rises for what lies below, and back to the pin", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await moveMap(page);
  const focused = page.locator(":focus");
  // The top edge of the map tells whether the whole screen has been shifted.
  const topOfMap = async () => (await page.getByRole("application", { name: "지도" }).boundingBox())?.y;
  const top = await topOfMap();
  await button(page, "매장 스팟 카페 물결").focus();
  // The browser tells a keyboard's focus by the last key.
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await expect(heading(page, "카페 물결")).toBeInViewport();
  await expect(button(page, "즐겨찾기")).toBeVisible();

  await page.keyboard.press("Tab");
  await expect(focused).toHaveAccessibleName("즐겨찾기");
  // Presses Tab until the wanted button has the focus, however many controls lie between. The
  // short inner limit makes a wrong stop cost a tenth of a second.
  await expect(async () => {
    await page.keyboard.press("Tab");
    await expect(focused).toHaveAccessibleName("스팟 신고하기", { timeout: 100 });
  }).toPass();
  await expect(focused).toBeInViewport();
  // The sheet has risen; the browser alone would have pushed the whole screen out of the window.
  expect(await topOfMap()).toBe(top);

  // Steps back out of the raised sheet, with a pause after each key for the movement to end.
  for (let presses = 0; presses < 3; presses++) {
    await page.keyboard.press("Escape");
    await page.waitForTimeout(600);
  }
  // The focus has to return to the pin that opened the sheet, or a keyboard user would lose the
  // place on the map.
  await expect(focused).toHaveAccessibleName("매장 스팟 카페 물결");
});
