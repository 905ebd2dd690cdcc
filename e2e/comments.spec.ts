/*
 * Writes, changes and deletes reviews, records and comments, and checks that each stands once and
 * that a text begun isn't lost. Calls that are refused, or carried out with a failing answer,
 * stand for a bad connection. The same steps run over three kinds of writing, which differ only in
 * what `kinds` says of them.
 */
import type { Page } from "@playwright/test";

import { personalSpotIds, spotIds, storeIds } from "../server/seed/placeIds";
import { expect as expectSoon, shown, test } from "./fixtures";

const expect = expectSoon.configure({ timeout: 20_000 });
test.describe.configure({ timeout: 180_000 });

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
/**
 * Covered screens can stay in the page, so only visible buttons count, and the last of them unless
 * the caller says otherwise. `exact` matters for strings only; a pattern is matched as it is.
 */
const press = (page: Page, name: string | RegExp, place: "first" | "last" = "last") =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true })[place]().click();
const back = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());
const pickPhoto = async (page: Page) => {
  await press(page, /^사진 추가/);
  // Waited for before the press that opens it, or the event could be missed. The photo is a
  // picture of the page itself, so no file has to be kept for it.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 보관함");
  await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: await page.screenshot() });
  await expect(page.getByRole("button", { name: "사진 1 삭제" })).toBeVisible();
  await expect(page.getByRole("button", { name: "사진 보관함" })).toBeHidden();
};

/**
 * `list` is both the route of one's own writings and the name of the step. `path` is where the
 * text is sent, and must fit the place that `write` opens, or the lost answer would never occur.
 */
const kinds = [
  {
    // Pressed on the store's screen, which the test has opened beforehand. For that reason this
    // kind comes first; the others open by their route.
    write: (page: Page) => press(page, "리뷰 남기기"),
    field: "리뷰",
    list: "MyStoreSpotComment",
    path: `/customers/stores/${storeIds.cafe}/store-reviews`,
  },
  {
    write: (page: Page) => open(page, "PersonalSpotComment", { spotId: personalSpotIds.work }),
    field: "오늘의 기록",
    list: "MyPersonalSpotComment",
    path: `/personal-spots/${personalSpotIds.work}/comments`,
  },
  {
    write: (page: Page) => open(page, "SharedSpotComment", { spotId: spotIds.stage }),
    field: "글쓰기",
    list: "MySharedSpotComment",
    path: `/spot-groups/${spotIds.stage}/comments`,
  },
];

test("what is written at a place stands once among one's own, to be changed and taken away", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await open(page, "StoreSpot", { id: storeIds.cafe });
  for (const { write, field, list, path } of kinds) {
    await test.step(list, async () => {
      await write(page);
      const box = page.getByRole("textbox", { name: field }).last();
      await box.click();
      // Goes to whatever has the focus, hence the click before it.
      await page.keyboard.insertText("강바람이 좋아요");
      await pickPhoto(page);
      await back(page);
      // Going back with something written asks first. Declining must keep both text and photo.
      await press(page, "취소");
      await control.post("next-call", { method: "POST", path, carryOut: true, status: 502 });
      await press(page, "남기기");
      await expect(box).toBeHidden();

      await open(page, list);
      // The service has stored it although it answered 502. A second sending would make this 2.
      await expect(shown(page, "강바람이 좋아요")).toHaveCount(1);
      // Relies on the newest standing at the top of the list.
      await press(page, "더보기 메뉴", "first");
      await press(page, "수정하기");
      await page.getByRole("textbox", { name: field }).last().fill("강바람이 찼어요");
      await press(page, "수정하기");
      await expect(shown(page, "강바람이 찼어요")).toHaveCount(1);
      await press(page, "더보기 메뉴", "first");
      await press(page, "삭제하기");
      await expect(shown(page, "강바람이 찼어요")).toHaveCount(0);
    });
  }
});

test("a thread keeps a reply that couldn't be sent, sends it once, and passes on what has changed", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await open(page, "MySharedSpotComment");
  await press(page, /^분수 물줄기가/);
  const field = page.getByRole("textbox", { name: "댓글을 입력해주세요" });
  await expect(shown(page, "수건은 관리소에서 빌려주더라고요")).toHaveCount(1);

  const reply = { method: "POST", path: `/spot-groups/${spotIds.golden}/comments` };
  // Refused and not carried out. The delay leaves time to press Escape while the answer is still
  // open.
  await control.post("next-call", { ...reply, delay: 1500, status: 400 });
  await field.fill("저도 갈래요");
  await press(page, "보내기");
  // Nobody leaves before it is known whether it has been sent.
  await page.keyboard.press("Escape");
  await press(page, "확인");
  await expect(field).toHaveValue("저도 갈래요");
  // The same reply again, stored this time but with its answer lost: it has to end up in the
  // thread once.
  await control.post("next-call", { ...reply, carryOut: true, status: 502 });
  await press(page, "보내기");
  await expect(shown(page, "저도 갈래요")).toHaveCount(1);

  await press(page, "좋아요 23", "first");
  await press(page, "더보기 메뉴", "first");
  await press(page, "수정하기");
  await page.getByRole("textbox", { name: "글쓰기" }).fill("밤에도 춤춰요");
  await press(page, "수정하기");
  await expect(shown(page, "밤에도 춤춰요")).toHaveCount(1);
  await back(page);
  // The list beneath wasn't opened anew, but has to show the new text, the like (23 and one more)
  // and the replies.
  await expect(shown(page, "밤에도 춤춰요")).toHaveCount(1);
  await expect(page.getByRole("button", { name: "좋아요 24" })).toBeVisible();
  await expect(page.getByRole("button", { name: "답글 3" })).toBeVisible();
});

test("a review that was begun stays at its store", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  // Means the review field of whichever store is in front, so it changes its target as the screens
  // do.
  const review = page.getByRole("textbox", { name: "리뷰" }).filter({ visible: true });
  await open(page, "StoreSpot", { id: storeIds.cafe });
  await press(page, "리뷰 남기기");
  await review.fill("라떼가 고소해요");
  await open(page, "StoreSpot", { id: storeIds.bakery });
  await press(page, "리뷰 남기기");
  await expect(review).toHaveValue("");
  await review.fill("빵이 따뜻해요");
  await press(page, "남기기");
  await expect(shown(page, "빵이 따뜻해요")).toBeVisible();
  await back(page);
  // The café was only covered by the bakery, and sending the review there must not touch the draft
  // here.
  await expect(review).toHaveValue("라떼가 고소해요");
});
