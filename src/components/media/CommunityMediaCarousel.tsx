import { memo } from "react";
import { useWindowDimensions } from "react-native";

import { MediaPager } from "./MediaPager";

type Props = { mediaUrls: string[]; onPress?: (index: number) => void };

/** The pictures of a post on its own page. */
export const CommunityMediaCarousel = memo(function CommunityMediaCarousel(props: Props) {
  const { width } = useWindowDimensions();
  return <MediaPager width={width - 40} height={200} style={{ marginTop: 12 }} {...props} />;
});
