import { AccessibilityInfo } from "react-native";

import type { Announce } from "./types";

/** Live regions are known to Android alone. */
export const announce: Announce = (text) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
