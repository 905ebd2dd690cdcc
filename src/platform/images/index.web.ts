/*
 * Makes a JPEG of a picture on a canvas: the source is fetched and decoded, drawn to scale and
 * turned on a white ground, then handed out under an object URL.
 */
import { uuid } from "../uuid/index.web";
import { fittingScale } from "./scale";
import type { ReencodeJpeg } from "./types";

export type { JpegPicture } from "./types";

/**
 * `toBlob` reports a failure by a null blob, which becomes a rejection here.
 */
const toJpeg = (canvas: HTMLCanvasElement, quality: number) =>
  new Promise<Blob>((resolve, reject) =>
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error("No JPEG"))), "image/jpeg", quality / 100),
  );

export const reencodeJpeg: ReencodeJpeg = async ({ uri, quality, rotation, ...bounds }) => {
  const source = await createImageBitmap(await (await fetch(uri)).blob());
  const scale = fittingScale(source, bounds);
  const width = Math.max(1, Math.round(source.width * scale));
  const height = Math.max(1, Math.round(source.height * scale));
  // 90, 270 and -90 all leave 90 once the sign is gone, and the canvas then swaps its sides.
  const isOnItsSide = Math.abs(rotation % 180) === 90;

  const canvas = document.createElement("canvas");
  canvas.width = isOnItsSide ? height : width;
  canvas.height = isOnItsSide ? width : height;
  const context = canvas.getContext("2d");
  if (!context) throw new Error("No canvas");
  // Else the transparent parts of a picture would become black.
  context.fillStyle = "white";
  context.fillRect(0, 0, canvas.width, canvas.height);
  // With the origin in the middle the picture turns about its own centre: 400 by 300 turned by 90
  // degrees is drawn from -200, -150 and fills a canvas of 300 by 400.
  context.translate(canvas.width / 2, canvas.height / 2);
  context.rotate((rotation * Math.PI) / 180);
  context.drawImage(source, -width / 2, -height / 2, width, height);
  source.close();

  const jpeg = await toJpeg(canvas, quality);
  // The address keeps the JPEG in memory until it is revoked or the page is left.
  const address = URL.createObjectURL(jpeg);
  return {
    uri: address,
    path: address,
    name: `${uuid()}.jpg`,
    size: jpeg.size,
    width: canvas.width,
    height: canvas.height,
  };
};
