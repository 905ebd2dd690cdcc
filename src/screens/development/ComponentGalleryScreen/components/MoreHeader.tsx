/*
 * Lays the header of the More tab over forty numbered rows, to watch it while they scroll. The
 * scroll position reaches the header through a shared value, and the view that lies behind it
 * through a ref.
 */
import { BlurTargetView } from "expo-blur";
import { useRef } from "react";
import { StyleSheet, type View } from "react-native";
import Animated, { useAnimatedScrollHandler, useSharedValue } from "react-native-reanimated";

import { Typo } from "@/components";
import { BlurHeader } from "@/screens/settings/MoreScreen/components/BlurHeader";

/** The More tab's own header over a list. */
export default function MoreHeader() {
  // Points at the blur target around the list. The header is its sibling and comes after it, so it
  // is drawn on top and isn't part of what it blurs.
  const list = useRef<View>(null);
  // A shared value and not state, so scrolling doesn't render the rows again.
  const scrollOffset = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollOffset.set(contentOffset.y));
  return (
    <>
      <BlurTargetView ref={list} style={styles.fill}>
        <Animated.ScrollView onScroll={handleScroll} scrollEventThrottle={16} contentContainerStyle={styles.list}>
          {Array.from({ length: 40 }, (_, row) => (
            <Typo key={row}>{`${row + 1}번째 줄`}</Typo>
          ))}
        </Animated.ScrollView>
      </BlurTargetView>
      <BlurHeader scrollOffset={scrollOffset} behind={list} />
    </>
  );
}

/**
 * The top padding keeps the first rows clear of the top edge, where the header lies over the list.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { gap: 16, paddingTop: 100, paddingHorizontal: 20 },
});
