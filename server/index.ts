import { serve } from "@hono/node-server";

import { createService } from "./app";

const port = Number(process.env.PORT ?? 4300);
const appFolder = process.env.APP_FOLDER ?? "dist";
const isControlled = process.env.NODE_ENV !== "production";

serve({ fetch: createService({ appFolder, isControlled }).fetch, port }, () =>
  console.log(`Orvesta is ready: http://localhost:${port}`),
);
