/*
 * Opens guide screens by route name through window.orvesta: one test joins a mission and follows
 * it into the history, the other sends Tab presses through a paged guide and compares its place
 * before and after.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
/**
 * Screens beneath the front one can keep their buttons in the document, so the last visible match
 * is taken; exact has no effect when the name is a pattern.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

test("a walk around town is joined from its guide, and stands beside those before it", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await open(page, "MissionGuide", { previous: "goAroundTown" });
  await press(page, "수확 참여하기");
  await expect(page.getByText("미션이 시작되었어요!")).toBeVisible();
  await press(page, "확인");

  await open(page, "GoAroundTownHistory");
  await expect(page.getByText("아직 수확한 과일이 없어요", { exact: true })).toBeVisible();
  await page.getByRole("tab", { name: "수확내역" }).click();
  await press(page, /오르베팜 한\s바퀴 2\/2/);
  await expect(page.getByText("사과 1개 수확").first()).toBeVisible();
});

test("the keyboard passes by the pages at the side, and leaves the one in front in its place", async ({
  page,
  openApp,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp();
  await page.evaluate(() => window.orvesta?.openScreen?.("OrvestaGuide"));
  const guide = page.getByText(/^길거리에 방치되어 있는 킥보드/);
  await expect(guide).toBeVisible();
  const place = await guide.boundingBox();
  // A page at the side that took the focus would be scrolled into view by the browser, and the box
  // measured before would no longer match.
  for (let presses = 0; presses < 12; presses++) await page.keyboard.press("Tab");
  expect(await guide.boundingBox()).toEqual(place);
});
