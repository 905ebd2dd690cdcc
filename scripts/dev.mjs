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

start("tsx", ["watch", "--clear-screen=false", "server/index.ts"], { PORT: servicePort, APP_PORT: port }, "ignore");
// `metro.config.js` passes on what is for the service.
const quiet = { EXPO_NO_TELEMETRY: "1", EXPO_NO_QR_CODE: "1", EXPO_NO_DEPENDENCY_VALIDATION: "1" };
start("expo", ["start", "--port", port], { ...quiet, SERVICE_PORT: servicePort }, "inherit");
