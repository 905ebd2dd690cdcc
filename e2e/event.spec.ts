/*
 * Opens event pages, whose text stands in an iframe, and checks that it can be read before the
 * film arrives and that its links lead to the right places. The film is a further iframe inside
 * that one, so it is reached through two frame locators.
 */
import { expect, test } from "./fixtures";

test("an event's text is there before its film, with tables that can be read", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  // Never answered.
  await page.route("**/films/**", () => {});
  await page.evaluate(() => window.orvesta?.openScreen?.("Event", { id: 207 }));
  const body = page.frameLocator(`iframe[title="황금 킥보드를 찾아라"]`);
  await expect(body.getByRole("heading", { name: "주워 심으면 최대 3,000P" })).toBeVisible();
  await body.getByRole("link", { name: "황금 킥보드 찾으러 가기" }).click();
  await expect(page.getByRole("tab", { name: "지도" })).toHaveAttribute("aria-selected", "true");

  await page.evaluate(() => window.orvesta?.openScreen?.("Event", { id: 205 }));
  // The first event's frame may still be in the document, so the last one is taken.
  const cell = page.frameLocator("iframe").last().getByRole("cell", { name: "아메리카노 1,000원 할인" });
  expect((await cell.boundingBox())!.height).toBeGreaterThan(30);
});

test("an event's page plays its film, and leads to the web, to friends and to the map", async ({
  page,
  context,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await page.getByRole("tab", { name: "더 보기" }).click();
  await page.getByText("이벤트", { exact: true }).filter({ visible: true }).click();
  await page.getByRole("button", { name: /황금 킥보드를 찾아라/ }).click();
  const body = page.frameLocator(`iframe[title="황금 킥보드를 찾아라"]`);
  await expect(body.frameLocator("iframe").getByText("금빛 킥보드를 찾아요")).toBeVisible();

  // Waiting starts before the click, as the new page could otherwise open unnoticed.
  const outside = context.waitForEvent("page");
  await body.getByRole("link", { name: "영상 크게 보기" }).click();
  await expect((await outside).getByText("금빛 킥보드를 찾아요")).toBeVisible();
  // The film went to a page of its own, and the event has to stay open behind it.
  await expect(body.getByRole("heading", { name: "주워 심으면 최대 3,000P" })).toBeVisible();

  await page.getByRole("button", { name: "더보기 메뉴" }).click();
  await page.getByText("공유하기").click();
  // Polled, because sharing may finish after the tap. The list has to hold exactly one text.
  await expect
    .poll(() => page.evaluate(() => window.orvesta?.sharedTexts))
    .toEqual([expect.stringContaining("/event?id=207")]);

  await body.getByRole("link", { name: "황금 킥보드 찾으러 가기" }).click();
  await expect(page.getByRole("tab", { name: "지도" })).toHaveAttribute("aria-selected", "true");
});
