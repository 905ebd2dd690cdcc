import { IMAGE_SIZE_LIMIT } from "@/constants/limits";
import { reencodeJpeg } from "@/platform/images";
import type { PickedPhoto } from "@/platform/photos";

/** A picture picked from the library or just taken. */
export type PickedPicture = Pick<PickedPhoto, "uri" | "width" | "height"> & Partial<PickedPhoto>;

/** A picture that the service already has. */
export type UploadedMedia = { id: number };

/** Whether a picture is still on the phone only. */
export const isAsset = (value: unknown): value is { uri: string } =>
  typeof value === "object" && value !== null && "uri" in value;

/** Photos with the ids that they are stored by, shown from the phone until the service's own addresses have been read. */
export const storedPhotos = (photos: (Partial<PickedPicture> | UploadedMedia)[], ids: number[]) =>
  photos.map((photo, index) => {
    const { uri } = photo as Partial<PickedPicture>;
    const addresses = { smallFullUrl: uri, mediumFullUrl: uri, largeFullUrl: uri, bufferFullUrl: uri };
    return { media: { ...(uri ? addresses : photo), id: ids[index] } };
  });

const TOO_LARGE = "사진의 용량을 줄일 수 없습니다";

type Source = Pick<PickedPicture, "uri" | "width" | "height">;

/**
 * Encodes a picture as JPEG and, while that is too large, again from the source with its sides times `factor`.
 * Gives up on a picture that has no side left to cut or doesn't get smaller.
 */
const shrink = async (source: Source, maxSize: number, factor: number, rotation = 0) => {
  const encode = (maxWidth: number, maxHeight: number) =>
    reencodeJpeg({ uri: source.uri, maxWidth, maxHeight, quality: 100, rotation });
  const isOnItsSide = Math.abs(rotation % 180) === 90;

  let picture = await encode(source.width, source.height);
  while (picture.size > maxSize) {
    const width = Math.floor(picture.width * factor);
    const height = Math.floor(picture.height * factor);
    if (width < 1 || height < 1) throw new Error(TOO_LARGE);
    const smaller = isOnItsSide ? await encode(height, width) : await encode(width, height);
    if (smaller.size >= picture.size) throw new Error(TOO_LARGE);
    picture = smaller;
  }
  return picture;
};

type NewResizeImage = {
  asset: PickedPicture;
  rotation?: number;
  onError?: (error: unknown) => void;
  maxSize?: number;
};

/** The picture as a JPEG of at most `maxSize` bytes. */
export const newResizeImage = async ({ asset, rotation, onError, maxSize = IMAGE_SIZE_LIMIT }: NewResizeImage) => {
  try {
    if (!asset.uri || !asset.width || !asset.height || !asset.type) throw new Error("Missing an asset properties.");
    return { ...(await shrink(asset, maxSize, 0.6, rotation)), type: "jpeg" };
  } catch (error) {
    onError?.(error);
    throw error;
  }
};

/** The same in smaller steps. */
export const resizeImageAsync = async (asset: PickedPicture) => {
  if (!asset.uri || !asset.width || !asset.height || !asset.type) throw new Error("missing asset properties");
  const { uri, name } = await shrink(asset, IMAGE_SIZE_LIMIT, 0.8);
  return { uri, name, type: "image/jpeg" };
};

type SavedMedia = {
  media?: {
    id?: number;
    bufferFullUrl?: string;
    fileName?: string;
    format?: string;
  } | null;
};

/** Saved pictures as the photo pickers hold them. */
export const mediaImagesConvert = (rows: SavedMedia[]) =>
  rows.flatMap(({ media }) => {
    if (!media) return [];
    const { id, bufferFullUrl, fileName, format } = media;
    return {
      id: typeof id === "number" ? id : undefined,
      uri: bufferFullUrl ?? "",
      fileName: fileName ?? undefined,
      type: format ?? undefined,
    };
  });
