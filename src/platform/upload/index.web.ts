import type { AppendPicture } from "./types";

export type { PictureFile } from "./types";

export const appendPicture: AppendPicture = async (form, part, { uri, name, type }) => {
  // A browser's form needs the bytes themselves, so the address is read first.
  const picture = await (await fetch(uri)).blob();
  form.append(part, new File([picture], name, { type }));
};
