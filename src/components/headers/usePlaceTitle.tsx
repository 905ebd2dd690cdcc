import { useLayoutEffect } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue } from "react-native-reanimated";

import { useScreenNavigation } from "@/navigation/useScreenNavigation";

import { Avatar } from "../community/Avatar";
import { PlacePill } from "./PlacePill";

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
    <Animated.View style={fade}>
      <PlacePill text={text} picture={avatarUrl !== undefined && <Avatar url={avatarUrl ?? undefined} size={24} />} />
    </Animated.View>
  );
};
