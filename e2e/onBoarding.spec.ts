/*
 * Takes a new user through the introduction, the making of a first spot and the first check-in,
 * and checks the ways to leave it early. The first test starts with the position blocked, grants
 * it midway and loses the answer to the spot's creation. The permission is changed behind the
 * app's back, so the app has to be sent to the background and brought forward again to notice it.
 */
import { expect as expectSoon, test } from "./fixtures";

/**
 * These longer limits hold for this file alone; the shared expect is left as it is.
 */
const expect = expectSoon.configure({ timeout: 20_000 });
test.describe.configure({ timeout: 180_000 });

test("a new user gets to one spot and the first points, though the position was refused and an answer lost", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "newcomer", phone: { permissions: { location: "blocked" } } });
  const button = (name: string) => page.getByRole("button", { name, exact: true }).filter({ visible: true });
  // Home asks for the position first.
  await button("취소").click();
  await page.evaluate(() => window.orvesta?.openScreen?.("OnBoarding"));
  // Plays a return from the phone's settings: the app goes to the background and comes forward
  // again.
  const comeBack = async () => {
    await page.evaluate(() => window.orvesta?.setAppState?.("background"));
    await page.evaluate(() => window.orvesta?.setAppState?.("active"));
  };
  await button("다음").click();
  await expect(page.getByText("어디든 내 스팟이 될 수 있어요")).toBeVisible();
  await button("다음").click();

  await button("취소").click();
  await expect(button("스팟 만들기")).toBeDisabled();
  await expect(button("다음에 하기")).toBeVisible();
  // Changes the permissions object in place. Nothing on the screen is expected to follow until
  // comeBack has run.
  await page.evaluate(() => Object.assign(window.orvesta?.permissions ?? {}, { location: "granted" }));
  const creation = { method: "POST", path: "/customers/me/personal-spots" };
  await control.post("next-call", { ...creation, carryOut: true, status: 502 });
  await comeBack();
  await expect(button("스팟 만들기")).toBeEnabled();
  // Coming back once more with the permission already granted must leave the button usable.
  await comeBack();
  await button("스팟 만들기").click();
  await expect(page.getByText("내 스팟을 만들었어요!")).toBeVisible();

  await button("체크인 하기").click();
  await expect(page.getByText(/^\d+P 획득$/)).toBeVisible();
  await button("홈으로 이동").click();
  await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  const created = (await control.received()).filter(
    ({ method, path }) => method === creation.method && path === creation.path,
  );
  // One POST in all, although it was answered with 502: the app has to find out that the spot
  // exists without asking for a second one.
  expect(created).toHaveLength(1);
});

// The second entry is the account to open the app with; undefined means nobody is signed in.
for (const [who, as] of [
  ["a guest whom a link has led here", undefined],
  ["a member without a connection", "newcomer"],
] as const) {
  test(`${who} finds the way out`, async ({ page, context, openApp }) => {
    await openApp({ as });
    await page.evaluate(() => window.orvesta?.openScreen?.("OnBoarding"));
    const later = page.getByRole("button", { name: "다음에 하기", exact: true }).filter({ visible: true });
    await later.click();
    // Also derived from the account: "newcomer" goes offline, while the guest, being undefined,
    // stays online.
    await context.setOffline(as !== undefined);
    // The first press brings up a second button of the same name. Without waiting for both, last()
    // could still find the first one.
    await expect(later).toHaveCount(2);
    await later.last().click();
    await expect(page.getByRole("tab", { name: "홈" })).toBeVisible();
  });
}
