/*
 * Draws the round check-in button and, while a check-in is possible, a moving background in it and
 * a tooltip above it. Both follow canCheckIn, but the background is mounted and unmounted with it,
 * while the tooltip stays mounted and fades. isBusy swaps the flag for a spinner and marks the
 * button busy; presses still reach onPress.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";

import { lotties } from "@/assets";
import { Icon, Pressable, shadowPresets, Typo } from "@/components";
import { colors } from "@/constants";
import { useAppState } from "@/hooks";
import { Animation } from "@/platform/animation";

import { useTransition } from "../useTransition";

/**
 * The tooltip's place follows from it too: 64 + 6 = 70 from the bottom, and (64 - 172) / 2 = -54
 * from the left, which centres its 172 points over the button.
 */
const SIZE = 64;

type Props = { canCheckIn: boolean; isBusy: boolean; onPress: () => void };

export const CheckInButton = ({ canCheckIn, isBusy, onPress }: Props) => {
  // Serves as the animation's key below, so a change of the app's state mounts a new player, which
  // starts by autoPlay.
  const appState = useAppState();
  return (
    <>
      <Tooltip isShown={canCheckIn} />
      <Pressable
        style={styles.shadow}
        opacity={0.8}
        onPress={onPress}
        accessibilityLabel="체크인"
        accessibilityState={{ busy: isBusy }}
        accessibilityHint={canCheckIn ? "체크인 가능 지역에 있어요" : undefined}
      >
        <View style={styles.circle}>
          {canCheckIn && (
            <Animation
              // Players stand still after the app was in the background.
              key={appState}
              source={lotties.CHECKINABLE_CIRCLE_BUTTON_BACKGROUND}
              autoPlay
              loop
              isCovering
              style={StyleSheet.absoluteFill}
            />
          )}
          {isBusy ? <ActivityIndicator color={colors.WHITE} /> : <Icon name="FLAG" size={32} color="WHITE" />}
        </View>
      </Pressable>
    </>
  );
};

const Tooltip = ({ isShown }: { isShown: boolean }) => {
  const appearance = useTransition(isShown ? 1 : 0);
  // Fades in while rising 42 points: at 0 it is transparent and 42 below its place, at 0.5 half
  // visible and 21 below, at 1 in place.
  const rise = useAnimatedStyle(() => ({
    opacity: appearance.get(),
    transform: [{ translateY: interpolate(appearance.get(), [0, 1], [42, 0]) }],
  }));
  // Hidden from screen readers, because the button's accessibility hint says the same text.
  return (
    <Animated.View style={[styles.tooltip, rise]} pointerEvents="none" aria-hidden>
      <View style={styles.box}>
        <Icon name="SHINING" size={16} />
        <Typo type="H11_M" style={styles.text}>
          체크인 가능 지역에 있어요
        </Typo>
      </View>
      <View style={styles.arrow} />
    </Animated.View>
  );
};

/**
 * Shared by the box and the arrow, so that they look like one shape.
 */
const SHADE = "rgba(22, 25, 29, 0.8)";

const styles = StyleSheet.create({
  shadow: { borderRadius: SIZE / 2, backgroundColor: colors.MAIN5, ...shadowPresets.MAP_DP2 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: "hidden",
  },
  tooltip: { position: "absolute", bottom: SIZE + 6, left: (SIZE - 172) / 2, width: 172, alignItems: "center" },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    width: "100%",
    height: 30,
    borderRadius: 6,
    backgroundColor: SHADE,
  },
  text: { color: colors.WHITE },
  arrow: {
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 6,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderTopColor: SHADE,
  },
});
