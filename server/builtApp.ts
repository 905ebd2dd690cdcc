import { serveStatic } from "@hono/node-server/serve-static";
import { type Context, Hono } from "hono";

/** The build writes a hash of the contents into the names of scripts, pictures and fonts. */
const HASHED = /[-.][0-9a-f]{32}(@\dx)?\.\w+$/;

const onFound = (_: string, call: Context) =>
  call.header("cache-control", HASHED.test(call.req.path) ? "max-age=31536000, immutable" : "no-cache");

/** The app's files. Any other address is one of the app's own, so it gets the page. */
export const builtApp = (root: string) =>
  new Hono()
    .use(
      serveStatic({
        root,
        // `npm run build` has zipped the scripts.
        precompressed: true,
        onFound,
      }),
    )
    // Pages ask for a picture by its plain name; the build has it in sharper sizes only.
    .get("/assets/*", serveStatic({ root, onFound, rewriteRequestPath: (path) => path.replace(/\.png$/, "@3x.png") }))
    .get("*", serveStatic({ root, path: "index.html" }));
