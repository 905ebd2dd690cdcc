/**
 * How long the map takes for 500, 5,000 and 50,000 places in view: from the service's answer to markers on the
 * screen, and while a finger drags the map. Figures are of this machine's browser; look at how they grow.
 */
import { ADDRESS, CENTRE, post } from "./app.mjs";

/** The farthest out that places are drawn one by one. */
const ZOOM = 14.4;

/** Runs in the page: notes when markers were last drawn, and how long each frame took. */
const watchMap = () => {
  const watch = { drawnAt: 0, frames: [] };
  window.watch = watch;
  const markers = document.querySelector(".leaflet-marker-pane");
  const noteDrawing = () => requestAnimationFrame(() => setTimeout(() => (watch.drawnAt = performance.now())));
  new MutationObserver(noteDrawing).observe(markers, { childList: true, subtree: true });
  let last = performance.now();
  const noteFrame = (now) => {
    watch.frames.push(now - last);
    last = now;
    requestAnimationFrame(noteFrame);
  };
  requestAnimationFrame(noteFrame);
};

const readDrawing = () => {
  const answers = performance.getEntriesByType("resource").filter(({ name }) => name.includes("/by-check-in-mission"));
  return {
    time: window.watch.drawnAt - answers.at(-1).responseEnd,
    drawn: document.querySelectorAll(".leaflet-marker-pane img").length,
  };
};

const openMap = async (context) => {
  const page = await context.newPage();
  await page.goto(ADDRESS);
  await page.getByRole("tab", { name: "지도" }).click({ timeout: 10_000 });
  // The map first goes to the user, and loads what is there.
  await page.waitForFunction(() => document.querySelector("[data-camera]")?.dataset.camera.split(",")[2] > 18);
  await page.waitForTimeout(2000);
  await page.evaluate((camera) => window.orvesta.moveMap(camera), { ...CENTRE, zoom: ZOOM });
  await page.waitForTimeout(1500);
  return page;
};

const dragMap = async (page) => {
  await page.evaluate(() => (window.watch.frames.length = 0));
  await page.mouse.move(200, 500);
  await page.mouse.down();
  for (let step = 1; step <= 60; step++) {
    await page.mouse.move(200 - step * 2, 500 - step * 3);
    await page.waitForTimeout(8);
  }
  const moving = await page.evaluate(() => window.watch.frames.splice(0));
  await page.mouse.up();
  await page.waitForTimeout(1500);
  const landing = await page.evaluate(() => window.watch.frames.splice(0));
  return { moving, landing: Math.max(...landing) };
};

export const measureMap = async (openContext, places) => {
  await post("/control/reset");
  await post("/control/fill-map", { places, reach: 1000 });
  const context = await openContext();
  const page = await openMap(context);
  await page.evaluate(watchMap);
  await page.getByRole("button", { name: "현재 지도에서 보기" }).click();
  await page.waitForFunction(() => window.watch.drawnAt > 0 && performance.now() - window.watch.drawnAt > 1500, null, {
    timeout: 120_000,
  });
  const { time, drawn } = await page.evaluate(readDrawing);
  const { moving, landing } = await dragMap(page);
  await context.close();

  const ms = (value) => `${Math.round(value)} ms`;
  const sorted = moving.sort((one, other) => one - other);
  return {
    "in the answer": places,
    "markers drawn": drawn,
    "answer to markers": ms(time),
    "frame while dragging": ms(sorted[Math.floor(sorted.length / 2)]),
    "longest frame": ms(sorted.at(-1)),
    "longest after letting go": ms(landing),
  };
};
