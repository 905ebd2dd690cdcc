import { serve } from "@hono/node-server";

import { createService } from "./app";

const port = Number(process.env.PORT ?? 4300);
/** In development the bundler serves the app, passes calls on to here, and says when it is ready. */
const isInDevelopment = !!process.env.IN_DEVELOPMENT;
const appFolder = process.env.APP_FOLDER ?? "dist";
const isControlled = process.env.NODE_ENV !== "production";

const server = serve({ fetch: createService({ appFolder, isControlled }).fetch, port }, () => {
  if (!isInDevelopment) console.log(`Orvesta is ready: http://localhost:${port}`);
});
server.on("error", (failure: NodeJS.ErrnoException) => {
  const isTaken = failure.code === "EADDRINUSE";
  console.error(isTaken ? `Port ${port} is taken: set PORT to another one.` : failure);
  process.exit(1);
});
