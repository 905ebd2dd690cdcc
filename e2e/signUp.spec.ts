import type { Page } from "@playwright/test";

import { spotIds } from "../server/seed/placeIds";
import { endSession, expect, test } from "./fixtures";

const PHONE = "01011112222";

const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();
const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());

/** Somebody without an account tries to sign in, agrees to the terms and stands before the identity check. */
const goToIdentityCheck = async (page: Page) => {
  await page.getByRole("tab", { name: "리워드" }).click();
  await goOnToIdentityCheck(page);
};
const goOnToIdentityCheck = async (page: Page) => {
  await press(page, "카카오로 로그인");
  await page.getByText("한처음").click();
  await press(page, "회원가입하기");
  await expect(page.getByRole("button", { name: "다음" })).toBeDisabled();
  await page.getByRole("checkbox", { name: "오르베스타 약관에 모두 동의합니다" }).click();
  await press(page, "다음");
};

/** Somebody who has signed up with another provider. */
const addMember = (address: string, phone: string) =>
  fetch(`${address}/api/customer/signup`, {
    method: "POST",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ provider: "naver", pId: "1", nick: "있던이웃", resSeq: `NICE_${phone}` }),
  });

const checkIdentity = async (page: Page, { birth = "1995-05-05", phone = PHONE } = {}) => {
  const identityPage = page.frameLocator("iframe");
  await identityPage.getByLabel("생년월일").fill(birth);
  await identityPage.getByLabel("휴대폰 번호").fill(phone);
  await identityPage.getByRole("button", { name: "인증하기" }).click();
};

/** No other screen is there, not even a covered one, and the tabs are there once. */
const expectTabsAlone = async (page: Page) => {
  await expect(page.getByRole("tab", { name: "홈", selected: true, includeHidden: true })).toBeVisible();
  await expect(page.getByRole("tablist", { includeHidden: true })).toHaveCount(1);
  await expect(page.getByRole("button", { name: "뒤로", includeHidden: true })).toHaveCount(0);
};

// The news of the home tab would lie over everything.
test.beforeEach(({ page }) =>
  page.addInitScript(() => localStorage.setItem("latest-event-saw", new Date().toISOString())),
);

test("an invited person becomes a member, leaves, and comes back without a second reward", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ phone: { initialLink: "https://orvesta.page.link/join?code=ORV00001" } });
  await goToIdentityCheck(page);
  const phoneField = page.frameLocator("iframe").getByLabel("휴대폰 번호");
  await phoneField.fill("010");
  await page.frameLocator("iframe").getByRole("button", { name: "취소" }).click();
  await expect(phoneField).not.toHaveValue("010");
  await checkIdentity(page);

  await expect(page.getByLabel("친구초대 코드")).toHaveValue("ORV00001");
  await page.getByLabel("닉네임").fill("첫이웃!");
  await expect(page.getByRole("button", { name: "다음" })).toBeDisabled();
  await page.getByLabel("닉네임").fill("첫이웃");
  await expect(page.getByText("사용가능한 닉네임 입니다")).toBeVisible();
  await page.getByRole("button", { name: "다음" }).dblclick();
  await expect(page.getByText("500포인트를 받았어요.")).toBeVisible();
  await expectTabsAlone(page);
  const signUps = (await control.received()).filter(({ path }) => path === "/customer/signup");
  expect(signUps).toHaveLength(1);
  expect(JSON.parse(signUps[0].body)).toMatchObject({ resSeq: `NICE_${PHONE}`, optionalTermsIds: [5, 6] });

  await open(page, "Exit");
  await expect(page.getByRole("button", { name: "탈퇴하기" })).toBeDisabled();
  await page.getByRole("checkbox", { name: "회원탈퇴 안내를 모두 확인하였습니다" }).click();
  await press(page, "탈퇴하기");
  await control.post("next-call", { method: "DELETE", path: "/customers/me", carryOut: true, drop: true });
  await press(page, "확인");
  await expect(page.getByText(/탈퇴 처리가 정상적으로 완료되었습니다/)).toBeVisible();
  await press(page, "확인");
  await expectTabsAlone(page);

  await goToIdentityCheck(page);
  await checkIdentity(page);
  await page.getByLabel("닉네임").fill("첫이웃");
  await expect(page.getByLabel("친구초대 코드")).toHaveCount(0);
  // The sign-up arrives, only its answer doesn't.
  await control.post("next-call", { method: "POST", path: "/customer/signup", carryOut: true, drop: true });
  await press(page, "다음");
  await expect(page.getByText(/진심으로 축하드립니다/)).toBeVisible();
  await expect(page.getByText("포인트를 받았어요.")).toHaveCount(0);
});

test("an invitation's code outlasts another link and a new start, and a look back at the terms costs nothing", async ({
  page,
  openApp,
}) => {
  await openApp();
  for (const path of ["join?code=ORV00001", "event?to=nowhere"]) {
    await page.evaluate((url) => window.orvesta?.receiveLink?.(url), `https://orvesta.page.link/${path}`);
  }
  await page.reload();
  await goToIdentityCheck(page);
  await checkIdentity(page);
  const code = page.getByLabel("친구초대 코드");
  await expect(code).toHaveValue("ORV00001");
  await page.getByLabel("닉네임").fill("첫이웃");
  await pressBack(page);
  await expect(code).toBeHidden();
  await press(page, "다음");
  await expect(code).toHaveValue("ORV00001");
  await expect(page.getByLabel("닉네임")).toHaveValue("첫이웃");

  // The service may have refused the identity check itself, which is then made anew.
  await page.route("**/customer/sign*", (call) => call.fulfill({ status: 400, json: { statusCode: 400 } }));
  await press(page, "다음");
  await press(page, "확인");
  await pressBack(page);
  await press(page, "다음");
  await checkIdentity(page);
  await expect(page.getByLabel("닉네임")).toHaveValue("첫이웃");

  await test.step("a code that was typed goes without blanks, and with whoever typed it", async () => {
    await page.unroute("**/customer/sign*");
    await code.fill(" ORV00002 ");
    await expect(code).toHaveValue("ORV00002");
    for (const step of ["다음", "회원가입하기"]) {
      await pressBack(page);
      await expect(page.getByRole("button", { name: step })).toBeVisible();
    }
    await pressBack(page);
    await goToIdentityCheck(page);
    await checkIdentity(page);
    await expect(code).toHaveValue("ORV00001");
  });
});

test("a passed identity check outlasts a read that fails and a nickname that is taken", async ({
  page,
  openApp,
  control,
}) => {
  await openApp();
  await goToIdentityCheck(page);
  await control.post("next-call", { method: "GET", path: "/customer/duplicate", status: 502 });
  await checkIdentity(page);
  await press(page, "확인");
  await press(page, "다음");
  const nickname = page.getByLabel("닉네임");
  await nickname.fill("풍성한이웃");
  await control.post("next-call", {
    method: "POST",
    path: "/customer/signup",
    status: 409,
    body: { statusCode: 409, errorCode: "DUPLICATED_NICK", message: "사용중인 닉네임 입니다" },
  });
  await press(page, "다음");
  await expect(page.getByText("사용중인 닉네임 입니다")).toBeVisible();
  await press(page, "확인");
  await pressBack(page);
  await press(page, "다음");
  await expect(nickname).toHaveValue("풍성한이웃");
});

test("who is too young, or has an account, goes back to the tabs that are there", async ({
  page,
  openApp,
  address,
}) => {
  await openApp();
  await goToIdentityCheck(page);
  const inSeoul = new Intl.DateTimeFormat("sv-SE", { timeZone: "Asia/Seoul" });
  const [year, month, day] = inSeoul.format(Date.now() + 86_400_000).split("-");
  await checkIdentity(page, { birth: `${Number(year) - 14}-${month}-${day}` });
  await expect(page.getByText(/만 14세 미만이네요/)).toBeVisible();
  await press(page, "홈으로");
  await expectTabsAlone(page);

  await addMember(address, PHONE);
  await goToIdentityCheck(page);
  await checkIdentity(page);
  await expect(page.getByText(/이미 네이버로 가입한 이력이 있습니다/)).toBeVisible();
  await press(page, "확인");
  const signIn = page.getByRole("button", { name: "네이버로 로그인" });
  await expect(signIn).toBeVisible();
  await pressBack(page);
  await expect(signIn).toBeHidden();
  await expectTabsAlone(page);
});

test("who signs up over a begun text hears why that was refused, and finds the text after the welcome", async ({
  page,
  openApp,
  control,
  address,
}) => {
  await openApp({ as: "rich" });
  await open(page, "SharedSpotCommentDetailWithFetch", { spotId: spotIds.golden, commentId: 6001 });
  const comment = page.getByRole("textbox");
  await comment.fill("느티나무 아래요");
  await endSession(page);
  await press(page, "보내기");
  await goOnToIdentityCheck(page);
  await addMember(address, "01033334444");
  await checkIdentity(page, { phone: "01033334444" });
  await press(page, "확인");
  await expect(page.getByText("여의도산책러님의 스팟")).toBeInViewport();

  await goOnToIdentityCheck(page);
  await checkIdentity(page);
  await page.getByLabel("닉네임").fill("첫이웃");
  const message = "본인인증을 다시 해 주세요";
  const refusal = { status: 401, body: { statusCode: 401, message } };
  await control.post("next-call", { method: "POST", path: "/customer/signup", ...refusal });
  await press(page, "다음");
  await expect(page.getByText(message)).toBeVisible();
  await press(page, "확인");
  await press(page, "다음");
  await expect(page.getByText(/진심으로 축하드립니다/)).toBeVisible();
  await expect(comment).toHaveValue("느티나무 아래요");
  await expect(comment).toBeInViewport();
});

test("a session that runs out is no withdrawal, and holds nobody before revised terms", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  const signIn = page.getByRole("button", { name: "카카오로 로그인" });
  await open(page, "Exit");
  await page.getByRole("checkbox", { name: "회원탈퇴 안내를 모두 확인하였습니다" }).click();
  await press(page, "탈퇴하기");
  await control.post("next-call", { method: "DELETE", path: "/customers/me", status: 503 });
  await press(page, "확인");
  await expect(page.getByText(/잠시 후 다시 시도해 주세요/)).toBeVisible();
  await press(page, "확인");
  await endSession(page);
  await press(page, "탈퇴하기");
  await press(page, "확인");
  await control.post("revise-terms", { customer: "rich", toAgree: [3] });
  await signIn.click();
  await page.getByText("풍성한 사용자").click();
  await expect(signIn).toBeHidden();
  await pressBack(page);

  await expect(page.getByText(/약관이 개정되었습니다/)).toBeVisible();
  await page.getByRole("checkbox", { name: "오르베스타 약관에 모두 동의합니다" }).click();
  await endSession(page);
  await press(page, "확인");
  await expect(signIn).toBeVisible();
  await pressBack(page);
  await expectTabsAlone(page);
});

test("nobody signs up while the terms can't be read", async ({ page, openApp, control }) => {
  await openApp();
  // The first call and the three that the app tries by itself.
  await control.post("next-call", { method: "get", path: "/terms", status: 500, times: 4 });
  await open(page, "AcceptTerms", { signUpParams: {} });
  await expect(page.getByRole("button", { name: "다시 시도" })).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole("button", { name: "다음" })).toBeDisabled();
  await press(page, "다시 시도");
  for (const terms of [/만 14세/, /서비스 이용약관/, /위치기반/, /개인정보 수집/]) {
    await expect(page.getByRole("button", { name: "다음" })).toBeDisabled();
    await page.getByRole("checkbox", { name: terms }).first().click();
  }
  await expect(page.getByRole("button", { name: "다음" })).toBeEnabled();
});

test("revised terms hold a member until they are agreed to, and consents can be taken back", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "poor" });
  await control.post("revise-terms", { toAgree: [3], toChoose: [6] });
  await page.reload();
  await expect(page.getByText(/약관이 개정되었습니다/)).toBeVisible();
  await pressBack(page);
  await expect(page.getByRole("button", { name: "확인" })).toBeDisabled();
  await page.getByRole("checkbox", { name: "오르베스타 약관에 모두 동의합니다" }).click();
  await press(page, "확인");
  await expectTabsAlone(page);

  await open(page, "MyTerms");
  const consent = page.getByRole("button", { name: /맞춤 혜택을 위한/ });
  await expect(consent).toHaveAccessibleName(/ 동의$/);
  await consent.click();
  await control.post("next-call", { method: "put", path: "/customers/me/optional-terms/6", status: 500 });
  await press(page, "동의 철회하기");
  await press(page, "확인");
  await press(page, "동의 철회하기");
  await expect(consent).toHaveAccessibleName(/미동의$/);

  // The answer alone is lost.
  await consent.click();
  const path = "/customers/me/optional-terms/6";
  await control.post("next-call", { method: "put", path, status: 500, carryOut: true });
  await press(page, "동의하기");
  await press(page, "확인");
  await pressBack(page);
  await expect(consent).toHaveAccessibleName(/ 동의$/);
});

test("a member changes the nickname, and nothing is sent for the one that is there", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "poor" });
  const home = page.getByRole("tab", { name: "홈", selected: true });
  const changes = async () =>
    (await control.received()).filter(({ method, path }) => method === "PUT" && path === "/customers/me");
  await expect(home).toBeVisible();
  await open(page, "InputNickname");
  await press(page, "변경하기");
  await expect(home).toBeVisible();
  expect(await changes()).toHaveLength(0);

  await open(page, "InputNickname");
  await page.getByLabel("닉네임").fill("새별명");
  await page.getByLabel("닉네임").press("Enter");
  await expect(page.getByText("닉네임 변경이 완료되었습니다")).toBeVisible();
  await expect(home).toBeVisible();
  expect((await changes()).map(({ body }) => body)).toEqual(['{"nick":"새별명"}']);
});

test("a guide leads through its pages and pays once, also after an end that couldn't be sent", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "newcomer" });
  const home = page.getByRole("tab", { name: "홈", selected: true });
  await expect(home).toBeVisible();
  const openGuide = () => open(page, "TutorialGuide", { id: 1, tutorialCardKey: "check-in", canGetPoint: true });
  await openGuide();
  await press(page, "시작할래요");
  for (let turned = 0; turned < 5; turned++) await press(page, "다음");
  await control.post("next-call", { method: "post", path: "/customers/me/tutorial-cards/1", status: 400 });
  await press(page, "포인트 받기");
  await press(page, "나가기");
  await expect(home).toBeVisible();

  await openGuide();
  await press(page, "시작할래요");
  await press(page, "다음");
  await expect(page.getByText("내 스팟은 나만\n체크인할 수 있어요.")).toBeInViewport();
  await press(page, "뒤로");
  await pressBack(page);
  for (let turned = 0; turned < 5; turned++) await press(page, "다음");
  await page.getByRole("button", { name: "포인트 받기" }).dblclick();
  await expect(page.getByText("튜토리얼 완료 보상으로 100P 받았어요.")).toBeVisible();
  await expect(home).toBeVisible();
  const completions = (await control.received()).filter(({ path }) => path === "/customers/me/tutorial-cards/1");
  expect(completions).toHaveLength(2);
});
