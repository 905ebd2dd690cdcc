import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";

import { colors } from "@/constants";
import { useAnnouncement } from "@/hooks/useAnnouncement";
import { type SnackBarPosition, useSnackBarStore } from "@/stores/snackBarStore";

import { Typo } from "../primitives/Typo";
import { useBottomSpace, useSafeAreaInsets } from "../primitives/useSafeAreaInsets";
import { Layer } from "./Layer";
import { useAppearance } from "./useAppearance";

const DURATION = 2000;
const MARGIN = 20;
/** Kept free at the top, with some air: there stand the way back and, on a mission's map, its clock. */
const HEADER = 64;

/** The one snack message of the app: two seconds over everything else, from its latest text on. */
export const SnackBar = () => {
  const { visible, label, position, dismiss } = useSnackBarStore();

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(dismiss, DURATION);
    return () => clearTimeout(timer);
  }, [visible, label, position, dismiss]);

  return visible ? (
    <Layer name="message">
      <Message label={label} position={position} />
    </Layer>
  ) : null;
};

const Message = ({ label, position }: { label: string; position?: SnackBarPosition }) => {
  useAnnouncement(label);
  const place = usePlace(position);
  const appearance = useAppearance();
  const slide = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ translateY: interpolate(appearance.get(), [0, 1], [position === "top" ? -12 : 12, 0]) }],
  }));
  return (
    <Animated.View style={[styles.panel, place, slide]} pointerEvents="none">
      <Typo type="H6_M" style={styles.label}>
        {label}
      </Typo>
    </Animated.View>
  );
};

const usePlace = (position?: SnackBarPosition) => {
  const { top } = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();
  if (position === "top") {
    return { top: top + HEADER };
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
    // Unlike the tab bar, over which it may lie.
    backgroundColor: colors.GRAY9,
  },
  label: { color: colors.WHITE },
});
