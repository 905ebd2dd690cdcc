/*
 * Shows a looping row of pictures and overlays a count such as "2/5" in the top right corner. The
 * carousel reports its position while it moves; that is rounded to a page and kept in state, which
 * the count alone reads. A press passes the index of the picture to `onPress`.
 */
import { type Ref, useState } from "react";
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, useWindowDimensions, View } from "react-native";
import { Carousel, type CarouselRef } from "react-native-reanimated-carousel";

import { swipeSideways } from "./swipeSideways";
import { Typography } from "./Typography";

type Props = {
  ref?: Ref<CarouselRef>;
  /** Pictures, or their addresses. */
  images: (ImageSourcePropType | string)[];
  /** The pictures' width to height. */
  ratioX: number;
  ratioY: number;
  onPress?: (index: number) => void;
};

/** Pictures side by side, as wide as the window, with a count of where one is. */
export const ImageCarousel = ({ ref, images, ratioX, ratioY, onPress }: Props) => {
  const { width } = useWindowDimensions();
  // With a window 390 wide and a ratio of 4 to 3, this gives 390 / 4 * 3 = 292.5. It follows the
  // window when that changes.
  const height = (width / ratioX) * ratioY;
  const [index, setIndex] = useState(0);
  return (
    <View>
      <Carousel
        ref={ref}
        data={images}
        loop
        style={{ width, height }}
        onConfigurePanGesture={swipeSideways}
        onProgressChange={(position) => {
          const page = Math.round(position);
          // Past halfway from the last picture to the first, rounding gives a page that doesn't
          // exist: of 3 pictures, 2.6 becomes 3. That is the first picture coming round again, so
          // it counts as 0.
          setIndex(page < images.length ? page : 0);
        }}
        renderItem={({ item, index: page }) => (
          <TouchableOpacity
            activeOpacity={0.5}
            onPress={() => onPress?.(page)}
            accessibilityRole="imagebutton"
            accessibilityLabel={`사진 ${page + 1}/${images.length}`}
          >
            <Image source={typeof item === "string" ? { uri: item } : item} style={{ width, height }} />
          </TouchableOpacity>
        )}
      />
      <View style={styles.count} pointerEvents="none">
        <Typography variant="LABEL3" color="WHITE">{`${index + 1}/${images.length}`}</Typography>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  count: {
    position: "absolute",
    top: 14,
    right: 14,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 9999,
    backgroundColor: "rgba(22, 25, 29, .2)",
  },
});
