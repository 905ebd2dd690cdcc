import { SERVICE_NAME } from "@/constants/service";
import { appendPicture, type PictureFile } from "@/platform/upload";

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

/** Several pictures in one request, as they were picked. */
export const requestUploadImages = ({ images, folderName }: { images: PictureFile[]; folderName: string }) =>
  upload("/media/big-images", images, folderName);
