/*
 * Draws a box with two pressable halves, each with a label and a count. The caller supplies counts
 * and handlers, and the box adds labels and units. One shared component turns each count into a
 * placeholder, a dash or a number, so both halves treat unknown and failed counts alike.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Skeleton, Typography } from "@/components";
import { colors, MOST_PERSONAL_SPOTS, radii } from "@/constants";

type Props = {
  /** Each is absent until it is known, and null when it couldn't be loaded. */
  personalCount?: number | null;
  ownedCount?: number | null;
  onPressPersonal: () => void;
  onPressOwned: () => void;
};

/** How many places of each kind the user has; each half leads to their list. */
export const Summary = ({ personalCount, ownedCount, onPressPersonal, onPressOwned }: Props) => (
  <View style={styles.box}>
    <Half label="내 스팟" count={personalCount} unit={`/${MOST_PERSONAL_SPOTS}개`} onPress={onPressPersonal} />
    <View style={styles.divider} />
    <Half label="내 동네 스팟" count={ownedCount} unit="개" onPress={onPressOwned} />
  </View>
);

type HalfProps = { label: string; count?: number | null; unit: string; onPress: () => void };

/**
 * The comparisons are strict because three cases must stay apart: undefined gives the skeleton,
 * null gives "-", and 0 is a real count that reads "0개". A loose comparison with null would leave
 * a failed count loading forever.
 */
const Half = ({ label, count, unit, onPress }: HalfProps) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.half}>
    <View style={styles.label}>
      <Typography variant="BODY7" color="GRAY8">
        {label}
      </Typography>
      <Icon name="CHEVRON_RIGHT" size={14} />
    </View>
    {count === undefined ? (
      <Skeleton width={44} height={26} />
    ) : (
      <Typography variant="H5_B" color="GRAY11">
        {count === null ? "-" : `${count}${unit}`}
      </Typography>
    )}
  </Pressable>
);

/**
 * Both halves take an equal share of the width, so the divider stays in the middle however long
 * the counts are.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: 20,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
  half: { flex: 1, alignItems: "center", gap: 2, paddingVertical: 14 },
  label: { flexDirection: "row", alignItems: "center", gap: 2 },
  divider: { width: 1, height: 32, backgroundColor: colors.GRAY4 },
});
