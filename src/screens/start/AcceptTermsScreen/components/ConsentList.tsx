/*
 * Shows the consent rows in a scrolling list and floats a button over its lower edge while a good
 * part of them is still below. Layout, content size and scroll events each report one number to a
 * shared ref, and every report works out anew whether the button shows. Pressing it scrolls to the
 * end, and the scroll events on the way make it go.
 */
import { type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

import { Icon, Pressable, Typography } from "@/components";
import { colors, radii, shadowPresets } from "@/constants";

/** So much may be out of sight without a word. */
const ROW = 44;

/** Tells where it goes on below, so that nobody agrees to all without knowing what else there is. */
export const ConsentList = ({ children }: { children: ReactNode }) => {
  const list = useRef<ScrollView>(null);
  // In a ref, since scroll positions come often and needn't cause a render by themselves; only a
  // change of goesOn does.
  const sizes = useRef({ list: 0, contents: 0, offset: 0 });
  const [goesOn, setGoesOn] = useState(false);
  const measure = (changed: Partial<typeof sizes.current>) => {
    const { list, contents, offset } = Object.assign(sizes.current, changed);
    // Until the list has its height, nothing shows; otherwise all the contents would count as
    // hidden. With contents of 600 in a list of 400, 200 are hidden at offset 0 and the button
    // shows; at offset 160 only 40 are left, and it goes.
    setGoesOn(list > 0 && contents - list - offset > ROW);
  };
  return (
    <View style={styles.area}>
      <ScrollView
        ref={list}
        scrollEventThrottle={50}
        onLayout={({ nativeEvent }) => measure({ list: nativeEvent.layout.height })}
        onContentSizeChange={(_width, contents) => measure({ contents })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.y })}
        contentContainerStyle={styles.rows}
      >
        {children}
      </ScrollView>
      {goesOn && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.more}>
          <Pressable onPress={() => list.current?.scrollToEnd()} style={styles.pill}>
            <Typography variant="BUTTON5" color="GRAY8">
              동의 항목 더 보기
            </Typography>
            <Icon name="CHEVRON_DOWN" size={16} color="GRAY8" />
          </Pressable>
        </Animated.View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  rows: { paddingHorizontal: 20, paddingVertical: 4 },
  more: { position: "absolute", bottom: 4, alignSelf: "center" },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingVertical: 7,
    paddingHorizontal: 14,
    borderRadius: radii.full,
    backgroundColor: colors.WHITE,
    ...shadowPresets.DP4,
  },
});
