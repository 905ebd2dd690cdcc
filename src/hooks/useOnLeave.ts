import { useFocusEffect } from "@react-navigation/native";
import { useState } from "react";

import { useEvent } from "@/platform/useEvent";

/** Runs whenever the screen is left, whichever way: another one covers it, or it goes. */
export const useOnLeave = (step: () => void) => {
  const leave = useEvent(step);
  const [watch] = useState(() => () => leave);
  useFocusEffect(watch);
};
