/*
 * Draws one row of a menu: a label, an optional badge beside it and an arrow at the right, all of
 * it one button. What a tap does is up to the caller.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";

type Props = {
  label?: string;
  /** Said beside the label while the row has something to offer. */
  badgeLabel?: string;
  onPress: () => void;
};

/**
 * `hitSlop` is 0 because rows lie directly on top of each other; a larger touch area would reach
 * into the neighbouring row.
 */
export const MenuItem = ({ label = "", badgeLabel, onPress }: Props) => (
  <Pressable onPress={onPress} hitSlop={0} style={styles.row}>
    <Typography variant="BODY5" color="GRAY11">
      {label}
    </Typography>
    <View style={styles.middle}>
      {!!badgeLabel && (
        <View style={styles.badge}>
          <Typography variant="H12_M" color="WHITE" numberOfLines={1}>
            {badgeLabel}
          </Typography>
        </View>
      )}
    </View>
    <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" style={styles.chevron} />
  </Pressable>
);

/**
 * `middle` is there even without a badge, since its growing is what pushes the arrow to the right
 * edge. Being a row itself, it keeps the badge as narrow as its text, and `flexShrink` lets a long
 * one be cut to a single line before it reaches the arrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, height: 52, paddingHorizontal: 20 },
  middle: { flex: 1, flexDirection: "row" },
  /** The picture has some air beside the arrow. */
  chevron: { marginRight: -5 },
  badge: {
    flexShrink: 1,
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: radii.full,
    backgroundColor: colors.MAIN4,
  },
});
