import { spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

import type { Component } from "./components";

export type Platform = "android" | "ios";

type Manifest = {
  name: string;
  version: string;
  license?: string;
  homepage?: string;
  repository?: string | { url?: string };
};

/** Packages whose manifest names no licence that can be looked up. */
const licenceByName: Record<string, string> = { "spoqa-han-sans": "OFL-1.1" };

/** Bundles the app as a release does and gives the files that went in: code, fonts and pictures. */
export const bundledFiles = (platform: Platform): string[] => {
  const folder = mkdtempSync(join(tmpdir(), "notices-"));
  const map = join(folder, "app.map");
  const { status } = spawnSync(
    "npx",
    [
      ...["expo", "export:embed", "--entry-file", "index.ts", "--platform", platform, "--dev", "false"],
      ...["--bundle-output", join(folder, "app.js"), "--sourcemap-output", map, "--assets-dest", folder],
    ],
    { stdio: "inherit" },
  );
  if (status !== 0) throw new Error(`The app can't be bundled for ${platform}`);
  const { sources } = JSON.parse(readFileSync(map, "utf8")) as { sources: string[] };
  rmSync(folder, { recursive: true });
  return sources.map((file) => join(process.cwd(), file));
};

const homeOf = ({ name, homepage, repository }: Manifest): string => {
  const source = typeof repository === "string" ? repository : repository?.url;
  const address = homepage ?? source?.replace(/^git\+/, "").replace(/^(ssh:\/\/git@|git:\/\/)/, "https://");
  return address?.startsWith("http") ? address.replace(/\.git$/, "") : `https://www.npmjs.com/package/${name}`;
};

/**
 * "(MIT OR Apache-2.0)" leaves a choice, "MIT AND ISC" binds to both, and "SEE LICENSE IN LICENSE.md" is a maker's own
 * licence, which goes by the title of its text.
 */
const licencesOf = ({ name, license = "" }: Manifest, folder: string): string[] => {
  const licence = licenceByName[name] ?? license;
  const [, ownText] = /^SEE LICENSE IN (.+)$/.exec(licence) ?? [];
  if (ownText) return [readFileSync(join(folder, ownText), "utf8").split("\n")[0].replaceAll("*", "")];
  return licence.replace(/[()]/g, "").split(" OR ")[0].split(" AND ");
};

const rightsOf = (folder: string): string[] => {
  const lines = readdirSync(folder)
    .filter((file) => /^(licen[sc]e|copying|notice)/i.test(file))
    .flatMap((file) => readFileSync(join(folder, file), "utf8").split("\n"))
    .map((line) =>
      line
        .replace(/^[\s#*/]+/, "")
        .replace("&copy;", "©")
        .trim(),
    )
    // The rights lines themselves, not what the licences say about them or the form they offer.
    .filter(
      (line) =>
        /^(copyright|©|\(c\))\s.*[a-z]/i.test(line) &&
        !/\[yyyy\]|\{yyyy\}|^copyright (notice|license|and|holder|owner)/i.test(line),
    );
  return [...new Set(lines)];
};

/** The packages that the files belong to. */
export const packagesOf = (files: string[]): Component[] => {
  const folders = files.map((file) => /^.*node_modules\/(?:@[^/]+\/)?[^/]+/.exec(file)?.[0]);
  const components = [...new Set(folders)].flatMap((folder) => {
    if (!folder || !existsSync(folder)) return [];
    const manifest = JSON.parse(readFileSync(join(folder, "package.json"), "utf8")) as Manifest;
    return {
      name: manifest.name,
      version: manifest.version,
      home: homeOf(manifest),
      licences: licencesOf(manifest, folder),
      rights: rightsOf(folder),
    };
  });
  // The same version may lie in several folders.
  return [...new Map(components.map((component) => [`${component.name}@${component.version}`, component])).values()];
};
