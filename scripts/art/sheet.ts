// Contact sheets to judge the drawings by: npx tsx scripts/art/sheet.ts TABLE FILE [WORD...]
// shows each picture whose key holds one of the words, at its natural size twice enlarged.

import { writeFileSync } from "node:fs";

import { goldmarkers } from "./goldmarkers";
import { icons } from "./icons";
import { images } from "./images";
import { box, ink, move, picture, type Pictures, words } from "./kit";
import { legacyMapPictures } from "./legacyMap";
import { markers } from "./markers";
import { toPng } from "./render";
import { screenPictures } from "./screens";

const tables: Record<string, Pictures> = {
  icons,
  images,
  markers,
  goldmarkers,
  ...screenPictures,
  ...legacyMapPictures,
};
const [table, file, ...wanted] = process.argv.slice(2);

const sheetWidth = 780;
let x = 8;
let y = 8;
let rowHeight = 0;

/** A key in lines that fit under its picture. */
const lines = (key: string, width: number) => key.match(new RegExp(`.{1,${Math.floor(width / 2.9)}}`, "g")) ?? [];

const cells = Object.entries(tables[table])
  .filter(([key]) => !wanted.length || wanted.some((word) => new RegExp(word).test(key)))
  .map(([key, { width, height, art }]) => {
    const cellWidth = Math.max(width, 74) + 8;
    if (x + cellWidth > sheetWidth) {
      x = 8;
      y += rowHeight;
      rowHeight = 0;
    }
    const cell =
      move(box(-1, -1, width + 2, height + 2, 0, ink.grey4) + box(0, 0, width, height, 0, ink.grey3) + art, x, y) +
      lines(key, cellWidth)
        .map((text, row) =>
          words(x, y + height + 6 + row * 5, 4.5, text, { color: ink.grey9, weight: "regular", align: "start" }),
        )
        .join("");
    x += cellWidth;
    rowHeight = Math.max(rowHeight, height + 24);
    return cell;
  });

const height = y + rowHeight;
const sheet = picture(sheetWidth, height, box(0, 0, sheetWidth, height, 0, ink.white), ...cells);
void toPng(sheet, 2).then((png) => writeFileSync(file, png));
