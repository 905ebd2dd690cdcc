/*
 * Takes coupons from a store visit to their use, against a server whose next answers are arranged
 * through control. The first test is one long chain: check in, take, use, then try again with the
 * id found in the requests the server received. The others cover a coupon that runs out while its
 * store is being bookmarked, and the order of the coupon box. An arranged answer has to be posted
 * before the click that sends its request.
 */
import type { Page } from "@playwright/test";

import { couponIds, storeIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/**
 * evaluate passes on a single argument, so name and params travel as one array; as const keeps it
 * a pair with a type for each place.
 */
const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);

test("a coupon goes from the check-in to its use at the counter, though answers are lost", async ({
  page,
  control,
  openApp,
}) => {
  // The server does carry out the call, but the app sees a 502 and can't tell this from a call
  // that did nothing.
  const loseAnswer = (method: string, path: string) =>
    control.post("next-call", { method, path, carryOut: true, status: 502 });
  const use = page.getByRole("button", { name: "사용하기" });
  const password = page.getByPlaceholder("쿠폰 비밀번호 4자리를 입력해 주세요");
  const complete = page.getByRole("button", { name: "완료", exact: true });

  await openApp({ as: "rich" });
  await openScreen(page, "StoreSpot", { id: storeIds.cafe });
  await page.getByRole("button", { name: /^체크인하고/ }).click();
  // The store's own page offers it, too.
  await expect(page.getByText(/획득 성공!/)).toBeVisible();
  await page
    .getByRole("button", { name: /첫 방문 환영/ })
    .filter({ visible: true })
    .click();

  const offer = `/customers/me/coupons/${couponIds.everybody}`;
  const take = page.getByRole("button", { name: "쿠폰받기" }).last();
  const body = { statusCode: 400, errorCode: "NOT_YET", message: "내일부터 받을 수 있어요" };
  await control.post("next-call", { method: "POST", path: offer, status: 400, body });
  await take.click();
  await expect(page.getByText(body.message)).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  // The same button is pressed again after the refusal. This time the coupon is taken, and the app
  // has to reach its success text in spite of the 502.
  await loseAnswer("POST", offer);
  await take.click();
  await expect(page.getByText("쿠폰을 받았습니다.")).toBeVisible();
  await use.click();

  // A value with a letter in it is turned down whole; it is not cut to 124.
  await password.fill("12a4");
  await expect(password).toHaveValue("");
  await password.pressSequentially("99995");
  await complete.click();
  await expect(page.getByText("비밀번호가 올바르지 않습니다.")).toBeVisible();
  // It is used, but nobody can tell; whatever is typed then, it stays used.
  await password.fill("1234");
  await loseAnswer("PUT", "/customers/me/downloaded-coupons/*");
  // The lookup that could reveal the coupon's state fails as well, so the app stays in doubt until
  // the next try.
  await control.post("next-call", { method: "GET", path: "/customers/me/downloaded-coupons/*", status: 500 });
  await complete.click();
  await page.getByRole("button", { name: "확인" }).click();
  await password.fill("9999");
  await complete.click();

  await expect(page.getByText("쿠폰사용이 완료되었습니다")).toBeVisible();
  await expect(page.getByRole("tab", { name: "사용/만료 쿠폰" })).toHaveAttribute("aria-selected", "true");
  await page.getByRole("button", { name: /카페 물결/ }).click();
  await expect(page.getByText("찾아 가는 길")).toBeVisible();
  await expect(use).toBeHidden();
  await page.getByRole("button", { name: "뒤로" }).last().click();
  await page.getByRole("button", { name: "뒤로" }).last().click();
  await expect(page.getByRole("tablist")).toBeVisible();

  await test.step("it can't be used or taken again", async () => {
    const uses = (await control.received()).filter(({ method }) => method === "PUT");
    // The last segment of the latest matching PUT is the id: a path ending in
    // /downloaded-coupons/57 gives 57. With no such request this would be NaN.
    const id = Number(
      uses
        .findLast(({ path }) => path.includes("/downloaded-coupons/"))
        ?.path.split("/")
        .at(-1),
    );
    await control.post("move-clock", { minutes: 1 });
    await openScreen(page, "Coupon", { id: couponIds.everybody });
    await expect(page.getByText(/사용완료$/).last()).toBeVisible();
    await expect(take).toBeHidden();

    // Only an error code comes back, without a message, so the words shown must be the app's own.
    const body = { statusCode: 400, errorCode: "ALREADY_DOWNLOADED_COUPON" };
    const path = `/customers/me/coupons/${couponIds.bakery}`;
    await control.post("next-call", { method: "POST", path, status: 400, body });
    await openScreen(page, "Coupon", { id: couponIds.bakery });
    await take.click();
    await expect(page.getByText("이미 쿠폰을 받았습니다.")).toBeVisible();

    await openScreen(page, "UseCoupon", { id });
    await password.fill("0000");
    await complete.click();
    await expect(page.getByText("이미 사용했거나 기간이 지난 쿠폰이에요.")).toBeVisible();
  });
});

test("a coupon that is gone once its store has its star says so, and the star stays", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "StoreSpot", { id: storeIds.cafe });
  const star = page.getByRole("button", { name: "즐겨찾기" }).last();
  await expect(star).toHaveAttribute("aria-selected", "false");
  await page.getByRole("button", { name: "쿠폰받기" }).last().click();
  await expect(page.getByText(/매장을 즐겨찾기하고 쿠폰을/)).toBeVisible();

  // The expected sentence differs from this message, so the app has to choose its text by the
  // error code. The star is set by the same press and must outlast the refusal.
  const body = { statusCode: 400, errorCode: "INVALID_DOWNLOAD_COUPON_STATE", message: "쿠폰이 모두 소진되었어요." };
  const path = `/customers/me/coupons/${couponIds.bookmarkers}`;
  await control.post("next-call", { method: "POST", path, status: 400, body });
  await page.getByRole("button", { name: "쿠폰 발급받기" }).click();
  await expect(page.getByText("아쉽지만 해당 쿠폰이 모두 소진되었어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(star).toHaveAttribute("aria-selected", "true");
});

test("the coupon box sorts its coupons, and keeps those of closed stores shut", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "Coupons");
  await expect(page.getByText("총 12개")).toBeVisible();
  // The locator is looked up anew at each use, so after sorting it means whichever coupon is first
  // by then.
  const first = page.getByRole("button", { name: /까지 사용 가능|이용불가/ }).first();
  await expect(first).toContainText("우동 한 그릇");
  await first.click();
  await expect(page.getByText("운영이 중지된 매장 스팟이에요.")).toBeVisible();

  await page.getByRole("button", { name: "정렬: 최근 발급순" }).click();
  await page.getByRole("button", { name: "사용 임박 순" }).click();
  await expect(first).toContainText("D-3");
});
