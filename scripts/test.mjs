import { spawnSync } from "node:child_process";

import { buildApp, install, run } from "./prepare.mjs";

/** Chromium from the setting CHROMIUM or from the path; Debian's package where we may install it. */
const findChromium = () => {
  const onPath = () =>
    ["chromium", "chromium-browser", "google-chrome"]
      .map((name) => spawnSync("which", [name], { encoding: "utf8" }).stdout.trim())
      .find(Boolean);
  const found = process.env.CHROMIUM ?? onPath();
  if (found) return found;
  const mayInstall = process.getuid?.() === 0 && spawnSync("which", ["apt-get"]).status === 0;
  if (mayInstall) {
    run("apt-get", ["update", "-qq"]);
    run("apt-get", ["install", "-y", "-qq", "chromium", "fonts-noto-cjk"]);
    return onPath();
  }
  console.error("The browser tests need Chromium: install it, or set CHROMIUM to its path.");
  process.exit(1);
};

install();
console.log("Types…");
run("npx", ["tsc", "--noEmit"]);
console.log("Lint…");
run("npx", ["eslint", ".", "--max-warnings", "0"]);
console.log("Unit tests…");
run("npx", ["jest", "--ci"], { TZ: "Asia/Seoul" });
console.log("The phones' form…");
run("npx", ["jest", "--ci", "-c", "phone/jest.config.js"], { TZ: "Asia/Seoul" });
buildApp();
console.log("Browser roads…");
run("npx", ["playwright", "test"], { CHROMIUM: findChromium() });
