/*
 * Shows a text button that stays mounted and fades in or out with `isShown`.
 */
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { Pressable, Typography } from "@/components";

type Props = { isShown: boolean; onPress: () => void };

/** The way out of the guided first use, in its header. */
export const SkipButton = ({ isShown, onPress }: Props) => {
  // The opacity takes 300 ms to change, but presses and screen readers are shut out at once, not
  // when the fade ends.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration: 300 }) }));
  return (
    <Animated.View style={fade} aria-hidden={!isShown}>
      <Pressable disabled={!isShown} opacity={0.5} onPress={onPress} style={{ paddingVertical: 10 }}>
        <Typography variant="H7_M" color="GRAY1">
          다음에 하기
        </Typography>
      </Pressable>
    </Animated.View>
  );
};
