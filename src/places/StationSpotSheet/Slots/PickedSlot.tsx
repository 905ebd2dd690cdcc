/*
 * Shows the details of one slot under the strip: its description, then either the facts of the
 * device in it or a substitute text, and the rental button below both. A disabled slot gets the
 * substitute text even when a device stands in it. The button is rendered in both cases and
 * follows canRental.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { colors } from "@/constants";
import type { StationSpot } from "@/models";

import { getShownSerial } from "../../sections/shownSerial";
import { useFarePolicy } from "../../sections/useFarePolicy";
import { RentalButton } from "./RentalButton";

/** What stands in the slot, and what riding it costs. */
export const PickedSlot = ({ slot }: { slot: StationSpot.Slot }) => {
  const { device, disabled, canRental, slotDescription, slotSubDescription } = slot;
  // Called before the branch because hooks must run in the same order on each render, so it also
  // gets an undefined device. An undefined fare leaves the row blank, while another falsy one
  // shows a dash.
  const fare = useFarePolicy(device);
  return (
    <View style={styles.panel}>
      <View style={styles.description}>
        <Typography variant="H9_M" color="GRAY11" textAlign="center">
          {slotDescription}
        </Typography>
      </View>
      {disabled || !device ? (
        <View style={styles.empty}>
          <Typography variant="BODY9" color="GRAY5">
            {slotSubDescription}
          </Typography>
        </View>
      ) : (
        <View style={styles.facts}>
          <Fact label="요금">{fare === undefined ? "" : fare || "-"}</Fact>
          <Fact label="시리얼 넘버">{getShownSerial(device)}</Fact>
          <Fact label="충전 상태">{device.battery === undefined ? "-" : `${device.battery}%`}</Fact>
        </View>
      )}
      <RentalButton device={device} isEnabled={canRental} />
    </View>
  );
};

/**
 * The value takes the width that the label leaves and is set to the right. Battery 0 arrives here
 * as "0%", since just undefined turns into a dash.
 */
const Fact = ({ label, children }: { label: string; children?: string }) => (
  <View style={styles.fact}>
    <Typography variant="BODY7" color="GRAY7">
      {label}
    </Typography>
    <Typography variant="H9_M" color="GRAY11" textAlign="right" flex={1}>
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 20 },
  description: { paddingVertical: 12, paddingHorizontal: 16, borderRadius: 8, backgroundColor: colors.GRAY1 },
  // As high as the facts, so that the button stays where it is.
  empty: { alignItems: "center", justifyContent: "center", height: 108 },
  facts: { gap: 8, minHeight: 108, paddingVertical: 16 },
  fact: { flexDirection: "row", gap: 16 },
});
