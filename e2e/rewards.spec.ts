import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);

const spin = (page: Page) => page.getByRole("button", { name: "룰렛 돌리기" }).last();
const chances = (page: Page, count: number) => expect(page.getByText(`남은 횟수 : ${count}회`)).toBeVisible();

/** While the roulette was still open. */
const lastDays = new Date("2024-12-30T12:00:00+09:00");

test.use({ contextOptions: { reducedMotion: "no-preference" } });

test("the roulette shows what the service grants, pays once also when the answer is lost, and ends with the last chance", async ({
  page,
  control,
  openApp,
}) => {
  await control.post("set-clock", { time: lastDays });
  await page.clock.install({ time: lastDays });
  await openApp({ as: "rich" });
  await control.post("give-reward", { type: "SINGLE", prize: 500 });
  await control.post("give-reward", { type: "SINGLE", prize: 0 });
  await page.getByRole("tab", { name: "더 보기" }).click();
  await page.getByText("룰렛 돌리기").click();
  await chances(page, 3);

  await control.post("next-call", { method: "POST", path: "/customers/me/rewards/*", carryOut: true, status: 502 });
  await spin(page).click();
  await expect(page.getByText("축하합니다!")).toBeVisible({ timeout: 8000 });
  await expect(page.getByText("축하합니다!")).toBeHidden({ timeout: 4000 });
  await chances(page, 2);

  // Whoever leaves while the wheel turns hears all the same what it brought.
  const isPlayed = page.waitForResponse(/\/play$/);
  await spin(page).click();
  await isPlayed;
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(page.getByRole("tablist")).toBeVisible();
  await expect(page.getByText("500P", { exact: true })).toBeVisible({ timeout: 8000 });
  await expect(page.getByText(/^현재 포인트: 1\d,\d{3}P$/)).toBeVisible();
  await expect(page.getByText("룰렛 기회가 아직 남았어요!")).toBeVisible();
  await expect(page.getByText("축하합니다!")).toBeHidden({ timeout: 4000 });
  await page.getByText("룰렛 돌리기").click();
  await chances(page, 1);

  await spin(page).click();
  await expect(page.getByText("아쉽지만 다시 도전해 보세요!")).toBeVisible({ timeout: 8000 });
  await expect(page.getByText("룰렛을 다 돌리셨어요!")).toBeVisible({ timeout: 4000 });
  const plays = (await control.received()).filter(({ path }) => path.endsWith("/play"));
  expect(plays).toHaveLength(3);
});

test("the last golden chance tells what it has won, though the connection goes for some seconds", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "GoldenChanceRandomPoint");
  await control.post("next-call", { method: "POST", path: "/customers/me/rewards/*", carryOut: true, status: 502 });
  await control.post("next-call", { method: "GET", path: "/customers/me/point-histories", status: 502 });
  await page.getByRole("button", { name: "황금킥보드 포인트 받기" }).click();
  await expect(page.getByText("3,000P", { exact: true })).toBeVisible({ timeout: 8000 });
});

test("a station's push plays the chances that it brought, and says when it came too late", async ({
  page,
  control,
  openApp,
}) => {
  await control.post("set-clock", { time: lastDays });
  await page.clock.install({ time: lastDays });
  await openApp({ as: "rich" });
  const { id } = (await control.post("give-reward", { type: "SINGLE", prize: 3000 })) as { id: number };
  const push = { linkTo: "Roulette", key: "stationParkingComplete", rewardIds: JSON.stringify([id]) };
  const tap = () => page.evaluate((data) => window.orvesta?.tapNotification?.(data), push);
  await tap();
  await chances(page, 1);
  await spin(page).click();
  await expect(page.getByText("3,000P", { exact: true })).toBeVisible({ timeout: 8000 });
  await expect(page.getByText("룰렛을 다 돌리셨어요!")).toBeVisible({ timeout: 4000 });
  await page.getByRole("button", { name: "홈으로 이동" }).click();

  await tap();
  await expect(page.getByText("룰렛 기회를 모두 사용했습니다")).toBeVisible();
  await page.getByRole("button", { name: "확인", exact: true }).click();
  const tooLate = new Date("2025-01-01T00:00:01+09:00");
  await control.post("set-clock", { time: tooLate });
  await page.clock.setSystemTime(tooLate);
  await tap();
  await expect(page.getByText("이미 종료된 서비스예요.")).toBeVisible();
  await page.getByRole("button", { name: "확인", exact: true }).click();
  await expect(page.getByRole("tab", { name: "홈" })).toHaveAttribute("aria-selected", "true");
});

test("a campaign is joined once, and counts in the balance", async ({ page, context, control, openApp }) => {
  await openApp({ as: "rich" });
  await page.getByRole("tab", { name: "리워드" }).click();
  await page.getByRole("button", { name: "추가 적립 포인트 받기" }).click();
  await page.getByRole("tab", { name: "SNS" }).click();
  await page
    .getByRole("button", { name: /한강 러닝크루 팔로우/ })
    .last()
    .click();
  const landing = context.waitForEvent("page");
  await page.getByRole("button", { name: "미션 참여하고 35P 받기" }).dblclick();
  expect((await landing).url()).toContain("/campaigns/");
  await expect(page.getByRole("button", { name: "35P 받기완료" })).toBeDisabled();
  expect((await control.received()).filter(({ path }) => path.endsWith("/join"))).toHaveLength(1);

  await page.evaluate(() => window.orvesta?.pressBack?.());
  await page.getByRole("button", { name: "뒤로" }).last().click();
  await expect(page.getByText("12,375P")).toBeVisible();
});

test("an invitation carries the code", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "InviteFriends");
  await page.getByRole("button", { name: /내 친구코드/ }).click();
  await expect(page.getByText("친구초대 코드가 복사되었어요")).toBeVisible();
  await page.getByRole("button", { name: "카카오톡으로 초대하기" }).click();
  await expect.poll(() => page.evaluate(() => window.orvesta?.chatMessages?.length)).toBe(1);
  const [message] = (await page.evaluate(() => window.orvesta?.chatMessages)) ?? [];
  expect(message.title).toBe("[초대코드: ORV00001]");
  expect(message.link).toContain("/join?code=ORV00001");
  expect(await page.evaluate(() => window.orvesta?.copiedText)).toBe("ORV00001");
});

test("the point page brings the whole history, and starts with what was earned at each visit", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openScreen(page, "ComponentGallery", { whole: "PointScreen" });
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await expect(shown("12,340P")).toBeVisible();
  await shown("킥보드 주차").scrollIntoViewIfNeeded();
  await shown("친구초대로 가입").scrollIntoViewIfNeeded();

  await shown("사용 내역").scrollIntoViewIfNeeded();
  await shown("사용 내역").click();
  await expect(shown("-2,000P")).toBeVisible();
  await page.getByRole("button", { name: "이용방법" }).click();
  await expect(shown("포인트 이용 방법")).toBeVisible();
  await page.getByRole("button", { name: "뒤로" }).last().click();
  await expect(shown("+500P").first()).toBeVisible();
});

test("a tapped push about points shows them where the history is open already", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "PointHistory");
  await expect(page.getByText("회사 앞 벤치")).toBeVisible();
  await control.post("earn-points", { amount: 777, description: "친구 초대" });
  const tapPush = (pointAmount: string) =>
    page.evaluate(
      (amount) => window.orvesta?.tapNotification?.({ linkTo: "PointHistory", pointAmount: amount }),
      pointAmount,
    );
  await tapPush("777");
  await expect(page.getByText("+ 777P")).toBeVisible();
  for (const _ of ["first", "again"]) {
    await tapPush("-50");
    await expect(page.getByRole("tab", { name: "사용내역", selected: true })).toBeVisible();
    await page.getByRole("tab", { name: "적립내역" }).click();
    await expect(page.getByRole("tab", { name: "적립내역", selected: true })).toBeVisible();
  }
});
