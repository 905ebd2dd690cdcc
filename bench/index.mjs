// `npm run bench`, or `npm run bench -- 500,5000` for other numbers of places on the map.
import { spawn } from "node:child_process";
import { once } from "node:events";

import { buildApp, install } from "../scripts/prepare.mjs";
import { openContext, PORT } from "./app.mjs";
import { measureFeed } from "./feed.mjs";
import { measureMap } from "./map.mjs";
import { measurePost } from "./post.mjs";
import { measureStart } from "./start.mjs";

/**
 * Without an argument three sizes are measured; "500,5000" becomes [500, 5000], one table row for
 * each.
 */
const counts = (process.argv[2] ?? "500,5000,50000").split(",").map(Number);

install();
// Only now it is there for certain.
const { chromium } = await import("@playwright/test");
if (!process.env.APP_FOLDER) await buildApp();
const service = spawn("node_modules/.bin/tsx", ["server/index.ts"], {
  env: { ...process.env, PORT, NODE_ENV: "test" },
  stdio: ["ignore", "pipe", "inherit"],
});
let browser;
try {
  // The service's first output is taken as the sign that it is up. Listening starts in the same
  // turn as the spawn, so that output can't be missed.
  await once(service.stdout, "data");
  browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? "/usr/bin/chromium" });
  const open = () => openContext(browser);
  console.table([await measureStart(open)]);
  const rows = [];
  // One run at a time: each resets the data of the one service they share.
  for (const places of counts) rows.push(await measureMap(open, places));
  console.table(rows);
  const feeds = [];
  for (const posts of [20, 200, 2000]) feeds.push(await measureFeed(open, posts));
  console.table(feeds);
  console.table([await measurePost(open, 0), await measurePost(open, 150)]);
} finally {
  // The browser is undefined if the service or the launch failed; the service has to be stopped
  // even then.
  await browser?.close();
  service.kill();
}
