import { File } from "expo-file-system";
import * as ImagePicker from "expo-image-picker";

import type { Photos, PhotoResult, PickedPhoto } from "./types";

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

export const recoverPhotos: Photos["recoverPhotos"] = async () => {
  const lost = await ImagePicker.getPendingResultAsync();
  return lost && "assets" in lost ? (lost.assets ?? []).map(toPhoto) : [];
};
