import { appPlatform } from "../app";
import type { AppendPicture } from "./types";

export type { PictureFile } from "./types";

/** The file's address as each system's transport wants it: with the scheme on Android, without it on iOS. */
const addressOf = (uri: string) => {
  const path = uri.replace(/^file:\/\//, "");
  return appPlatform === "android" ? `file://${path}` : path;
};

export const appendPicture: AppendPicture = async (form, part, { uri, name, type }) => {
  // The phones' form reads the file itself, from a record that the common type doesn't know.
  form.append(part, { uri: addressOf(uri), name, type } as unknown as Blob);
};
