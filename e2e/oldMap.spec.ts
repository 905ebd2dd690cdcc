/*
 * Takes the earlier map, opened inside the component gallery, through one long visit: moving
 * between regions, filtering, zooming out to gathered stations, a failed load and the news of a
 * parked kickboard. Pins are recognised by their accessible names or their picture files, and the
 * camera is set through the `window.orvesta` hook. Each step starts from the camera and filter
 * that the one before left behind.
 */
import type { Page } from "@playwright/test";

import { kickboardIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const filter = (page: Page, name: string) => page.getByRole("radio", { name });
/**
 * Matches any part of the picture's path, so `virtual-normal` also counts
 * `virtual-normal-apple-2`: the three found below include that one.
 */
const pins = (page: Page, picture: string) => page.locator(`.leaflet-marker-pane img[src*="${picture}"]`);
/**
 * The centre is fixed and only the zoom varies, so the same stations stay around the middle.
 */
const moveMap = (page: Page, zoom: number) =>
  page.evaluate((camera) => window.orvesta?.moveMap?.(camera), { latitude: 37.528042, longitude: 126.929325, zoom });

const STATION = "여의나루역 스테이션, 킥보드 4";

test("the earlier map narrows what it shows, gathers it from far away and tells its news", async ({
  page,
  control,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("ComponentGallery", { whole: "OldMap" }));

  await expect(page.getByText("수원에 있는 팜으로 이동하시겠어요?")).toBeVisible();
  await button(page, "이동하기").click();
  await expect(button(page, "행궁동 스테이션, 킥보드 1")).toBeVisible();
  await button(page, "내 위치로 이동").click();
  await expect(button(page, STATION)).toBeVisible();

  await filter(page, "오르베팜 한 바퀴").click();
  await expect(pins(page, "virtual-normal-apple-2")).toHaveCount(1);
  await expect(pins(page, "virtual-normal")).toHaveCount(3);
  await filter(page, "킥 심기").click();
  await expect(pins(page, "virtual-normal")).toHaveCount(0);
  await expect(button(page, "씽씽 킥보드").first()).toBeVisible();

  await moveMap(page, 12);
  // Zoomed out to 12, stations are gathered under one pin with their number. The click is
  // dispatched straight to it, as neighbouring pins may lie on top and block a real one.
  await button(page, /^스테이션 \d\d?곳$/)
    .first()
    .dispatchEvent("click");
  // The camera's last value is the zoom: pressing the gathered pin leads from 12 to 14.
  await expect(page.getByRole("application", { name: "지도" })).toHaveAttribute("data-camera", /,14$/);
  // What is known stays when nothing new can be loaded.
  await control.post("next-call", { method: "GET", path: "/map-elements", status: 400 });
  await moveMap(page, 16);
  await expect(page.getByText("지도의 스팟을 불러오지 못했어요.")).toBeVisible();

  // The station can still be pressed after the failed load, so the pins known before were kept.
  await button(page, STATION).dispatchEvent("click");
  await expect(page.getByText("주차가능 2대")).toBeVisible();
  await expect(pins(page, "station-normal-kickboard-counter-active")).toHaveCount(1);
  await filter(page, "킥 수확하기").click();
  // Changing the filter also closes the card of the station that was chosen.
  await expect(page.getByText("주차가능 2대")).toBeHidden();
  await expect(button(page, "씽씽 킥보드")).toHaveCount(0);

  // Away from the map, the user parks a kickboard that has paid before.
  await button(page, "활동현황 보기").click();
  await expect(page.getByRole("heading", { name: "현황목록 보기" })).toBeVisible();
  // Requests made outside the page don't get the header the app adds, so the token is read from
  // its stored state.
  const authorization = await page.evaluate(
    () =>
      (JSON.parse(localStorage.getItem("user-store") ?? "") as { state: { authorization: string } }).state
        .authorization,
  );
  // The ride is started behind the app's back, so the map can learn of it only when it is shown
  // again.
  const start = await page.request.post("/api/customers/me/spot-activities-with-loading", {
    headers: { authorization },
    data: { pmDeviceId: kickboardIds.near },
  });
  expect(start.ok()).toBe(true);
  await control.post("unlock");
  await control.post("dock", { outcome: "nothing" });
  // Returning to the map is what brings the news of the parking, and once confirmed it has to go
  // away.
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(page.getByText("스테이션에 킥보드를 주차하셨군요!")).toBeVisible();
  await button(page, "확인").click();
  await expect(page.getByText("스테이션에 킥보드를 주차하셨군요!")).toBeHidden();
});
