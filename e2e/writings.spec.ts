import type { Page } from "@playwright/test";

import { providerAccounts } from "@/platform/signIn/accounts";

import { storeIds } from "../server/seed/placeIds";
import { expect as expectSoon, shown, test } from "./fixtures";

const expect = expectSoon.configure({ timeout: 20_000 });
const atOnce = expectSoon.configure({ timeout: 3000 });
test.describe.configure({ timeout: 180_000 });

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last().click();
const field = (page: Page) => page.getByRole("textbox").filter({ visible: true }).last();

/** Where people write below something; `menu` is that of the newest among all of the page. */
const kinds = [
  {
    name: "a comment on a story",
    open: (page: Page) => open(page, "CommunityStory", { neighborhoodStoryId: 8001 }),
    menu: 1,
  },
  {
    name: "a reply at a spot",
    open: async (page: Page) => {
      await open(page, "MySharedSpotComment");
      await press(page, /^분수 물줄기가/);
    },
    menu: -1,
  },
  {
    name: "a reply to a mission comment",
    open: async (page: Page) => {
      await open(page, "CommunityList");
      await press(page, /^답글/);
    },
    menu: -1,
  },
  { name: "a review", open: (page: Page) => open(page, "StoreSpot", { id: storeIds.cafe }), menu: 0, isReview: true },
];

test("what is written, changed or taken away anywhere shows at once, though it can't be read anew", async ({
  page,
  openApp,
}) => {
  let isBlind = false;
  await page.route("**/api/**", (route) =>
    isBlind && route.request().method() === "GET" ? route.fulfill({ status: 500, json: {} }) : route.fallback(),
  );
  await openApp({ as: "rich" });
  for (const { name, open: openPage, menu, isReview } of kinds) {
    await test.step(name, async () => {
      const openMenu = () =>
        page.getByRole("button", { name: "더보기 메뉴" }).filter({ visible: true }).nth(menu).click();
      isBlind = false;
      await openPage(page);
      if (isReview) await press(page, "리뷰 남기기");
      await field(page).fill("느티나무 아래요");
      isBlind = true;
      await press(page, isReview ? "남기기" : "보내기");
      await atOnce(shown(page, "느티나무 아래요")).toHaveCount(1);

      // Its id is known once it has been read.
      isBlind = false;
      await expect(async () => {
        await openMenu();
        await atOnce(page.getByRole("button", { name: "수정하기" })).toBeVisible();
      }).toPass();
      isBlind = true;
      await press(page, "수정하기");
      await atOnce(field(page)).toHaveValue("느티나무 아래요");
      await field(page).fill("느티나무 옆이요");
      await press(page, "수정하기");
      await atOnce(shown(page, "느티나무 옆이요")).toHaveCount(1);
      await atOnce(shown(page, "느티나무 아래요")).toHaveCount(0);

      await openMenu();
      await press(page, "수정하기");
      await atOnce(field(page)).toHaveValue("느티나무 옆이요");
      await page.evaluate(() => window.orvesta?.pressBack?.());
      await openMenu();
      await press(page, "삭제하기");
      if (isReview) await press(page, "삭제하기");
      await atOnce(shown(page, "느티나무 옆이요")).toHaveCount(0);
    });
  }
  await test.step("a post", async () => {
    isBlind = false;
    await open(page, "MainTab", { screen: "Community" });
    await press(page, "글쓰기");
    await press(page, /^주제 주제를/);
    await page.getByRole("radio", { name: "궁금해요" }).last().click();
    await page.getByRole("textbox", { name: "글쓰기" }).fill("조용한 벤치가 있나요?");
    isBlind = true;
    await press(page, "등록");
    await atOnce(page.getByRole("textbox", { name: /댓글 남기기/ })).toBeVisible();
    await atOnce(shown(page, "조용한 벤치가 있나요?")).toHaveCount(1);
    await page.evaluate(() => window.orvesta?.pressBack?.());
    await atOnce(shown(page, "조용한 벤치가 있나요?")).toHaveCount(1);
  });
  await expect(page.getByText(/잠시 후에 다시 시도해 주세요/)).toHaveCount(0);
});

test("a reply whose comment has gone is a comment on the post, and what was begun there comes after it", async ({
  page,
  request,
  openApp,
}) => {
  const post = "/api/customers/posts";
  const signIn = await request.post("/api/customer/signin", {
    data: { provider: "kakao", ...providerAccounts.newcomer },
  });
  const headers = { authorization: signIn.headers().authorization };
  const data = { parentPostId: 5001, body: "곧 지울게요" };
  const { row } = (await (await request.post(post, { headers, data })).json()) as { row: { id: number } };

  await openApp({ as: "rich" });
  await open(page, "Post", { id: 5001 });
  await field(page).fill("벤치도 있어요");
  await press(page, /^답글 달기/);
  await field(page).fill("왜 지우세요?");
  await request.delete(`${post}/${row.id}`, { headers });
  await press(page, "보내기");
  await press(page, "확인");
  await expect(page.getByRole("textbox", { name: /댓글 남기기/ })).toHaveValue("왜 지우세요?");
  await press(page, "보내기");
  await expect(shown(page, "왜 지우세요?").first()).toBeVisible();
  await expect(field(page)).toHaveValue("벤치도 있어요");
});
