import { useRef } from "react";
import { useWindowDimensions } from "react-native";

import { type ImageZoomHandle, ImageZoomModal, MediaPager } from "@/components";
import type { Media } from "@/models";

type Props = {
  medias: Media[];
  /** What stands beside the photos, to both edges of the window. */
  besides?: number;
  aspectRatio: number;
};

/** Photos side by side. A press shows them large. */
export const PhotoPager = ({ medias, besides = 40, aspectRatio }: Props) => {
  const { width } = useWindowDimensions();
  const viewer = useRef<ImageZoomHandle>(null);
  const urls = medias.map(({ bufferFullUrl }) => bufferFullUrl ?? "");
  return (
    <>
      <MediaPager
        mediaUrls={urls}
        width={width - besides}
        aspectRatio={aspectRatio}
        onPress={(index) => viewer.current?.present(index)}
      />
      <ImageZoomModal ref={viewer} images={urls} />
    </>
  );
};
