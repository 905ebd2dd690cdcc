/*
 * Installs, builds and then serves the app; a step that fails ends the process before the next.
 */
import { buildApp, install, run } from "./prepare.mjs";

install();
await buildApp();
run("node_modules/.bin/tsx", ["server/index.ts"]);
