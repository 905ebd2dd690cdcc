/*
 * Changes the profile picture in two ways, with a photo from the library or back to the default.
 * Both end in the same inner function, which marks the change as running, sends the new media id
 * through changeUser and tells of a failure. The library path checks the picked photo first, so
 * one that can't be used is refused before any upload.
 */
import { useState } from "react";

import { requestModifyUserAvatar, uploadMediaOrAssets } from "@/api";
import { IMAGE_SIZE_MAXIMUM_LIMIT, strings } from "@/constants";
import { useDialog, usePermission, useSingleFlight } from "@/hooks";
import { type PickedPhoto, pickPhotos } from "@/platform/photos";
import { changeUser } from "@/stores";

/** The largest picture that is uploaded, in bytes. */
const UPLOAD_LIMIT = 3 * 1024 * 1024;

const isUsable = ({ fileName, uri, width, height, type }: PickedPhoto) =>
  !!(fileName && uri && width && height && type);

/** Gives the customer another profile picture, or none; one change at a time. */
export const useChangeAvatar = () => {
  const [isChanging, setIsChanging] = useState(false);
  const { alert, tellFailure } = useDialog();
  const { requestPermissionAsync } = usePermission(["gallery"], { onSuccess: () => {} });

  // The id is looked up inside the try, so a failed upload is told just like a failed request. A
  // null id stands for no picture.
  const change = async (findMediaId: () => Promise<number | null>) => {
    setIsChanging(true);
    try {
      await changeUser(async () => requestModifyUserAvatar({ mediaId: await findMediaId() }));
    } catch (failure) {
      tellFailure(failure);
    }
    setIsChanging(false);
  };

  const openPhotoLibrary = useSingleFlight(async () => {
    // The system's picker may show pictures whatever the answer is.
    await requestPermissionAsync().catch(() => false);
    // A result without assets becomes an empty list and ends quietly, like a cancelled pick. An
    // error code is looked at before either.
    const { didCancel, errorCode, errorMessage, assets = [] } = await pickPhotos({ limit: 1 });
    if (errorCode) return void alert(errorMessage || strings.MESSAGE_INVALID_IMAGE);
    if (didCancel || assets.length === 0) return;
    const [photo] = assets;
    if (!isUsable(photo)) return void alert(strings.MESSAGE_INVALID_IMAGE);
    // Two limits apply: this one refuses the picked file, while UPLOAD_LIMIT, 3,145,728 bytes, is
    // handed to the upload.
    if (photo.fileSize > IMAGE_SIZE_MAXIMUM_LIMIT) return void alert(strings.IMAGE_VOLUME_LIMIT_NOTICE);
    await change(async () => (await uploadMediaOrAssets([photo], UPLOAD_LIMIT))[0]);
  });

  const setPhotoAsDefault = useSingleFlight(() => change(async () => null));

  return { isChanging, openPhotoLibrary, setPhotoAsDefault };
};
