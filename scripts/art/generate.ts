// Draws every picture and animation of the app and writes the catalogue modules that name them.
//   npm run art                     everything
//   npm run art -- icons            one table
//   npm run art -- TUTORIAL ICON_   only the pictures whose key holds one of these words

import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { format, resolveConfig } from "prettier";

import { fileName } from "./fileNames";
import { goldmarkers } from "./goldmarkers";
import { icons } from "./icons";
import { images } from "./images";
import { textOf } from "./images/pages";
import type { Pictures } from "./kit";
import { legacyMapPictures } from "./legacyMap";
import { writeLotties } from "./lotties/write";
import { markers } from "./markers";
import { looksLike, toPng } from "./render";
import { screenPictures } from "./screens";

const source = join(__dirname, "../../src");
const assets = join(source, "assets");
const scales = [2, 3];
const wanted = process.argv.slice(2);

const drawTable = async (table: string, pictures: Pictures, folder = join(assets, table)) => {
  mkdirSync(folder, { recursive: true });

  const files = new Set(
    Object.keys(pictures).flatMap((key) => scales.map((scale) => `${fileName(table, key)}@${scale}x.png`)),
  );
  for (const file of readdirSync(folder)) if (file.endsWith(".png") && !files.has(file)) rmSync(join(folder, file));

  for (const [key, picture] of Object.entries(pictures)) {
    if (wanted.length && !wanted.some((word) => word === table || key.includes(word))) continue;
    await Promise.all(
      scales.map(async (scale) => {
        const file = join(folder, `${fileName(table, key)}@${scale}x.png`);
        const png = await toPng(picture, scale);
        if (!existsSync(file) || !(await looksLike(png, readFileSync(file)))) writeFileSync(file, png);
      }),
    );
  }
};

const keysOf = (pictures: Pictures) =>
  Object.keys(pictures).sort((a, b) => a.localeCompare(b, "en", { numeric: true }));

const rows = (table: string, pictures: Pictures) =>
  keysOf(pictures)
    .map((key) => `  get ${key}() {\n    return require("./${table}/${fileName(table, key)}.png");\n  },`)
    .join("\n");

const header = `// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageRequireSource } from "react-native";
`;

/** A module whose one table is its export. A picture is looked up when it is first used, so that a start pays for few. */
const writeTable = (table: string, typeName: string, pictures: Pictures) =>
  writeFileSync(
    join(assets, `${table}.ts`),
    `${header}
const pictures = {
${rows(table, pictures)}
};

export type ${typeName} = keyof typeof pictures;

export const ${table}: Record<${typeName}, ImageRequireSource> = pictures;
`,
  );

/** A module that exports each picture of a folder outside the catalogue by its name. */
const writeFolderTable = (folder: string, pictures: Pictures) =>
  writeFileSync(
    join(folder, "index.ts"),
    `${header}
${keysOf(pictures)
  .map((key) => `export const ${key}: ImageRequireSource = require("./${fileName("screens", key)}.png");`)
  .join("\n")}
`,
  );

/** What stands written in illustrations that screens show without further words. */
const writeTexts = async () => {
  const file = join(assets, "imageTexts.ts");
  const texts = keysOf(images).flatMap((key) =>
    textOf(images[key]) ? [`  ${key}: ${JSON.stringify(textOf(images[key]))},`] : [],
  );
  const module = `// Written by "npm run art": change the drawings in scripts/art, not this file.

import type { ImageName } from "./images";

/** What an illustration says, for those who can't see it; most say nothing. */
export const imageTexts: Partial<Record<ImageName, string>> = {
${texts.join("\n")}
};
`;
  writeFileSync(file, await format(module, { ...(await resolveConfig(file)), filepath: file }));
};

const run = async () => {
  const tables = { icons, images, markers, goldmarkers };
  for (const [table, pictures] of Object.entries(tables)) await drawTable(table, pictures);
  for (const [name, pictures] of Object.entries({ ...screenPictures, ...legacyMapPictures })) {
    const folder = join(source, name);
    await drawTable(name, pictures, folder);
    writeFolderTable(folder, pictures);
  }
  writeTable("icons", "IconName", icons);
  writeTable("images", "ImageName", images);
  await writeTexts();
  writeLotties();
  writeTable("markers", "MarkerName", markers);
  writeTable("goldmarkers", "GoldMarkerName", goldmarkers);
};

void run();
