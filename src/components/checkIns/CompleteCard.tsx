/*
 * Shows the check animation above a title and a description, and gives the same news by touch and
 * by announcement. The three start on their own when the card mounts, and only the end of the
 * animation is reported back.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { lotties } from "@/assets";
import { useAnnouncement } from "@/hooks/useAnnouncement";
import { Animation } from "@/platform/animation";
import { hapticTick } from "@/platform/haptics";

import { Typography } from "../primitives/Typography";

type Props = {
  title: string;
  description: string;
  /** Once the check has been drawn. */
  onFinish?: () => void;
};

/** Tells that a check-in has succeeded, with a tap for the hand. */
export const CompleteCard = ({ title, description, onFinish }: Props) => {
  // The empty list keeps the tap from repeating when the card renders again. React takes what
  // `hapticTick` returns as the cleanup, so it must return nothing or a function.
  useEffect(hapticTick, []);
  useAnnouncement(`${title} ${description}`);
  return (
    <View style={styles.card}>
      <Animation source={lotties.CHECK} autoPlay onFinish={onFinish} style={styles.check} />
      <Typography variant="H2_B" color="GRAY11" textAlign="center" mt={12} accessibilityRole="header">
        {title}
      </Typography>
      <Typography variant="BODY5" color="GRAY8" textAlign="center" mt={4}>
        {description}
      </Typography>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: "center", paddingVertical: 24, paddingHorizontal: 20 },
  check: { width: 48, height: 48 },
});
