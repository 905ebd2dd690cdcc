import { Directory, File, Paths } from "expo-file-system";
import { ImageManipulator } from "expo-image-manipulator";
import * as ImagePicker from "expo-image-picker";

import type { HeldPhoto, Photos, PhotoResult, PickedPhoto } from "./types";

export type { PhotoResult, PickedPhoto } from "./types";

/** Pickers leave out what the system doesn't tell them; the app can't do without. */
const toPhoto = (asset: ImagePicker.ImagePickerAsset): PickedPhoto => ({
  uri: asset.uri,
  fileName: asset.fileName ?? asset.uri.split("/").at(-1) ?? "photo.jpg",
  type: asset.mimeType ?? "image/jpeg",
  width: asset.width,
  height: asset.height,
  fileSize: asset.fileSize ?? new File(asset.uri).size,
});

const toResult = async (pick: () => Promise<ImagePicker.ImagePickerResult>): Promise<PhotoResult> => {
  try {
    const { canceled, assets } = await pick();
    return canceled ? { didCancel: true } : { assets: assets.map(toPhoto) };
  } catch (failure) {
    const { code, message } = failure as Error & { code?: string };
    return { errorCode: code ?? "others", errorMessage: message };
  }
};

export const pickPhotos: Photos["pickPhotos"] = ({ limit }) =>
  toResult(() =>
    ImagePicker.launchImageLibraryAsync({
      mediaTypes: "images",
      allowsMultipleSelection: limit !== 1,
      selectionLimit: limit,
    }),
  );

export const takePhoto: Photos["takePhoto"] = () =>
  toResult(() => ImagePicker.launchCameraAsync({ mediaTypes: "images" }));

/**
 * The system's camera writes into a file of the picker's, which deletes it once the app has its copy. React Native hears
 * nothing of what happened before its own start, so the picker can't give such a photo itself.
 */
const findTaken = async (since: number): Promise<PickedPhoto | undefined> => {
  const folder = new Directory(Paths.cache, "ImagePicker");
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  const taken = files
    .map((file) => ({ file, writtenAt: file.modificationTime ?? 0 }))
    .filter(({ file, writtenAt }) => writtenAt >= since && file.size > 0)
    .sort((one, other) => other.writtenAt - one.writtenAt)
    .at(0)?.file;
  if (!taken) return undefined;
  const { width, height } = await ImageManipulator.manipulate(taken.uri).renderAsync();
  return { uri: taken.uri, fileName: taken.name, type: "image/jpeg", width, height, fileSize: taken.size };
};

/** The system may also have cleared the folder in which picked photos lie. */
const isThere = ({ uri }: HeldPhoto) => !uri?.startsWith("file:") || new File(uri).exists;

export const recoverPhotos: Photos["recoverPhotos"] = async (held, since) => {
  const taken = await findTaken(since).catch(() => undefined);
  return [...held.filter(isThere), ...(taken ? [taken] : [])];
};
