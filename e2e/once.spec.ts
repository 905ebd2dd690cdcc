/*
 * Checks that what a user does happens once on the service, and is told as done, when answers are
 * lost, late or refused. Failures are set up through control just before the press that causes the
 * call. The outcome is then read from the screen and, where a double could hide there, from the
 * service itself through request, which goes past the app. The last test looks at the opposite
 * side: the screen has to show accepted changes although the reads that would confirm them fail.
 */
import type { Page } from "@playwright/test";

import { providerAccounts } from "@/platform/signIn/accounts";

import { spotIds } from "../server/seed/placeIds";
import { expect as expectSoon, test } from "./fixtures";

const expect = expectSoon.configure({ timeout: 20_000 });
test.describe.configure({ timeout: 180_000 });

/**
 * The function runs in the browser and can't see this file's variables, so the route and its
 * parameters travel as the one argument that evaluate takes. Where the hook is missing nothing
 * happens, and the next expectation fails instead.
 */
const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
/**
 * Several buttons of one name may be visible at once, as in a screen and the dialog above it; the
 * last in the page is taken. For a pattern, exact has no effect.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();

const QUESTION = "조용한 벤치가 어디 있나요?";
/** A post of the seed. */
const BUSY_POST = 5001;

// The same story runs twice, since the app may not rely on the service to recognise a repeated
// call.
for (const knowsCalls of [true, false]) {
  const service = knowsCalls ? "knows a call that comes again" : "takes every call for a new one";
  test(`what was done before the connection broke is done once and told so, by a service that ${service}`, async ({
    page,
    request,
    openApp,
    control,
  }) => {
    if (!knowsCalls) {
      await page.route("**/api/**", async (route) => {
        // Takes the key by which a repeated call is known out of the headers and passes on the
        // rest. It is set up before the app opens, so it covers the app's calls from the first one
        // on; those made through request don't pass here.
        const { "idempotency-key": _, ...headers } = await route.request().allHeaders();
        await route.continue({ headers });
      });
    }
    /** The call is carried out, and its answer lost; the browser sends it again by itself. */
    const tearNext = (method: string, path: string) =>
      control.post("next-call", { method, path, carryOut: true, drop: true });

    const { pId } = providerAccounts.newcomer;
    // Signs in as another user than the app's. The comment written below under this account is
    // therefore someone else's, whom the app's user can pay.
    const signIn = await request.post("/api/customer/signin", { data: { provider: "kakao", pId } });
    const { authorization } = signIn.headers();
    // Finds posts by their exact words, so a question that was posted twice comes back as two
    // rows.
    const readPosts = async () => {
      const answer = await request.get("/api/customers/posts?pageSize=50", { headers: { authorization } });
      const { rows } = (await answer.json()) as { rows: { id: number; body: string }[] };
      return rows.filter(({ body }) => body === QUESTION);
    };

    await openApp({ as: "rich" });
    await page.getByRole("tab", { name: "커뮤니티" }).click();
    await press(page, "글쓰기");
    await press(page, /^주제 주제를/);
    await page.getByRole("radio", { name: "궁금해요" }).last().click();
    await page.getByRole("textbox", { name: "글쓰기" }).fill(QUESTION);
    await press(page, "설정");
    await press(page, "+100P");
    await press(page, "확인");
    // Only the service can tell the same words written anew from a call sent anew; a late answer is made up for here.
    if (knowsCalls) await tearNext("POST", "/customers/posts");
    else await control.post("next-call", { method: "POST", path: "/customers/posts", carryOut: true, delay: 9000 });
    await press(page, "등록");
    await expect(page.getByText("첫번째 댓글을 남겨 보세요")).toBeVisible();
    await expect(page.getByText(/잠시 후에 다시 시도해 주세요/)).toHaveCount(0);
    // A second call taken for a new one would leave a second post in others.
    const [post, ...others] = await readPosts();
    expect(others).toHaveLength(0);

    // A comment is a post that names its parent.
    const comment = { parentPostId: post.id, body: "느티나무 아래요" };
    await request.post("/api/customers/posts", { headers: { authorization }, data: comment });
    // The comment was written past the app, so the post is left and opened again to show it.
    await open(page, "MainTab", { screen: "Community" });
    await open(page, "Post", { id: post.id });
    await press(page, "포인트 100 지급할래요");
    await tearNext("POST", "/customers/posts/*");
    await press(page, "지급할래요");
    await expect(page.getByText("100P를 지급했어요!")).toBeVisible();
    // 100P taken twice would show as 12,140P.
    await expect(page.getByText("12,240P")).toBeVisible();
    await press(page, "확인");

    await page.getByRole("button", { name: "더보기 메뉴" }).filter({ visible: true }).first().click();
    // Sent again, the removal finds the post already gone. The app has to report success all the
    // same.
    await tearNext("DELETE", "/customers/posts/*");
    await press(page, "삭제하기");
    await expect(page.getByText("삭제되었습니다.")).toBeVisible();
    expect(await readPosts()).toHaveLength(0);

    await open(page, "SharedSpot", { id: spotIds.golden });
    await tearNext("POST", "/customers/me/spot-groups/*");
    await press(page, /^체크인하고/);
    await expect(page.getByText("체크인 성공!")).toBeVisible();
    await open(page, "SharedSpot", { id: spotIds.golden });
    // A check-in counted twice would read 240. The text need not be in view, so being in the page
    // is enough.
    await expect(page.getByText("총 누적 체크인 239회")).toBeAttached();
  });
}

test("what the service takes long for is told when it is done, and done once", async ({
  page,
  request,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await open(page, "Post", { id: BUSY_POST });
  await page.getByRole("textbox", { name: /댓글 남기기/ }).fill("느티나무 아래요");
  await control.post("next-call", { method: "POST", path: "/customers/posts", delay: 11_000 });
  await press(page, "보내기");
  // The answer takes 11 seconds, and this file's expect waits up to 20, so the field has time to
  // empty.
  await expect(page.getByRole("textbox", { name: /댓글 남기기/ })).toHaveValue("");
  await expect(page.getByText(/잠시 후에 다시 시도해 주세요/)).toHaveCount(0);
  // Read from the service, as a double comment might not be seen on the screen.
  const { row } = (await (await request.get(`/api/posts/${BUSY_POST}`)).json()) as {
    row: { childPosts: { body: string }[] };
  };
  expect(row.childPosts.filter(({ body }) => body === "느티나무 아래요")).toHaveLength(1);
});

test("what the service has accepted stands at once, however long it can't be read anew", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await open(page, "Post", { id: BUSY_POST });
  const field = page.getByRole("textbox", { name: /댓글 남기기/ });
  await field.fill("느티나무 아래요");
  /** The reads that follow the comment, its change and its removal: one comes too late, the others are refused. */
  const failures = [{ delay: 9000 }, { status: 500 }, { status: 500 }, { status: 500 }];
  for (const failure of failures) {
    await control.post("next-call", { method: "GET", path: `/customers/posts/${BUSY_POST}`, ...failure });
  }
  const reads = async () =>
    (await control.received()).filter(({ method, path }) => method === "GET" && path.endsWith(`/posts/${BUSY_POST}`));
  // The reads made so far are set aside. If there was 1, the poll at the end needs more than 1 +
  // 4, so at least a sixth read has to follow the four that fail.
  const readsBefore = (await reads()).length;
  // Three seconds are less than the 9 by which the first read is held back, so what passes in that
  // time can't have come from its answer.
  const atOnce = expectSoon.configure({ timeout: 3000 });

  await press(page, "보내기");
  // While it stands in the field its text is found there.
  await atOnce(field).toHaveValue("");
  await atOnce(page.getByText("느티나무 아래요").first()).toBeInViewport();

  // Takes the last menu on the page, which is the new comment's; the first would be that of the
  // post above it.
  const openMenu = () => page.getByRole("button", { name: "더보기 메뉴" }).filter({ visible: true }).last().click();
  await openMenu();
  await press(page, "수정하기");
  const words = page.getByRole("textbox", { name: "글쓰기" });
  await atOnce(words).toHaveValue("느티나무 아래요");
  await words.fill("느티나무 옆이요");
  await press(page, "완료");
  await atOnce(field).toBeVisible();
  await atOnce(page.getByText("느티나무 옆이요").first()).toBeInViewport();
  // The old words have to go at once too, although no read has brought the new ones.
  await atOnce(page.getByText("느티나무 아래요")).toHaveCount(0);

  await openMenu();
  await press(page, "삭제하기");
  await atOnce(page.getByText("삭제되었습니다.")).toBeVisible();
  await atOnce(page.getByText("느티나무 옆이요")).toHaveCount(0);

  // It is asked for until there is an answer, and nobody is told of that.
  await expect
    .poll(async () => (await reads()).length, { timeout: 30_000 })
    .toBeGreaterThan(readsBefore + failures.length);
  // Looked at after the poll, when the failed reads are over, so a message caused by them would
  // count.
  await expect(page.getByText(/잠시 후에 다시 시도해 주세요/)).toHaveCount(0);
});
