import { serve } from "@hono/node-server";

import { createService } from "./app";

const port = Number(process.env.PORT ?? 4300);
/** In development the bundler serves the app, and passes calls on to here. */
const appPort = process.env.APP_PORT ?? port;
const appFolder = process.env.APP_FOLDER ?? "dist";
const isControlled = process.env.NODE_ENV !== "production";

const server = serve({ fetch: createService({ appFolder, isControlled }).fetch, port }, () =>
  console.log(`Orvesta is ready: http://localhost:${appPort}`),
);
server.on("error", (failure: NodeJS.ErrnoException) => {
  const isTaken = failure.code === "EADDRINUSE";
  console.error(isTaken ? `Port ${port} is taken: set PORT to another one.` : failure);
  process.exit(1);
});
