/*
 * Scales its contents with a pinch, while the outer view keeps its size and so the layout around
 * it stays still.
 */
import type { DimensionValue, ViewProps } from "react-native";
import { View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";

type Props = ViewProps & { w?: DimensionValue; h?: DimensionValue; minScale?: number; maxScale?: number };

/** Its contents grow and shrink with a pinch, about their centre. */
export const ZoomableView = ({ w = "100%", h = "100%", minScale = 0.5, maxScale = 5, style, ...props }: Props) => {
  const scale = useSharedValue(1);
  // The scale at which the last pinch ended. Each pinch reports its own scale starting from 1, so
  // it has to be multiplied by this one.
  const savedScale = useSharedValue(1);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      // From a saved 2, a pinch of 3 gives 6, which `maxScale` holds at 5.
      scale.set(Math.min(maxScale, Math.max(minScale, savedScale.get() * event.scale)));
    })
    .onEnd(() => {
      savedScale.set(scale.get());
    });
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <GestureDetector gesture={pinch}>
      <View style={{ width: w, height: h }}>
        <Animated.View style={[{ width: w, height: h }, style, zoom]} {...props} />
      </View>
    </GestureDetector>
  );
};
