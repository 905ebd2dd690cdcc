/*
 * Checks that screens recover when answers are late, missing or malformed. Delays come from the
 * control service, which alters the next matching call, a tunnel is played with the browser's
 * offline switch, and broken data comes from a route handler. The timing carries the meaning: a
 * wait for a request or an answer is set up before the action that causes it, and the user's next
 * step falls while the call is still open.
 */
import { expect, test } from "./fixtures";

test("a screen that is left while it sends closes nothing else when the answer comes", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("MyTerms"));
  await page.getByText("개인정보 마케팅 활용").click();
  // The second of delay leaves time to go back before the answer comes. If the answer then closed
  // a screen once more, the list of terms beneath would go.
  await control.post("next-call", { method: "PUT", path: "/*", delay: 1000 });
  const isAnswered = page.waitForResponse((answer) => answer.request().method() === "PUT");
  await page.getByRole("button", { name: /^동의(하기| 철회하기)$/ }).click();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await isAnswered;
  await expect(page.getByText(/하셨습니다$/)).toBeVisible();
  await expect(page.getByText("약관 및 동의 확인")).toBeVisible();
});

test("a place that is gone says so and takes no check-in; one that can't be reached takes another try", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  const open = (id: number) =>
    page.evaluate((spotId) => window.orvesta?.openScreen?.("SharedSpot", { id: spotId }), id);
  const checkIn = page.getByRole("button", { name: /^체크인하고/ }).filter({ visible: true });

  await open(99);
  await expect(page.getByText("없는 스팟이에요.")).toBeVisible();
  // A spot that doesn't exist is a final answer, so no spinner may go on turning beside the
  // message.
  await expect(page.getByRole("progressbar").filter({ visible: true })).toHaveCount(0);

  await page.evaluate(() => window.orvesta?.pressBack?.());
  await control.post("next-call", { method: "GET", path: "/customers/me/spot-groups/30001", delay: 9000 });
  await open(30001);
  // The answer is held back for 9 seconds, and the dialog has 12 in which to appear.
  await page.getByRole("button", { name: "확인" }).click({ timeout: 12_000 });
  await expect(checkIn).toHaveCount(0);
  await page.getByRole("button", { name: "다시 시도" }).click();
  await expect(checkIn).toBeVisible();
});

test("what was being read when a tunnel began is there as soon as it ends", async ({
  page,
  context,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  const path = "/customers/me/spot-groups/30001";
  // The first call would take 9 seconds, but the button must be there within 5, so waiting for
  // that call can't pass the test.
  await control.post("next-call", { method: "GET", path, delay: 9000 });
  const isAskedFor = page.waitForRequest((call) => call.url().includes(path));
  await page.evaluate(() => window.orvesta?.openScreen?.("SharedSpot", { id: 30001 }));
  // Going offline before the request is out would leave no reading to interrupt.
  await isAskedFor;
  await context.setOffline(true);
  await context.setOffline(false);
  await expect(page.getByRole("button", { name: /^체크인하고/ })).toBeVisible({ timeout: 5000 });
});

test("what can't be drawn goes alone, with another try that reads anew and a way back", async ({ page, openApp }) => {
  let isBroken = true;
  // The pattern covers the notices and a part of Home, so one flag breaks both a whole screen and
  // a section within a screen that must otherwise stay.
  await page.route(/api\/(notices\?|v2\/spot-activities\/dash-board)/, (route) =>
    // A number for a title, and a record where a name belongs.
    isBroken
      ? route.fulfill({ json: { rows: [{ id: 1, title: 1 }], count: 1, row: { mostCheckInActiveRegionName: {} } } })
      : route.fallback(),
  );
  await openApp({ as: "rich" });
  const notice = page.getByText("저녁 산책 지도를 새로 그렸어요");
  await expect(page.getByText("스팟을 관리해요")).toBeVisible();
  await expect(page.getByRole("button", { name: "다시 시도" })).toBeVisible({ timeout: 15_000 });

  const open = () => page.evaluate(() => window.orvesta?.openScreen?.("NoticeList"));
  await open();
  await expect(page.getByText("화면을 보여 드리지 못했어요")).toBeVisible();
  await page.getByRole("button", { name: "돌아가기" }).click();
  await expect(page.getByRole("tablist")).toBeVisible();

  await open();
  // Mended after the screen was opened again, so that the new try has to fetch the data anew
  // rather than draw the broken rows once more.
  isBroken = false;
  await page.getByRole("button", { name: "다시 시도" }).last().click();
  await expect(notice.last()).toBeVisible();
});
