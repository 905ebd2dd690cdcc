/*
 * Takes one customer through the whole coin event: linking a wallet, joining, exchanging 3,000
 * points and then a bonus of 300. Three calls are carried out by the service but answered with
 * 502, so the app has to find out for itself that they succeeded. The balance at the end shows
 * that nothing was charged twice. The steps build on each other and can't be reordered.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const COIN_EVENT = 204;

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).filter({ visible: true });
const openEvent = (page: Page) => page.evaluate((id) => window.orvesta?.openScreen?.("Event", { id }), COIN_EVENT);
/** The event's buttons take one press in five seconds. */
const passPresses = (page: Page) => page.clock.runFor(6000);

test("points become coins, from the two consents to the receipts, though answers get lost", async ({
  page,
  control,
  openApp,
}) => {
  // Before the app opens, so that its timers run on this clock and `passPresses` can skip the five
  // seconds without waiting for them.
  await page.clock.install();
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("HederaExchange", { eventType: "EVENT_1_COMPLETED" }));
  await expect(page.getByText(/Tamrix 지갑을 먼저 연동해 주세요/)).toBeVisible();
  await expect(button(page, "3,000P 사용하여 헤데라 코인 받기")).toBeDisabled();
  await page.evaluate(() => window.orvesta?.pressBack?.());

  await openEvent(page);
  await button(page, "Tamrix 지갑 연동하기").click();
  const connect = button(page, "동의하고 Tamrix 지갑 연동하기");
  await expect(connect).toBeDisabled();
  // `all()` doesn't wait for checkboxes to appear. The expectation above has made sure that the
  // screen is there.
  for (const consent of await page.getByRole("checkbox").all()) await consent.click();

  await test.step("a wallet that refuses can be asked again", async () => {
    await page.evaluate(() => window.orvesta && (window.orvesta.wallet = "refusing"));
    await connect.click();
    await button(page, /^Tamrix$/).click();
    await expect(page.getByText(/지갑과 연결하지 못했어요/)).toBeVisible();
    // From here on the wallet agrees and gives this account, which the receipt shows again as the
    // address.
    await page.evaluate(() => window.orvesta && (window.orvesta.wallet = "0.0.4711"));
    await button(page, "다시 시도").click();
  });
  // Set up before the press, as it applies to the next call that matches. The link exists
  // afterwards although the answer says otherwise.
  await control.post("next-call", { method: "POST", path: "/customers/hedera/link", carryOut: true, status: 502 });
  await button(page, /^Tamrix$/).click();
  await expect(page.getByText("Tamrix 지갑 연동이 완료되었습니다.")).toBeVisible();

  await passPresses(page);
  await button(page, "Tamrix 이벤트 참여하기").click();
  await control.post("next-call", { method: "POST", path: "/customers/hedera/events/1", carryOut: true, status: 502 });
  await button(page, /^Event 1/).click();
  await expect(page.getByText("30분 후 Tamrix 앱을 통해 확인해 주세요.")).toBeVisible();
  await button(page, "확인").click();

  await button(page, /^Event 2/).click();
  // The coins for 3,000 points. The 300 further down bring a tenth, 3.1446541, shown as 3.144654.
  await expect(page.getByText("31.446541")).toBeVisible();
  // Here a blind second attempt would cost another 3,000 points, which the last balance would
  // show.
  await control.post("next-call", { method: "POST", path: "/customers/hedera/events/2", carryOut: true, status: 502 });
  await button(page, "3,000P 사용하여 헤데라 코인 받기").click();
  await expect(page.getByText("• 주소 : 0.0.4711")).toBeVisible();
  await button(page, "확인").click();
  await expect(page.getByText("헤데라 코인 교환 신청 완료!")).toBeVisible();
  await button(page, "이벤트 페이지로 이동").click();

  await expect(page.getByText("2,000P를 추가로 교환할 수 있어요!")).toBeVisible();
  await button(page, "확인").click();
  await control.post("earn-points", { customer: "rich", amount: 300, description: "체크인", spotActivityId: 1 });
  await passPresses(page);
  await button(page, "Tamrix 이벤트 참여하기").click();
  await button(page, /^Bonus!/).click();
  const amount = page.getByRole("textbox", { name: "교환할 포인트" });
  // The balance is 9,640 by now, yet 400 is too much: only the 300 earned since the exchange count
  // for the bonus.
  await amount.fill("400");
  await expect(page.getByText(/획득한 포인트가 부족합니다/)).toBeVisible();
  await amount.fill("300");
  await button(page, "교환하기").click();
  await button(page, "확인").click();
  await expect(page.getByText("3.144654 HBAR")).toBeVisible();
  await button(page, "이벤트 페이지로 이동").click();
  await expect(button(page, "이벤트 참여 완료")).toBeVisible();

  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));
  // 12,340 and the 300, less 3,300.
  await expect(page.getByText("9,340").filter({ visible: true }).first()).toBeVisible();
});
