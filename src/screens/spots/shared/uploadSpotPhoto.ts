import { requestUploadImage, uploadOnce } from "@/api";
import type { ChosenPhoto } from "@/components";
import { isAsset, resizeImageAsync } from "@/utils";

/** The media id of a spot's photo, which is made small and sent when it is still on the phone only. */
export const uploadSpotPhoto = async (photo: ChosenPhoto | undefined, folderName: string) => {
  if (!photo) return undefined;
  if (!isAsset(photo)) return photo.id;
  return uploadOnce(photo, async () => requestUploadImage({ image: await resizeImageAsync(photo), folderName }));
};
