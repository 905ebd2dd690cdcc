/*
 * Pages sideways through pictures of one width and marks the current one with dots. The scroll
 * position is the source of the page: each scroll event is divided by the page width and rounded,
 * and the result goes to the indicator. A single picture gets no dots.
 */
import { useState } from "react";
import {
  type DimensionValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";

import { colors } from "@/constants";

import { Indicator, type IndicatorProps } from "../primitives/Indicator";
import { Photo } from "./Photo";

type Props = {
  /**
   * Shown in this order, and the index given to onPress counts along it from 0.
   */
  mediaUrls: string[];
  /** Of a page; give its height, or its width to height. */
  width: number;
  height?: DimensionValue;
  /**
   * Finds a photo's height from the width where no height is given.
   */
  aspectRatio?: number;
  onPress?: (index: number) => void;
  /** How the dots look, where not as usual. */
  dots?: Omit<IndicatorProps, "page" | "totalPage">;
  style?: StyleProp<ViewStyle>;
};

/** Pictures side by side in a rounded box, one to a page, with dots for where one is. */
export const MediaPager = ({ mediaUrls, width, height, aspectRatio, onPress, dots, style }: Props) => {
  // Changes about halfway between two pages: at a width of 350, an offset of 170 rounds to page 0
  // and one of 180 to page 1.
  const [page, setPage] = useState(0);
  return (
    <View style={[styles.box, { width }, style]}>
      <ScrollView
        horizontal
        pagingEnabled
        snapToInterval={width}
        disableIntervalMomentum
        decelerationRate="fast"
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {mediaUrls.map((url, index) => (
          <TouchableOpacity
            key={index}
            activeOpacity={0.9}
            disabled={!onPress}
            onPress={() => onPress?.(index)}
            accessibilityRole="button"
            accessibilityLabel={`사진 ${index + 1}/${mediaUrls.length}`}
          >
            <Photo source={url} style={{ width, height, aspectRatio }} />
          </TouchableOpacity>
        ))}
      </ScrollView>
      {mediaUrls.length > 1 && (
        <Indicator page={page} totalPage={mediaUrls.length} gap={8} {...dots} style={[styles.dots, dots?.style]} />
      )}
    </View>
  );
};

/**
 * The dots lie over the pictures and let touches through, so a press there still reaches the
 * picture below.
 */
const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: "hidden", backgroundColor: colors.GRAY1 },
  dots: { position: "absolute", left: 0, right: 0, bottom: 10, pointerEvents: "none" },
});
