/*
 * Plays the community from both sides: asking, answering, paying points, reacting, reporting, and
 * reading as a guest. Posts that must exist beforehand are written straight through the service by
 * `postAs`, while `tapPush` and `receivePush` stand in for notifications. Much of it is about what
 * must survive: drafts, the place in a list, and a single copy of whatever was sent when the
 * answer got lost. A second browser context serves as the other phone where two people are needed.
 */
import type { APIRequestContext, Page } from "@playwright/test";

import { spotIds } from "../server/seed/placeIds";
import { expect as expectSoon, test } from "./fixtures";

/** Two phones and pictures to draw take their time. */
const expect = expectSoon.configure({ timeout: 20_000 });
test.describe.configure({ timeout: 180_000 });

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
/**
 * Takes the last visible match, which is the one on top when a sheet or a dialog repeats the name
 * of a button beneath it.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();
const openCommunity = (page: Page) => page.getByRole("tab", { name: "커뮤니티" }).click();
/**
 * The choice of where to take a photo from must be open already, so callers press "사진 추가" first.
 * The chooser is waited for before the press that opens it.
 */
const pickPhoto = async (page: Page) => {
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 보관함");
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: await page.screenshot() });
};
/**
 * Once sent, a text may stand in more than one place, so the first is enough. Where a single copy
 * matters, the test counts for itself.
 */
const writeAnswer = async (page: Page, field: string, text: string) => {
  await page.getByRole("textbox", { name: field }).fill(text);
  await press(page, "보내기");
  await expect(page.getByText(text, { exact: true }).first()).toBeVisible();
};
/**
 * Push data are strings throughout, so ids have to be converted before they come here.
 */
const tapPush = (page: Page, data: Record<string, string>) =>
  page.evaluate((payload) => window.orvesta?.tapNotification?.(payload), data);
/** A post or comment of the newcomer's. */
const postAs = async (request: APIRequestContext, data: object) => {
  // Signs in by itself at each call, apart from any page, so it also works before the app is open
  // or while someone else is signed in there. A `parentPostId` in the data makes a comment of it;
  // without one it is a post.
  const signIn = await request.post("/api/customer/signin", { data: { provider: "kakao", pId: "7002" } });
  const { authorization } = signIn.headers();
  const answer = await request.post("/api/customers/posts", { headers: { authorization }, data });
  return ((await answer.json()) as { row: { id: number } }).row.id;
};
const isNewPost = ({ method, path }: { method: string; path: string }) =>
  method === "POST" && path.endsWith("/customers/posts");
/** A post of the seed, by "샛강지킴이". */
const BUSY_POST = 5001;
/** One by "여의도산책러", who is "rich". */
const OWN_POST = 5013;
/** One at the spot that is called "golden" here. */
const PLACE_POST = 5030;
/** The service carries out the next call, but a gateway on the way gives up. */
const lostAnswer = { method: "post", path: "/customers/posts", carryOut: true, status: 502 };

test("a question leads to an answer and to its points, though answers of the service get lost", async ({
  page,
  browser,
  baseURL,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openCommunity(page);
  await press(page, "글쓰기");
  await press(page, /^주제 주제를/);
  await page.getByRole("radio", { name: "궁금해요" }).last().click();
  // The space at the end keeps the tag that is added next apart from the question mark.
  await page.getByRole("textbox", { name: "글쓰기" }).fill("조용한 벤치가 어디 있나요? ");
  await press(page, "#산책");
  await press(page, "사진 추가 0/3");
  await pickPhoto(page);
  await press(page, "설정");
  await press(page, "+100P");
  await press(page, "확인");
  await control.post("next-call", lostAnswer);
  await press(page, "등록");
  // Reached although the answer said 502, so the app has found the post that was stored.
  await expect(page.getByText("첫번째 댓글을 남겨 보세요")).toBeVisible();
  await expect(page.getByText("댓글을 아직 선택하지 않았어요.")).toHaveCount(0);
  await expect(page.getByRole("link", { name: "#산책" })).toBeVisible();

  // A context of its own shares no storage with the first, so both people can be signed in at
  // once.
  const helper = await (await browser.newContext({ baseURL })).newPage();
  await openApp({ as: "newcomer", on: helper });
  await openCommunity(helper);
  // Exactly one: the question wasn't sent a second time after its answer was lost.
  await expect(helper.getByText("조용한 벤치가 어디 있나요?")).toHaveCount(1);
  await helper.getByText("조용한 벤치가 어디 있나요?").click();
  await press(helper, "사진 추가");
  await pickPhoto(helper);
  // Comments are posted to the same path as posts, so the same lost answer fits here.
  await control.post("next-call", lostAnswer);
  await writeAnswer(helper, "여의도산책러님에게 댓글 남기기", "느티나무 아래요");
  await expect(helper.getByText("댓글 1")).toBeVisible();
  await press(helper, "더보기 메뉴");
  await press(helper, "수정하기");
  // Taken out of the comment while it is being changed. The post's own photo must be left alone.
  await press(helper, "사진 1 삭제");
  await press(helper, "완료");
  await expect(helper.getByText("수정되었습니다.")).toBeVisible();
  // That of the post.
  await expect(helper.getByLabel("사진 1/1").filter({ visible: true })).toHaveCount(1);

  await press(page, "더보기 메뉴");
  await press(page, "수정하기");
  await page.getByRole("textbox", { name: "글쓰기" }).fill("조용하고 그늘진 벤치가 어디 있나요?");
  await press(page, "수정하기");
  await expect(page.getByText("수정되었습니다", { exact: true })).toBeVisible();
  // A draft with text and photo, left standing while a reply is written in between.
  const begun = page.getByRole("textbox", { name: "여의도산책러님에게 댓글 남기기" });
  await begun.fill("쓰다 만 댓글");
  await press(page, "사진 추가");
  await pickPhoto(page);
  const photo = page.getByRole("button", { name: "사진 1 삭제" });
  await expect(photo).toBeVisible();
  await press(page, "답글 달기, 답글 0");
  // The reply begins without the photo of the comment's draft. Each has its own, and the first
  // comes back once the reply is sent.
  await expect(photo).toHaveCount(0);
  await writeAnswer(page, "새봄이님에게 답글 남기기", "고마워요!");
  await expect(begun).toHaveValue("쓰다 만 댓글");
  await expect(photo).toBeVisible();
  await press(page, "포인트 100 지급할래요");
  // The payment goes to the path of the single post, whose id the star covers.
  await control.post("next-call", { ...lostAnswer, path: "/customers/posts/*" });
  await press(page, "지급할래요");
  await expect(page.getByText("100P를 지급했어요!")).toBeVisible();
  // 12,340 less 100, taken once in spite of the lost answer.
  await expect(page.getByText("12,240P")).toBeVisible();
  await press(page, "확인");
  await expect(page.getByText("100 지급 완료")).toBeVisible();

  await open(helper, "NotificationList");
  await press(helper, /내 댓글이 선택되어 100P를 받았어요/);
  await expect(helper.getByText("댓글이 선택되어 100P 지급됐어요.")).toBeVisible();
  await press(helper, "더보기 메뉴");
  await press(helper, "신고하기");
  // Asked a second time, to confirm.
  await press(helper, "신고하기");
  await expect(helper.getByText("신고되었습니다.")).toBeVisible();
  // A report takes nothing out of the thread.
  await expect(helper.getByText("고마워요!")).toBeVisible();
});

test("a guest reads everything, and is asked to sign in only to take part", async ({ page, openApp }) => {
  // Without `as`, nobody is signed in.
  await openApp();
  const signIn = page.getByRole("button", { name: "카카오로 로그인" });
  // Closes the sign-in again and waits until it has gone, so that the next thing to press isn't
  // covered.
  const expectSignIn = async (act: () => Promise<void>) => {
    await act();
    await expect(signIn).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(signIn).toBeHidden();
  };
  await openCommunity(page);
  await expectSignIn(() => press(page, "글쓰기"));
  await page.getByRole("radio", { name: "맛집수다" }).click();
  await page.getByText("흑임자 라떼").last().click();
  await expect(page.getByText("댓글 4")).toBeVisible();
  await expect(signIn).toBeHidden();
  // Patterns where a number is part of the name, plain names elsewhere.
  for (const name of ["로그인하고 댓글 남기기", /^좋아요 \d+$/, /^답글 달기/, "댓글달기", "더보기 메뉴"]) {
    await expectSignIn(() => press(page, name));
  }
  await page.getByRole("button", { name: "전체보기" }).click();
  await expect(page.getByText("맛집수다 최신글")).toBeVisible();
});

test("a push leads to a comment far down, and on the way back everything stands as it was left", async ({
  page,
  request,
  openApp,
  control,
}) => {
  let lastId = 0;
  for (let number = 1; number <= 60; number++) {
    // One after the other, so that the order is certain and `lastId` ends up as that of the 60th
    // comment.
    lastId = await postAs(request, { parentPostId: BUSY_POST, body: `${number}번째 댓글` });
  }

  await openApp({ as: "rich" });
  await openCommunity(page);
  const post = page
    .getByRole("button", { name: /^반려생활 두부집사/ })
    .getByText("두부가 오늘 처음으로")
    .last();
  await post.scrollIntoViewIfNeeded();
  // Whatever still loads could move the list, and the place measured next would be wrong from the
  // start.
  await page.waitForLoadState("networkidle");
  const place = await post.boundingBox();
  await post.click();

  // The next call about a post is refused with a message of the service's, and nothing is changed
  // by it.
  await control.post("next-call", {
    method: "post",
    path: "/customers/posts/*",
    status: 400,
    body: { message: "안 돼요" },
  });
  await press(page, /^슬퍼요/);
  await press(page, "확인");
  // Finding a 0 here shows that the refused reaction has been taken back. The press makes it 1,
  // and the one after that 0 again.
  await press(page, "슬퍼요 0");
  await press(page, "슬퍼요 1");
  await expect(page.getByRole("button", { name: "슬퍼요 0" })).toBeVisible();

  const field = page.getByRole("textbox", { name: "두부집사님에게 댓글 남기기" });
  await field.fill("쓰다 만 글");
  // `topPostId` names the post to open and `postId` the comment in it to go to.
  const push = { linkTo: "Post", topPostId: String(BUSY_POST), postId: String(lastId) };
  // The same post opens a second time, above the one with the draft. That is why it takes one
  // Escape to find the draft again and another to leave it.
  await tapPush(page, push);
  await expect(page.getByText("60번째 댓글").first()).toBeInViewport();
  await expect(page.getByRole("textbox").filter({ visible: true }).last()).toHaveValue("");

  await page.keyboard.press("Escape");
  await expect(field).toHaveValue("쓰다 만 글");
  await page.keyboard.press("Escape");
  await press(page, "나가기");
  await page.waitForLoadState("networkidle");
  // Measured against the place before the post was opened. A few pixels are allowed, and the poll
  // gives the list time to settle.
  await expect.poll(async () => Math.abs((await post.boundingBox())!.y - place!.y)).toBeLessThan(5);
});

test("a reply stays one while its photo is looked for elsewhere", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await open(page, "Post", { id: BUSY_POST });
  await page
    .getByRole("button", { name: /^답글 달기/ })
    .first()
    .click();
  await press(page, "사진 추가");
  // Kept open on purpose: the file is chosen only after the app has been away and has come back.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 보관함");
  const library = await chooser;
  const reads = async () =>
    (await control.received()).filter(({ path }) => path === `/customers/posts/${BUSY_POST}`).length;
  const readBefore = await reads();
  // Two minutes pass in the background as far as the app can tell. The original `now` is kept
  // aside, as a function that called `Date.now` would call itself without end.
  await page.evaluate(() => {
    window.orvesta?.setAppState?.("background");
    const { now } = Date;
    Date.now = () => now() + 120_000;
    window.orvesta?.setAppState?.("active");
  });
  // Waits for the post to be read anew after the return, because that is what might turn the reply
  // into a plain comment.
  await expect.poll(reads).toBeGreaterThan(readBefore);
  await library.setFiles({ name: "me.png", mimeType: "image/png", buffer: await page.screenshot() });
  await expect(page.getByRole("button", { name: "사진 1 삭제" })).toBeVisible();
  // The field still names the person replied to, so it is a reply as before.
  await writeAnswer(page, "한강러너님에게 답글 남기기", "이쪽이에요");
});

test("what a push tells while the app is in front counts at the bell at once", async ({ page, request, openApp }) => {
  await openApp({ as: "rich" });
  await openCommunity(page);
  const bell = (count: number) =>
    page.getByRole("button", { name: `알림, 읽지 않음 ${count}` }).filter({ visible: true });
  await expect(bell(1)).toBeVisible();
  // The service counts this one at once, but the open app learns of it only through the push that
  // follows.
  await postAs(request, { parentPostId: OWN_POST, body: "지금 켜져 있어요" });
  await page.evaluate(() => window.orvesta?.receivePush?.({ id: "1", title: "커뮤니티", data: { linkTo: "Post" } }));
  await expect(bell(2)).toBeVisible();
});

test("a post's place is found on the map, and what was written isn't left by mistake", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openCommunity(page);
  await press(page, "글쓰기");
  const text = page.getByRole("textbox", { name: "글쓰기" });
  await text.fill("물이 시원해요");
  // The wheel turns over the text field, yet the form around it has to scroll, and the field must
  // keep its focus.
  await text.hover();
  await page.mouse.wheel(0, 2000);
  await expect(page.getByRole("button", { name: "설정" })).toBeInViewport();
  await expect(text).toBeFocused();
  await press(page, "검색");
  await press(page, "스팟 이름으로 검색해보세요");
  const search = page.getByRole("textbox", { name: "스팟 이름을 검색해보세요" });
  await search.fill("물빛");
  await search.press("Enter");
  await page.getByRole("radio", { name: /물빛광장 분수대/ }).click();
  await press(page, "선택");
  await expect(page.getByText("동네스팟", { exact: true }).last()).toBeInViewport();
  await press(page, "선택");
  await expect(page.getByText("물빛광장 분수대").filter({ visible: true })).toBeVisible();

  await page.keyboard.press("Escape");
  await press(page, "취소");
  // The question about leaving was declined, so the text is still there. Only the second attempt
  // really leaves.
  await expect(text).toHaveValue("물이 시원해요");
  await press(page, "뒤로");
  await press(page, "나가기");
  await expect(page.getByRole("tab", { name: "커뮤니티", selected: true })).toBeVisible();
});

test("what is being written outlasts a push and stays with its own post, and a late answer takes nobody's place", async ({
  page,
  request,
  openApp,
  control,
}) => {
  // Written by the same newcomer who signs in below, since the test goes on to change it.
  const ownId = await postAs(request, { body: "어제 쓴 글", postSubjectId: 1 });
  await openApp({ as: "newcomer" });
  await openCommunity(page);
  await press(page, "글쓰기");
  // Always the writing form in front, so it stands for the new post at one time and for the old
  // one being changed at another.
  const text = page.getByRole("textbox", { name: "글쓰기" }).filter({ visible: true }).last();
  await text.fill("새로 쓰는 글");
  // This push would lead away from the form, so it asks first, and declining keeps everything.
  await tapPush(page, { linkTo: "Reward" });
  await press(page, "취소");
  await expect(text).toHaveValue("새로 쓰는 글");

  await tapPush(page, { linkTo: "Post", topPostId: String(ownId) });
  await press(page, "더보기 메뉴");
  await press(page, "수정하기");
  // The form for changing opens with the text of its own post, not with the draft that waits
  // beneath.
  await expect(text).toHaveValue("어제 쓴 글");
  await page.keyboard.press("Escape");
  // One Escape for the form and one for the post. Neither asks, as nothing was changed there.
  await page.keyboard.press("Escape");
  await expect(text).toHaveValue("새로 쓰는 글");

  await press(page, /^주제 주제를/);
  await page.getByRole("radio", { name: "궁금해요" }).last().click();
  // Slow but successful: the answer comes when the writer has long gone to another tab.
  await control.post("next-call", { method: "POST", path: "/customers/posts", delay: 3000 });
  await press(page, "등록");
  await tapPush(page, { linkTo: "Reward" });
  await press(page, "나가기");
  const tab = page.getByRole("tab", { name: "리워드", selected: true });
  await expect(tab).toBeVisible();
  await expect.poll(async () => (await control.received()).some(isNewPost)).toBe(true);
  // Longer than the delay of 3 seconds, so the answer has come in by the time the tab is looked at
  // again.
  await page.waitForTimeout(4500);
  await expect(tab).toBeVisible();
});

test("a post that was taken away has gone from every list, and with it what was being written under it", async ({
  page,
  request,
  openApp,
  control,
}) => {
  await postAs(request, { body: "분수대에서 만나요", postSubjectId: 3, spotGroupId: spotIds.golden });
  await openApp({ as: "newcomer" });
  await openCommunity(page);
  // Counts on whichever screen is in front, so the same locator gives 1 in the community, 2 at the
  // place and 0 after the deletion.
  const post = page.getByText("분수대에서 만나요").filter({ visible: true });
  await expect(post).toHaveCount(1);
  await open(page, "SharedSpot", { id: spotIds.golden });
  // Among the neighbourhood's newest, and among the place's own.
  await expect(post).toHaveCount(2);
  await post.last().click();
  await press(page, "더보기 메뉴");
  await press(page, "삭제하기");
  await expect(page.getByText("삭제되었습니다.")).toBeVisible();
  await expect(page.getByRole("button", { name: "글쓰기" }).filter({ visible: true })).toBeVisible();
  await expect(post).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByText("전체 글")).toBeVisible();
  // The community was loaded before the deletion and must have dropped the post too.
  await expect(post).toHaveCount(0);

  await open(page, "Post", { id: BUSY_POST });
  await page.getByRole("textbox", { name: "샛강지킴이님에게 댓글 남기기" }).fill("다행이에요");
  // Taken away on the service's side while a comment is being written. The phone learns of it only
  // on sending.
  await control.post("blind-post", { id: BUSY_POST });
  await press(page, "보내기");
  await press(page, "확인");
  await expect(page.getByText("앗! 존재하지 않는 게시글이에요.")).toBeVisible();
  // Leaves without being asked about the unsent comment, which has gone with its post.
  await press(page, "뒤로");
  await expect(page.getByText("전체 글")).toBeVisible();

  await open(page, "SharedSpot", { id: spotIds.golden });
  const seeded = page.getByText(/^물빛광장 분수대에서 체크인하고/).filter({ visible: true });
  await expect(seeded).toHaveCount(2);
  await seeded.last().click();
  await expect(page.getByText("댓글달기")).toBeVisible();
  // This time it vanishes while it is merely being read.
  await control.post("blind-post", { id: PLACE_POST });
  await press(page, "뒤로");
  // Nobody deleted it on this phone, yet both places where it stood have to let go of it on the
  // way back.
  await expect(seeded).toHaveCount(0);
});
