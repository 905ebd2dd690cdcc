/**
 * How quickly the app starts in the browser, from the call of its address with nothing in the cache: the first text,
 * and tabs that can be pressed; and how long after the greeting's end these and Home's first contents come. Besides,
 * what the browser fetches before each, which must not grow with the screens for the first.
 */
import { ADDRESS } from "./app.mjs";

const RUNS = 7;

/** Runs in the page, before anything else there. */
const watchStart = () => {
  const watch = {};
  window.startWatch = watch;
  const isTextDrawn = () =>
    document.getElementById("root")?.innerText.trim() && document.fonts.check("16px SpoqaHanSansNeo-Bold");
  const canPressTab = () => {
    const tab = document.querySelector('[role="tablist"] [role="tab"]:last-child');
    if (!tab) return false;
    const { x, y, width, height } = tab.getBoundingClientRect();
    return tab.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  };
  /** The welcome, whose words come from the service. */
  const areContentsDrawn = () => document.getElementById("root")?.innerText.includes("체크인");
  const look = () => {
    if (!watch.text && isTextDrawn()) watch.text = performance.now();
    if (!watch.tabs && canPressTab()) watch.tabs = performance.now();
    if (watch.tabs && areContentsDrawn()) watch.contents = performance.now();
    else requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
  // The greeting is the one drawing that moves before the tabs are there.
  new MutationObserver((changes) => {
    const isGreeting = changes.some(({ target }) => target instanceof SVGElement);
    if (isGreeting && !watch.tabs) watch.greetingEnd = performance.now();
  }).observe(document, { subtree: true, attributes: true });
};

const readScripts = () =>
  performance
    .getEntriesByType("resource")
    .filter(({ name }) => name.endsWith(".js"))
    .map(({ name, encodedBodySize }) => ({ path: new URL(name).pathname, size: encodedBodySize }));

const startOnce = async (openContext) => {
  const context = await openContext();
  await context.addInitScript(watchStart);
  const page = await context.newPage();
  await page.goto(ADDRESS);
  await page.waitForFunction(() => window.startWatch.contents);
  const times = await page.evaluate(() => window.startWatch);
  const scripts = await page.evaluate(readScripts);
  await context.close();
  return { ...times, scripts };
};

/** Whatever else the machine does makes a start longer, never shorter. */
const quickest = (times) => `${Math.round(Math.min(...times))} ms`;

const sizeOf = (scripts) => `${Math.round(scripts.reduce((sum, { size }) => sum + size, 0) / 1000)} KB`;

export const measureStart = async (openContext) => {
  const runs = [];
  for (let run = 0; run < RUNS; run++) runs.push(await startOnce(openContext));
  const html = await (await fetch(ADDRESS)).text();
  const [{ scripts }] = runs;
  return {
    "first text": quickest(runs.map(({ text }) => text)),
    "tabs can be pressed": quickest(runs.map(({ tabs }) => tabs)),
    "tabs after the greeting": quickest(runs.map(({ tabs, greetingEnd }) => tabs - greetingEnd)),
    "contents after it": quickest(runs.map(({ contents, greetingEnd }) => contents - greetingEnd)),
    "scripts before the first text": sizeOf(scripts.filter(({ path }) => html.includes(path))),
    "scripts after it": sizeOf(scripts.filter(({ path }) => !html.includes(path))),
  };
};
