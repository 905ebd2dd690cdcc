/*
 * Two buttons side by side for the chosen slot, one to dock its kickboard off and one to rent it.
 * The work itself is in useSlotActions; here it is only decided which button can be pressed.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components";
import { slotStatus, strings } from "@/constants";

import { type ActedSlot, useSlotActions } from "./useSlotActions";

/** Takes the kickboard of a slot off it, or rides it away. */
export const SlotActions = (acted: ActedSlot) => {
  const { slot } = acted;
  const { isRunning, dockOff, rent } = useSlotActions(acted);
  // Both wait while either action runs, and both need an enabled slot. Beyond that, docking off
  // needs shouldDockOut, and renting needs an activated device, so an empty slot can't be rented.
  const isReady = !isRunning && slot.slotStatus === slotStatus.ENABLE;
  return (
    <View style={styles.row}>
      <Button
        type="outline-purple"
        label={strings.DOCK_OFF}
        disabled={!isReady || !slot.shouldDockOut}
        onPress={dockOff}
        style={styles.button}
      />
      <Button
        type="outline-purple"
        label={strings.ACTION_RENTAL}
        disabled={!isReady || !slot.pmDevice?.activated}
        onPress={rent}
        style={styles.button}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 8 }, button: { flex: 1 } });
