/*
 * Compares the picture tables with the files on disk. Key counts come from the imported tables,
 * while the file names are read from each module's source text, where the paths stand written out.
 */
import { existsSync, readFileSync } from "fs";
import { join } from "path";

import { goldmarkers, icons, images, markers } from ".";

const counts = { icons: 386, images: 349, markers: 118, goldmarkers: 36 };
const tables: Record<string, Record<string, unknown>> = { icons, images, markers, goldmarkers };

describe.each(Object.entries(counts))("%s", (name, count) => {
  const module = readFileSync(join(__dirname, `${name}.ts`), "utf8");
  // Captures the path without its ending: `require("./a/b.png")` gives `a/b`. The greedy `.+`
  // needs each `require` on its own line.
  const files = [...module.matchAll(/require\("\.\/(.+)\.png"\)/g)].map((match) => match[1]);

  it("gives every key a picture of its own, at both densities", () => {
    expect(Object.keys(tables[name])).toHaveLength(count);
    // A picture used under two keys shrinks the set below the count.
    expect(new Set(files).size).toBe(count);
    const missing = files
      .flatMap((file) => [`${file}@2x.png`, `${file}@3x.png`])
      .filter((file) => !existsSync(join(__dirname, file)));
    expect(missing).toEqual([]);
  });
});

it("has the keys that screens spell in their own way", () => {
  expect(icons).toHaveProperty("CALENDER");
  expect(markers).toHaveProperty("SAHRED_SPOT_POINT_OWNER_INACTIVE");
  expect(markers).not.toHaveProperty("SHARED_SPOT_POINT_OWNER_INACTIVE");
  expect(images).toHaveProperty("STATION_AND_MOUNDED_KICKBOARDS");
});
