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
export const useBottomSheetModalStore = create<BottomSheetModalState>()((set) => ({
  signInModalVisible: false,
  showSignInModal: () => {
    sendView(customOnboardingCategories.LOGIN_MODAL);
    set({ signInModalVisible: true });
  },
  dismissSignInModal: (bottomSheetModalKey) => set({ signInModalVisible: false, bottomSheetModalKey }),
}));
