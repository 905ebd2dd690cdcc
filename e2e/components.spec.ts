/*
 * Checks sheets, dialogs, tabs, a picture viewer and a zoomable view in the running app with real
 * mouse, wheel, key and touch input. Each test starts with openApp and then jumps to a screen
 * through window.orvesta, mostly to the gallery. Sheet positions are not read from the app's
 * state: drag moves the pointer, and restOf measures where a known line of text ends up. Back
 * navigation goes through pressBack or the Escape key.
 */
import type { Page } from "@playwright/test";

import { storeIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/**
 * Both optional calls give undefined when the page has no such hook, so a jump that didn't happen
 * shows only in the next expectation.
 */
const openGallery = (page: Page) => page.evaluate(() => window.orvesta?.openScreen?.("ComponentGallery"));

/** The finger rests before it lifts, or the sheet would fly on by as much as the machine is fast. */
const drag = async (page: Page, from: number, to: number) => {
  await page.mouse.move(195, from);
  await page.mouse.down();
  await page.mouse.move(195, to, { steps: 8 });
  await page.waitForTimeout(200);
  // One last pixel after the pause makes the latest movement a very slow one: 1 px in about 200
  // ms, against the whole distance in eight quick steps before it.
  await page.mouse.move(195, to - 1);
  await page.mouse.up();
};

/** The highest point of the sheet's first line, once it has come to rest. */
const restOf = async (page: Page) => {
  const top = async () => (await page.getByText("1번째 줄", { exact: true }).boundingBox())?.y;
  let last = await top();
  await expect(async () => {
    const next = await top();
    const isAtRest = next === last;
    // Stored before the expectation, which throws on a difference; otherwise each retry would
    // compare with the very first reading.
    last = next;
    expect(isAtRest).toBe(true);
  }).toPass({ intervals: [150] });
  return last ?? Infinity;
};

// Animations that heed the reduced-motion setting have to run here, since the tests follow sheets
// while they move.
test.use({ contextOptions: { reducedMotion: "no-preference" } });

test("a sheet follows the finger, scrolls at the top, and goes down with the back button", async ({
  page,
  openApp,
}) => {
  await openApp();
  await openGallery(page);
  const line = page.getByText("1번째 줄", { exact: true });
  await expect(line).toHaveCount(0);
  await page.getByText("inline sheet").click();
  const lowest = await restOf(page);
  // Grabs the sheet 10 px below the top of its first line and pulls up by 280 px. With the line at
  // 600 the pointer goes from 610 to 330, and the sheet must settle above 400.
  await drag(page, lowest + 10, lowest - 270);
  await expect.poll(() => restOf(page)).toBeLessThan(lowest - 200);
  const middle = await restOf(page);

  await page.evaluate(() => window.orvesta?.openScreen?.("SlotGuide"));
  await expect(line).toBeHidden();
  // Hidden as it is, the kit moves the sheet for a moment.
  await page.waitForTimeout(500);
  await page.evaluate(() => window.orvesta?.pressBack?.());
  // Zero digits allow less than half a pixel of difference, so the sheet has to come back to the
  // height it was left at.
  await expect.poll(() => restOf(page)).toBeCloseTo(middle, 0);

  await drag(page, middle + 10, 60);
  await expect.poll(() => restOf(page)).toBeLessThan(middle - 200);

  // The wheel acts on whatever is under the pointer, so it is first put over the raised sheet.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 700);
  await expect(page.getByText("25번째 줄")).toBeInViewport();

  // The sheet has rested at three heights, and three presses must close it without leaving the
  // gallery behind it.
  for (let presses = 0; presses < 3; presses++) await page.keyboard.press("Escape");
  await expect(line).toHaveCount(0);
  await expect(page.getByText("Sheets, dialogs and messages")).toBeVisible();
});

test("an alert over an open sheet is in front, and each back press takes only the front one", async ({
  page,
  openApp,
}) => {
  await openApp();
  await openGallery(page);
  await page.getByText("modal sheet").click();
  const name = page.getByLabel("이름");
  await name.pressSequentially("보라돌이");
  // With the caret at the start, the insertion shows whether the field keeps text and caret in
  // step; a caret that jumped to the end would give another value.
  await name.press("Home");
  await page.keyboard.insertText("큰 ");
  await expect(name).toHaveValue("큰 보라돌이");

  await page.getByText("물어보기").click();
  await page.getByText("확인", { exact: true }).last().click();
  // Attached is all that is asked, because the answer need not be visible while a sheet is open.
  await expect(page.getByText("answer: true")).toBeAttached();
  await page.getByText("물어보기").click();
  await expect(page.getByText("로그아웃 하시겠어요?")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("answer: false")).toBeAttached();
  await expect(name).toBeVisible();

  await page.mouse.click(195, 30);
  await expect(name).toHaveCount(0);
  await page.getByText("photo sheet").click();
  await page.keyboard.press("Escape");
  await expect(page.getByText("사진 보관함")).toHaveCount(0);
});

test("what lies over a screen goes when another one opens, and is there again on the way back", async ({
  page,
  openApp,
}) => {
  await openApp();
  await openGallery(page);
  for (const [opener, contents] of [
    ["fitted sheet", "내용만큼 높은 시트"],
    ["dialog", "가운데 대화상자"],
  ]) {
    await page.getByRole("button", { name: opener, exact: true }).click();
    await expect(page.getByText(contents)).toBeInViewport();
    await page.evaluate(() => window.orvesta?.openScreen?.("SlotGuide"));
    // Zero matches means taken out of the document, which is stricter than hidden. The first
    // Escape then closes only SlotGuide, and the second the sheet or dialog.
    await expect(page.getByText(contents)).toHaveCount(0);
    await page.keyboard.press("Escape");
    await expect(page.getByText(contents)).toBeInViewport();
    await page.keyboard.press("Escape");
    await expect(page.getByText(contents)).toHaveCount(0);
  }
});

test("pages under tabs load when they are chosen, and their lists go on, are empty or say that they failed", async ({
  page,
  openApp,
}) => {
  await openApp();
  await openGallery(page);
  const row = (id: number) => page.getByText(`기록 ${id}`, { exact: true });
  const tab = (name: string) => page.getByRole("tab", { name });

  await row(1).scrollIntoViewIfNeeded();
  await expect(tab("많은 줄")).toHaveAttribute("aria-selected", "true");
  // Every round hovers the last loaded row, which also scrolls it into view, and turns the wheel
  // there. The pattern takes 65 to 999, so 기록 64 is not enough; the short timeouts let a fruitless
  // round repeat soon.
  await expect(async () => {
    // At the end of what has loaded the wheel turns the page around the list.
    await page
      .getByText(/^기록 \d+$/)
      .last()
      .hover({ timeout: 1000 });
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText(/^기록 (6[5-9]|[7-9]\d|\d{3})$/).first()).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [50] });

  const retry = page.getByRole("button", { name: "다시 시도" });
  // No retry button may exist before the failing tab is chosen, or its page would have loaded too
  // early.
  await expect(retry).toHaveCount(0);
  await tab("실패").click();
  await expect(retry).toBeInViewport();
  await tab("없음").click();
  await expect(page.getByText("목록이 없습니다")).toBeInViewport();

  const box = await tab("많은 줄").boundingBox();
  const y = (box?.y ?? 0) + 200;
  await page.mouse.move(100, y);
  await page.mouse.down();
  // Over more than half of the page, so that it turns at any pace.
  await page.mouse.move(370, y, { steps: 6 });
  await page.mouse.up();
  await expect(tab("날짜별")).toHaveAttribute("aria-selected", "true");
  await expect(async () => {
    await page
      .getByText(/^기록 \d+$/)
      .last()
      .hover({ timeout: 1000 });
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText(/^\d\d월$/).first()).toBeVisible({ timeout: 200 });
  }).toPass({ intervals: [50] });
});

test("a picture on show goes when another screen comes in front, and doesn't come back with its own", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  // The function runs in the browser and can't see the test's imports, so the id is handed over as
  // an argument.
  await page.evaluate((id) => window.orvesta?.openScreen?.("StoreSpot", { id }), storeIds.cafe);
  await page.getByLabel("사진 크게 보기").click();
  const viewer = page.getByRole("button", { name: "닫기" });
  await expect(viewer).toBeVisible();
  await page.evaluate(() => window.orvesta?.openScreen?.("PointHistory"));
  await expect(page.getByText("포인트내역")).toBeVisible();
  await expect(viewer).toHaveCount(0);
  await page.keyboard.press("Escape");
  // Waiting for the front screen to go first makes sure that the viewer is looked for after the
  // return.
  await expect(page.getByText("포인트내역")).toHaveCount(0);
  await expect(viewer).toHaveCount(0);
});

test("the keyboard passes by the pages beside the one on show", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("CheckInStamp"));
  await expect(page.getByText("체크인 30회")).toBeVisible();
  await page.getByRole("button", { name: "뒤로" }).focus();
  await page.keyboard.press("Tab");
  await expect(page.locator(":focus")).toHaveAccessibleName(/체크인$/);
  await expect(page.locator(":focus")).toBeInViewport();
});

test("two fingers make a view larger, up to its largest, and the next two go on from there", async ({
  page,
  openApp,
}) => {
  await openApp();
  await openGallery(page);
  const view = page.getByTestId("zoomed");
  await view.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await view.boundingBox())!;
  const touches = await page.context().newCDPSession(page);
  /** Two fingers on either side of the middle, moving apart. */
  const pinch = async (from: number, to: number) => {
    // A distance of 60 puts the fingers 30 px left and right of the middle, with ids 0 and 2. The
    // middle comes from the box measured before any zooming.
    const fingers = (distance: number) =>
      [-1, 1].map((side) => ({ x: x + width / 2 + (side * distance) / 2, y: y + height / 2, id: side + 1 }));
    await touches.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: fingers(from) });
    for (let step = 1; step <= 8; step++) {
      const touchPoints = fingers(from + ((to - from) * step) / 8);
      await touches.send("Input.dispatchTouchEvent", { type: "touchMove", touchPoints });
    }
    await touches.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  };
  const scale = async () => (await view.boundingBox())!.width / width;

  await pinch(60, 200);
  await expect.poll(scale).toBeGreaterThan(1.3);
  const first = await scale();
  await pinch(60, 200);
  await expect.poll(scale).toBeGreaterThan(first + 0.3);
  // The fingers spread to more than eleven times their distance, yet the width must stop at five
  // times the original, give or take 0.05.
  await pinch(30, 340);
  await expect.poll(scale).toBeCloseTo(5, 1);
});
