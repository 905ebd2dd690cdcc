/*
 * Checks that ordering badges as goods charges the customer once, even when the answer to the
 * order is lost. Both tests pick a badge, fill in the recipient and find an address, then have the
 * service carry out the order while the app sees a failure. The first expects the order to
 * complete without another press; the second changes the address and presses again, and must be
 * shown the order that already stands.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

/** Picks the first badge that can be ordered, and gives its price. */
const pickBadge = async (page: Page) => {
  await page.evaluate(() => window.orvesta?.openScreen?.("ExchangeableBadgeList"));
  const badge = page.getByRole("checkbox").first();
  await expect(badge).toBeVisible();
  // It has been exchanged before.
  await expect(page.getByText("동네 단골")).toBeHidden();
  // The price ends the label: from "…, 1,200P" the pattern keeps "1,200", and without its comma
  // that becomes 1200.
  const price = Number(
    ((await badge.getAttribute("aria-label")) ?? "").replace(/^.*, ([\d,]+)P$/, "$1").replace(",", ""),
  );
  await badge.click();
  await page.getByRole("button", { name: "1개 선택 완료" }).click();
  return price;
};

const findAddress = async (page: Page) => {
  await page.getByRole("button", { name: "우편번호 찾기" }).click();
  await page.getByPlaceholder(/판교역로 235/).fill("신길로");
  await page
    .getByRole("button", { name: /도로명/ })
    .first()
    .click();
  // Waits until the chosen address has reached the form, so that callers don't go on with an empty
  // postcode.
  await expect(page.getByLabel("우편번호", { exact: true })).not.toHaveValue("");
};

test("badges are ordered as goods once, though the connection breaks and the browser sends the order again", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  const price = await pickBadge(page);

  const apply = page.getByRole("button", { name: "신청하기" });
  await page.getByLabel("받는 사람").fill("김하늘");
  // A landline number is refused; the mobile number that follows is accepted.
  await page.getByLabel("연락처").fill("02-123-4567");
  await expect(page.getByText("잘못된 연락처 입니다")).toBeVisible();
  await page.getByLabel("연락처").fill("010-1234-5678");
  await findAddress(page);
  // The name has to outlast the address search, and the order stays barred until the detailed
  // address is there.
  await expect(page.getByLabel("받는 사람")).toHaveValue("김하늘");
  await expect(apply).toBeDisabled();
  await page.getByLabel("상세주소").fill("101호");

  // The order is carried out, but the connection drops before any answer.
  await control.post("next-call", { method: "POST", path: "/badge-orders", carryOut: true, drop: true });
  await apply.click();
  await expect(page.getByText("신청이 완료되었습니다!")).toBeVisible();
  // The customer starts with 12,340 points: a badge of 1,200 leaves "11,140P", and a second charge
  // would leave less.
  const rest = `${(12_340 - price).toLocaleString("en")}P`;
  await expect(page.getByText(rest, { exact: true }).last()).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByRole("tablist")).toBeVisible();
});

test("who corrects the address of an order whose answer was lost reads where the goods go, and pays once", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await pickBadge(page);
  await page.getByLabel("받는 사람").fill("김하늘");
  await page.getByLabel("연락처").fill("010-1234-5678");
  await findAddress(page);
  await page.getByLabel("상세주소").fill("101호");

  await control.post("next-call", { method: "POST", path: "/badge-orders", carryOut: true, status: 502 });
  // The point history fails as well, so it can't tell the app after the 502 that the order was
  // paid for.
  await control.post("next-call", { method: "GET", path: "/customers/me/point-histories", status: 502 });
  await page.getByRole("button", { name: "신청하기" }).click();
  await page.getByRole("button", { name: "확인" }).click();

  await page.getByLabel("상세주소").fill("909호");
  await page.getByRole("button", { name: "신청하기" }).click();
  await expect(page.getByText("이미 신청되었어요")).toBeVisible();
  // The first address must be shown, 101 and not the corrected 909, because the goods go there.
  // The s flag lets the pattern run across line breaks.
  await expect(page.getByText(/김하늘 \(010-1234-5678\).*101호/s)).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(page.getByText("신청이 완료되었습니다!")).toBeVisible();
  // One call to this path in all: the second press must find the existing order without sending
  // another.
  expect((await control.received()).filter(({ path }) => path.endsWith("/badge-orders"))).toHaveLength(1);
});
