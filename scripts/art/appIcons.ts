// Draws the pictures that the phones themselves show of the app: its icon and the sign of its notifications.
//   npx tsx scripts/art/appIcons.ts

import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";

import { box, circlePath, ink, mascot, picture, type Picture, place, shape } from "./kit";
import { toPng } from "./render";

const folder = join(__dirname, "../../src/assets/app");

const face = mascot({ mood: "happy", arms: "none", legs: "none" });
const ground = box(0, 0, 1024, 1024, 0, ink.purpleMist);

/** White and see-through only: Android paints it. */
const holes = circlePath(36, 54, 5) + circlePath(60, 54, 5) + "M36 64Q48 84 60 64Z";
const leaf = "M48 24Q50 8 70 8Q70 24 48 24Z";
const sign = shape(circlePath(48, 58, 33) + holes, "#FFFFFF") + shape(leaf, "#FFFFFF");

const pictures: Record<string, Picture> = {
  icon: picture(1024, 1024, ground, place(face, 132, 112, 760)),
  // The system cuts the outer third of it to its own shape.
  "icon-foreground": picture(1024, 1024, place(face, 202, 182, 620)),
  notification: picture(96, 96, sign),
  favicon: picture(96, 96, place(face, 2, 0, 92)),
};

const draw = async () => {
  mkdirSync(folder, { recursive: true });
  for (const [name, drawing] of Object.entries(pictures)) {
    writeFileSync(join(folder, `${name}.png`), await toPng(drawing, 1));
  }
};

void draw();
