import { SERVICE_NAME } from "@/constants/service";
import { appendPicture, type PictureFile } from "@/platform/upload";
import { isAsset, newResizeImage, type PickedPicture, type UploadedMedia } from "@/utils/pictures";

import { AppError } from "./AppError";
import { requestBody } from "./request";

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
    return await requestBody({
      method: "post",
      url,
      requestBody: await formOf(images, folderName),
      isMultipart: true,
    });
  } catch (failure) {
    throw AppError.from(failure);
  }
};

export const requestUploadImage = ({ image, folderName }: { image: PictureFile; folderName: string }) =>
  upload("/media/small-images", [image], folderName);

/** Several pictures in one request. */
export const requestUploadImages = ({ images, folderName }: { images: PictureFile[]; folderName: string }) =>
  upload("/media/big-images", images, folderName);

/** Uploads the pictures that are new and gives the media ids of all, in their order. */
export const uploadMediaOrAssets = (items: (PickedPicture | UploadedMedia)[], maxSize?: number): Promise<number[]> =>
  Promise.all(
    items.map(async (item) => {
      if (!isAsset(item)) return item.id;
      if (!item.type) throw new Error("Unknown image type.");
      const image = await newResizeImage({ asset: item, maxSize });
      const { rows } = await requestUploadImage({ image, folderName: "images" });
      return rows[0].id;
    }),
  );
