// What makes the built app start quicker, and the bundler doesn't do.
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

// The face of the first text comes side by side with the script that asks for it.
const face = readdirSync("dist/assets", { recursive: true }).find((name) => /Neo-Bold\.\w+\.woff2$/.test(name));
const preload = `<link rel="preload" as="font" type="font/woff2" crossorigin href="/assets/${face}">`;
const page = "dist/index.html";
writeFileSync(page, readFileSync(page, "utf8").replace("</head>", `${preload}</head>`));

// What every screen is left and changed by is there with the script, also where the connection ends right after it.
const controls = /"\/(assets\/[\w/]+\/(?:arrow-left|close-basic|tab-bar-\w+)\.\w{32})\.png"/g;
const inlined = (_, picture) =>
  JSON.stringify(`data:image/png;base64,${readFileSync(`dist/${picture}@3x.png`, "base64")}`);

// Zips the scripts once, so that the service needn't for every visitor.
const folder = "dist/_expo/static";
for (const name of readdirSync(folder, { recursive: true })) {
  if (!/\.(js|css)$/.test(name)) continue;
  const file = join(folder, name);
  writeFileSync(file, readFileSync(file, "utf8").replace(controls, inlined));
  writeFileSync(`${file}.gz`, gzipSync(readFileSync(file), { level: 9 }));
}
