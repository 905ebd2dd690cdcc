import { useFocusEffect } from "@react-navigation/native";
import { useState } from "react";

import { onBackPress } from "@/platform/backPress";
import { useEvent } from "@/platform/useEvent";

/** The back button while the calling screen is in front; the handler answers true when it has dealt with the press. */
export const useScreenBackPress = (handler: () => boolean) => {
  const press = useEvent(handler);
  const [listen] = useState(() => () => onBackPress(press));
  useFocusEffect(listen);
};
