/*
 * Makes a JPEG file of a picture: it is decoded, put on white on Android, shrunk and turned as
 * needed, then saved and described by what was saved.
 */
import { requireNativeModule } from "expo";
import { File } from "expo-file-system";
import { ImageManipulator, type ImageRef, SaveFormat } from "expo-image-manipulator";

import { appPlatform } from "../app";
import { fittingScale } from "./scale";
import type { ReencodeJpeg } from "./types";

export type { JpegPicture } from "./types";

/** Of our own, in `modules/white-ground`; iOS does so by itself. */
const whiteGround =
  appPlatform === "android"
    ? requireNativeModule<{ putOnWhite: (picture: ImageRef) => Promise<ImageRef> }>("WhiteGround")
    : undefined;

export const reencodeJpeg: ReencodeJpeg = async ({ uri, quality, rotation, ...bounds }) => {
  const read = await ImageManipulator.manipulate(uri).renderAsync();
  const source = whiteGround ? await whiteGround.putOnWhite(read) : read;
  const scale = fittingScale(source, bounds);
  const changes = ImageManipulator.manipulate(source);
  // Only the width is given, so the height follows in proportion. 4000 by 3000 within 1000 by 1000
  // gives a scale of 0.25 and a width of 1000; the floor of 1 keeps a very narrow picture from
  // rounding to 0.
  if (scale < 1) changes.resize({ width: Math.max(1, Math.round(source.width * scale)) });
  // Turned after the resize, since the bounds are meant for the unturned sides.
  if (rotation) changes.rotate(rotation);

  const picture = await changes.renderAsync();
  // `compress` runs from 0 to 1, so a quality of 80 becomes 0.8.
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100 });
  const { name, size } = new File(saved.uri);
  return {
    uri: saved.uri,
    path: saved.uri.replace("file://", ""),
    name,
    size,
    width: saved.width,
    height: saved.height,
  };
};
