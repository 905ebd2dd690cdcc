// What both commands need first. Plain Node, since it runs before anything is installed.
import { spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, readdirSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";

export const run = (command, args, env = {}) => {
  const { status } = spawnSync(command, args, { stdio: "inherit", env: { ...process.env, ...env } });
  if (status !== 0) process.exit(status ?? 1);
};

const isAsBefore = (name, state) => {
  const file = `.cache/${name}`;
  return existsSync(file) && readFileSync(file, "utf8") === state;
};

const remember = (name, state) => {
  mkdirSync(".cache", { recursive: true });
  writeFileSync(`.cache/${name}`, state);
};

const hashOf = (text) => createHash("sha256").update(text).digest("hex");

export const install = () => {
  const state = hashOf(readFileSync("package-lock.json"));
  if (existsSync("node_modules") && isAsBefore("installed", state)) return;
  console.log("Installing packages…");
  run("npm", ["ci", "--no-audit", "--no-fund"]);
  remember("installed", state);
};

/** Size and time of every file that the build reads, so that an unchanged app isn't built again. */
const stateOf = (path) => {
  if (!existsSync(path)) return "";
  const info = statSync(path);
  if (!info.isDirectory()) return `${path}:${info.size}:${info.mtimeMs};`;
  return readdirSync(path)
    .sort()
    .map((name) => stateOf(join(path, name)))
    .join("");
};

export const buildApp = () => {
  const publicValues = Object.entries(process.env).filter(([name]) => name.startsWith("EXPO_PUBLIC_"));
  const sources = ["src", "index.ts", "app.config.ts", "metro.config.js", "package-lock.json", "public"];
  const state = hashOf(JSON.stringify(publicValues.sort()) + sources.map(stateOf).join(""));
  if (existsSync("dist/index.html") && isAsBefore("built", state)) return;
  console.log("Building the app for the browser…");
  run("npm", ["run", "--silent", "build"], { EXPO_NO_TELEMETRY: "1" });
  remember("built", state);
};
