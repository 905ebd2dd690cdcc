import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components";
import PlusDeviceSheet from "@/places/PlusDeviceSheet";
import { usePlusDeviceSheetStore } from "@/places/PlusDeviceSheet/usePlusDeviceSheetStore";

/** The local service wants this kickboard elsewhere. */
const TARGET_PM_ID = 501;

const open = () => {
  const { setTargetPmId, sheetRef } = usePlusDeviceSheetStore.getState();
  setTargetPmId(TARGET_PM_ID);
  sheetRef?.snapToIndex(0);
};

/** The sheet of a kickboard for the plus mission, open at first. */
export default function PlusDevice() {
  useEffect(open, []);
  return (
    <View style={styles.page}>
      <Button size="H_48" label="시트 열기" onPress={open} />
      <PlusDeviceSheet />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: 80, paddingHorizontal: 20 } });
