import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { StatusBar } from "react-native";

import { useBackArrow } from "@/components";
import { colors } from "@/constants";
import { useScreenNavigation } from "@/navigation";

/** White signs over a dark page, for as long as it is in front. With a ground, texts scroll by under them unseen. */
export const DarkHeader = ({ ground }: { ground?: string }) => {
  const { setOptions } = useScreenNavigation();
  useBackArrow({ tintColor: colors.WHITE });
  useLayoutEffect(() => {
    if (ground) setOptions({ headerStyle: { backgroundColor: ground } });
  }, [setOptions, ground]);
  return useIsFocused() && <StatusBar barStyle="light-content" />;
};
