import { BlurView } from "expo-blur";
import { StyleSheet, View } from "react-native";
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";

import { NotificationBell, Typography, useSafeAreaInsets } from "@/components";
import { useAuthCheckNavigation } from "@/hooks";

const AnimatedBlurView = Animated.createAnimatedComponent(BlurView);

const BAR_HEIGHT = 52;
/** By this offset the ground is fully there. */
const FADE = 100;

type Props = {
  /** How far the list below has been scrolled. */
  scrollOffset: SharedValue<number>;
};

/** A bar to lay over the tab's list in place of the shared one; its ground comes as the list moves under it. */
export const BlurHeader = ({ scrollOffset }: Props) => {
  const navigation = useAuthCheckNavigation();
  const { top } = useSafeAreaInsets();
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollOffset.get(), [0, FADE], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <View style={[styles.header, { height: top + BAR_HEIGHT }]}>
      <AnimatedBlurView tint="light" intensity={24} style={[StyleSheet.absoluteFill, fade]} />
      <View style={styles.bar}>
        <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
          더 보기
        </Typography>
        <NotificationBell onPress={() => navigation.navigate("NotificationList")} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, justifyContent: "flex-end" },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: BAR_HEIGHT,
    paddingHorizontal: 20,
  },
});
