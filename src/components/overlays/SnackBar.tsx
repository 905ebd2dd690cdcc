import { useEffect } from "react";
import { StatusBar, StyleSheet } from "react-native";
import Animated, { FadeInDown, FadeInUp, FadeOut } from "react-native-reanimated";

import { colors } from "@/constants";
import { appPlatform } from "@/platform/app";
import { type SnackBarPosition, useSnackBarStore } from "@/stores/snackBarStore";

import { Typo } from "../primitives/Typo";
import { useBottomSpace, useSafeAreaInsets } from "../primitives/useSafeAreaInsets";
import { Layer } from "./Layer";

const DURATION = 2000;
const MARGIN = 20;

/** The one snack message of the app: two seconds over everything else, from its latest text on. */
export const SnackBar = () => {
  const { visible, label, position, dismiss } = useSnackBarStore();
  const place = usePlace(position);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(dismiss, DURATION);
    return () => clearTimeout(timer);
  }, [visible, label, position, dismiss]);

  if (!visible) return null;
  return (
    <Layer name="message">
      <Animated.View
        entering={(position === "top" ? FadeInUp : FadeInDown).duration(200)}
        exiting={FadeOut.duration(150)}
        style={[styles.panel, place]}
        pointerEvents="none"
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
      >
        <Typo type="H6_M" style={styles.label}>
          {label}
        </Typo>
      </Animated.View>
    </Layer>
  );
};

const usePlace = (position?: SnackBarPosition) => {
  const { top } = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();
  if (position === "top") {
    return { top: (appPlatform === "ios" ? top : (StatusBar.currentHeight ?? 24)) + MARGIN };
  }
  return { bottom: (position === "bottom-safe-area" ? bottomSpace + 56 : 0) + MARGIN };
};

const styles = StyleSheet.create({
  panel: {
    position: "absolute",
    left: MARGIN,
    right: MARGIN,
    paddingVertical: 14,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: "rgba(22, 25, 29, 0.8)",
  },
  label: { color: colors.WHITE },
});
