import { useRef } from "react";
import { useWindowDimensions } from "react-native";

import { type ImageZoomHandle, ImageZoomModal, MediaPager } from "@/components";
import { colors } from "@/constants";

type Props = {
  images: string[];
  /** The pictures' width to height. */
  ratio?: number;
};

/** Photos side by side. A press shows all of them large, from the first one on. */
export const ImageCarousel = ({ images, ratio = 1.675 }: Props) => {
  const { width } = useWindowDimensions();
  const viewer = useRef<ImageZoomHandle>(null);
  return (
    <>
      <MediaPager
        mediaUrls={images}
        width={width - 40}
        aspectRatio={ratio}
        dots={dots}
        onPress={() => viewer.current?.present()}
      />
      <ImageZoomModal ref={viewer} images={images} />
    </>
  );
};

const dots = {
  activeColor: colors.WHITE,
  inactiveColor: "rgba(255, 255, 255, .5)",
  dotStyle: { width: 6, height: 6 },
  style: { bottom: 8 },
};
