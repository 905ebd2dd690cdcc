/*
 * Draws one place as a pressable row for both selectors: icon, name with an optional mark,
 * address, and an optional mark at the right edge. It holds no state; the whole row is one target
 * and the parent decides what a press means. Leaving out `isChosen` makes it a plain button to
 * screen readers, while `false` makes it an unchecked radio.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import type { IconName } from "@/assets";
import { Icon, Pressable, Typo } from "@/components";
import { colors } from "@/constants";

import type { MapSpot } from "../../elements";

type Props = {
  spot: MapSpot;
  icon?: IconName;
  iconSize: number;
  /** After the name. */
  mark?: ReactNode;
  /** For a row of which one is chosen; its mark stands at the right edge. */
  isChosen?: boolean;
  /**
   * Drawn in a wrapper that takes no touches and is hidden from screen readers, so a press on the
   * radio reaches the row.
   */
  chosenMark?: ReactNode;
  onPress: () => void;
};

/** A place in the lists that open over the map. */
export const SpotRow = ({ spot, icon, iconSize, mark, isChosen, chosenMark, onPress }: Props) => (
  <Pressable
    style={styles.row}
    onPress={onPress}
    accessibilityRole={isChosen === undefined ? "button" : "radio"}
    accessibilityState={{ checked: isChosen }}
    accessibilityLabel={spot.name}
  >
    {icon && <Icon name={icon} size={iconSize} />}
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Typo type="H7_M" style={styles.name} numberOfLines={1}>
          {spot.name}
        </Typo>
        {mark}
      </View>
      <Typo type="BODY7" style={styles.address} numberOfLines={1}>
        {spot.streetAddress || spot.lotNumberAddress}
      </Typo>
    </View>
    <View aria-hidden pointerEvents="none">
      {chosenMark}
    </View>
  </Pressable>
);

/**
 * The name may shrink, so a long one is cut off and the mark after it stays in view.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20, paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: "row", alignItems: "center", gap: 4 },
  name: { flexShrink: 1, color: colors.GRAY11 },
  address: { color: colors.GRAY8 },
});
