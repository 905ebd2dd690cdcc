import { create } from "zustand";

import { customOnboardingCategories, sendView } from "@/analytics";

type BottomSheetModalState = {
  signInModalVisible: boolean;
  /** Name of the sheet to take down when the switch goes off; without one, the sheet on top. */
  bottomSheetModalKey?: string;
  showSignInModal: () => void;
  dismissSignInModal: (bottomSheetModalKey?: string) => void;
};

/** The switch of the sign-in sheet. */
export const useBottomSheetModalStore = create<BottomSheetModalState>()((set, get) => ({
  signInModalVisible: false,
  showSignInModal: () => {
    // The end of a session is noticed by whatever was on its way.
    if (get().signInModalVisible) return;
    sendView(customOnboardingCategories.LOGIN_MODAL);
    set({ signInModalVisible: true });
  },
  dismissSignInModal: (bottomSheetModalKey) => set({ signInModalVisible: false, bottomSheetModalKey }),
}));
