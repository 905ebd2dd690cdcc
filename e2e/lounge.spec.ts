/*
 * Follows stories on the neighbourhood map through liking, commenting, changing and deleting, with
 * refused calls and lost answers in between. The map is opened by itself through the
 * ComponentGallery route, either plain or at a given story. What the app shows is compared with
 * what the service holds, read by direct requests and from the list of received calls.
 */
import type { Page } from "@playwright/test";

import type { NeighborhoodRow } from "@/api";

import { expect as expectSoon, shown, test } from "./fixtures";

/**
 * The shared expect is imported under another name so that this one, with 20 seconds of patience,
 * can be used as expect throughout.
 */
const expect = expectSoon.configure({ timeout: 20_000 });
test.describe.configure({ timeout: 180_000 });

const openMap = (page: Page, neighborhoodCommunity?: NeighborhoodRow) =>
  page.evaluate((params) => window.orvesta?.openScreen?.("ComponentGallery", params), {
    whole: "LoungeScreen",
    neighborhoodCommunity,
  });
const press = (page: Page, name: string | RegExp, place: "first" | "last" = "last") =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true })[place]().click();

const RAINBOW = "출근길에 만난 무지개! 빌딩 사이로 반쪽만 보였지만 하루 종일 기분이 좋았어요.";
const rainbow = "/neighborhood-communities/8001";

test("a story on the map takes a heart and a comment, and shows both at once", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await press(page, RAINBOW);
  const heart = page.getByRole("button", { name: "좋아요" }).filter({ visible: true }).last();
  // The half second of delay is what makes both states observable: the heart fills at once and
  // empties when the refusal arrives.
  await control.post("next-call", { method: "POST", path: `${rainbow}/likes`, status: 500, delay: 500 });
  await heart.click();
  await expect(heart).toHaveAttribute("aria-selected", "true");
  await expect(heart).toHaveAttribute("aria-selected", "false");
  // The refusal was good for one call, so this like goes through and stays.
  await heart.click();
  await expect(heart).toHaveAttribute("aria-selected", "true");

  // Locators are looked up anew at each use, so heart now means the last visible one after the
  // story is opened.
  await shown(page, RAINBOW).click();
  const field = page.getByRole("textbox", { name: "댓글을 입력해주세요." });
  await expect(heart).toHaveAttribute("aria-selected", "true");
  // The comment is stored but answered with 502; it must appear once, be counted, and leave the
  // field empty, as if the answer had come.
  await control.post("next-call", { method: "POST", path: `${rainbow}/comments`, carryOut: true, status: 502 });
  await field.fill("쌍무지개였어요");
  await press(page, "보내기");
  await expect(shown(page, "쌍무지개였어요")).toHaveCount(1);
  await expect(page.getByLabel("댓글 3")).toBeVisible();
  await expect(field).toHaveValue("");

  // The second visible menu belongs to the comment, as the field named 댓글 that opens from it
  // shows.
  await page.getByRole("button", { name: "더보기 메뉴" }).filter({ visible: true }).nth(1).click();
  await press(page, "수정하기");
  await page.getByRole("textbox", { name: "댓글", exact: true }).fill("쌍무지개였대요");
  await press(page, "수정하기");
  await expect(shown(page, "쌍무지개였대요")).toHaveCount(1);
});

test("a review's change waits for its photos, keeps those that are stored, and its deletion clears the map", async ({
  page,
  openApp,
  control,
  request,
}) => {
  const bookshop = "/neighborhood-communities/8007";
  // Asks the service directly, so a change that exists just on the screen can't pass for a stored
  // one.
  const read = async () => ((await (await request.get(`/api${bookshop}`)).json()) as { row: NeighborhoodRow }).row;
  const uploads = async () => (await control.received()).filter(({ path }) => path.endsWith("/media/big-images"));
  const marker = page.getByRole("button", { name: "강변 책방" });
  await openApp({ as: "rich" });
  const before = await read();
  await openMap(page, before);
  await press(page, "더보기 메뉴");
  await press(page, "수정하기");
  await page.getByRole("textbox", { name: "동네 이야기" }).fill("낭독회도 열려요");
  // The wait for the file chooser has to stand before the press that opens it.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 추가 1/4");
  // A screenshot of the page serves as a genuine PNG.
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: await page.screenshot() });
  await expect(page.getByRole("button", { name: "사진 2 삭제" })).toBeVisible();

  await control.post("next-call", { method: "POST", path: "/media/big-images", status: 400 });
  await press(page, "수정하기");
  await press(page, "확인");
  // With the upload refused, nothing may be stored, not even the new text.
  expect(await read()).toEqual(before);
  await press(page, "수정하기");
  await expect(page.getByRole("tab", { name: "커뮤니티" })).toHaveAttribute("aria-selected", "true");
  const after = await read();
  // The stored photo keeps its place and its data, and the new one comes after it.
  const [stored, added] = after.neighborhoodCommunityMedias;
  expect([stored]).toEqual(before.neighborhoodCommunityMedias);
  expect(added).toBeTruthy();
  // One refused upload and one that worked; the photo that was already stored is not sent again.
  expect(await uploads()).toHaveLength(2);

  await openMap(page, after);
  await expect(shown(page, "낭독회도 열려요")).toBeVisible();
  await expect(marker).toBeVisible();
  await press(page, "더보기 메뉴");
  await press(page, "삭제하기");
  await expect(marker).toBeHidden();
  await expect(shown(page, "낭독회도 열려요")).toBeHidden();
});
