/**
 * Writes the open source notices of both phone builds, `src/assets/htmls/*.ts`, from what the builds contain.
 * Run it after a dependency came, went or changed its version:
 *
 *   npm run notices
 */
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { resolve } from "node:path";

import type { Component } from "./components";
import { nativeBuildFiles, nativeLibrariesOf } from "./nativeParts";
import { noticePage } from "./page";
import { bundledFiles, packagesOf, type Platform } from "./packages";

const { version } = JSON.parse(readFileSync("package.json", "utf8")) as { version: string };

const boundaries: Component = {
  name: "Administrative district boundaries",
  version: "",
  home: "https://github.com/vuski/admdongkor",
  licences: ["CC-BY-4.0"],
  rights: ["Statistics Korea SGIS, vuski/admdongkor"],
};
/** The line of the data's README that has to be shown wherever the data goes. */
const boundariesAttribution = /^"(.+)"$/m.exec(
  readFileSync("src/legacyMap/districts/boundaries/README.md", "utf8"),
)![1];

/** The fonts go into the builds beside the bundle. */
const fonts = resolve("node_modules/spoqa-han-sans/package.json");

mkdirSync("src/assets/htmls", { recursive: true });
for (const platform of ["android", "ios"] satisfies Platform[]) {
  const buildFiles = nativeBuildFiles(platform);
  const packages = packagesOf([...bundledFiles(platform), ...buildFiles, fonts]);
  const page = noticePage({
    id: `ORVESTA-${platform === "android" ? "AOS" : "IOS"}-${version}`,
    components: [...packages, ...nativeLibrariesOf(buildFiles, platform), boundaries],
    attributions: [
      { title: "Administrative district boundaries", text: boundariesAttribution },
      { title: "WalletConnect", text: "Portions © 2025 Reown, Inc. All Rights Reserved" },
    ],
  });
  const text = page.replace(/[\\`]|\$\{/g, "\\$&");
  writeFileSync(`src/assets/htmls/${platform}.ts`, `// Written by "npm run notices".\nexport default \`${text}\`;\n`);
}
