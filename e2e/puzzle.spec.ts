/*
 * Follows the daily puzzle through failed and lost claims and a change of day. A visit to the
 * puzzle claims the day's piece, so leaving and opening it again is how the tests try a second
 * time. The pieces are read from the picture's label, the points from the rewards tab, and the
 * claims from the calls the service received.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

/**
 * As it stands the claim is refused and nothing is done. With carryOut added it is done, and only
 * its answer is lost.
 */
const CLAIM = { method: "POST", path: "/customers/me/attendance-puzzles", status: 502 };

const openPuzzle = async (page: Page) => {
  await page.getByRole("tab", { name: "더 보기" }).click();
  await page.getByText("출석 퍼즐", { exact: true }).click();
};
const leave = (page: Page) => page.getByRole("button", { name: "뒤로" }).last().click();
const expectPieces = (page: Page, count: number) =>
  expect(page.getByRole("img", { name: `퍼즐 8조각 중 ${count}조각` })).toBeVisible();
const expectBalance = async (page: Page, balance: string) => {
  await page.getByRole("tab", { name: "리워드" }).click();
  await expect(page.getByText(balance, { exact: true }).filter({ visible: true }).first()).toBeVisible();
};

test("a piece comes with the day's next visit when it couldn't be had, and each day to an open board", async ({
  page,
  control,
  openApp,
}) => {
  // The page's clock has to be taken over before the app loads, or it couldn't be moved later.
  await page.clock.install();
  await openApp({ as: "newcomer" });
  await control.post("next-call", CLAIM);
  await openPuzzle(page);
  await expect(page.getByText("출석 퍼즐 맞추는 중")).toBeVisible();
  await expectPieces(page, 1);
  // The refused claim left the board at one piece; the next visit on the same day has to bring the
  // second.
  await leave(page);

  await openPuzzle(page);
  await expect(page.getByText("보상으로 5P를 받았어요.")).toBeVisible();
  await page.getByRole("button", { name: "확인", exact: true }).click();
  await expect(page.getByText("오늘 출석 완료!")).toBeVisible();
  await expectPieces(page, 2);

  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  // The service and the page have separate clocks. Both move by 24 hours, 1440 minutes, while the
  // app is in the background, so that it meets the new day when it comes forward.
  await control.post("move-clock", { minutes: 24 * 60 });
  await page.clock.setSystemTime(Date.now() + 24 * 60 * 60_000);
  await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  await page.getByRole("button", { name: "확인", exact: true }).click();
  await expectPieces(page, 3);
  await leave(page);
  // Two rewards of 5P, one for each day; the refused claim has paid nothing.
  await expectBalance(page, "10P");
});

test("the piece that completes the puzzle pays once, though its answer is lost", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  await control.post("next-call", { ...CLAIM, carryOut: true });
  // The second visit has to find the finished board and must not claim again.
  for (const visit of ["first", "second"]) {
    await test.step(`the ${visit} visit`, async () => {
      await openPuzzle(page);
      await expect(page.getByText("출석 퍼즐 완성!")).toBeVisible();
      await expectPieces(page, 8);
      await leave(page);
    });
  }
  await expectBalance(page, "12,440P");
  const claims = (await control.received()).filter(
    ({ method, path }) => method === "POST" && path.endsWith(CLAIM.path),
  );
  // Counted over both visits: the lost answer must not lead to another claim.
  expect(claims).toHaveLength(1);
});
