import { useState } from "react";
import { Image, type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { images } from "@/assets";
import { Icon, Pressable, Typography } from "@/components";
import { colors, radii, shadowPresets, strings } from "@/constants";

/** Width to height of the wheel's picture and of the pin's, which lie on each other. */
const RATIO = 32 / 37;

/** The largest size that fits, and how far from the lower edge the count stands. */
const fit = ({ width, height }: LayoutRectangle) => {
  const isWide = width / height > RATIO;
  const size = isWide ? { width: height * RATIO, height } : { width, height: width / RATIO };
  // Beside a wide window's wheel there is so much room that the count would climb up to its fields.
  const countBottom = isWide ? Math.min((width - size.width) / 2, 12) : (height - size.height) / 2 + 16;
  return { size, countBottom };
};

type Props = {
  /** In degrees; against the clock below zero. */
  rotateDegree: SharedValue<number>;
  onPress: () => void;
  /** The chances that are left; undefined until that is known. */
  count?: number;
  style?: StyleProp<ViewStyle>;
};

export const RouletteWheel = ({ rotateDegree, onPress, count, style }: Props) => {
  const [box, setBox] = useState<LayoutRectangle>();
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotateDegree.get()}deg` }] }));
  const { size, countBottom } = box ? fit(box) : {};
  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setBox(nativeEvent.layout)}>
      {size && (
        <>
          <Animated.Image source={images.ROULETTE_WHEEL} style={[styles.picture, size, turn]} />
          <Image source={images.ROULETTE_PIN} style={[styles.picture, size]} />
        </>
      )}
      <Pressable onPress={onPress} accessibilityLabel={strings.ACTION_SPIN_ROULETTE}>
        <Icon name="ROULETTE_START" size={74} />
      </Pressable>
      {count !== undefined && size && (
        <View style={[styles.count, { bottom: countBottom }]}>
          <Typography variant="H7_M" color="GRAY11">
            {`${strings.REMAINS_COUNT} : `}
            <Typography inherit bold color="MAIN5">
              {count}
            </Typography>
            {strings.SUFFIX_TIMES}
          </Typography>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  picture: { position: "absolute" },
  count: {
    position: "absolute",
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: radii.full,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP2,
  },
});
