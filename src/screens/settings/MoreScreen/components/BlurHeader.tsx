/*
 * Lays a bar with the page's title and the notification bell over a list, and fades in a blur as
 * the list is scrolled. The scroll offset comes in as a shared value, so the fading runs without
 * rendering React again.
 */
import type { RefObject } from "react";
import { StyleSheet, View } from "react-native";
import { type SharedValue, useDerivedValue } from "react-native-reanimated";

import { HeaderBlur, NotificationBell, Typography, useSafeAreaInsets } from "@/components";
import { useAuthCheckNavigation } from "@/hooks";

/**
 * Counts without the status bar: with an inset of 47 the header is 99 high. It's absolute and
 * takes no room, so the list has to keep its top free itself.
 */
const BAR_HEIGHT = 52;
/** Scrolled this far, the list is blurred whole. */
const FADE = 100;

type Props = {
  scrollOffset: SharedValue<number>;
  /** The list. */
  behind: RefObject<View | null>;
};

/** A header for this tab that lies over its list. */
export const BlurHeader = ({ scrollOffset, behind }: Props) => {
  const navigation = useAuthCheckNavigation();
  const { top } = useSafeAreaInsets();
  // Kept within 0 and 1: an offset of 50 gives 0.5, 250 gives 1, and pulling the list down to -30
  // gives 0.
  const opacity = useDerivedValue(() => Math.min(1, Math.max(0, scrollOffset.get() / FADE)));
  return (
    <View style={[styles.header, { height: top + BAR_HEIGHT }]}>
      <HeaderBlur opacity={opacity} behind={behind} />
      <View style={styles.bar}>
        <Typography variant="H5_B" color="GRAY11">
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
