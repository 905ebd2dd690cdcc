import { SERVICE_NAME } from "@/constants/service";
import { appendPicture, type PictureFile } from "@/platform/upload";
import { isAsset, newResizeImage, type PickedPicture, type UploadedMedia } from "@/utils/pictures";

import { AppError } from "./AppError";
import { requestBody } from "./request";
import { sendPhotos } from "./uploads";

/** A stored picture: the same one in four sizes. */
export type MediaRow = {
  id: number;
  bufferFullUrl: string;
  smallFullUrl: string;
  mediumFullUrl: string;
  largeFullUrl: string;
};

/** One stored picture for each one sent, in the same order. */
type UploadBody = { rows: MediaRow[] };

const formOf = async (images: PictureFile[], folderName: string): Promise<FormData> => {
  const form = new FormData();
  for (const image of images) {
    const type = image.type.startsWith("image/") ? image.type : `image/${image.type}`;
    await appendPicture(form, "image", { ...image, type });
  }
  form.append("service", SERVICE_NAME);
  form.append("folder", `${folderName}/`);
  return form;
};

const upload = async (url: string, images: PictureFile[], folderName: string): Promise<UploadBody> => {
  try {
    const form = await formOf(images, folderName);
    return await sendPhotos((settings) =>
      requestBody({ method: "post", url, requestBody: form, isMultipart: true, isInPlace: true, ...settings }),
    );
  } catch (failure) {
    throw AppError.from(failure);
  }
};

export const requestUploadImage = ({ image, folderName }: { image: PictureFile; folderName: string }) =>
  upload("/media/small-images", [image], folderName);

/** Several pictures in one request. */
export const requestUploadImages = ({ images, folderName }: { images: PictureFile[]; folderName: string }) =>
  upload("/media/big-images", images, folderName);

/** The media ids of picked photos: those that the service has, and those that it is getting. */
const mediaIds = new WeakMap<object, Promise<number>>();

/** Sends a photo once: who tries again after a failure sends only what isn't there yet. */
export const uploadOnce = (photo: object, send: () => Promise<UploadBody>): Promise<number> => {
  const known = mediaIds.get(photo);
  if (known) return known;
  const id = send().then(({ rows }) => rows[0].id);
  mediaIds.set(photo, id);
  id.catch(() => mediaIds.delete(photo));
  return id;
};

/** Uploads the pictures that are new and gives the media ids of all, in their order. */
export const uploadMediaOrAssets = (items: (PickedPicture | UploadedMedia)[], maxSize?: number): Promise<number[]> =>
  Promise.all(
    items.map(async (item) => {
      if (!isAsset(item)) return item.id;
      if (!item.type) throw new Error("Unknown image type.");
      return uploadOnce(item, async () => {
        const image = await newResizeImage({ asset: item, maxSize });
        return requestUploadImage({ image, folderName: "images" });
      });
    }),
  );
