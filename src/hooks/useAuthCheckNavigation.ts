import { type ScreenNavigation, useScreenNavigation } from "@/navigation/navigationRef";
import { useEvent } from "@/platform/useEvent";
import { useBottomSheetModalStore, useUserStore } from "@/stores";

/** The screen's navigation; for somebody who isn't signed in, going anywhere opens the sign-in sheet instead. */
export const useAuthCheckNavigation = (): ScreenNavigation => {
  const navigation = useScreenNavigation();
  const navigate = useEvent<Parameters<ScreenNavigation["navigate"]>, void>((...route) => {
    if (useUserStore.getState().user) navigation.navigate(...route);
    else useBottomSheetModalStore.getState().showSignInModal();
  });
  return { ...navigation, navigate: navigate as ScreenNavigation["navigate"] };
};
