/*
 * Checks two things on which the screens rest: the map component, tried in the gallery, and the
 * installing of new code at the start. The map writes what it reports into a line of text, which
 * grows from step to step, so the expectations depend on the order of the presses.
 */
import { expect, test } from "./fixtures";

test("the map tells each movement once, and a press on a marker is the marker's alone", async ({ page }) => {
  await page.goto("/");
  await expect(page.getByText("바로 시작하기")).toBeVisible();
  await page.evaluate(() => window.orvesta?.openScreen?.("ComponentGallery"));

  const marker = page.getByRole("button", { name: "우리집 앞" });
  // Picks the map by the marker in it, as the page may hold others.
  const map = page.getByRole("application", { name: "지도" }).filter({ has: marker });
  const events = page.getByTestId("map-events");
  await map.scrollIntoViewIfNeeded();
  await expect(events).toHaveText("camera 16.0");

  await marker.click();
  await expect(events).toHaveText("camera 16.0, marker");
  // A point away from the marker, so that the ground gets the press.
  await map.click({ position: { x: 40, y: 300 } });
  await expect(events).toHaveText("camera 16.0, marker, ground");

  await page.getByRole("button", { name: "Fit the spot" }).click();
  await expect(events).toHaveText(/ground, camera 18\.\d$/);
  await expect(map).toHaveAttribute("data-camera", /^37\.529\d+,126\.930\d+,18/);
  // The same box again is no movement.
  await page.getByRole("button", { name: "Fit the spot" }).click();
  // That nothing happens can only be seen after a pause. A second report would put another camera
  // entry between "ground" and the end, and the pattern would no longer fit.
  await page.waitForTimeout(500);
  await expect(events).toHaveText(/ground, camera 18\.\d$/);

  // The phone's back button, for which no one else has a use here.
  await page.keyboard.press("Escape");
  await expect(page.getByText("바로 시작하기")).toBeVisible();
  await expect(map).toBeHidden();
});

test("a new version of the app's code installs itself before the first screen, and the app starts with it", async ({
  page,
}) => {
  // The offer has to be there before the app's first script runs.
  await page.addInitScript(() => {
    window.orvesta = { offeredUpdate: "v12" };
  });
  await page.goto("/");
  await expect(page.getByRole("progressbar")).toBeVisible();
  await expect(page.getByText("바로 시작하기")).toBeVisible();
  // sessionStorage outlives a reload of the tab, so the version noted there can be read after the
  // restart.
  expect(await page.evaluate(() => sessionStorage.getItem("running-update"))).toBe("v12");
});
