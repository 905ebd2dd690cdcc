import { type ReactNode, useEffect, useState } from "react";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

import { hapticTick } from "@/platform/haptics";

/** By then the board has turned to the stamp's page. */
const DELAY = 500;
const FALL = 260;

/** Lets a stamp that was earned just now fall onto its place. */
export const Landing = ({ isNew, children }: { isNew: boolean; children: ReactNode }) => {
  /** A stamp doesn't fall again when the board is read once more, nor stop falling as it grows older. */
  const [falls] = useState(isNew);
  const fall = useSharedValue(falls ? 1 : 0);

  useEffect(() => {
    if (!falls) return;
    fall.set(withDelay(DELAY, withTiming(0, { duration: FALL, easing: Easing.in(Easing.quad) })));
    const timer = setTimeout(hapticTick, DELAY + FALL);
    return () => clearTimeout(timer);
  }, [fall, falls]);

  const style = useAnimatedStyle(() => ({
    opacity: Math.min(1, (1 - fall.get()) * 3),
    transform: [{ scale: 1 + fall.get() * 1.6 }, { rotate: `${fall.get() * -24}deg` }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
};
