import { useIsFocused } from "@react-navigation/native";

import { useAlertStore, useBottomSheetModalStore } from "@/stores";

/**
 * Whether the tab is in front, and nobody else is speaking to the user: an alert, or the sheet to sign in that a tapped push
 * brings up. A popup that is open stands back for these, and comes again after them.
 */
export const useIsTabFree = () => {
  const isFocused = useIsFocused();
  const isAlerting = useAlertStore(({ visible }) => visible);
  const isSigningIn = useBottomSheetModalStore(({ signInModalVisible }) => signInModalVisible);
  return isFocused && !isAlerting && !isSigningIn;
};
