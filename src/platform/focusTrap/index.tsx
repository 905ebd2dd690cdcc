import { View } from "react-native";

import type { FocusTrapProps } from "./types";

/** Keeps keyboard and screen reader inside its children for as long as it stands. */
export const FocusTrap = ({ isPassable = false, onReachBelow: _, ...props }: FocusTrapProps) => (
  <View accessibilityViewIsModal={!isPassable} {...props} />
);
