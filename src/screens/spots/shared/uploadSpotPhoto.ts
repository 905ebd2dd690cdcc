import { requestUploadImage, uploadOnce } from "@/api";
import type { ChosenPhoto } from "@/components";
import type { Media } from "@/models";
import { isAsset, resizeImageAsync, storedPhotos } from "@/utils";

/** A spot's photo as the service has it; one that is still on the phone only is made small and sent before. */
export const uploadSpotPhoto = async (
  photo: ChosenPhoto | undefined,
  folderName: string,
): Promise<Media | undefined> => {
  if (!photo || !isAsset(photo)) return photo;
  const id = await uploadOnce(photo, async () =>
    requestUploadImage({ image: await resizeImageAsync(photo), folderName }),
  );
  return storedPhotos([photo], [id])[0].media;
};
