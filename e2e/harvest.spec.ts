/*
 * Plants at two stores of one spot, lets a day pass, checks in at that spot and follows the reward
 * into the point history, all as one newcomer whose list of plantings starts empty and ends empty.
 */
import type { Page } from "@playwright/test";

import { spotIds, storeIds } from "../server/seed/placeIds";
import { moveDate } from "../server/testClock";
import { expect, test } from "./fixtures";

const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);

test("grapes that were planted at a store are harvested and paid by a check-in at its spot", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "newcomer" });
  await openScreen(page, "SpotHarvestHistory");
  await expect(page.getByText("심은 포도가 없어요")).toBeVisible();

  const plant = page.getByRole("button", { name: "포도 심기" });
  await openScreen(page, "SpotStoreDetail", { spotGroupId: spotIds.stage, storeId: storeIds.cafe });
  // Set before the press, since it governs the next matching call; the button has to end as
  // planted although the request itself reports a failure.
  await control.post("next-call", {
    method: "POST",
    path: "/customers/me/store-planting-spot-activities",
    carryOut: true,
    status: 502,
  });
  await plant.click();
  await page.getByRole("button", { name: "확인" }).click();
  // The answer alone was lost.
  await expect(page.getByRole("button", { name: "포도를 심었어요" })).toBeDisabled();

  await openScreen(page, "SpotStoreDetail", { spotGroupId: spotIds.stage, storeId: storeIds.florist });
  await plant.click();
  await expect(page.getByText("봄날 꽃집에 포도를 심었어요")).toBeVisible();
  await expect(plant).toBeHidden();

  await openScreen(page, "SpotHarvestHistory");
  // Two counts the café and the florist, so the planting that was answered with 502 was stored,
  // and stored once.
  await page.getByRole("button", { name: /^한강공원 버스킹 무대.*심은 포도수\s2개$/ }).click();
  await expect(page.getByText("수확마감 D-7")).toHaveCount(2);
  // The service answers the same a day later, yet a day less is left.
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  // Service and page each have a clock, and both go on by one day: 1,440 minutes here, 86,400,000
  // milliseconds in the page.
  await control.post("move-clock", { minutes: 24 * 60 });
  await page.evaluate(moveDate, 24 * 60 * 60_000);
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await expect(page.getByText("수확마감 D-6")).toHaveCount(2);

  await openScreen(page, "SharedSpot", { id: spotIds.stage });
  await page.getByRole("button", { name: /^체크인하고/ }).click();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
  await openScreen(page, "PointHistory");
  // A second entry of this amount would fail the test too, as the locator has to match a single
  // element.
  await expect(page.getByText(/^\+ ?500P$/)).toBeVisible();
  await openScreen(page, "SpotHarvestHistory");
  await expect(page.getByText("심은 포도가 없어요")).toBeVisible();
});
