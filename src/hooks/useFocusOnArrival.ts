import { useEffect, useRef } from "react";
import type { TextInput } from "react-native";

import { useScreenNavigation } from "@/navigation/useScreenNavigation";

/** A screen that opens without a transition, or faster than its contents load, doesn't tell of its end. */
const LONGEST_TRANSITION = 700;

/** For the field that takes the keyboard once its screen has slid in; before, the keyboard would make that stutter. */
export const useFocusOnArrival = (isWanted = true) => {
  const navigation = useScreenNavigation();
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (!isWanted) return;
    const focus = () => {
      clearTimeout(timer);
      field.current?.focus();
    };
    const timer = setTimeout(focus, LONGEST_TRANSITION);
    const stopListening = navigation.addListener("transitionEnd", ({ data }) => !data.closing && focus());
    return () => {
      clearTimeout(timer);
      stopListening();
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once, when the screen opens
  }, []);
  return field;
};
