/*
 * Grey shapes that hold the place of a station's heading, its check-in line and its slots until
 * the spot group can be drawn. It takes no props and reads no data; only the gap between the slots
 * is worked out, by the hook that the real slot strip uses too. The shapes are plain boxes, and
 * the outer view alone tells a screen reader that something is loading.
 */
import { Image, StyleSheet, View } from "react-native";

import { icons } from "@/assets";
import { Skeleton } from "@/components";
import { Divider } from "@/places/sections/Divider";

import { useSlotGap } from "../KickboardInformation/useSlotGap";

/** The shapes of a station and its slots while they load. */
export const ContentsSkeleton = () => {
  // Called without a slot count, as none is known yet; the loaded strip passes its own.
  const gap = useSlotGap();
  return (
    <View accessibilityRole="progressbar" accessibilityLabel="불러오는 중">
      <View style={styles.heading}>
        <View style={styles.texts}>
          <Skeleton width={72} height={22} style={styles.pill} />
          <Skeleton width="70%" height={24} />
          <Skeleton width="90%" height={18} />
        </View>
        <Image source={icons.PROVIDER_NONE} style={styles.picture} />
      </View>
      <View style={styles.section}>
        <Skeleton height={48} />
      </View>
      <Divider />
      <View style={styles.section}>
        <Skeleton width="40%" height={24} />
        <Skeleton width="70%" height={20} />
        <View style={[styles.row, { gap }]}>
          {[1, 2, 3, 4].map((slot) => (
            <Skeleton key={slot} width={64} height={96} />
          ))}
        </View>
        <Skeleton height={44} />
        <Skeleton height={18} />
        <Skeleton height={18} />
        <Skeleton height={18} />
        <View style={[styles.row, styles.buttons]}>
          <Skeleton height={56} style={styles.button} />
          <Skeleton height={56} style={styles.button} />
        </View>
      </View>
    </View>
  );
};

/**
 * Sizes here stand in for the loaded contents, so a change to the layout there needs one here to
 * keep the sheet from jumping.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: "row", gap: 16, paddingTop: 8, paddingHorizontal: 20 },
  texts: { flex: 1, gap: 8 },
  pill: { borderRadius: 11 },
  picture: { width: 64, height: 64 },
  section: { gap: 12, paddingVertical: 16, paddingHorizontal: 20 },
  row: { flexDirection: "row" },
  buttons: { gap: 8 },
  button: { flex: 1 },
});
