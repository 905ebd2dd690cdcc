import type { Page } from "@playwright/test";

import { personalSpotIds, spotIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/** Places of the seed, as their pins are called. */
const FOUNTAIN = "동네 스팟 물빛광장 분수대";
const STATION_EXIT = "동네 스팟 여의나루역 2번 출구 앞";
const HOME = "내 스팟 우리 집 앞";
const WALL = "동네 스팟 초등학교 담장 벽화길";

/** Far enough out for all of them. */
const showAll = (page: Page) =>
  page.evaluate(() => window.orvesta?.moveMap?.({ latitude: 37.528042, longitude: 126.929325, zoom: 16.5 }));

/** Opens the map, and waits until it has gone to the user. */
const openMap = async (page: Page) => {
  const arrival = page.waitForResponse((answer) => /by-check-in-mission.*zoomLevel=19/.test(answer.url()));
  await page.getByRole("tab", { name: "지도" }).click();
  await arrival;
};

/** A pin may lie under another one, or under the map's own buttons. */
const tapPin = async (page: Page, name: string) => {
  await showAll(page);
  await page.getByRole("button", { name }).dispatchEvent("click");
};

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
/** That of the sheet in front: the one before may still be going down. */
const checkInButton = (page: Page) => page.getByRole("button", { name: /^체크인(하고 .*P 받기| 완료)$/ }).last();

const dragSheet = async (page: Page, from: number, to: number) => {
  await page.mouse.move(195, from);
  await page.mouse.down();
  await page.mouse.move(195, to, { steps: 10 });
  await page.mouse.up();
};

const screenOf = (page: Page) =>
  page.evaluate(() => window.orvesta?.reports?.findLast(({ kind }) => kind === "screenView")?.value);

test("a shared spot's sheet: read it, check in, and everything about it is new", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  await expect(heading(page, "물빛광장 분수대")).toBeInViewport();
  await expect(checkInButton(page)).toHaveText("체크인하고 20P 받기");

  await dragSheet(page, 620, 30);
  await expect(page.getByText("총 누적 체크인 238회")).toBeInViewport();
  await expect(checkInButton(page)).toBeInViewport();

  // Lowered, it is again the sheet of a place with a name.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 900);
  await expect(heading(page, "물빛광장 분수대")).not.toBeInViewport();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(heading(page, "물빛광장 분수대")).toBeInViewport();

  await checkInButton(page).click();
  await expect.poll(() => screenOf(page)).toBe("SharedSpotCheckInComplete");
  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));
  await expect(page.getByText("총 누적 체크인 239회")).toBeVisible();
  await expect(checkInButton(page)).toHaveText("체크인 완료");
  await expect(checkInButton(page)).toBeDisabled();
  const calls = (await control.received()).map(({ method, path }) => `${method} ${path}`);
  const afterwards = calls.slice(calls.findLastIndex((call) => call.endsWith("/check-in-test")) + 1);
  expect(afterwards).toEqual(
    expect.arrayContaining(["GET /customers/me", "GET /customers/me/map-elements/by-check-in-mission"]),
  );
});

test("a check-in from too far away, and one that the service refuses, leave the sheet as it was", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, WALL);
  await checkInButton(page).click();
  await expect(page.getByText("체크인은 스팟 근처에서 할 수 있어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  expect((await control.received()).filter(({ path }) => path.includes("check-in-test"))).toEqual([]);

  await tapPin(page, HOME);
  await control.post("next-call", {
    method: "POST",
    path: "/customers/me/personal-spots/*",
    status: 400,
    body: { statusCode: 400, errorCode: "CONCURRENCY_CHECK_IN", message: "이미 체크인하고 있어요" },
  });
  await expect(heading(page, "우리 집 앞")).toBeVisible();
  await checkInButton(page).click();
  await expect(page.getByText("이미 체크인하고 있어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(heading(page, "우리 집 앞")).toBeVisible();
  await expect(checkInButton(page)).toBeEnabled();
});

test.describe("with movement", () => {
  test.use({ contextOptions: { reducedMotion: "no-preference" } });

  test("one place after the other: the last one stays until the next is there, and no late close takes that away", async ({
    page,
    openApp,
    control,
  }) => {
    await openApp({ as: "rich" });
    await openMap(page);
    await tapPin(page, FOUNTAIN);
    await expect(heading(page, "물빛광장 분수대")).toBeVisible();

    await control.post("next-call", { method: "GET", path: "/customers/me/spot-groups/*", delay: 3000 });
    await tapPin(page, STATION_EXIT);
    await page.waitForTimeout(300);
    await expect(heading(page, "물빛광장 분수대")).toBeVisible();
    await expect(heading(page, "여의나루역 2번 출구 앞")).toBeVisible();

    // Each pause puts the next tap at another moment of the closing.
    for (const pause of [0, 120, 240, 300, 360]) {
      await page.getByLabel("지도", { exact: true }).click({ position: { x: 20, y: 300 } });
      await page.waitForTimeout(pause);
      await tapPin(page, FOUNTAIN);
      await page.waitForTimeout(800);
      await expect(heading(page, "물빛광장 분수대")).toBeInViewport();
    }

    await tapPin(page, HOME);
    await expect(heading(page, "우리 집 앞")).toBeVisible();
    await expect(heading(page, "물빛광장 분수대")).toHaveCount(0);
    await page.evaluate(() => window.orvesta?.pressBack?.());
    await expect(heading(page, "우리 집 앞")).toHaveCount(0);
  });
});

test("a check-in is for the place on show, whatever was read before", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  for (const pin of [FOUNTAIN, STATION_EXIT]) {
    await tapPin(page, pin);
    await expect(heading(page, pin.replace("동네 스팟 ", ""))).toBeVisible();
  }
  await control.post("next-call", { method: "GET", path: "/customers/me/spot-groups/*", delay: 2000 });
  await tapPin(page, FOUNTAIN);
  await expect(heading(page, "물빛광장 분수대")).toBeVisible();
  await checkInButton(page).click();
  await expect.poll(() => screenOf(page)).toBe("SharedSpotCheckInComplete");
  const sent = (await control.received()).find(({ path }) => path.endsWith("/check-in-test"));
  expect(sent?.path).toContain(`/${spotIds.golden}/`);
});

test("a check-in whose answer is lost is shown as made, and isn't offered again", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  await control.post("next-call", { method: "POST", path: "/customers/me/spot-groups/*", carryOut: true, drop: true });
  await checkInButton(page).click();
  await page.getByRole("button", { name: /받고 스팟으로 이동/ }).click();
  await expect(checkInButton(page)).toHaveText("체크인 완료");
  await expect(page.getByText("총 누적 체크인 239회").last()).toBeAttached();
});

test("one place's sheet is open at a time, and only over the map", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  await expect(heading(page, "물빛광장 분수대")).toBeVisible();
  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab", { screen: "Home" }));
  await expect(heading(page, "물빛광장 분수대")).toHaveCount(0);
  await page.getByRole("button", { name: /저녁 운동/ }).click();
  await expect(checkInButton(page)).toBeVisible();
  await expect(page.getByRole("button", { name: "스팟 수정하기" })).toHaveCount(1);
  await expect(heading(page, "물빛광장 분수대")).toHaveCount(0);
});

test("a bookmark that the service doesn't take goes out again", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  const star = page.getByRole("button", { name: "즐겨찾기" });
  const isOn = () => star.getAttribute("aria-selected");
  await star.click();
  await expect(page.getByText("물빛광장 분수대 동네 스팟을 즐겨찾기 했어요")).toBeVisible();
  await expect.poll(isOn).toBe("true");
  const removal = { method: "DELETE", path: "/customers/me/spot-groups/*" };
  await control.post("next-call", { ...removal, times: 2, delay: 1000, status: 500 });
  await star.click();
  await expect.poll(isOn).toBe("false");
  await expect.poll(isOn).toBe("true");
  await expect(page.getByText(/즐겨찾기를 해제했어요/)).toBeHidden();
});

test("posts come page by page, and a banner leaves the app for web pages only", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await control.post("next-call", {
    method: "GET",
    path: "/customers/spot-banners",
    status: 200,
    body: { rows: [{ name: "#[1]@[javascript:alert(1)]" }, { name: "#[2]@[https://orvesta.example/gallery]" }] },
  });
  await page.evaluate(async (spotGroupId) => {
    const { state } = JSON.parse(localStorage.getItem("user-store") ?? "{}") as { state: { authorization: string } };
    const headers = { authorization: state.authorization, "content-type": "application/json" };
    for (let count = 1; count <= 4; count++) {
      const body = JSON.stringify({ body: `${count}번째 기록`, spotGroupId });
      await fetch("/api/customers/posts", { method: "POST", headers, body });
    }
  }, spotIds.golden);
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  await expect(heading(page, "물빛광장 분수대")).toBeInViewport();
  await dragSheet(page, 620, 30);
  await expect(heading(page, "체크인 랭킹")).toBeInViewport();
  const opened = () => page.evaluate(() => window.orvesta?.openedUrls);
  await page.getByRole("link", { name: "배너 1/2" }).first().dispatchEvent("click");
  await page.getByRole("link", { name: "배너 2/2" }).first().dispatchEvent("click");
  await expect.poll(opened).toEqual(["https://orvesta.example/gallery"]);

  const pages = async () => {
    const calls = await control.received();
    return calls.filter(({ path, query }) => path === "/customers/posts" && query.includes("spotGroupId=")).length;
  };
  await expect(page.getByText("1번째 기록")).toBeAttached();
  expect(await pages()).toBe(1);
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 10_000);
  await expect.poll(pages).toBe(2);
});

test("the customer's own place, from its page to the map, with a check-in and the way to its changes", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await tapPin(page, FOUNTAIN);
  await expect(heading(page, "물빛광장 분수대")).toBeVisible();
  await page.evaluate((id) => window.orvesta?.openScreen?.("PersonalSpot", { id }), personalSpotIds.home);
  await page.getByRole("button", { name: "지도보기" }).click();
  await expect(checkInButton(page)).toHaveText("체크인하고 10P 받기");
  await expect(heading(page, "물빛광장 분수대")).toHaveCount(0);
  // A finger that comes before the sheet has risen would take the map.
  await checkInButton(page).click({ trial: true });
  await dragSheet(page, 620, 30);
  await checkInButton(page).click();
  await expect.poll(() => screenOf(page)).toBe("PersonalSpotCheckInComplete");
  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));
  await expect(checkInButton(page)).toHaveText("체크인 완료");
  await page.getByRole("button", { name: "스팟 수정하기" }).click();
  await expect.poll(() => screenOf(page)).toBe("PersonalSpotModify");
});

test("a place that was left open overnight can be checked in at again", async ({ page, openApp, control }) => {
  await page.clock.install();
  await openApp({ as: "rich" });
  await page.evaluate((id) => window.orvesta?.openScreen?.("SharedSpot", { id }), spotIds.golden);
  await checkInButton(page).click();
  await expect.poll(() => screenOf(page)).toBe("SharedSpotCheckInComplete");
  await page.getByRole("button", { name: "스팟으로 이동" }).click();
  await expect(checkInButton(page)).toHaveText("체크인 완료");

  await control.post("move-clock", { minutes: 24 * 60 });
  await page.clock.fastForward("24:00:00");
  await expect(checkInButton(page)).toHaveText(/P 받기$/);
});
