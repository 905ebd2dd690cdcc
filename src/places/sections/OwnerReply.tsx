/*
 * Draws the owner's answer as a speech bubble beside a round icon, with the time of the answer
 * above the text. It draws nothing unless both the text and its date are there.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Icon, Typography } from "@/components";
import { useAsOfNow } from "@/hooks";
import type { StoreSpot } from "@/models";
import { getRecentTimeOrDate, joinWithDots } from "@/utils";

import { SpeechBubble } from "./SpeechBubble";

type Props = { review: StoreSpot.Comment; style?: StyleProp<ViewStyle> };

/** What the store's owner answered to a review, if anything. */
export const OwnerReply = ({ review: { storeOwnerReply, storeOwnerRepliedAt }, style }: Props) => {
  // Hooks must run in the same order on each render, so this one stands above the early return. A
  // missing date passes through the `&&` and never reaches the formatter.
  const repliedAt = useAsOfNow(() => storeOwnerRepliedAt && getRecentTimeOrDate(storeOwnerRepliedAt));
  if (!storeOwnerReply || !repliedAt) return null;
  return (
    <View style={[styles.row, style]}>
      <Icon name="BLUEBERRY_HEAD_CIRCLE" size={32} />
      <SpeechBubble color="#FEF5DB">
        <Typography variant="BODY8" color="GRAY8">
          {joinWithDots("사장님", repliedAt)}
        </Typography>
        <Typography variant="BODY6" color="GRAY11" mt={4}>
          {storeOwnerReply}
        </Typography>
      </SpeechBubble>
    </View>
  );
};

/**
 * The tail sticks out 9 to the left of the bubble, so of the gap of 17 there remain 8 beside the
 * icon.
 */
const styles = StyleSheet.create({
  /** Room for the bubble's tail. */
  row: { flexDirection: "row", gap: 17 },
});
