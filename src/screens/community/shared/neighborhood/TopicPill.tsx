/*
 * Shows a topic's name in a small rounded label, as wide as its text. A key without a name leaves
 * an empty pill, 32 wide, rather than none.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";

import { getTopicEngToKor } from "./getTopicEngToKor";

export const TopicPill = ({ topic }: { topic: string }) => (
  <View style={styles.pill}>
    <Typography variant="H12_M" color="GRAY11">
      {getTopicEngToKor(topic)}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    alignSelf: "flex-start",
    minWidth: 32,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.GRAY2,
  },
});
