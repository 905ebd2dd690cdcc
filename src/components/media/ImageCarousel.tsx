/*
 * Shows pictures in a carousel as wide as the window, with a page count laid over it. One size,
 * worked out from the window, serves the outer box, the carousel and each photo. The carousel
 * reports its progress, pageAt turns that into an index, and the page state carries it to
 * PageCount. A caller that passes a ref gets the carousel's own handle.
 */
import { type Ref, useState } from "react";
import { type ImageRequireSource, StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import { Carousel, type CarouselRef } from "react-native-reanimated-carousel";

import { swipeSideways } from "../primitives/swipeSideways";
import { PageCount } from "./PageCount";
import { pageAt } from "./pageAt";
import { Photo } from "./Photo";

type Props = {
  ref?: Ref<CarouselRef>;
  /** Pictures of the app, or addresses. */
  images: (ImageRequireSource | string)[];
  /** The pictures' width to height. */
  ratioX: number;
  ratioY: number;
  onPress?: (index: number) => void;
};

/** Pictures as wide as the window, one after the other and round again, with a count of where one is. */
export const ImageCarousel = ({ ref, images, ratioX, ratioY, onPress }: Props) => {
  const { width } = useWindowDimensions();
  // A ratio of 16 to 9 in a window 400 wide gives 400 / 16 * 9 = 225 high.
  const size = { width, height: (width / ratioX) * ratioY };
  const [page, setPage] = useState(0);
  return (
    <View style={size}>
      <Carousel
        ref={ref}
        data={images}
        loop={images.length > 1}
        style={size}
        onConfigurePanGesture={swipeSideways}
        onProgressChange={(progress) => setPage(pageAt(progress, images.length))}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            activeOpacity={0.5}
            disabled={!onPress}
            onPress={() => onPress?.(index)}
            accessibilityRole="imagebutton"
            accessibilityLabel={`사진 ${index + 1}/${images.length}`}
          >
            <Photo source={item} style={size} />
          </TouchableOpacity>
        )}
      />
      <PageCount page={page} totalPage={images.length} style={styles.count} />
    </View>
  );
};

/**
 * PageCount puts this after its own style, so these offsets and this paler ground win over its
 * defaults.
 */
const styles = StyleSheet.create({ count: { top: 14, right: 14, backgroundColor: "rgba(22, 25, 29, .2)" } });
