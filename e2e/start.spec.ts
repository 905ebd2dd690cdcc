import { readdirSync, readFileSync } from "node:fs";

import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const tabs = (page: Page) => page.getByRole("tablist");

test("a first start leads through tutorial and permissions; who signs in stays signed in", async ({ page }) => {
  // Else today's news lie over the tabs, sooner or later.
  await page.addInitScript(() => localStorage.setItem("latest-event-saw", new Date().toUTCString()));
  await page.goto("/");
  await page.getByRole("button", { name: "바로 시작하기" }).click();
  await expect(page.getByText("다음과 같은 권한이 필요해요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(tabs(page)).toBeVisible();
  // A finger that taps twice doesn't press the tab that is now where the button was.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await expect(page.getByRole("tab", { name: "홈", selected: true })).toBeVisible();

  await page.getByRole("tab", { name: "리워드" }).click();
  await page.getByRole("button", { name: "카카오로 로그인" }).click();
  await page.getByText("풍성한 사용자").click();
  await expect(page.getByText("12,340").first()).toBeVisible();

  await page.reload();
  await expect(tabs(page)).toBeVisible();
  await expect(page.getByText("12,340").first()).toBeVisible();
});

test("a start gets past whatever stored states can't be read", async ({ page, openApp }) => {
  await page.addInitScript(() => {
    localStorage.setItem("version-store", '{"state":');
    localStorage.setItem("can-create-shared-farm", "null");
    localStorage.setItem("dynamiclink-store", '{"state":{"link":{"type":"navigate"}},"version":0}');
    localStorage.setItem("push", "{");
  });
  await openApp({ as: "rich" });
  await expect(tabs(page)).toBeVisible();
  await expect(page.getByText("12,340").first()).toBeVisible();
});

const failures = [
  { name: "answers with errors", trap: { status: 500, body: { statusCode: 500, message: "고장" } } },
  { name: "breaks the connection", trap: { drop: true } },
  { name: "never answers in time", trap: { delay: 9000 } },
];
for (const { name, trap } of failures) {
  test(`a start with a service that ${name} says so and goes on`, async ({ page, openApp, control }) => {
    for (const method of ["GET", "POST"]) {
      await control.post("next-call", { method, path: "/*", times: 1000, ...trap });
    }
    const isOpen = openApp();
    // Several failures may be told one after the other, each with its way on.
    const goOn = page.getByRole("button", { name: "확인" });
    await goOn.first().waitFor();
    await expect(async () => {
      if (await goOn.first().isVisible()) await goOn.first().click({ timeout: 500 });
      await expect(tabs(page)).toBeVisible({ timeout: 500 });
    }).toPass({ timeout: 40_000 });
    await isOpen;
  });
}

test("an app that is too old asks for its update until it has it; one a little older may go on", async ({
  page,
  control,
}) => {
  const offer = (version: string) =>
    control.post("next-call", { method: "get", path: "/app-versions", status: 200, body: { row: { version } } });
  await offer("99.0.0");
  await page.goto("/");
  for (let visit = 0; visit < 2; visit++) await page.getByRole("button", { name: "업데이트" }).click();
  await expect(page.getByText("업데이트해 주세요")).toBeVisible();

  await offer("1.0.1");
  await page.reload();
  await expect(page.getByText("업데이트 가능해요")).toBeVisible();
  await page.getByRole("button", { name: "다음에 하기" }).click();
  await expect(page.getByRole("button", { name: "바로 시작하기" })).toBeVisible();
});

/** As the areas' files have them; the splash would lead on to a second set of tabs. */
const routeNames = readdirSync("src/screens", { recursive: true, encoding: "utf8" })
  .filter((file) => file.endsWith("/routes.ts"))
  .flatMap((file) => [...readFileSync(`src/screens/${file}`, "utf8").matchAll(/^ {2}(\w+): \{/gm)])
  .map(([, name]) => name)
  .filter((name) => name !== "Splash");

test("every screen opens, with nothing given to it, and none breaks the app", async ({ page, openApp }) => {
  test.setTimeout(60_000 + routeNames.length * 4000);
  const crashes: string[] = [];
  page.on("pageerror", ({ message }) => crashes.push(message));
  await openApp({ as: "rich" });
  for (const name of routeNames) {
    await page.evaluate((route) => window.orvesta?.openScreen?.(route), name);
    await page.waitForTimeout(150);
    await expect(page.getByText(/^(알수없는 오류|화면을 보여 드리지 못했어요)/), name).toBeHidden();
    const answer = page.getByRole("dialog").getByRole("button", { name: /^(확인|다시 떼어놓기)$/ });
    if (await answer.first().isVisible()) await answer.first().click();
  }
  expect(crashes).toEqual([]);
});
