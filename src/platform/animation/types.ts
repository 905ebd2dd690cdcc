import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** A document in the Lottie format. */
export type AnimationSource = {
  v: string;
  /** Frames in a second, the first frame and the last. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
};

export type AnimationHandle = {
  /** From the beginning. */
  play: () => void;
};

export type AnimationProps = {
  ref?: Ref<AnimationHandle>;
  source: AnimationSource;
  /** Whether it starts by itself. */
  autoPlay?: boolean;
  loop?: boolean;
  /** Whether it fills the whole box, and is cut where it doesn't fit; without it all of the picture shows. */
  isCovering?: boolean;
  /** Called once for each play that isn't a loop, even where the device shows no animations. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
};
