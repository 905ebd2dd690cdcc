/*
 * Buys coupons in the shop, which runs in an iframe, and checks that points, messages and orders
 * agree when things go well and when they fail. Two tests hold an order's answer back with a route
 * and release it through `answerOrder`, so that something else can happen while the order is under
 * way. Buttons within the shop are sought in its frame, while loading signs and questions belong
 * to the page around it.
 */
import { expect, test } from "./fixtures";

test("points buy a mobile coupon, and the Reward tab shows what is left", async ({ page, control, openApp }) => {
  const shop = page.frameLocator("iframe");
  const balance = shop.getByText(/^보유 포인트/);
  const back = page.getByRole("button", { name: "뒤로" }).last();

  await openApp({ as: "rich", phone: { installedApps: ["tel:"] } });
  await page.getByRole("tab", { name: "리워드" }).click();
  await page.getByRole("button", { name: "모바일 쿠폰교환" }).click();
  await expect(balance).toBeVisible();
  await shop.getByRole("button", { name: "고객센터에 전화하기" }).click();
  await expect.poll(() => page.evaluate(() => window.orvesta?.openedUrls)).toEqual(["tel:16001234"]);

  await shop.getByRole("button", { name: "교환" }).first().click();
  await expect(shop.getByRole("heading", { name: "교환했어요" })).toBeVisible();
  await expect(page.getByLabel("불러오는 중")).toBeHidden();
  // Cuts the amount out of the sentence, such as 10,840P. Without a match `left` is undefined, and
  // the search for that word at the end fails the test.
  const [left] = /[\d,]+P/.exec(await shop.getByText(/남은 포인트/).innerText()) ?? [];

  await back.click();
  await expect(balance).toBeVisible();
  await page.getByRole("button", { name: "닫기" }).last().click();
  await expect(page.getByText("모바일 쿠폰 절차를 종료하시겠어요?")).toBeVisible();
  // 취소 turns down the question and keeps the shop open, so one more step back is needed to leave
  // it.
  await page.getByRole("button", { name: "취소" }).click();
  await back.click();
  await expect(page.getByText(String(left), { exact: true })).toBeVisible();

  // Refuses the shop its code, so it can't open; the user gets a message and then the tabs again.
  await control.post("next-call", { method: "POST", path: "/gifting/authorization-codes", status: 400 });
  await page.getByRole("button", { name: "모바일 쿠폰교환" }).click();
  await expect(page.getByText("문제가 발생했습니다. 다시 시도해 주세요.")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByRole("tablist")).toBeVisible();
});

test("a shop whose order fails is opened anew, and nothing is bought again", async ({ page, openApp }) => {
  const shop = page.frameLocator("iframe");
  const balance = shop.getByText(/^보유 포인트/);
  const orders: string[] = [];
  // Does nothing until an order reaches the route, which puts the real release here. Called
  // sooner, it would leave that order waiting.
  let answerOrder = () => {};
  await page.route("**/gift-shop/*/orders", async (route) => {
    orders.push(route.request().url());
    // Passes the order on to the service first and answers the page with 502 afterwards: the
    // points are spent, though the shop is told of a failure.
    const answer = await route.fetch();
    await new Promise<void>((resolve) => (answerOrder = resolve));
    await route.fulfill({ status: 502, body: "", headers: { "content-type": answer.headers()["content-type"] } });
  });
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("GiftShop"));
  await expect(balance).toContainText("12,340P");

  const buy = shop.getByRole("button", { name: "교환" });
  // Measured before the purchase, because the clicks below go to bare coordinates. Unlike a
  // locator's click they don't wait for a free button, so they land on whatever covers the shop.
  const places = [await buy.nth(0).boundingBox(), await buy.nth(1).boundingBox()];
  await buy.first().click();
  await expect(page.getByLabel("불러오는 중")).toBeVisible();
  for (const place of places) await page.mouse.click(place!.x + 5, place!.y + 5);
  await expect.poll(() => orders.length).toBe(1);
  // Gives a second order the time to show up before the first is answered.
  await page.waitForTimeout(300);
  answerOrder();

  await expect(page.getByText("모바일 쿠폰 화면을 불러오는 도중 문제가 발생했습니다.")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  // 12,340 − 1,500 = 10,840: the order was carried out once, and the shop opened anew shows it.
  await expect(balance).toContainText("10,840P");
  await expect(page.getByRole("button", { name: "다시 시도" })).toBeHidden();
  expect(orders).toHaveLength(1);
});

test("a shop that fails is loaded again", async ({ page, openApp }) => {
  // With `times: 1` the route fails the first loading and lets the next one through.
  await page.route("**/gift-shop", (route) => route.fulfill({ status: 503, body: "" }), { times: 1 });
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("GiftShop"));
  await expect(
    page.getByText("모바일 쿠폰 화면을 불러오는 도중 문제가 발생했습니다. 다시 시도해 주세요."),
  ).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.frameLocator("iframe").getByText(/^보유 포인트/)).toBeVisible();
  await expect(page.getByRole("button", { name: "다시 시도" })).toBeHidden();
});

test("an order is told to its end, also when a ride ends meanwhile", async ({ page, control, openApp }) => {
  const shop = page.frameLocator("iframe");
  let answerOrder = () => {};
  await page.route("**/gift-shop/*/orders", async (route) => {
    await new Promise<void>((resolve) => (answerOrder = resolve));
    await route.continue();
  });
  await control.post("mission-pace", { unlock: 0, ride: null });
  await openApp({ as: "rich" });
  // Starts the ride by a bare request, past the app's own screens, so the reload is needed for the
  // app to find it.
  await page.evaluate(async () => {
    const { state } = JSON.parse(localStorage.getItem("user-store") ?? "") as { state: { authorization: string } };
    await fetch("/api/rozode-vuzed-plus/activity/startActivity", {
      method: "POST",
      headers: { "content-type": "application/json", authorization: state.authorization },
      body: JSON.stringify({ eventTargetId: 501, customerLat: 37.5284, customerLng: 126.9294 }),
    });
  });
  await page.reload();
  await expect(page.getByRole("button", { name: /^남은 시간/ })).toBeVisible({ timeout: 20_000 });
  await page.evaluate(() => window.orvesta?.openScreen?.("GiftShop"));
  await shop.getByRole("button", { name: "교환" }).first().click();
  await expect(page.getByLabel("불러오는 중")).toBeVisible();
  // Going back during the order raises the question, and the purchase has to outlast it.
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(page.getByText("모바일 쿠폰 절차를 종료하시겠어요?")).toBeVisible();
  await page.getByRole("button", { name: "취소" }).click();

  await control.post("dock");
  // Leaves the app time to learn that the ride has ended while the order is still held. The
  // order's end has to be shown first.
  await page.waitForTimeout(4000);
  answerOrder();
  await expect(shop.getByRole("heading", { name: "교환했어요" })).toBeVisible();
  // Checks once more after a second, in case the ride's result pushes in late. It may come only
  // when the user goes back.
  await page.waitForTimeout(1000);
  await expect(shop.getByRole("heading", { name: "교환했어요" })).toBeVisible();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(page.getByRole("heading", { name: /획득했어요/ })).toBeVisible();
});
