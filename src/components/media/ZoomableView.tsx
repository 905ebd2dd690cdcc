/*
 * Scales whatever it wraps with a pinch, within a smallest and a largest scale. One shared value
 * holds the scale on show and the other the scale at which the last pinch ended; each pinch
 * multiplies the latter.
 */
import type { DimensionValue, ViewProps } from "react-native";
import { Gesture, GestureDetector, GestureHandlerRootView } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";

type Props = ViewProps & { w?: DimensionValue; h?: DimensionValue; minScale?: number; maxScale?: number };

/** Its contents grow and shrink with a pinch, about their centre, and stay as they are left. */
export const ZoomableView = ({ w = "100%", h = "100%", minScale = 0.5, maxScale = 5, style, ...props }: Props) => {
  const scale = useSharedValue(1);
  const savedScale = useSharedValue(1);
  const pinch = Gesture.Pinch()
    .onUpdate((event) => {
      // With 2 saved and the default limits, a pinch of 3 asks for 6 and gets 5.
      scale.set(Math.min(maxScale, Math.max(minScale, savedScale.get() * event.scale)));
    })
    .onEnd(() => {
      // Each pinch reports its scale from 1 again, so without this the contents would jump back to
      // their first size.
      savedScale.set(scale.get());
    });
  const zoom = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <GestureHandlerRootView style={{ width: w, height: h }}>
      {/* One finger still scrolls the page. */}
      <GestureDetector gesture={pinch} touchAction="pan-y">
        <Animated.View {...props} style={[{ width: "100%", height: "100%" }, style, zoom]} />
      </GestureDetector>
    </GestureHandlerRootView>
  );
};
