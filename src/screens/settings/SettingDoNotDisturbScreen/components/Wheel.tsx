import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Typography } from "@/components";

const ROW_HEIGHT = 44;
/** Of these the middle one is chosen. */
const VISIBLE_ROWS = 5;
const ROOM = Math.floor(VISIBLE_ROWS / 2);

type Props = {
  /** What is chosen here, for those who can't see it. */
  label: string;
  options: string[];
  index: number;
  onChange: (index: number) => void;
};

/** A column to turn until the wanted row stands in the middle. */
export const Wheel = ({ label, options, index, onChange }: Props) => {
  const list = useRef<ScrollView>(null);
  const turnTo = (row: number, animated = true) => list.current?.scrollTo({ y: row * ROW_HEIGHT, animated });
  return (
    <View
      style={styles.column}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuetext={options[index]}
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) => turnTo(index + (nativeEvent.actionName === "increment" ? 1 : -1))}
    >
      <ScrollView
        ref={list}
        // Phones rest at every row by the interval, browsers by the children, which therefore are one row high each.
        pagingEnabled
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={() => turnTo(index, false)}
        onScroll={({ nativeEvent }) => {
          const row = Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT);
          if (row !== index && row in options) onChange(row);
        }}
      >
        {[...Array<undefined>(ROOM), ...options, ...Array<undefined>(ROOM)].map((option, row) => (
          <View key={row} style={styles.row}>
            <Typography
              variant={row - ROOM === index ? "H3_B" : "BODY3"}
              color={row - ROOM === index ? "GRAY11" : "GRAY6"}
              onPress={() => turnTo(row - ROOM)}
              style={styles.text}
            >
              {option}
            </Typography>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, height: ROW_HEIGHT * VISIBLE_ROWS },
  row: { height: ROW_HEIGHT },
  text: { lineHeight: ROW_HEIGHT, textAlign: "center", fontVariant: ["tabular-nums"] },
});
