import { Hono } from "hono";

import { idOf, notFound, type ServiceEnv } from "../http";

export const pictures = new Hono<ServiceEnv>().get("/:id", async (call) => {
  const file = call.get("world").media.file(idOf(call));
  if (!file) throw notFound();
  const content = typeof file.content === "function" ? await file.content() : file.content;
  return call.body(content, 200, {
    "content-type": file.type,
    // An uploaded drawing may hold scripts; opened by itself it must not run them.
    "content-security-policy": "default-src 'none'; style-src 'unsafe-inline'; sandbox",
    "x-content-type-options": "nosniff",
    "access-control-allow-origin": "*",
  });
});
