import type { ReactNode } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";

export type FocusTrapProps = Pick<ViewProps, "pointerEvents"> & {
  /** It takes the keyboard's focus and gives it back, but what lies beside it can be reached meanwhile. */
  isPassable?: boolean;
  /** The keyboard has come to something that lies below the window's edge, or behind what stands there. */
  onReachBelow?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};
