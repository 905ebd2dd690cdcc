/*
 * Measures how smoothly a community feed of a given length scrolls, and how much memory it takes.
 * The service is reset and filled before the browser context opens, so the feed's first load meets
 * the posts. A watcher in the page then records the gaps between frames while devtools gestures
 * fling the list, until the last post is in the document. The sorted gaps and the growth of the
 * heap become one row of a table.
 */
import { ADDRESS, post } from "./app.mjs";

/** Runs in the page: notes how long each frame takes. */
const watchFrames = () => {
  window.frames = [];
  let last = performance.now();
  const note = (now) => {
    window.frames.push(now - last);
    last = now;
    requestAnimationFrame(note);
  };
  requestAnimationFrame(note);
};

/** How a feed with photos bears being flung from its first post to its last. */
export const measureFeed = async (openContext, posts) => {
  await post("/control/reset", { seed: "quiet" });
  await post("/control/fill-community", { posts });
  const context = await openContext();
  const page = await context.newPage();
  await page.goto(ADDRESS);
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  await page.getByText("1번째 이야기").last().waitFor();
  await page.waitForTimeout(1500);
  const devtools = await context.newCDPSession(page);
  const heap = async () => {
    await devtools.send("HeapProfiler.collectGarbage");
    return (await devtools.send("Runtime.getHeapUsage")).usedSize / 1024 / 1024;
  };
  const heapBefore = await heap();
  await page.evaluate(watchFrames);
  const fling = { x: 195, y: 600, yDistance: -9000, speed: 9000, gestureSourceType: "mouse" };
  const lastPost = page.getByText(`${posts}번째 이야기`);
  let flings = 0;
  // At least three flings are made, 27,000 pixels asked for in all, so a short feed yields frames
  // too.
  do await devtools.send("Input.synthesizeScrollGesture", fling);
  while (++flings < 3 || !(await lastPost.count()));
  // Without the comparison, sort would order numbers as text, with 100 before 16.
  const frames = (await page.evaluate(() => window.frames)).sort((one, other) => one - other);
  const ms = (value) => `${Math.round(value)} ms`;
  const row = {
    "posts in the feed": posts,
    "frame while flung": ms(frames[Math.floor(frames.length / 2)]),
    "99 of 100 frames below": ms(frames[Math.floor(frames.length * 0.99)]),
    "longest frame": ms(frames.at(-1)),
    "elements at the end": await page.locator("*").count(),
    "memory taken": `${Math.round((await heap()) - heapBefore)} MB`,
  };
  await context.close();
  return row;
};
