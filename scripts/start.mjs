import { buildApp, install, run } from "./prepare.mjs";

install();
buildApp();
run("node_modules/.bin/tsx", ["server/index.ts"]);
