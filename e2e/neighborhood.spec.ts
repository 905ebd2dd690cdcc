/*
 * Writes stories and reviews for the neighborhood community the way a user does, choosing a place,
 * a topic and a text, and then checks what was sent. `written` is the measure for both tests: it
 * gathers the posts the service received since the test began, so a repeated or premature one
 * shows up in the count.
 */
import type { Page } from "@playwright/test";

import { type Control, expect, test } from "./fixtures";

const open = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, given]) => window.orvesta?.openScreen?.(route, given), [name, params] as const);
const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name }).filter({ visible: true }).last().click();
const chooseTopic = async (page: Page, topic: string) => {
  await press(page, /게시글 주제를 선택해주세요/);
  await page.getByRole("radio", { name: topic }).click();
};
/**
 * Bodies come in the order of arrival, which lets the second test tell its two reviews apart by
 * position.
 */
const written = async (control: Control) => {
  const calls = (await control.received()).filter(
    ({ method, path }) => method === "POST" && path === "/neighborhood-communities",
  );
  return calls.map(({ body }) => JSON.parse(body));
};

test("a story is pinned on the map and written once, though its answer is lost", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  await open(page, "CommunitySearchAddress", { type: "Story" });
  await press(page, "이 위치로 설정");
  await chooseTopic(page, "동네질문");
  const text = page.getByRole("textbox", { name: "동네 이야기" });
  // 600 characters are entered and 500 remain, as the counter shows. The text is then replaced by
  // the one that is sent.
  await text.fill("가".repeat(600));
  await expect(page.getByText("500 / 500")).toBeVisible();
  await text.fill("벚꽃은 언제 피나요?");

  const chooser = page.waitForEvent("filechooser");
  await press(page, /^사진 추가/);
  await (await chooser).setFiles({ name: "tree.png", mimeType: "image/png", buffer: await page.screenshot() });
  await expect(page.getByRole("button", { name: "사진 1 삭제" })).toBeVisible();
  await control.post("next-call", {
    method: "POST",
    path: "/media/*",
    status: 500,
    body: { message: "사진이 너무 커요" },
  });
  await press(page, "완료");
  await expect(page.getByText("사진이 너무 커요")).toBeVisible();
  await press(page, "확인");
  // Photos are uploaded ahead of the story, so a refused photo must keep the story from being sent
  // at all.
  expect(await written(control)).toHaveLength(0);

  // This time the story is stored and only the answer fails. The app has to end on the community
  // tab without posting again.
  await control.post("next-call", { method: "POST", path: "/neighborhood-communities", carryOut: true, status: 502 });
  await press(page, "완료");
  await expect(page.getByRole("tab", { name: "커뮤니티", selected: true })).toBeVisible();
  const [story, ...others] = await written(control);
  expect(others).toHaveLength(0);
  expect(story).toMatchObject({ type: "Story", topic: "NeighborhoodInquiry", description: "벚꽃은 언제 피나요?" });
  expect(story.neighborhoodCommunityMediaIds).toHaveLength(1);
});

test("a review is about a place that was found by its name, or by an address that says nothing of where it lies", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await open(page, "CreateCommunityReviewSearchPlace");
  await page.getByPlaceholder("장소를 입력해 주세요").fill("빌딩");
  await press(page, /빌딩/);
  // A place found by its name brings its title along, so no field asks for one.
  await expect(page.getByRole("textbox", { name: /장소 이름/ })).toHaveCount(0);
  await chooseTopic(page, "카페");
  await page.getByRole("textbox", { name: "동네 리뷰" }).fill("창가 자리가 좋아요");
  await press(page, "완료");
  await expect(page.getByRole("tab", { name: "커뮤니티", selected: true })).toBeVisible();

  await open(page, "CreateCommunityReviewSearchPlace");
  await press(page, /지도에서 찾기/);
  await press(page, "주소 검색으로 찾기");
  await page.getByRole("textbox").filter({ visible: true }).last().fill("여의도동");
  await page.keyboard.press("Enter");
  await press(page, /여의도동/);
  await expect(page.getByRole("button", { name: "위치 수정하기" })).toBeVisible();
  await page.getByRole("textbox", { name: /상세 주소/ }).fill("2층");
  // One character more than the title holds: 31 go in, and 30 are expected in the request.
  await page.getByRole("textbox", { name: /장소 이름/ }).fill("강".repeat(31));
  await chooseTopic(page, "음식점");
  await page.getByRole("textbox", { name: "동네 리뷰" }).fill("국수가 맛있어요");
  await press(page, "완료");
  // The tab shows that the second review is through; reading the requests earlier could miss it.
  await expect(page.getByRole("tab", { name: "커뮤니티", selected: true })).toBeVisible();

  const [byName, byAddress] = await written(control);
  expect(byName).toMatchObject({ type: "Review", topic: "Cafe", title: expect.stringContaining("빌딩") });
  expect(byName).not.toHaveProperty("detail");
  // The search result has no position of its own, yet the review must carry a latitude as a
  // number.
  expect(byAddress).toMatchObject({ title: "강".repeat(30), detail: "2층", lat: expect.any(Number) });
});
