import { useEffect } from "react";

import { heldScreens } from "@/navigation/steps";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { tellAnywhere } from "@/stores";

/** For a route that was opened without what its screen needs: says so and goes to the tabs, or to what is held. */
export const InvalidAccess = () => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  useEffect(
    () =>
      whenInFront(() => {
        tellAnywhere({ title: "유효하지 않은 접근입니다", actions: [{ label: "확인" }] });
        if (heldScreens.size > 0) navigation.popToTop();
        else navigation.navigate("MainTab", { screen: "Home" });
      }),
    [navigation, whenInFront],
  );
  return null;
};
