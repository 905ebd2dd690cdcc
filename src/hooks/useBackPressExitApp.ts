import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";

import { strings } from "@/constants";
import { exitApp } from "@/platform/app";
import { onBackPress } from "@/platform/backPress";
import { useEvent } from "@/platform/useEvent";
import {
  useBottomSheetModalStore,
  usePersonalSpotSheetStore,
  useSharedSpotSheetStore,
  useSnackBarStore,
  useStationSpotSheetStore,
  useStoreSpotSheetStore,
} from "@/stores";

const spotSheets = [
  useStoreSpotSheetStore,
  useSharedSpotSheetStore,
  usePersonalSpotSheetStore,
  useStationSpotSheetStore,
];

/** Takes the first open sheet one position down, or closes it at its lowest. */
const lowerOpenSheet = (): boolean => {
  for (const sheet of spotSheets) {
    const { sheetIndex, sheetRef } = sheet.getState();
    if (sheetIndex < 0) continue;
    if (sheetIndex === 0) sheetRef?.close();
    else sheetRef?.snapToIndex(sheetIndex - 1);
    return true;
  }
  return false;
};

/** The back button on the tabs: sheets first, then a hint, and a press while any message shows closes the app. */
export const useBackPressExitApp = (enabled = true) => {
  const isFocused = useIsFocused();
  const handleBackPress = useEvent((): boolean => {
    if (!enabled) return false;
    const { signInModalVisible, dismissSignInModal } = useBottomSheetModalStore.getState();
    if (signInModalVisible) {
      dismissSignInModal();
      return true;
    }
    if (!isFocused) return false;
    if (lowerOpenSheet()) return true;
    const snackBar = useSnackBarStore.getState();
    if (snackBar.visible) exitApp();
    else snackBar.show({ label: strings.EXIT_APP_DOUBLE_CHECK });
    return true;
  });
  useEffect(() => onBackPress(handleBackPress), [handleBackPress]);
};
