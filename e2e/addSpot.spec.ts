/*
 * Checks in the browser how spots are made, edited and moved, mostly for the customer's own. Each
 * test signs in as the rich customer, opens a screen directly by its route, and then works through
 * the buttons as a user would. Refused, lost and unreadable answers are arranged through the
 * control service, the browser's offline switch or a route handler. What is asserted afterwards is
 * that the form keeps its contents and that one spot results, however often the button was
 * pressed.
 */
import type { Page } from "@playwright/test";

import { personalSpotIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/**
 * These are values of the route's type parameter; the form for a shared spot asks for check-in
 * stamps, the personal one doesn't.
 */
const PERSONAL = 0;
const SHARED = 1;
/** Far from every spot of the rich customer, and from every neighbourhood spot. */
const FREE = { latitude: 37.5225, longitude: 126.933 };

/**
 * The page function takes a single argument, so route and parameters travel as a pair. The
 * optional calls make this do nothing where the page has no such hook.
 */
const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate(([route, values]) => window.orvesta?.openScreen?.(route, values), [name, params] as const);
/**
 * Several buttons in the document can bear the same name, as when a dialog or another screen lies
 * over the first; the last in document order is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name }).last();
const takePlace = (page: Page) => button(page, "이 위치로 설정").click();

/** A picture without compression, of about so many millions of bytes. */
const bitmapOf = (megabytes: number) => {
  // At 3 bytes a pixel, 9 megabytes give 1000 by 3000 pixels, which is 9,000,000 bytes and a
  // header of 54. A row of 3000 bytes is a multiple of four, so the format needs no padding.
  const [width, height] = [1000, Math.round((megabytes * 1000) / 3)];
  const file = Buffer.alloc(54 + width * height * 3, 0x9a);
  file.write("BM");
  file.writeUInt32LE(file.length, 2);
  file.writeUInt32LE(0, 6);
  file.writeUInt32LE(54, 10);
  file.writeUInt32LE(40, 14);
  file.writeInt32LE(width, 18);
  file.writeInt32LE(height, 22);
  file.writeUInt16LE(1, 26);
  file.writeUInt16LE(24, 28);
  // The buffer was filled with the picture's grey, so the rest of the header must be zeroed:
  // compression 0 means plain pixels.
  file.fill(0, 30, 54);
  return { name: "spot.bmp", mimeType: "image/bmp", buffer: file };
};

const pickPhoto = async (page: Page, megabytes: number) => {
  await button(page, /^사진 추가/).click();
  // The wait begins before the click, since the event could otherwise pass unheard.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "사진 보관함").click();
  await (await chooser).setFiles(bitmapOf(megabytes));
};

test("a place that is free becomes a spot with a picture, and is seen on the map", async ({
  page,
  openApp,
  walkTo,
}) => {
  // The pictures are large.
  test.slow();
  await openApp({ as: "rich" });
  await openScreen(page, "AddSpotSearchOnMap", { type: PERSONAL, fromMap: true });
  await expect(page.getByText("붉은색 지역을 피해 스팟을 만들어 주세요")).toBeVisible();
  await expect(button(page, "이 위치로 설정")).toBeDisabled();

  // The place where the customer stands at first is refused, so the button stays disabled until
  // the map follows them to free ground.
  await walkTo(FREE);
  await button(page, "내 위치로 이동").click();
  await takePlace(page);

  await page.getByRole("textbox", { name: "스팟 이름" }).fill("강가의 벤치");
  // 12 megabytes are over the limit of 10 and bring the message; the 9 below are accepted.
  await pickPhoto(page, 12);
  await expect(page.getByText("10MB 이하 JPG, PNG 파일만 업로드해주세요")).toBeVisible();
  await button(page, "확인").click();
  await pickPhoto(page, 9);
  await expect(button(page, "사진 1 삭제")).toBeVisible();

  const upload = page.waitForRequest(/small-images/);
  await button(page, "만들기").click();
  // The picked file has 9,000,054 bytes, so a request under 5,000,000 shows that the picture was
  // made smaller before it was sent.
  expect(Number(await (await upload).headerValue("content-length"))).toBeLessThan(5_000_000);
  await expect(page.getByText("내 스팟을 만들었어요!")).toBeVisible();
  await expect(button(page, "내 스팟 추가")).toBeVisible();
  await button(page, "확인").click();
  await expect(page.getByText("강가의 벤치").filter({ visible: true }).first()).toBeVisible();
  await button(page, /^체크인하고/).click();
  await expect(page.getByText(/체크인 성공|획득 성공/)).toBeVisible();
});

test("a new spot's form stays as it is until its one spot is made", async ({ page, context, control, openApp }) => {
  await context.setGeolocation(FREE);
  await openApp({ as: "rich" });
  const create = () => button(page, "만들기").click();

  await openScreen(page, "AddSpotSearchOnMap", { type: SHARED });
  // The place itself is accepted for a shared spot; the refusal comes at the last step, for want
  // of 30 stamps.
  await takePlace(page);
  await create();
  await expect(page.getByText(/^체크인 스탬프 30개/)).toBeVisible();
  await button(page, "확인").click();

  await openScreen(page, "AddSpotSearchOnMap", { type: PERSONAL });
  await takePlace(page);
  const name = page.getByRole("textbox", { name: "스팟 이름" });
  await name.fill("강가의 벤치");
  await pickPhoto(page, 1);
  // The first attempt fails before it reaches the service. The form must then keep name and photo,
  // both through the error and through the choice of another place.
  await context.setOffline(true);
  await create();
  await expect(page.getByText(/통신 상태가 불안정합니다/)).toBeVisible();
  await context.setOffline(false);
  await button(page, "확인").click();
  await button(page, "변경하기").click();
  await button(page, "장소 검색으로 찾기").click();
  await page.getByRole("textbox").last().fill("신길로");
  await button(page, /신길로/).click();
  await takePlace(page);
  await expect(page.getByText(/신길로/).last()).toBeVisible();
  await expect(name).toHaveValue("강가의 벤치");
  await expect(button(page, "사진 1 삭제")).toBeVisible();

  // The service makes the spot but answers 502, so the app is told of a failure that didn't
  // happen. The count of one at the end shows that recovering from it makes no second spot.
  await control.post("next-call", {
    method: "POST",
    path: "/customers/me/personal-spots",
    carryOut: true,
    status: 502,
  });
  await create();
  await expect(page.getByText("내 스팟을 만들었어요!")).toBeVisible();
  await button(page, "확인").click();
  await openScreen(page, "PersonalSpots");
  await expect(page.getByRole("button", { name: /강가의 벤치/ })).toHaveCount(1);
});

test("an own spot's editor keeps what is written over a refused save and a move", async ({
  page,
  context,
  control,
  openApp,
}) => {
  await context.setGeolocation(FREE);
  await openApp({ as: "rich" });
  await openScreen(page, "PersonalSpot", { id: personalSpotIds.gym });
  await button(page, "스팟 수정").click();
  const name = page.getByRole("textbox", { name: "스팟 이름" });
  await name.fill("강가의 벤치");
  const refuseNext = () =>
    control.post("next-call", { method: "PUT", path: "/customers/me/personal-spots/*", status: 500 });
  // The first refusal hits the save of the name, the second the move. Each is used up by one call,
  // so the next press goes through.
  await refuseNext();
  await button(page, "수정하기").click();
  await button(page, "확인").click();

  await button(page, "변경하기").click();
  await refuseNext();
  await takePlace(page);
  await button(page, "확인").click();
  await takePlace(page);
  await expect(page.getByText("주소가 변경되었어요")).toBeVisible();
  await expect(name).toHaveValue("강가의 벤치");
  await button(page, "수정하기").click();
  await expect(page.getByText("수정되었습니다")).toBeVisible();
  await expect(page.getByText("강가의 벤치").filter({ visible: true }).first()).toBeVisible();
});

test("a spot that is moved by a search stays the same spot", async ({ page, control, openApp }) => {
  await openApp({ as: "rich" });
  await openScreen(page, "PersonalSpot", { id: personalSpotIds.gym });
  await button(page, "스팟 수정").click();
  await button(page, "변경하기").click();
  await button(page, "장소 검색으로 찾기").click();
  await button(page, "주소로 찾기").click();
  await page.getByRole("textbox").last().fill("신길로");
  // The coordinates that the search returned are kept, to be compared with what the app sends for
  // the move.
  const search = page.waitForResponse(/\/coordinate\?/);
  await button(page, /신길로/).click();
  const { row: found } = (await (await search).json()) as { row: { lat: number; lng: number } };
  await takePlace(page);

  await expect(page.getByText("주소가 변경되었어요")).toBeVisible();
  await expect(button(page, "스팟 수정")).toBeVisible();
  await expect(page.getByText(/신길로/).first()).toBeVisible();
  const calls = await control.received();
  // A move has to be a PUT on the existing spot; a POST here would mean that a new one was made.
  expect(calls.some(({ method, path }) => method === "POST" && path === "/customers/me/personal-spots")).toBe(false);
  const move = calls.find(({ method, path }) => method === "PUT" && path.startsWith("/customers/me/personal-spots/"));
  // Four digits allow a difference below 0.00005 degrees, about 5 metres of latitude.
  expect(JSON.parse(move!.body).lat).toBeCloseTo(found.lat, 4);
});

test("an own spot is made once and moved, and stands as it was last accepted while nothing can be read", async ({
  page,
  context,
  control,
  openApp,
  walkTo,
}) => {
  test.slow();
  await context.setGeolocation(FREE);
  await openApp({ as: "rich" });
  let isReadable = true;
  // The handler looks at the flag on each request, so changing the variable is enough to break or
  // restore reading. Calls other than GET pass through regardless.
  await page.route(/\/customers\/me\/(personal-spots|map-elements)/, (route) =>
    isReadable || route.request().method() !== "GET" ? route.continue() : route.fulfill({ status: 500, json: {} }),
  );
  const create = () => button(page, "만들기").click();

  await openScreen(page, "AddSpotSearchOnMap", { type: PERSONAL, fromMap: true });
  await takePlace(page);
  const name = page.getByRole("textbox", { name: "스팟 이름" });
  await name.fill("강가의 벤치");
  isReadable = false;
  const path = "/customers/me/personal-spots";
  // The spot is made, yet the answer says 502 and reading fails too, so the app can't find out
  // that it exists.
  await control.post("next-call", { method: "POST", path, carryOut: true, status: 502 });
  await create();
  await button(page, "확인").click();
  // The name changes between attempts, and the second attempt goes nowhere. The third must end
  // with one spot under the new name, not one for each name.
  await name.fill("강가의 의자");
  await context.setOffline(true);
  await create();
  await button(page, "확인").click();
  await context.setOffline(false);
  isReadable = true;
  await create();
  await expect(page.getByText("내 스팟을 만들었어요!")).toBeVisible();
  await button(page, "확인").click();
  const pins = page.getByRole("button", { name: /^내 스팟 강가의/ });
  await expect(pins).toHaveCount(1);
  await expect(pins).toBeInViewport();

  // The sheet stands low, and its button below the edge.
  await button(page, "스팟 수정하기").dispatchEvent("click");
  isReadable = false;
  await button(page, "변경하기").click();
  // 0.002 degrees of latitude are about 220 metres, to the south.
  await walkTo({ latitude: FREE.latitude - 0.002, longitude: FREE.longitude });
  await button(page, "내 위치로 이동").click();
  await takePlace(page);
  await expect(page.getByText("주소가 변경되었어요")).toBeVisible();
  // The map has gone along.
  await expect(pins).toBeInViewport();
  // Reading is still broken here, so the list has to show the spot from what the service last
  // accepted: one entry, with the later name.
  await openScreen(page, "PersonalSpots");
  await expect(page.getByRole("button", { name: /^강가의/ })).toHaveCount(1);
  await expect(button(page, /^강가의 의자/)).toBeVisible();
});
