import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";
import { useLayoutEffect, useState } from "react";

import { colors, typoPresets } from "@/constants";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { headerTitle } from "@/platform/stackHeader";

const header: NativeStackNavigationOptions = {
  title: "zuva 플러스",
  headerTitleStyle: { ...headerTitle(typoPresets.H7_M), color: colors.GRAY11 },
  headerLeft: () => null,
};

/** The header of the dock-on plus screens, set once; `options` go over it. */
export const useDockOnPlusHeader = ({ options }: { options?: NativeStackNavigationOptions } = {}) => {
  const { setOptions } = useScreenNavigation();
  const [ownHeader] = useState(() => ({ ...header, ...options }));
  useLayoutEffect(() => setOptions(ownHeader), [ownHeader, setOptions]);
};
