import type { Page } from "@playwright/test";

import { personalSpotIds, spotIds, storeIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const pressBack = (page: Page) => page.evaluate(() => window.orvesta?.pressBack?.());

test("an own spot is renamed and deleted, and nothing is lost without a question", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "PersonalSpot", { id: personalSpotIds.home });
  await button(page, "스팟 수정").click();
  const name = page.getByRole("textbox", { name: "스팟 이름" });
  await name.fill("열두 글자보다 조금 더 긴 이름");
  await expect(name).toHaveValue("열두 글자보다 조금 더");
  await pressBack(page);
  await expect(page.getByText("다음에 수정할까요?")).toBeVisible();
  await button(page, "취소").click();
  await button(page, "수정하기").click();
  await expect(page.getByText("수정되었습니다")).toBeVisible();

  await openScreen(page, "PersonalSpots");
  // The last row, as the last "삭제" is its own.
  const row = button(page, /^열두 글자보다 조금 더/);
  await row.hover({ position: { x: 300, y: 40 } });
  const { y } = (await row.boundingBox())!;
  await page.mouse.down();
  await page.mouse.move(100, y + 40, { steps: 8 });
  await page.mouse.up();
  await button(page, "삭제").click();
  await expect(page.getByText("삭제되었어요")).toBeVisible();
  await expect(row).toBeHidden();
});

test("a long history, and one without an entry, lead on from every row that is still there", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await control.post("fill-history", { customer: "rich", checkIns: 500, bookmarks: 3 });
  await openScreen(page, "CheckInMissionHistory");
  await expect(page.getByText("총 529회 체크인 했어요")).toBeVisible();
  await page.getByRole("tab", { name: "내 스팟" }).click();
  await expect(page.getByText("내 스팟 체크인").last()).toBeVisible();

  await openScreen(page, "SpotFavorite");
  const star = page.getByRole("button", { name: /즐겨찾기 해제$/ });
  await expect(star.first()).toBeVisible();
  const count = await star.count();
  await star.first().click();
  await expect(page.getByText(/즐겨찾기를 해제했어요/)).toBeVisible();
  await expect(star).toHaveCount(count - 1);

  await openScreen(page, "ExtinguishedSpot");
  await page.getByRole("tab", { name: "글 남긴 스팟" }).click();
  await expect(page.getByText("동네 스팟", { exact: true }).last()).toBeVisible();
});

test("a report carries its reason, and the owner's word can be read at once", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  const lastBody = async (path: string) => (await control.received()).findLast((call) => call.path === path)?.body;

  await openScreen(page, "ReportSharedSpot", { id: spotIds.stage });
  await expect(button(page, "신고하기")).toBeDisabled();
  await page.getByRole("radio", { name: "불법광고" }).click();
  await button(page, "신고하기").click();
  await expect(page.getByText("신고되었습니다")).toBeVisible();
  expect(JSON.parse((await lastBody("/customers/spot-reports")) ?? "")).toEqual({
    spotGroupId: spotIds.stage,
    reportType: "OWNER_DESC",
    reportCategory: "불법광고",
  });

  await openScreen(page, "ReportStoreSpot", { id: storeIds.cafe });
  await page.getByRole("radio", { name: /^잘못된 정보/ }).click();
  await pressBack(page);
  await expect(page.getByText("작성중인 신고 사유를 취소하시겠어요?")).toBeVisible();
  await button(page, "나가기").click();

  await openScreen(page, "SharedSpot", { id: spotIds.golden });
  await button(page, /^(수정하기|소개글 작성)$/).click();
  const field = page.getByRole("textbox", { name: "소개글" });
  await field.fill("분수 옆이 시원해요");
  await button(page, "완료").click();
  await expect(field).toBeHidden();
  await expect(page.getByText("분수 옆이 시원해요")).toBeVisible();
});
