import { type ScreenNavigation, useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useEvent } from "@/platform/useEvent";
import { isMember } from "@/stores";

/** The screen's navigation; for somebody who isn't signed in, going anywhere opens the sign-in sheet instead. */
export const useAuthCheckNavigation = (): ScreenNavigation => {
  const navigation = useScreenNavigation();
  const navigate = useEvent<Parameters<ScreenNavigation["navigate"]>, void>((...route) => {
    if (isMember()) navigation.navigate(...route);
  });
  return { ...navigation, navigate: navigate as ScreenNavigation["navigate"] };
};
