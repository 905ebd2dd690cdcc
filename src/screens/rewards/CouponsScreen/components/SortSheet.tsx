/*
 * Shows the sort options in a bottom sheet and reports which one was pressed. It keeps no state:
 * AvailableCoupons owns the options, opens the sheet through the ref and closes it in its own
 * handler.
 */
import type { Ref } from "react";
import { StyleSheet } from "react-native";

import { BottomSheetModal, Pressable, type SheetModalHandle, Typography, useBottomSpace } from "@/components";

import type { SortOption } from "../sorting";

type Props = {
  ref: Ref<SheetModalHandle>;
  options: SortOption[];
  /**
   * Gets the label, not the key, so labels must differ from each other; they also serve as React
   * keys.
   */
  onPressSortingSheetItem: (label: string) => void;
};

export const SortSheet = ({ ref, options, onPressSortingSheetItem }: Props) => {
  const paddingBottom = useBottomSpace();
  return (
    <BottomSheetModal
      ref={ref}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ paddingTop: 12, paddingBottom }}
    >
      {options.map(({ label }) => (
        <Pressable key={label} hitSlop={0} onPress={() => onPressSortingSheetItem(label)} style={styles.option}>
          <Typography variant="H6_M" color="GRAY11">
            {label}
          </Typography>
        </Pressable>
      ))}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({ option: { justifyContent: "center", minHeight: 56, paddingHorizontal: 20 } });
