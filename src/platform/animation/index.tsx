import LottieView from "lottie-react-native";
import { useEffect, useImperativeHandle, useRef } from "react";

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
      autoPlay={autoPlay}
      loop={loop}
      resizeMode={isCovering ? "cover" : "contain"}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) finish();
      }}
      style={[{ aspectRatio: source.w / source.h }, style]}
    />
  );
};
