/*
 * Walks through one screen's sheet for a station and then for a spot, with check-ins made at both.
 * The app is driven through its buttons and through the hooks on window.orvesta, while control
 * decides how the service answers a coming call. Order matters: the user has to stand near a place
 * before checking in there, and a failure has to be set up before the press that causes the call.
 */
import { spotIds, stationIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

const byStation = { latitude: 37.5279, longitude: 126.92948 };
const bySpot = { latitude: 37.52794, longitude: 126.93009 };

test("a station's slots and a spot's stores stand in the sheet, and both take check-ins", async ({
  page,
  context,
  control,
  openApp,
  walkTo,
}) => {
  // The exact name matters: "체크인" is also part of the countdown button's name, "… 초 뒤에 체크인 가능합니다",
  // and a click on two matches fails.
  const press = (name: string) => page.getByRole("button", { name, exact: true }).click();
  /** Its pin may lie under the sheet. */
  const choose = (place: RegExp) => page.getByRole("button", { name: place }).dispatchEvent("click");
  const errors: string[] = [];
  // Listens from before the app opens, so that errors thrown while it loads are in the list that
  // must be empty at the end.
  page.on("pageerror", ({ message }) => errors.push(message));
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("ComponentGallery", { whole: "OldMap" }));
  await press("다음에 하기");

  await choose(/^여의나루역 스테이션/);
  await expect(page.getByText("주차가능 2대")).toBeVisible();
  await page.getByRole("button", { name: /^3번 슬롯/ }).click();
  await expect(page.getByText("이 슬롯은 현재 비어있어요")).toBeVisible();
  await expect(page.getByRole("button", { name: "빌려타기", exact: true })).toBeDisabled();

  const reading = `/spot-groups-with-customer-info/${stationIds.near}`;
  // The delay of 500 ms keeps the "-" on view long enough to be seen. The answer is a refusal, yet
  // the count has to return to 2 and slot 3 has to stay selected.
  await control.post("next-call", { method: "GET", path: reading, status: 400, delay: 500 });
  await press("새로고침");
  await expect(page.getByText("주차가능 -대")).toBeVisible();
  await expect(page.getByText("주차가능 2대")).toBeVisible();
  await expect(page.getByRole("button", { name: /^3번 슬롯/ })).toHaveAttribute("aria-selected", "true");

  await page.getByRole("button", { name: /^1번 슬롯/ }).click();
  await press("빌려타기");
  await expect(page.getByRole("button", { name: "QR 촬영 후 킥보드 앱으로 이동하기" })).toBeVisible();
  await page.evaluate(() => window.orvesta?.pressBack?.());

  // Still out of reach here, so the press ends in a message and no check-in is made.
  await press("체크인");
  await expect(page.getByText("체크인은 팜 근처에서 할 수 있어요")).toBeVisible();
  await press("확인");
  await walkTo(byStation);
  // The button shines within reach.
  const light = page.getByRole("button", { name: "체크인", exact: true }).locator("svg").first();
  await expect(light).toBeVisible();
  await press("체크인");
  await expect(page.getByText("체크인 성공!")).toBeVisible();
  await press("확인");
  await choose(/^여의나루역 스테이션/);
  // A locator is looked up anew at each use, so this one serves the station's countdown and later
  // the spot's.
  const pause = page.getByRole("button", { name: /초 뒤에 체크인 가능합니다$/ });
  await expect(pause).toBeDisabled();
  await expect(page.getByLabel("내 체크인 수 1 회")).toBeVisible();

  await choose(/^여의나루역 2번 출구 앞/);
  await expect(page.getByRole("button", { name: /^봄날 꽃집/ })).toBeVisible();
  await press("즐겨찾기");
  await expect(page.getByText("여의나루역 2번 출구 앞 팜의 즐겨찾기를 해제했습니다")).toBeVisible();
  await walkTo(bySpot);
  await expect(light).toBeVisible();
  // The check-in is made, and its answer lost.
  const path = `/customers/me/spot-groups/${spotIds.subwayExit}/check-in`;
  await control.post("next-call", { method: "POST", path, carryOut: true, status: 502 });
  await press("체크인");
  await press("확인");
  // The call was answered with 502, but the check-in counts, so the countdown has to run as after
  // a plain success.
  await expect(pause).toBeDisabled();

  // Two steps back, after which no countdown may be left on the page.
  for (let step = 0; step < 2; step++) await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(pause).toHaveCount(0);
  expect(errors).toEqual([]);
});
