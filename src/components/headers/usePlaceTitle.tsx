import { useLayoutEffect } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";

import { colors, radii } from "@/constants";
import { useScreenNavigation } from "@/navigation/navigationRef";

import { Avatar } from "../community/Avatar";
import { Typography } from "../primitives/Typography";

/** Scrolled by this much, the title shows in full. */
const REACH = 200;

type Title = {
  text: string;
  /** Whose place it is; null without a picture. */
  avatarUrl?: string | null;
};

/** Puts a place's name into the header, where it appears as the place itself scrolls away. */
export const usePlaceTitle = ({ text, avatarUrl }: Partial<Title>) => {
  const { setOptions } = useScreenNavigation();
  const offset = useSharedValue(0);
  useLayoutEffect(() => {
    if (text) setOptions({ headerTitle: () => <PlaceTitle text={text} avatarUrl={avatarUrl} offset={offset} /> });
  }, [setOptions, text, avatarUrl, offset]);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => offset.set(nativeEvent.contentOffset.y);
};

const PlaceTitle = ({ text, avatarUrl, offset }: Title & { offset: SharedValue<number> }) => {
  const fade = useAnimatedStyle(() => ({ opacity: Math.min(Math.max(offset.get(), 0) / REACH, 1) }));
  return (
    <Animated.View style={[styles.pill, fade]}>
      {avatarUrl !== undefined && <Avatar url={avatarUrl} size={24} />}
      <Typography variant="H9_M" color="GRAY11" numberOfLines={1} style={styles.text}>
        {text}
      </Typography>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: 220,
    minHeight: 32,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY2,
  },
  text: { flexShrink: 1 },
});
