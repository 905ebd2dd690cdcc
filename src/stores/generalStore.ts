/*
 * Holds the one animation that plays over the screens, and whether it shows. Showing and
 * dismissing both replace the whole record, so nothing of an earlier animation stays behind.
 */
import type { ViewStyle } from "react-native";
import { create } from "zustand";

import type { AnimationSource } from "@/platform/animation";

type AppLottie = {
  visible: boolean;
  source?: AnimationSource;
  loop: boolean;
  /** Added to the overlay's position. */
  offset?: Pick<ViewStyle, "top" | "bottom" | "left" | "right">;
};

type GeneralState = {
  appLottie: AppLottie;
  showAppLottie: (source: AnimationSource, loop?: boolean, offset?: AppLottie["offset"]) => void;
  dismissAppLottie: () => void;
};

/** The animation that plays over every screen. */
export const useGeneralStore = create<GeneralState>()((set) => ({
  appLottie: { visible: false, loop: false },
  // Without an offset, that of the animation before is cleared too.
  showAppLottie: (source, loop = false, offset) => set({ appLottie: { visible: true, source, loop, offset } }),
  dismissAppLottie: () => set({ appLottie: { visible: false, loop: false } }),
}));
