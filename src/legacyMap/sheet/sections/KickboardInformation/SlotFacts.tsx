/*
 * Describes the chosen slot in words, with the fee, serial number and battery of its kickboard
 * below, or a short message when it holds none. The texts come from the map's shared rules, so
 * this component only lays them out.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors, strings } from "@/constants";
import type { SlotRow } from "@/models";

import { getDeviceBatteryText, getDeviceFee, getDeviceSerial, getSlotDescription } from "../../../rules";

/** How a slot stands, and the kickboard in it. */
export const SlotFacts = ({ slot }: { slot: SlotRow }) => {
  // Its presence alone switches between the facts and the empty message. The description above
  // them is drawn in both cases, since it speaks of the slot and not of the device.
  const { pmDevice } = slot;
  return (
    <View>
      <View style={styles.description}>
        <Typography variant="H9_M" color="GRAY11" textAlign="center">
          {getSlotDescription(slot)}
        </Typography>
      </View>
      {pmDevice ? (
        <View style={styles.facts}>
          <Fact label={strings.FEE} value={getDeviceFee(pmDevice)} />
          <Fact label={strings.SERIAL_NUMBER} value={getDeviceSerial(pmDevice)} />
          <Fact label={strings.CHARGE_STATUS} value={getDeviceBatteryText(pmDevice)} />
        </View>
      ) : (
        <View style={styles.empty}>
          <Typography variant="BODY9" color="GRAY7">
            {strings.SLOT_STATUS_EMPTY_MESSAGE}
          </Typography>
        </View>
      )}
    </View>
  );
};

/**
 * The value takes the width that the label leaves and is aligned to the right, so a long one wraps
 * within its own column.
 */
const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Typography variant="BODY7" color="GRAY7">
      {label}
    </Typography>
    <Typography variant="H9_M" color="GRAY11" textAlign="right" flex={1}>
      {value}
    </Typography>
  </View>
);

/**
 * The empty box has a fixed height, so the buttons below don't move up all the way when an empty
 * slot is chosen.
 */
const styles = StyleSheet.create({
  description: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 8, backgroundColor: colors.GRAY1 },
  facts: { gap: 8, paddingTop: 16, paddingBottom: 4 },
  fact: { flexDirection: "row", gap: 16 },
  empty: { alignItems: "center", justifyContent: "center", height: 80 },
});
