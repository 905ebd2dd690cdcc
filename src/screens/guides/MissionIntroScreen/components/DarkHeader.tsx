import { useIsFocused } from "@react-navigation/native";
import { StatusBar } from "react-native";

import { useBackArrow } from "@/components";
import { colors } from "@/constants";

/** White signs over a dark page, for as long as it is in front. */
export const DarkHeader = () => {
  useBackArrow({ tintColor: colors.WHITE });
  return useIsFocused() && <StatusBar barStyle="light-content" />;
};
