import { useBottomSheetModalStore } from "./bottomSheetModalStore";
import { useUserStore } from "./userStore";

/** For what only members do: guests are asked to sign in. */
export const isMember = (): boolean => {
  if (useUserStore.getState().user) return true;
  useBottomSheetModalStore.getState().showSignInModal();
  return false;
};
