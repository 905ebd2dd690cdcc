/*
 * Offers to share an event from a bottom sheet. The sheet doesn't know what sharing involves: it
 * gets the action as its data and runs it on a press.
 */
import type { Ref } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";

import { BottomSheetModal, Icon, type SheetModalHandle, Typography, useBottomSpace } from "@/components";

/**
 * Goes in as the sheet's data and not as a prop, so the same sheet can serve a different action
 * each time.
 */
type Target = { onAction: () => void };
/**
 * Exported for the ref of whoever opens the sheet.
 */
export type ActionSheetHandle = SheetModalHandle<Target>;

/** What can be done with an event. */
export const ActionSheet = ({ ref }: { ref: Ref<ActionSheetHandle> }) => {
  const bottomSpace = useBottomSpace();
  return (
    <BottomSheetModal<Target>
      ref={ref}
      backdrop="dim"
      handleComponent={null}
      contentsContainerStyle={{ paddingTop: 12, paddingBottom: bottomSpace }}
    >
      {({ onAction }) => (
        <TouchableOpacity activeOpacity={0.5} onPress={onAction} accessibilityRole="button" style={styles.row}>
          <Icon name="SHARE" />
          <Typography variant="H7_M" color="GRAY11" ml={10}>
            공유하기
          </Typography>
        </TouchableOpacity>
      )}
    </BottomSheetModal>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 16, paddingHorizontal: 20 },
});
