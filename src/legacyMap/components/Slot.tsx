/*
 * Draws one slot as a pressable cell. Colour, picture and spoken description are all derived from
 * the same spotSlot by the shared rules, so they can't tell different states. The badge appears
 * when the slot has shouldDockOut and its kickboard's rxId is not undefined.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { SlotRow } from "@/models";

import { getSlotColor, getSlotDescription, getSlotImage } from "../rules";

type Props = {
  /**
   * Serialised as the key of the picture, so a change in its data mounts a new Image instead of
   * swapping the source of the old one.
   */
  spotSlot: SlotRow;
  /** The number shown. */
  index: number;
  onPress: () => void;
  /**
   * Drawn as a ring over the picture and also announced as selected.
   */
  active: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One slot in a station's strip: its lamp with its number, and the kickboard in it. */
export const Slot = ({ spotSlot, index, onPress, active, style }: Props) => (
  <Pressable
    onPress={onPress}
    accessibilityLabel={`${index}번 슬롯, ${getSlotDescription(spotSlot)}`}
    accessibilityState={{ selected: active }}
    style={[styles.cell, style]}
  >
    <View style={[styles.lamp, { backgroundColor: getSlotColor(spotSlot) }]}>
      <Typography variant="H12_M" color="WHITE">
        {index}
      </Typography>
    </View>
    <View>
      <Image key={JSON.stringify(spotSlot)} source={getSlotImage(spotSlot)} style={styles.picture} />
      {active && <View style={styles.ring} />}
      {spotSlot.shouldDockOut && spotSlot.pmDevice?.rxId !== undefined && (
        <Icon name="DOCK_OFF_CIRCLE" style={styles.badge} />
      )}
    </View>
  </Pressable>
);

/**
 * Picture and ring share this size and a radius of 32, so the ring lies exactly on the circle's
 * edge.
 */
const SIZE = 64;

const styles = StyleSheet.create({
  cell: { alignItems: "center", gap: 8 },
  lamp: { alignItems: "center", justifyContent: "center", width: 19, height: 19, borderRadius: 9.5 },
  picture: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 3, borderColor: colors.MAIN5, borderRadius: SIZE / 2 },
  badge: { position: "absolute", right: -2.5, bottom: -2.5 },
});
