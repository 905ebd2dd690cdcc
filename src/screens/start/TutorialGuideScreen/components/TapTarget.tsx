/*
 * Lays a pressable area with a pointing hand over a tutorial picture. The area is measured in
 * percent of its parent and the hand's place in percent of the area, so both follow the size of
 * the picture.
 */
import { StyleSheet, type ViewStyle } from "react-native";

import { Pressable } from "@/components";

import type { TapTarget as Target } from "../guides";
import { PointingHand } from "./PointingHand";

/**
 * With below at 100 the hand starts at the lower edge of the target, with above at 100 it ends at
 * the upper edge. The check against undefined lets a right of 0 count.
 */
const handPlace = (hand: Target["hand"]): ViewStyle => {
  if ("below" in hand) return { top: `${hand.below}%` };
  return { bottom: `${hand.above}%`, ...(hand.right !== undefined && { right: `${hand.right}%` }) };
};

type Props = { target: Target; onPress: () => void };

/** What is to be pressed in the picture. */
export const TapTarget = ({ target: { hand, top, left, width, height }, onPress }: Props) => (
  <Pressable
    onPress={onPress}
    accessibilityLabel="다음"
    style={[styles.target, { top: `${top}%`, left: `${left}%`, width: `${width}%`, height: `${height}%` }]}
  >
    <PointingHand turn={"turn" in hand ? hand.turn : 0} style={[styles.hand, handPlace(hand)]} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { position: "absolute", alignItems: "center" },
  hand: { position: "absolute" },
});
