/*
 * Drives the mission comment list in a browser. The first test takes one comment from writing
 * through a photo, a heart, a reply and a change to its deletion; the second has a guest try to
 * take part. Screens are opened through the `window.orvesta` hook, and failures are queued with
 * `next-call` just before the press that is to meet them. The steps of the first test build on one
 * another, and its closing counts take in the calls of earlier steps, so their order matters.
 */
import type { Page } from "@playwright/test";

import { expect, test } from "./fixtures";

const PHOTO = "src/assets/images/additional-point-guide-bottom-background@2x.png";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const openList = (page: Page, params = {}) =>
  page.evaluate((values) => window.orvesta?.openScreen?.("CommunityList", values), params);
/** The menu of the newest comment on show. */
const choose = async (page: Page, action: string) => {
  await button(page, "더보기 메뉴").first().click();
  await button(page, action).click();
};

test("a mission comment is written once though its answer is lost, replied to, changed and deleted", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openList(page);
  await button(page, "글 작성").click();
  await page.getByRole("textbox", { name: "글쓰기" }).fill("킥보드 두 대를 심었어요");
  // The wait starts before the press, because the event would be missed if the chooser opened
  // first.
  const chooser = page.waitForEvent("filechooser");
  await button(page, /^사진 추가/).click();
  await (await chooser).setFiles(PHOTO);
  await expect(button(page, "사진 1 삭제")).toBeVisible();

  await test.step("a photo that can't be stored keeps the form", async () => {
    await control.post("next-call", {
      method: "POST",
      path: "/media/*",
      status: 500,
      body: { message: "사진을 저장하지 못했어요" },
    });
    await button(page, "남기기").click();
    await expect(page.getByText("사진을 저장하지 못했어요")).toBeVisible();
    await button(page, "확인").click();
  });
  // The comment is stored although the answer is a 502, so a repeated request must not leave a
  // second one in the list.
  await control.post("next-call", { method: "POST", path: "/mission-comments", carryOut: true, status: 502 });
  await button(page, "남기기").click();
  await expect(page.getByText("킥보드 두 대를 심었어요")).toHaveCount(1);

  await test.step("a refused heart flips back", async () => {
    await control.post("next-call", { method: "POST", path: "/mission-comments/*", status: 500 });
    await button(page, "좋아요 0").first().click();
    await expect(button(page, "좋아요 0").first()).toBeVisible();
    await button(page, "좋아요 0").first().click();
    // Anchored at both ends, since a plain string matches any part of a name and would accept 좋아요
    // 10 as well.
    await expect(button(page, /^좋아요 1$/)).toBeVisible();
  });

  await button(page, "답글 0").first().click();
  const reply = page.getByRole("textbox", { name: "댓글을 입력해주세요." });
  await reply.fill("저도 하나 심었어요");
  await reply.press("Enter");
  await expect(page.getByText("저도 하나 심었어요").first()).toBeVisible();
  await expect(reply).toHaveValue("");
  await button(page, "뒤로").click();
  await expect(button(page, "답글 1").first()).toBeVisible();

  await choose(page, "수정하기");
  // The menu entry and the form's own button are both called 수정하기, so the menu has to be gone
  // before that name is pressed again.
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await page.getByRole("textbox", { name: "글쓰기" }).fill("킥보드 세 대를 심었어요");
  await button(page, "수정하기").click();
  await expect(page.getByText("수정되었습니다")).toBeVisible();
  await expect(page.getByText("킥보드 세 대를 심었어요").first()).toBeVisible();
  const calls = await control.received();
  const change = calls.find(({ method, path }) => method === "PUT" && path.startsWith("/mission-comments/"));
  // Only the text was changed, yet the request has to name the photo again.
  expect(JSON.parse(change?.body ?? "").missionCommentMediaIds).toHaveLength(1);
  // The refused one, and the one that was stored then.
  expect(calls.filter(({ path }) => path.startsWith("/media/"))).toHaveLength(2);

  await choose(page, "삭제하기");
  await expect(page.getByText("삭제되었습니다")).toBeVisible();
  await expect(page.getByText("킥보드 세 대를 심었어요")).toHaveCount(0);
});

test("a guest reads the comments, and is asked to sign in to take part", async ({ page, openApp }) => {
  await openApp();
  await openList(page, { previous: "More" });
  await button(page, /^좋아요/)
    .first()
    .click();
  await expect(button(page, "카카오로 로그인")).toBeVisible();
  // The sign-in is closed first, so that the menu button is tried from the list and not from
  // behind it.
  await page.keyboard.press("Escape");
  await expect(button(page, "카카오로 로그인")).toHaveCount(0);
  await button(page, "더보기 메뉴").first().click();
  await expect(button(page, "카카오로 로그인")).toBeVisible();
});
