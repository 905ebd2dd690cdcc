import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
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
  await press(page, /오르베팜 한 바퀴 2\/2/);
  await expect(page.getByText("사과 1개 수확").first()).toBeVisible();
});
