/*
 * Draws one pressable row of the terms screen: a title that takes the free width, a state text and
 * an arrow.
 */
import { StyleSheet } from "react-native";

import { Icon, Pressable, Typography } from "@/components";

/**
 * Without a state the second text stays empty, as for terms that are only read.
 */
type Props = { title: string; isBold?: boolean; state?: string; onPress: () => void };

export const TermsRowItem = ({ title, isBold = false, state, onPress }: Props) => (
  <Pressable onPress={onPress} hitSlop={0} style={styles.row}>
    <Typography variant={isBold ? "H7_B" : "BODY5"} color="GRAY11" flex={1}>
      {title}
    </Typography>
    <Typography variant="BODY7" color="GRAY7" ml={12}>
      {state}
    </Typography>
    <Icon name="CHEVRON_RIGHT" size={28} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 56,
    paddingVertical: 12,
    paddingLeft: 20,
    paddingRight: 12,
  },
});
