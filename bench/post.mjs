/*
 * Measures what React draws and how long scripts run when a post is opened and when one letter is
 * typed into its comment field. A counter is installed as React's devtools hook before the page
 * loads and walks the tree after each commit, while script time comes from the browser's own
 * metrics. Both are read around an action, so each figure is a difference that belongs to that
 * action.
 */
import { ADDRESS, post } from "./app.mjs";

/** Runs in the page, before anything else there: counts the components that React draws, as its own tools do. */
const countDrawn = () => {
  window.drawn = 0;
  const PERFORMED_WORK = 1;
  const isComponent = ({ type }) => typeof type === "function" || typeof type === "object";
  const count = (fiber) => {
    // Host elements such as a div have a string as their type and aren't counted, but the walk
    // still goes down through them.
    if (isComponent(fiber) && fiber.flags & PERFORMED_WORK) window.drawn++;
    // The children of what wasn't drawn are the same as before.
    if (fiber.child !== fiber.alternate?.child)
      for (let child = fiber.child; child; child = child.sibling) count(child);
  };
  // React looks for this hook once, while it loads, so the script has to run before the app's own.
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_, root) => count(root.current),
    onCommitFiberUnmount: () => {},
  };
};

/** What a post costs to open, and each letter of a comment under it. */
export const measurePost = async (openContext, comments) => {
  await post("/control/reset", { seed: "quiet" });
  await post("/control/fill-community", { posts: 1, comments });
  const context = await openContext();
  await context.addInitScript(countDrawn);
  const page = await context.newPage();
  await page.goto(ADDRESS);
  await page.getByRole("tab", { name: "커뮤니티" }).click();
  const entry = page.getByText("1번째 이야기").last();
  await entry.waitFor();
  await page.waitForTimeout(1500);
  const devtools = await context.newCDPSession(page);
  await devtools.send("Performance.enable");
  const scriptTime = async () => {
    const { metrics } = await devtools.send("Performance.getMetrics");
    // ScriptDuration is a running total in seconds: 1.20 before and 1.25 after make 50 ms.
    return metrics.find(({ name }) => name === "ScriptDuration").value * 1000;
  };
  const measure = async (act) => {
    await page.evaluate(() => (window.drawn = 0));
    const before = await scriptTime();
    await act();
    // Work that follows the action within this time is counted as well.
    await page.waitForTimeout(1500);
    return {
      drawn: await page.evaluate(() => window.drawn),
      script: `${Math.round((await scriptTime()) - before)} ms`,
    };
  };
  const field = page.getByRole("textbox", { name: /댓글/ });
  const opening = await measure(() => entry.click().then(() => field.waitFor()));
  // Two letters go first, so that the measured one doesn't include the field's change from empty
  // to filled.
  await field.pressSequentially("가나");
  await page.waitForTimeout(500);
  const letter = await measure(() => field.pressSequentially("다"));
  await context.close();
  return {
    "comments under the post": comments,
    "components drawn to open it": opening.drawn,
    "script for it": opening.script,
    "components drawn for a letter": letter.drawn,
    "script for the letter": letter.script,
  };
};
