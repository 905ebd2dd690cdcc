import { useEffect, useRef } from "react";
import { Animated, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { colors, type TypoPresetName } from "@/constants";

import { Pressable } from "../primitives/Pressable";
import { Typography } from "../primitives/Typography";
import type { Tab } from "./TabPages";

/** What a thumb hits; a lower tab gets the rest as room above its title. */
const REACH = 44;

export type TabBarLook = {
  titleType?: TypoPresetName;
  tabHeight?: number;
  /** For titles that don't fit beside each other: each takes its own width, or this one, and they scroll. */
  tabWidth?: number | "auto";
  lineHeight?: number;
  /** Around the titles; where they scroll it moves with them, so that they run to the screen's edges. */
  barStyle?: StyleProp<ViewStyle>;
};

type Props = TabBarLook & {
  tabs: readonly Tab[];
  index: number;
  /** Between two tabs while the pages move; without it the line jumps. */
  position?: Animated.AnimatedInterpolation<number>;
  onSelect: (key: string) => void;
};

/** The titles of `TabPages`, or of lists that take turns on one page. */
export const TabBar = ({
  tabs,
  index,
  position,
  onSelect,
  titleType = "H8_M",
  tabHeight = 30,
  tabWidth,
  lineHeight = 1,
  barStyle,
}: Props) => {
  const scroller = useRef<ScrollView>(null);
  const lefts = useRef<number[]>([]);
  useEffect(() => {
    // The title before stays in sight, so that one sees that there is more on both sides.
    scroller.current?.scrollTo({ x: lefts.current[index - 1] ?? 0 });
  }, [index]);

  const titles = tabs.map(({ key, title }, place) => {
    const isSelected = place === index;
    return (
      <Pressable
        key={key}
        accessibilityRole="tab"
        accessibilityState={{ selected: isSelected }}
        hitSlop={0}
        onPress={() => onSelect(key)}
        onLayout={({ nativeEvent }) => {
          lefts.current[place] = nativeEvent.layout.x;
        }}
        style={[
          styles.tab,
          { paddingTop: Math.max(0, REACH - tabHeight) },
          tabWidth ? { width: tabWidth } : styles.share,
        ]}
      >
        <View style={[styles.title, { height: tabHeight }]}>
          <Typography variant={titleType} color={isSelected ? "BLACK" : "GRAY6"} numberOfLines={1}>
            {title}
          </Typography>
        </View>
        <Animated.View
          style={[
            styles.mark,
            {
              height: lineHeight,
              opacity: position
                ? position.interpolate({
                    inputRange: [place - 1, place, place + 1],
                    outputRange: [0, 1, 0],
                    extrapolate: "clamp",
                  })
                : Number(isSelected),
            },
          ]}
        />
      </Pressable>
    );
  });

  return (
    <View accessibilityRole="tablist" style={[styles.bar, !tabWidth && barStyle]}>
      {tabWidth ? (
        <ScrollView ref={scroller} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={barStyle}>
          {titles}
        </ScrollView>
      ) : (
        titles
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: "row", borderBottomWidth: 1, borderBottomColor: colors.GRAY3, backgroundColor: colors.WHITE },
  tab: { alignItems: "stretch" },
  share: { flex: 1 },
  title: { alignItems: "center", justifyContent: "center", paddingHorizontal: 8 },
  mark: { position: "absolute", right: 0, bottom: 0, left: 0, backgroundColor: colors.BLACK },
});
