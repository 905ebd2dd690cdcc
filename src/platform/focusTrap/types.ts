import type { ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, ViewProps, ViewStyle } from "react-native";

export type FocusTrapProps = Pick<ViewProps, "pointerEvents"> & {
  /** It takes the keyboard's focus and gives it back, but what lies beside it can be reached meanwhile. */
  isPassable?: boolean;
  /** The keyboard has come to something that lies below the window's edge, or behind what stands there. */
  onReachBelow?: () => void;
  /** Lies behind the children, and closes them by a press. */
  backdrop?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export type CoverableProps = ViewProps & {
  /** Something lies over it that wants an answer first: a screen reader must not get at it. */
  isCovered: boolean;
};

/** Tells what was pressed, so that the focus can go back there. */
export type RememberPress = (press: GestureResponderEvent) => void;
