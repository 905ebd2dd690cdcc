import lottie, { type AnimationItem } from "lottie-web/build/player/lottie_light";
import { useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";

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
  const element = useRef<HTMLDivElement>(null);
  const player = useRef<AnimationItem>(undefined);
  const { start, finish } = useFinish(source, onFinish);

  useEffect(() => {
    if (!element.current) return;
    // Whoever has set the phone to move less gets a picture of what would go round for ever.
    const isCalm = loop && matchMedia("(prefers-reduced-motion: reduce)").matches;
    const loaded = lottie.loadAnimation({
      container: element.current,
      renderer: "svg",
      // The player writes into what it is given.
      animationData: structuredClone(source),
      autoplay: autoPlay && !isCalm,
      loop,
      rendererSettings: { preserveAspectRatio: `xMidYMid ${isCovering ? "slice" : "meet"}` },
    });
    player.current = loaded;
    // The pictures between two steps of the drawing cost as much as the steps, sixty times a second.
    loaded.setSubframe(!loop);
    loaded.addEventListener("complete", finish);
    if (autoPlay && !loop) start();
    // Nobody sees what lies under another tab or below the edge.
    const watch = new IntersectionObserver(([{ isIntersecting }]) => (isIntersecting ? loaded.play() : loaded.pause()));
    if (autoPlay && loop && !isCalm) watch.observe(element.current);
    return () => {
      watch.disconnect();
      loaded.destroy();
    };
  }, [source, autoPlay, loop, isCovering, start, finish]);

  useImperativeHandle(ref, () => ({
    play: () => {
      player.current?.goToAndPlay(0);
      if (!loop) start();
    },
  }));

  return (
    <View style={[{ aspectRatio: source.w / source.h }, style]}>
      <div ref={element} aria-hidden style={{ position: "absolute", inset: 0, overflow: "hidden" }} />
    </View>
  );
};
