import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

import { onBackPress } from "@/platform/backPress";
import { useEvent } from "@/platform/useEvent";

/** While there is a step to take back within a sheet or screen, the back button takes that one first. */
export const useBackStep = (isThere: boolean, stepBack: () => void) => {
  const press = useEvent(() => {
    stepBack();
    return true;
  });
  useFocusEffect(useCallback(() => (isThere ? onBackPress(press) : undefined), [isThere, press]));
};
