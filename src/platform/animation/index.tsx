import LottieView from "lottie-react-native";
import { useEffect, useImperativeHandle, useRef } from "react";
import { useReducedMotion } from "react-native-reanimated";

import type { AnimationProps } from "./types";
import { useFinish } from "./useFinish";

export type { AnimationHandle, AnimationSource } from "./types";

export const Animation = ({
  ref,
  source,
  autoPlay = false,
  loop = false,
  isCovering = false,
  onFinish,
  style,
}: AnimationProps) => {
  const player = useRef<LottieView>(null);
  const { start, finish } = useFinish(source, onFinish);
  // Whoever has set the phone to move less gets a picture of what would go round for ever.
  const isCalm = useReducedMotion() && loop;

  useEffect(() => {
    if (autoPlay && !loop) start();
  }, [autoPlay, loop, start]);

  useImperativeHandle(ref, () => ({
    play: () => {
      player.current?.reset();
      player.current?.play();
      if (!loop) start();
    },
  }));

  return (
    <LottieView
      ref={player}
      // The player's own type allows any contents here.
      source={source as React.ComponentProps<typeof LottieView>["source"]}
      autoPlay={autoPlay && !isCalm}
      loop={loop}
      resizeMode={isCovering ? "cover" : "contain"}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) finish();
      }}
      style={[{ aspectRatio: source.w / source.h }, style]}
    />
  );
};
