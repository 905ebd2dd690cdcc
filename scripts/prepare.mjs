// What the commands need first. Plain Node, since it runs before anything is installed.
import { spawn, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, readdirSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";

/**
 * Returns only after success; otherwise it ends the whole process, so callers needn't check. A
 * command stopped by a signal has no status and counts as 1.
 */
export const run = (command, args, env = {}) => {
  const { status } = spawnSync(command, args, { stdio: "inherit", env: { ...process.env, ...env } });
  if (status !== 0) process.exit(status ?? 1);
};

/** Tells how long it has been at work, and what the command says only when it fails. */
const runQuietly = async (task, command, args, env) => {
  const startedAt = Date.now();
  const seconds = () => `${Math.round((Date.now() - startedAt) / 1000)} s`;
  const { isTTY } = process.stdout;
  if (!isTTY) console.log(`${task}…`);
  // On a terminal the `\r` rewrites one line each second; elsewhere, as in a log, this is `false`,
  // which `clearInterval` ignores.
  const ticking = isTTY && setInterval(() => process.stdout.write(`\r${task}… ${seconds()}`), 1000);

  const started = spawn(command, args, { env: { ...process.env, ...env }, stdio: ["ignore", "pipe", "pipe"] });
  let said = "";
  for (const stream of [started.stdout, started.stderr]) {
    // Decoding in the stream keeps a character whole when its bytes arrive in two parts.
    stream.setEncoding("utf8").on("data", (part) => (said += part));
  }
  // `close` comes after both streams have ended, so `said` is complete; `exit` could come sooner.
  const status = await new Promise((resolve) => started.on("close", resolve));

  clearInterval(ticking);
  console.log(`${isTTY ? "\r" : ""}${task}: ${status === 0 ? "done" : "FAILED"} after ${seconds()}`);
  if (status === 0) return;
  console.error(said);
  process.exit(status ?? 1);
};

const isAsBefore = (name, state) => {
  const file = `.cache/${name}`;
  return existsSync(file) && readFileSync(file, "utf8") === state;
};

/**
 * Call it only after the work has succeeded, or a failed one would be skipped the next time.
 */
const remember = (name, state) => {
  mkdirSync(".cache", { recursive: true });
  writeFileSync(`.cache/${name}`, state);
};

const hashOf = (text) => createHash("sha256").update(text).digest("hex");

export const install = () => {
  const state = hashOf(readFileSync("package-lock.json"));
  // Both are needed: the note in .cache outlives a deleted node_modules.
  if (existsSync("node_modules") && isAsBefore("installed", state)) return;
  console.log("Installing packages, which takes some minutes the first time…");
  run("npm", ["ci", "--no-audit", "--no-fund"]);
  remember("installed", state);
};

/** Size and time of every file that the build reads, so that an unchanged app isn't built again. */
const stateOf = (path) => {
  // A path that isn't there adds nothing, so optional ones may be listed; once it holds a file,
  // the state changes.
  if (!existsSync(path)) return "";
  const info = statSync(path);
  if (!info.isDirectory()) return `${path}:${info.size}:${info.mtimeMs};`;
  // Sorted, so that the order in which the disk lists names can't change the hash.
  return readdirSync(path)
    .sort()
    .map((name) => stateOf(join(path, name)))
    .join("");
};

export const buildApp = async () => {
  // Expo writes these values into the bundle, so a changed one needs a new build even when no file
  // has changed.
  const publicValues = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
  const settings = readdirSync(".").filter((name) =>
    /^\.env|^(app|babel|metro)\.config\.|^(package|tsconfig)/.test(name),
  );
  const sources = ["src", "public", "index.ts", "scripts/finishBuild.mjs", ...settings];
  // Taken before the build, so a file edited while it runs differs from the remembered state and
  // leads to another build.
  const state = hashOf(JSON.stringify(publicValues.sort()) + sources.map(stateOf).join(""));
  if (existsSync("dist/index.html") && isAsBefore("built", state)) return;
  await runQuietly("Building the app for the browser", "npm", ["run", "--silent", "build"], { EXPO_NO_TELEMETRY: "1" });
  remember("built", state);
};
