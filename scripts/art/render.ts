// Before the library, whose loader asks for the report.
import "./quickReport";
import { renderAsync } from "@resvg/resvg-js";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import sharp from "sharp";

import type { Picture } from "./kit";

const fontFolder = join(
  dirname(createRequire(__filename).resolve("spoqa-han-sans/package.json")),
  "Subset/SpoqaHanSansNeo",
);

const font = {
  loadSystemFonts: false,
  defaultFontFamily: "Spoqa Han Sans Neo",
  fontFiles: ["Regular", "Medium", "Bold"].map((weight) => join(fontFolder, `SpoqaHanSansNeo-${weight}.ttf`)),
};

const toSvg = ({ width, height, art }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${art}</svg>`;

/** Further apart than two encoders bring the same colour. */
const VISIBLE = 48;

const pixelsOf = (png: Buffer) => sharp(png).ensureAlpha().raw().toBuffer({ resolveWithObject: true });

/** Whether nobody could tell the two apart: the same drawing gives other bytes with another version of the encoder. */
export const looksLike = async (png: Buffer, other: Buffer) => {
  const [one, two] = await Promise.all([png, other].map(pixelsOf));
  return (
    one.data.length === two.data.length &&
    one.info.width === two.info.width &&
    one.data.every((value, index) => Math.abs(value - two.data[index]) < VISIBLE)
  );
};

/** A part of a picture, in its points. */
export type Frame = { x: number; y: number; width: number; height: number };

/**
 * The picture as a PNG with `scale` pixels to a point, its colours reduced to a palette. With a frame only what lies
 * inside is kept; the renderer itself loses or breaks on what lies beyond a picture's edges.
 */
export const toPng = async (picture: Picture, scale: number, frame: Frame = { x: 0, y: 0, ...picture }) => {
  // Beside the process's own thread: the service goes on answering.
  const drawn = await renderAsync(toSvg(picture), { font, fitTo: { mode: "zoom", value: scale } });
  const [left, top, width, height] = [frame.x, frame.y, frame.width, frame.height].map((points) => points * scale);
  return sharp(drawn.asPng())
    .extract({ left, top, width, height })
    .png({ palette: true, quality: 90, effort: 7, dither: 0.5 })
    .toBuffer();
};
