import { expect, test } from "./fixtures";

test("badges are ordered as goods once, though the connection breaks and the browser sends the order again", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("ExchangeableBadgeList"));
  const badge = page.getByRole("checkbox").first();
  await expect(badge).toBeVisible();
  // It has been exchanged before.
  await expect(page.getByText("동네 단골")).toBeHidden();
  const price = Number(
    ((await badge.getAttribute("aria-label")) ?? "").replace(/^.*, ([\d,]+)P$/, "$1").replace(",", ""),
  );
  await badge.click();
  await page.getByRole("button", { name: "1개 선택 완료" }).click();

  const apply = page.getByRole("button", { name: "신청하기" });
  await page.getByLabel("받는 사람").fill("김하늘");
  await page.getByLabel("연락처").fill("02-123-4567");
  await expect(page.getByText("잘못된 연락처 입니다")).toBeVisible();
  await page.getByLabel("연락처").fill("010-1234-5678");
  await page.getByRole("button", { name: "우편번호 찾기" }).click();
  await page.getByPlaceholder(/판교역로 235/).fill("신길로");
  await page
    .getByRole("button", { name: /도로명/ })
    .first()
    .click();
  await expect(page.getByLabel("우편번호", { exact: true })).not.toHaveValue("");
  await expect(page.getByLabel("받는 사람")).toHaveValue("김하늘");
  await expect(apply).toBeDisabled();
  await page.getByLabel("상세주소").fill("101호");

  await control.post("next-call", { method: "POST", path: "/badge-orders", carryOut: true, drop: true });
  await apply.click();
  await expect(page.getByText("신청이 완료되었습니다!")).toBeVisible();
  const rest = `${(12_340 - price).toLocaleString("en")}P`;
  await expect(page.getByText(rest, { exact: true }).last()).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByRole("tablist")).toBeVisible();
});
