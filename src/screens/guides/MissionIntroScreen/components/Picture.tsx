import { Image } from "react-native";

import { type ImageName, images, imageTexts } from "@/assets";

/** As wide as the page; its height is that on a page 375 wide. */
export const Picture = ({ name, height, marginTop }: { name: ImageName; height: number; marginTop?: number }) => (
  <Image
    source={images[name]}
    alt={imageTexts[name] ?? ""}
    style={{ width: "100%", height: "auto", aspectRatio: 375 / height, marginTop }}
  />
);
