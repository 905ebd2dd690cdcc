/*
 * Tests the map tab: where the camera goes, which places it loads, and checking in from it. Most
 * tests open the app, wait in openMap for the load around the user, then move the camera through
 * window.orvesta.moveMap and read it back from the map's data-camera attribute. Positions come
 * from the browser context, from walkTo or from a replaced navigator.geolocation. Camera and loads
 * settle late, so they are polled, and where nothing may happen a short wait goes before the
 * check.
 */
import type { Locator, Page } from "@playwright/test";

import { spotIds } from "../server/seed/placeIds";
import { expect, test } from "./fixtures";

/** In the middle of the seeded town, where the user stands unless a test says otherwise. */
const HERE = { latitude: 37.528042, longitude: 126.929325 };
/** From here only the bench is in reach. */
const BENCH = { latitude: 37.526963, longitude: 126.927332 };
const CAFE = "매장 스팟 카페 물결";

const moveMap = (page: Page, zoom: number, place = HERE) =>
  page.evaluate((camera) => window.orvesta?.moveMap?.(camera), { ...place, zoom });

/** The middle, to some ten metres. */
const cameraOf = async (page: Page) => {
  // The attribute holds latitude, longitude and zoom, parted by commas. The first two are kept to
  // four decimals, so 37.528042, 126.929325 reads as 37.528, 126.9293, and expected values have to
  // be written that way.
  const camera = await page.getByRole("application", { name: "지도" }).getAttribute("data-camera");
  return (camera ?? "")
    .split(",")
    .slice(0, 2)
    .map((part) => Number(Number(part).toFixed(4)));
};
/**
 * Gives NaN as long as there is no camera, which equals no expected zoom, so a poll goes on.
 */
const zoomOf = async (page: Page) =>
  Number((await page.getByRole("application", { name: "지도" }).getAttribute("data-camera"))?.split(",")[2]);

/**
 * A plain string matches any part of a button's name, ignoring case; patterns with ^ and $ are for
 * names that are contained in others.
 */
const pin = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
/**
 * Anchored, because other buttons have 체크인 in longer names; the first one is the map's, ahead of
 * the one in an opened question.
 */
const checkInButton = (page: Page) => pin(page, /^체크인$/).first();
const refreshButton = (page: Page) => pin(page, "현재 지도에서 보기");

/** Opens the map, and waits until it has gone to the user and loaded what is there. */
const openMap = async (page: Page) => {
  // Waits for an answer at zoom 18 or 19, the closeness at which the map stands once it has gone
  // to the user; a load from another zoom is passed over. It has to be registered before the tab
  // is pressed.
  const arrival = page.waitForResponse((answer) => /by-check-in-mission.*zoomLevel=1[89]/.test(answer.url()));
  await page.getByRole("tab", { name: "지도" }).click();
  await arrival;
};

const screenOf = (page: Page) =>
  page.evaluate(() => window.orvesta?.reports?.findLast(({ kind }) => kind === "screenView")?.value);

test("check in from the map at one of several places, and its pin is new", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await checkInButton(page).click();
  await expect(page.getByText("어느 스팟에 체크인할까요?")).toBeVisible();
  // Whoever turns to a pin has left the question.
  await moveMap(page, 17);
  // Sent to the marker directly, since a normal click would insist that nothing lies over it.
  await pin(page, CAFE).dispatchEvent("click");
  await expect(page.getByRole("heading", { name: "카페 물결" })).toBeInViewport();
  await expect(page.getByText("어느 스팟에 체크인할까요?")).toBeHidden();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await checkInButton(page).click();

  await page.getByRole("radio", { name: "카페 물결" }).click();
  // With the question open there are two buttons of this name, and the last one is the question's.
  await pin(page, /^체크인$/)
    .last()
    .click();

  await expect.poll(() => screenOf(page)).toBe("StoreSpotCheckInComplete");
  const calls = await control.received();
  // From this index on, the calls below are known to have come after the check-in and not from the
  // opening of the app.
  const checkIn = calls.findIndex(({ path }) => path.endsWith("/check-in"));
  // The position is sent as strings and with all its decimals, not rounded.
  expect(JSON.parse(calls[checkIn].body)).toEqual({ lat: String(HERE.latitude), lng: String(HERE.longitude) });
  // The customer and the rewards have to be read again, in whatever order and among whatever other
  // calls.
  await expect
    .poll(async () => (await control.received()).slice(checkIn).map(({ path }) => path))
    .toEqual(expect.arrayContaining(["/customers/me", "/customers/me/rewards"]));

  await page.evaluate(() => window.orvesta?.openScreen?.("MainTab"));
  await moveMap(page, 17);
  // The checked-in café has changed its picture without the map being reloaded by hand.
  await expect(pin(page, CAFE).locator("img")).toHaveAttribute("src", /received/);

  await page.evaluate(() => window.orvesta?.openScreen?.("CheckInMissionHistory", { filter: 0 }));
  await pin(page, "지도에서 보기").click();
  await expect.poll(() => cameraOf(page)).toMatchObject([37.5283, 126.9299]);
});

test("a press on the way to another part of the map is meant for there, however quickly it comes", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  const question = page.getByText("어느 스팟에 체크인할까요?");
  // Presses a marker and then the check-in button inside the page, with a single timer turn
  // between them, which is quicker than two separate clicks from the test could be. The pattern
  // travels as its source text and is rebuilt there.
  const pressBoth = (marker: RegExp) =>
    page.evaluate(async (start) => {
      const markers = [...document.querySelectorAll<HTMLElement>("button[aria-label]")];
      markers.find(({ ariaLabel }) => new RegExp(start).test(ariaLabel!))!.click();
      await new Promise((resolve) => setTimeout(resolve));
      // The button may be a real one or another element with that role, so both forms are looked
      // for.
      document.querySelector<HTMLElement>('[role="button"][aria-label="체크인"], button[aria-label="체크인"]')!.click();
    }, marker.source);

  await moveMap(page, 12.5);
  await pin(page, /^동네 스팟 \d+곳$/)
    .first()
    .waitFor();
  // The cluster sends the camera on its way, and the check-in that follows at once has to ask
  // about the places at its goal.
  await pressBoth(/^동네 스팟 \d+곳$/);
  await expect(question).toBeVisible();
  // Here the press on the café opens its sheet, and the question has to come up as well instead of
  // being swallowed.
  await pressBoth(/카페 물결/);
  await expect(page.getByRole("heading", { name: "카페 물결" })).toBeInViewport();
  await expect(question).toBeVisible();
});

test("a check-in that can't be made says why, and may be tried again", async ({
  page,
  context,
  openApp,
  control,
  walkTo,
}) => {
  // With one place in reach the check-in is sent without a question, so each failure below belongs
  // to a single press.
  await context.setGeolocation(BENCH);
  await openApp({ as: "rich" });
  await openMap(page);

  // Presses, expects the message and confirms it, so that the next round starts from a free map.
  const expectToFailWith = async (message: string | RegExp) => {
    // The button takes one press in a second.
    await page.waitForTimeout(1000);
    await checkInButton(page).click();
    await expect(page.getByText(message)).toBeVisible();
    await page.getByRole("button", { name: "확인" }).click();
  };
  const refuse = (body: object) =>
    control.post("next-call", { method: "POST", path: "/customers/me/spot-groups/*", status: 400, body });
  // A known errorCode is told in the app's own words; the service's message, conflict, is not
  // shown.
  await refuse({ statusCode: 400, errorCode: "CONCURRENCY_CHECK_IN", message: "conflict" });
  await expectToFailWith("잠시 후 다시 체크인 해주세요!");
  // Without an errorCode the service's message is shown as it is.
  await refuse({ statusCode: 400, message: "체크인할 수 없는 스팟이에요." });
  await expectToFailWith("체크인할 수 없는 스팟이에요.");
  await context.setOffline(true);
  await expectToFailWith(/통신 상태가 불안정합니다/);
  await context.setOffline(false);

  await page.waitForTimeout(1000);
  // Far from the seeded places, so the answer comes from the distance and not from a failed call.
  await walkTo({ latitude: 37.5, longitude: 127.1 });
  await checkInButton(page).click();
  await expect(page.getByText("근처에 체크인 가능한 스팟이 없어요")).toBeVisible();
});

test("a check-in that is pressed at its place while the map's is on its way is celebrated once", async ({
  page,
  context,
  openApp,
  control,
}) => {
  await context.setGeolocation(BENCH);
  await openApp({ as: "rich" });
  await openMap(page);
  // The executor of a promise runs at once, so letGo is already the real resolver when the route
  // below begins to hold the call.
  let letGo = () => {};
  const isPressedAgain = new Promise<void>((resolve) => (letGo = resolve));
  await page.route("**/check-in-test", (call) => isPressedAgain.then(() => call.continue()));
  await checkInButton(page).click();
  // The map's check-in is still held, so this press at the place meets one that is under way.
  await pin(page, "동네 스팟 오래된 느티나무 벤치").dispatchEvent("click");
  await pin(page, /^체크인하고/).click();
  letGo();
  await pin(page, /스팟으로 이동/).click();
  await expect(pin(page, "체크인 완료")).toBeVisible();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(page.getByRole("application", { name: "지도" })).toBeVisible();
  // A second celebration would need a moment to show, and a count of zero would otherwise pass too
  // early.
  await page.waitForTimeout(500);
  await expect(page.getByText("체크인 성공!")).toHaveCount(0);
  const calls = (await control.received()).map((call) => call.path);
  // Two presses, yet one call: the second joined the first instead of sending its own.
  expect(calls.filter((called) => called.endsWith("/check-in-test"))).toHaveLength(1);
});

test("who comes up from the underground checks in where they stand, though no watch has told yet", async ({
  page,
  openApp,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  // Here only a place of the user's own is in reach.
  const gym = { latitude: 37.527682, longitude: 126.924562, accuracy: 10 };
  // Only the single reading is replaced; the watch has still told of the old position, so the
  // check-in succeeds here just when it asks for the position anew.
  await page.evaluate((coords) => {
    navigator.geolocation.getCurrentPosition = (take) => take({ coords } as GeolocationPosition);
  }, gym);
  await checkInButton(page).click();
  await expect(page.getByText("체크인 성공!")).toBeVisible();
  // The map has stood elsewhere until now.
  await pin(page, "스팟으로 이동").click();
  // The gym's 37.527682, 126.924562 rounded to four decimals, a place the camera had no reason to
  // show before.
  await expect.poll(() => cameraOf(page)).toMatchObject([37.5277, 126.9246]);
});

test("without the permission the map stays where it starts and asks for the settings", async ({ page, openApp }) => {
  await openApp({ as: "rich", phone: { permissions: { location: "blocked" } } });
  // The home tab asks first, then the map.
  await page.getByRole("button", { name: "취소" }).click();
  await page.getByRole("tab", { name: "지도" }).click();
  await page.getByRole("button", { name: "취소" }).click();
  // Pressing for one's own position asks for the settings again, however often it was declined.
  await pin(page, "내 위치로 이동").click();
  await page.getByRole("button", { name: "취소" }).click();
  await checkInButton(page).click();
  await page.getByRole("button", { name: "설정으로 이동" }).click();
  // One entry in the list: the three cancelled questions opened nothing, and the accepted one
  // opened the settings.
  expect(await page.evaluate(() => window.orvesta?.openedUrls)).toEqual(["app-settings:"]);
  // Refusing the position must not lock the map, so places and stations still have to load.
  await moveMap(page, 17);
  await expect(pin(page, CAFE)).toBeVisible();
  await page.getByRole("tab", { name: "킥보드" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  await expect(pin(page, "스테이션").first()).toBeAttached();
});

test("who can't be found is told so, and the map stays", async ({ page, openApp }) => {
  // Runs before the app's own scripts. The watch never reports, and a single reading fails with
  // code 2, which is the standard's code for an unavailable position.
  await page.addInitScript(() => {
    const { geolocation } = navigator;
    geolocation.watchPosition = () => 0;
    geolocation.getCurrentPosition = (_, fail) => fail?.({ code: 2 } as GeolocationPositionError);
  });
  await openApp({ as: "rich" });
  await page.getByRole("tab", { name: "지도" }).click();
  await expect(pin(page, CAFE)).toBeVisible();
  // Away from where the map starts, so that a jump back to the start would be noticed as well.
  const there = { latitude: 37.5225, longitude: 126.933 };
  await moveMap(page, 17, there);
  const isThere = () => expect.poll(() => cameraOf(page)).toEqual([there.latitude, there.longitude]);
  await isThere();
  await pin(page, "내 위치로 이동").click();
  await expect(page.getByText(/현재 위치를 찾지 못했어요/)).toBeVisible();
  // Time for a late jump, after which the camera is compared once more.
  await page.waitForTimeout(500);
  await isThere();
});

test("the map stays where the user has taken it, and goes to who allows their position late", async ({
  page,
  context,
  openApp,
}) => {
  const there = { latitude: 37.53, longitude: 126.935 };
  // The browser knows the position from the beginning, but the app's permission is blocked, so the
  // camera can't go there before the permission is given.
  await context.setGeolocation(there);
  await openApp({ as: "rich", phone: { permissions: { location: "blocked" } } });
  await page.getByRole("button", { name: "취소" }).click();
  await page.evaluate((id) => window.orvesta?.openScreen?.("SharedSpot", { id }), spotIds.stage);
  await pin(page, "지도보기").click();
  await page.getByRole("button", { name: "취소" }).click();
  await page.waitForTimeout(500);
  // The shared spot's own place, not the user's 37.53, 126.935.
  await expect.poll(() => cameraOf(page)).toMatchObject([37.5289, 126.9293]);

  await page.getByLabel("지도", { exact: true }).click({ position: { x: 20, y: 150 } });
  await page.getByRole("tab", { name: "홈" }).click();
  await page.getByRole("button", { name: "취소" }).click();
  await page.getByRole("tab", { name: "지도" }).click();
  await page.getByRole("button", { name: "취소" }).click();
  // Back on the tab without the spot, the map stands at HERE, as rounded by cameraOf.
  await expect.poll(() => cameraOf(page)).toMatchObject([37.528, 126.9293]);
  await page.evaluate(() => window.orvesta?.setAppState?.("background"));
  // Granted while the app was away; becoming active has to be enough to bring the camera to the
  // user.
  await page.evaluate(() => {
    window.orvesta!.permissions!.location = "granted";
    window.orvesta?.setAppState?.("active");
  });
  await expect.poll(() => cameraOf(page)).toMatchObject([37.53, 126.935]);

  // Indoors a position takes its time.
  await page.getByRole("tab", { name: "홈" }).click();
  // Delays each reading by 1.5 seconds. The original is bound to its object, because the browser
  // refuses the method when it is called without it.
  await page.evaluate(() => {
    const { geolocation } = navigator;
    const read = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.getCurrentPosition = (...listeners) => void setTimeout(() => read(...listeners), 1500);
  });
  await page.getByRole("tab", { name: "지도" }).click();
  await moveMap(page, 17);
  // Longer than the 1.5 seconds, so the late position has arrived by now and must have left the
  // user's own move alone.
  await page.waitForTimeout(2500);
  expect(await cameraOf(page)).toMatchObject([37.528, 126.9293]);
});

test("a vague position is drawn as none, and is named as the reason when nobody can check in by it", async ({
  page,
  context,
  openApp,
}) => {
  // The accuracy is in metres: a circle of three kilometres says too little to check in by.
  await context.setGeolocation({ latitude: 37.55, longitude: 126.95, accuracy: 3000 });
  await openApp({ as: "rich" });
  await openMap(page);
  // Anchored, as the button 내 위치로 이동 begins with the same words.
  await expect(pin(page, /^내 위치$/)).toHaveCount(0);
  await checkInButton(page).click();
  await expect(page.getByText("위치 신호가 약해서 체크인할 수 없어요")).toBeVisible();
});

test("where the service has nothing yet, its pages say so and what one can do", async ({
  page,
  context,
  openApp,
  walkTo,
}) => {
  await context.setGeolocation({ latitude: 35.16, longitude: 129.16 });
  await openApp({ as: "rich" });
  await expect(page.getByText("아직 이 근처에는 동네 스팟이 없어요")).toBeAttached();
  await expect(page.getByRole("button", { name: "내 스팟 만들기" })).toBeAttached();
  // Where no neighbourhood is known, a dash stands in the button that otherwise bears its name.
  await page.getByRole("button", { name: "-", exact: true }).click();
  await expect(page.getByText(/아직 이 근처에는 오르베스타 동네가 없어요/)).toBeVisible();
  await page.getByRole("button", { name: "닫기" }).last().click();

  await openMap(page);
  await page.getByRole("tab", { name: "킥보드" }).click();
  await page.getByRole("button", { name: "확인" }).click();
  const nothing = page.getByText("아직 이 근처에는 킥보드가 없어요");
  await expect(nothing).toBeVisible();

  // Here stands one, which this mission has no use for.
  await walkTo({ latitude: 37.50988, longitude: 126.91972 });
  // The message may go only after this load, so its answer is awaited before looking.
  const answer = page.waitForResponse(/by-device-mission/);
  await pin(page, "내 위치로 이동").click();
  await answer;
  // There is a kickboard here after all, so the area isn't called empty, although the chosen
  // mission doesn't show it; renting does.
  await expect(nothing).toBeHidden();
  await page.getByRole("radio", { name: "빌려타기" }).click();
  await expect(pin(page, /킥보드$/).first()).toBeAttached();

  await walkTo({ latitude: 35.16, longitude: 129.16 });
  await pin(page, "내 위치로 이동").click();
  // The button in the empty map's message doesn't leave the map but switches its filter.
  await page.getByRole("button", { name: "내 스팟 보기" }).click();
  await expect(page.getByRole("radio", { name: "내 스팟" })).toBeChecked();
});

test("a moved map loads nothing until it is asked to", async ({ page, openApp, control }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  const loads = async () => (await control.received()).filter(({ path }) => path.includes("map-elements")).length;
  const before = await loads();
  await moveMap(page, 17, { latitude: 37.6, longitude: 127.2 });
  // The refresh button shows that the map has noticed the move; comparing the calls before that
  // would prove nothing.
  await refreshButton(page).waitFor();
  expect(await loads()).toBe(before);
  await refreshButton(page).click();
  await expect(page.getByText("새롭게 검색된 결과가 없어요.")).toBeVisible();

  // Whoever looks elsewhere still stands where the places are.
  await checkInButton(page).click();
  await expect(page.getByRole("radio", { name: "카페 물결" })).toBeVisible();

  // What a check-in pays may have changed, too.
  await page.route("**/global-configurations/point", async (route) => {
    const answer = await route.fetch();
    const { row } = (await answer.json()) as { row: object };
    await route.fulfill({ json: { row: { ...row, spotGroupCheckInPoint: 35 } } });
  });

  // A move of some forty metres counts, too.
  const latitude = 37.60035;
  await moveMap(page, 17, { latitude, longitude: 127.2 });
  await refreshButton(page).click();
  const latestLoad = async () => (await control.received()).findLast(({ path }) => path.includes("map-elements"));
  // Four decimals allow a difference of 0.00005, so the earlier load at 37.6 can't pass for this
  // one at 37.60035.
  await expect
    .poll(async () => Number(new URLSearchParams((await latestLoad())?.query).get("lat")))
    .toBeCloseTo(latitude, 4);
  await page.evaluate((id) => window.orvesta?.openScreen?.("SharedSpot", { id }), spotIds.stage);
  await expect(pin(page, "체크인하고 35P 받기")).toBeVisible();
  await page.evaluate(() => window.orvesta?.pressBack?.());

  // From far away places are clusters, and a press on one leads closer.
  await moveMap(page, 12.5);
  const cluster = pin(page, /^동네 스팟 \d+곳$/).first();
  await cluster.waitFor();
  // Starts at zoom 12.5, so anything above 14 means that the press itself has brought the map
  // closer.
  await cluster.dispatchEvent("click");
  await expect.poll(() => zoomOf(page)).toBeGreaterThan(14);
});

test("other screens open the map in a mode and at a place", async ({ page, openApp }) => {
  await openApp({ as: "rich" });
  const there = { latitude: 37.53, longitude: 126.931 };
  // The inner screen and its params travel inside those of MainTab: tab 1 is the kickboard map,
  // and filter 2 is 빌려타기, as the checks below show.
  await page.evaluate(
    (locateTo) =>
      window.orvesta?.openScreen?.("MainTab", { screen: "Mission", params: { tab: 1, filter: 2, locateTo } }),
    there,
  );
  await expect(page.getByRole("tab", { name: "킥보드" })).toHaveAttribute("aria-selected", "true");
  await expect(pin(page, "QR 스캔")).toBeVisible();
  const map = page.getByRole("application", { name: "지도" });
  // The given place at zoom 19; further decimals are left open.
  await expect(map).toHaveAttribute("data-camera", /^37\.53\d*,126\.93\d*,19/);

  // A link may name a filter that there isn't: the last one stays.
  for (const filter of [9, "RENTAL"]) {
    await page.evaluate((params) => window.orvesta?.openScreen?.("MainTab", { screen: "Mission", params }), {
      tab: 1,
      filter,
    });
    await expect(page.getByRole("radio", { name: "빌려타기" })).toBeChecked();
  }

  // Whoever comes back finds it as it was left, even after a press on the tab that is open already.
  await page.getByRole("tab", { name: "지도" }).click();
  await moveMap(page, 17, there);
  // The camera has to have arrived before the screen is left, or the later 17 might be owed to a
  // move that was still running.
  await expect.poll(() => zoomOf(page)).toBe(17);
  await page.evaluate(() => window.orvesta?.openScreen?.("CheckInMissionHistory", { filter: 0 }));
  await expect(map).toBeHidden();
  await page.evaluate(() => window.orvesta?.pressBack?.());
  await expect(map).toBeVisible();
  await page.waitForTimeout(500);
  // Being led to a place ends at zoom 19, so a map that went back to its earlier target would give
  // itself away here.
  expect(await zoomOf(page)).toBe(17);
});

test("the map goes where it is asked to last, also after a way that was none", async ({ page, openApp }) => {
  const there = { latitude: 37.53, longitude: 126.935 };
  await openApp({ as: "rich" });
  await openMap(page);
  await moveMap(page, 17);
  await expect.poll(() => zoomOf(page)).toBe(17);
  // So little is left for whoever asks for their place twice.
  await moveMap(page, 17 + 1e-10);
  await page.waitForTimeout(500);
  // Both moves are asked for in the same turn of the page, so the first is still under way when
  // the second comes; the camera has to end at the second.
  await page.evaluate(([first, last]) => [first, last].forEach((camera) => window.orvesta?.moveMap?.(camera)), [
    { ...HERE, zoom: 16 },
    { ...there, zoom: 17 },
  ] as const);
  await expect.poll(() => cameraOf(page)).toEqual([there.latitude, there.longitude]);
});

test("a finger keeps the map when the marker under it goes", async ({ page, context, openApp }) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await moveMap(page, 17);
  await expect.poll(() => zoomOf(page)).toBe(17);
  // Measured before the touch, since the marker will be gone later while the finger keeps counting
  // from this point.
  const { x, y, width, height } = (await pin(page, CAFE).boundingBox())!;
  // Raw touches go through Chromium's DevTools protocol, as the drag has to be held open while
  // something else happens.
  const phone = await context.newCDPSession(page);
  // Each number is one finger, that many pixels below the marker's middle; touchEnd gets none,
  // because no finger is left on the screen.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...downBy: number[]) =>
    phone.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: downBy.map((down) => ({ x: x + width / 2, y: y + height / 2 + down })),
    });
  await touch("touchStart", 0);
  await touch("touchMove", 20);
  // Dispatched, not clicked, so that the finger stays down while the other filter takes the café
  // away.
  await page.getByRole("radio", { name: "내 스팟" }).dispatchEvent("click");
  await expect(pin(page, CAFE)).toHaveCount(0);
  await touch("touchMove", 150);
  await touch("touchEnd");
  // Pulling the map down brings its middle further north; 0.0005 degrees of latitude are about 55
  // metres.
  await expect.poll(async () => (await cameraOf(page))[0]).toBeGreaterThan(HERE.latitude + 0.0005);
});

test("a map that nobody was led to by a place begins where the user is", async ({ page, context, openApp }) => {
  // Apart from HERE, so that the map's usual start can't be taken for the user's position.
  await context.setGeolocation({ latitude: 37.5225, longitude: 126.933 });
  await openApp({ as: "rich" });
  await page.evaluate(() => window.orvesta?.openScreen?.("SpotFavorite"));
  await pin(page, "지도에서 보기").click();
  await expect.poll(() => cameraOf(page)).toMatchObject([37.5225, 126.933]);
});

test("a chosen place stands free between the filters and its sheet on a small phone", async ({ page, openApp }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp({ as: "rich" });
  await openMap(page);
  const fountain = pin(page, "동네 스팟 물빛광장 분수대");
  await fountain.dispatchEvent("click");
  const heading = page.getByRole("heading", { name: "물빛광장 분수대", exact: true });
  await expect(heading).toBeInViewport();
  const boxOf = async (element: Locator) => (await element.boundingBox())!;
  // Sheet and camera are still moving, so the whole block is repeated until it holds; the three
  // boxes are measured together so that they belong to about the same moment.
  await expect(async () => {
    const [picture, refresh, name] = await Promise.all([fountain, refreshButton(page), heading].map(boxOf));
    // The picture's upper quarter is empty.
    expect(picture.y + picture.height / 4).toBeGreaterThan(refresh.y + refresh.height);
    expect(picture.y + picture.height).toBeLessThan(name.y);
    // 180 is the middle of the 360 pixels set above, and a precision of -1 allows less than 5
    // pixels to either side.
    expect(picture.x + picture.width / 2).toBeCloseTo(180, -1);
  }).toPass();
});

test("places that lie over each other are told apart by kind and id", async ({ page, openApp, control }) => {
  await control.post("fill-map", { places: 2, reach: 2 });
  await openApp({ as: "rich" });
  await openMap(page);
  // A pin is named by its kind and then by the place's own name, which here begins with the same
  // words.
  await pin(page, "동네 스팟 동네 스팟 1").dispatchEvent("click");
  await expect(page.getByText("어느 스팟이 궁금한가요?")).toBeVisible();
  // Without exact this would also match the pin of the same place, whose longer name contains it.
  await page.getByRole("button", { name: "동네 스팟 2", exact: true }).click();
  await expect(page.getByRole("heading", { name: "동네 스팟 2", exact: true })).toBeInViewport();
});

test("the kickboard map: its daily notice, and the operators that the user picks", async ({
  page,
  openApp,
  control,
}) => {
  await openApp({ as: "rich" });
  await openMap(page);
  await moveMap(page, 16.5);
  await page.getByRole("tab", { name: "킥보드" }).click();
  await expect(page.getByText("세종 지역에서 이용할 수 있어요")).toBeVisible();
  await page.getByRole("button", { name: "확인" }).click();

  await page.getByRole("radio", { name: "빌려타기" }).click();
  await pin(page, /^씽씽 킥보드$/)
    .first()
    .waitFor();
  await expect(pin(page, "현황 목록")).toBeDisabled();

  await page.getByRole("button", { name: "필터" }).click();
  // Taking out three operators leaves 씽씽, which the request below names as xingxing.
  for (const operator of ["디어", "지쿠", "알파카"]) await page.getByRole("checkbox", { name: operator }).click();
  await page.getByRole("switch").click();
  await page.getByRole("button", { name: "적용" }).click();
  await expect(pin(page, /^지쿠 킥보드$/)).toHaveCount(0);
  await expect(pin(page, /^씽씽 킥보드$/).first()).toBeAttached();
  await expect(page.getByText(/^킥보드 \d$/)).toBeAttached();
  // The latest load is the one made after the filter was applied; its query repeats the key once
  // for each operator, hence getAll.
  const { query } = (await control.received()).findLast(({ path }) => path === "/map-elements/by-device-mission")!;
  expect(new URLSearchParams(query).getAll("pmCompanyEnums[]")).toEqual(["xingxing"]);

  await page.getByRole("tab", { name: "체크인" }).click();
  await page.getByRole("tab", { name: "킥보드" }).click();
  await page.getByRole("radio", { name: "zuva 플러스" }).click();
  // The notice was confirmed earlier today, so leaving the kickboard map and coming back must not
  // bring it up again.
  await expect(page.getByRole("button", { name: "확인" })).toHaveCount(0);
});
