import { spawn, spawnSync } from "node:child_process";

import { buildApp, install, run } from "./prepare.mjs";

/** Chromium from the setting CHROMIUM or from the path; Debian's package where we may install it. */
const findChromium = () => {
  const onPath = () =>
    // The first has no window to draw, and is quicker.
    ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome"]
      .map((name) => spawnSync("which", [name], { encoding: "utf8" }).stdout.trim())
      .find(Boolean);
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  const mayInstall = process.getuid?.() === 0 && spawnSync("which", ["apt-get"]).status === 0;
  if (mayInstall) {
    run("apt-get", ["update", "-qq"]);
    run("apt-get", ["install", "-y", "-qq", "chromium", "chromium-headless-shell", "fonts-noto-cjk"]);
    return onPath();
  }
  console.error("The browser tests need Chromium: install it, or set CHROMIUM to its path.");
  process.exit(1);
};

/** One of several commands side by side: what it says comes in one piece, when it has ended. */
const check = (name, args, env = {}) =>
  new Promise((resolve) => {
    const startedAt = Date.now();
    const command = spawn("npx", args, { env: { ...process.env, ...env } });
    let said = "";
    for (const stream of [command.stdout, command.stderr]) {
      stream.setEncoding("utf8").on("data", (part) => (said += part));
    }
    command.on("close", (status) => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      console.log(`${name}: ${status === 0 ? "passed" : "FAILED"} after ${seconds} s`);
      if (status !== 0) console.log(said);
      resolve(status === 0);
    });
  });

// Whoever lacks it learns so at once, not after the other tests.
const chromium = findChromium();
install();
const seoul = { TZ: "Asia/Seoul" };
console.log("Types, lint, format and unit tests…");
const results = await Promise.all([
  // Looks only at what has changed since the last run.
  check("Types", ["tsc", "--noEmit", "--incremental", "--tsBuildInfoFile", ".cache/tsc.json"]),
  check("Lint", ["eslint", ".", "--max-warnings", "0"]),
  check("Format", ["prettier", "--check", "--log-level", "warn", "."]),
  check("Unit tests", ["jest", "--ci"], seoul),
  check("The phones' form", ["jest", "--ci", "-c", "phone/jest.config.js"], seoul),
]);
if (results.includes(false)) process.exit(1);
await buildApp();
console.log("Browser roads…");
run("npx", ["playwright", "test"], { CHROMIUM: chromium });
