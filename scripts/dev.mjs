// The app and its service side by side: each shows what is changed in it, and the service remembers until its own
// code changes. Who is signed in it knows even then.
import { spawn } from "node:child_process";

import { install } from "./prepare.mjs";

install();
const port = Number(process.env.PORT ?? 4300);
const servicePort = port + 1;

const start = (command, args, env, keyboard) => {
  const started = spawn(`node_modules/.bin/${command}`, args, {
    stdio: [keyboard, "inherit", "inherit"],
    env: { ...process.env, ...env },
  });
  // Both end together.
  started.on("exit", (status) => process.exit(status ?? 0));
  process.on("exit", () => started.kill());
};
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit());

start(
  "tsx",
  ["watch", "--clear-screen=false", "server/index.ts"],
  { PORT: servicePort, IN_DEVELOPMENT: "1" },
  "ignore",
);
// `metro.config.js` passes on what is for the service.
const quiet = { EXPO_NO_TELEMETRY: "1", EXPO_NO_QR_CODE: "1", EXPO_NO_DEPENDENCY_VALIDATION: "1" };
start("expo", ["start", "--port", port], { ...quiet, SERVICE_PORT: servicePort }, "inherit");

/** Asks for what the bundler builds first, which takes it a minute. */
const untilAnswered = async (path) => {
  for (;;) {
    const answer = await fetch(new URL(path, address)).catch(() => undefined);
    if (answer?.ok) return answer.text();
    await new Promise((resolve) => setTimeout(resolve, 500));
  }
};
const address = `http://localhost:${port}`;
const page = await untilAnswered("/");
const script = await untilAnswered(/<script src="([^"]+)"/.exec(page)[1].replaceAll("&amp;", "&"));
// The app itself, for which the splash would wait.
await untilAnswered(/"([^"\s]+\/shell\/main\.bundle[^"]*)"/.exec(script)[1]);
console.log(`Orvesta is ready: ${address}`);
