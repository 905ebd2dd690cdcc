/*
 * Shows a rating as a row of stars and lets a touch or a screen reader change it. Gestures,
 * accessibility actions and a changed value all end in the one rating state, and an effect reports
 * that state to the caller.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";

import { useEvent } from "@/platform/useEvent";

import { Star } from "./Star";

const STARS = 5;
/**
 * A star of 30 and a gap of 10; the whole row is 5 * 30 + 4 * 10 = 190.
 */
const STAR_WITH_GAP = 40;
const WIDTH = 190;

/** The star, counted from 1, at a horizontal position in the row. */
const starAt = (x: number) => Math.floor((x - 1) / STAR_WITH_GAP) + 1;

type Props = {
  /** When it changes to a number other than 0, the rating takes it. */
  value?: number;
  defaultValue?: number;
  onChange?: (rating: number) => void;
  /** The lowest rating that a gesture can give. */
  min?: number;
};

/** Five stars, set by a tap or a drag. */
export const StarRating = ({ value, defaultValue = 0, onChange, min = 1 }: Props) => {
  // A value of 0 counts as none here and falls back to the default. Neither is held to `min`.
  const [rating, setRating] = useState(value || defaultValue);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (value) setRating(value);
  }
  const report = useEvent((next: number) => onChange?.(next));
  // Runs after the first render too, so the caller also hears the starting rating.
  useEffect(() => report(rating), [rating, report]);

  const [dragStart, setDragStart] = useState(0);
  // A touch at the very left edge gives star 0, which this lifts to `min`.
  const clamp = (stars: number) => Math.min(STARS, Math.max(min, stars));
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onBegin(({ x }) => setRating(clamp(starAt(x))));
  // A drag begun at x = 95 starts on star 3, a share of 0.6. Moved right by 40, it comes to about
  // 0.81, and 0.81 * 5 rounds down to 4 stars.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onBegin(({ x }) => setDragStart(starAt(x) / STARS))
    .onUpdate(({ translationX }) => {
      const share = Math.min(1, Math.max(0, dragStart + translationX / WIDTH));
      setRating(clamp(Math.floor(share * STARS)));
    });

  // A rating of 3.5 fills the stars by 100, 100, 100, 50 and 0 per cent.
  return (
    <GestureDetector gesture={Gesture.Race(tap, drag)}>
      <View
        style={styles.row}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel="별점"
        aria-valuemin={0}
        aria-valuemax={STARS}
        aria-valuenow={rating}
        accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
        onAccessibilityAction={({ nativeEvent }) =>
          setRating(clamp(rating + (nativeEvent.actionName === "increment" ? 1 : -1)))
        }
      >
        {Array.from({ length: STARS }, (_, index) => (
          <Star key={index} fill={Math.min(1, Math.max(0, rating - index)) * 100} />
        ))}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 10, width: WIDTH } });
