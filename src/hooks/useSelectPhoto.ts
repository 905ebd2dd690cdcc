import { useState } from "react";

import { customCommunityEventCategories, sendClick } from "@/analytics";
import { AppError, requestUploadImages, uploadOnce } from "@/api";
import { pickPhotos } from "@/platform/photos";
import { mediaImagesConvert, type PickedPicture, resizeImageAsync } from "@/utils";

import { useBegunForm, useKeptForm } from "./useBegunForm";
import { useDialog } from "./useDialog";

/** A photo of a text being written; one that is stored already has its `id`. */
type SelectedImage = { id?: number } & Partial<PickedPicture>;

const pickPhoto = async (): Promise<SelectedImage[]> => {
  const { didCancel, errorCode, errorMessage, assets = [] } = await pickPhotos({ limit: 1 });
  if (errorCode) throw AppError.of({ message: "유효하지 않은 이미지입니다" });
  if (didCancel || assets.length === 0) return [];
  if (errorMessage) throw AppError.of({ message: errorMessage });
  return assets;
};

const upload = async (image: SelectedImage, folderName: string): Promise<number> => {
  const { id, uri, fileName, type, width = 0, height = 0 } = image;
  if (id !== undefined) return id;
  if (!uri || !fileName || !type) {
    sendClick(customCommunityEventCategories.POPUP_COMMUNITY_FILETYPEERROR);
    throw AppError.of({ message: "이미지 형식이 유효하지 않습니다" });
  }
  return uploadOnce(image, async () => {
    // The phone's own file may be one that browsers can't show, and tells where it was taken.
    const picture = await resizeImageAsync({ uri, type, width, height });
    return requestUploadImages({ images: [picture], folderName });
  });
};

type Options = {
  /** Those that are stored already. */
  images: Parameters<typeof mediaImagesConvert>[0];
  /** What else the form holds; `useBegunForm` gives it back if the app ends while a photo is picked. */
  beside: object;
};

/** The photos of a text that is being written, from the library to the service. */
export const useSelectPhoto = ({ images, beside }: Options) => {
  const begun = useBegunForm<object, SelectedImage>();
  const [selectedImages, setSelectedImages] = useState(() => begun?.photos ?? mediaImagesConvert(images));
  const leaveFor = useKeptForm({ values: beside, photos: selectedImages });

  const { tellFailure } = useDialog();

  const addPhoto = async () => {
    try {
      const picked = await leaveFor(pickPhoto);
      if (picked.length > 0) setSelectedImages((held) => [...held, ...picked]);
    } catch (failure) {
      tellFailure(failure);
    }
  };

  const removePhoto = (position: number) => setSelectedImages((held) => held.filter((_, index) => index !== position));

  /** The ids of all photos in their order; null when one could not be stored, so that nothing is saved without it. */
  const uploadImages = async (folderName: string): Promise<number[] | null> => {
    try {
      return await Promise.all(selectedImages.map((image) => upload(image, folderName)));
    } catch (failure) {
      tellFailure(failure);
      return null;
    }
  };

  return { selectedImages, addPhoto, removePhoto, uploadImages };
};
