/*
 * Checks that the written licence pages still fit the code, without bundling the app. It searches
 * the sources under src for imported packages, lets `packagesOf` read their names and versions,
 * and looks for each of them in both platforms' pages.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

import { packagesOf } from "./packages";

const IMPORT =
  /(?:^(?:import|export)(?! type )[^;]*?from |\brequire\(|\bimport\(|^import )"((?:@[\w-]+\/)?[a-z][\w.-]*)/gm;

/** What only the browser, a test or the native projects' settings read isn't part of a phone's app. */
const isForPhones = (file: string) =>
  /\.tsx?$/.test(file) && !/\.(web|test|d)\.tsx?$|^platform\/nativeSettings\//.test(file);

const importedPackages = () => {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter(isForPhones);
  const names = files.flatMap((file) => {
    const code = readFileSync(join("src", file), "utf8");
    return [...code.matchAll(IMPORT)].map(([, name]) => name);
  });
  return packagesOf([...new Set(names)].map((name) => join("node_modules", name, "package.json")));
};

test('the licence pages name what phones take in; if they don\'t, run "npm run notices"', () => {
  const packages = importedPackages();
  // Without this, a search that finds no imports would pass, since nothing could be missing.
  expect(packages.map(({ name }) => name)).toContain("react-native");
  for (const platform of ["android", "ios"]) {
    const page = readFileSync(`src/assets/htmls/${platform}.ts`, "utf8").replaceAll("<wbr>", "");
    // Has to look just like the link text that `row` in page.ts writes, with its two spaces.
    const isMissing = ({ name, version }: (typeof packages)[number]) => !page.includes(`>${name}  ${version}</a>`);
    expect(packages.filter(isMissing).map(({ name, version }) => `${name} ${version}`)).toEqual([]);
  }
});
