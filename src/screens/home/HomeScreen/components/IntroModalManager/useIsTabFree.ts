import { useIsFocused } from "@react-navigation/native";

import { useIsCovered } from "@/components";

/**
 * Whether the tab is in front and the user has nothing else before him or her. News that come late interrupt nobody who
 * chooses a neighbourhood, and a popup that is open stands back for an alert, or for the sheet to sign in that a tapped
 * push brings up.
 */
export const useIsTabFree = () => {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  return isFocused && !isCovered;
};
