/*
 * Checks that dates and times follow Korea on a phone that is set to Los Angeles and whose clock
 * is two days behind or a day ahead.
 */
import { koreanDay } from "../server/clock";
import { moveDate } from "../server/testClock";
import { expect, test } from "./fixtures";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

test.use({ timezoneId: "America/Los_Angeles" });

for (const [phone, ahead] of [
  ["two days behind", -2 * DAY],
  ["a day ahead", DAY],
] as const) {
  test(`in Los Angeles, on a phone ${phone}, it is Korea's day`, async ({ page, openApp }) => {
    // "2031-03-05" gives 3 and 5, without leading zeros, as the screen writes them: "3/5 12:…".
    const [, month, day] = koreanDay().split("-").map(Number);
    // Must come before `openApp`, as it takes effect when a page loads, ahead of the page's own
    // scripts.
    await page.addInitScript(moveDate, ahead);
    await openApp({ as: "rich" });
    await page.getByRole("tab", { name: "더 보기" }).click();
    await page.getByText("출석 퍼즐", { exact: true }).click();
    await expect(page.getByRole("dialog").getByText("출석 퍼즐 완성!")).toBeVisible();
    await page.getByRole("button", { name: "확인", exact: true }).click();
    await page.evaluate(() => window.orvesta?.openScreen?.("StampTypes"));
    await expect(page.getByText(new RegExp(`^${month}/${day} 12:\\d\\d$`)).first()).toBeVisible();
  });
}
