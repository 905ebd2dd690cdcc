import { useEffect } from "react";

import { navigationRef } from "@/navigation/navigationRef";
import { useAlertStore } from "@/stores";

/** For a route that was opened without what its screen needs: says so and goes to the tabs. */
export const InvalidAccess = () => {
  useEffect(() => {
    useAlertStore.getState().show({ title: "유효하지 않은 접근입니다", actions: [{ label: "확인" }] });
    navigationRef.navigate("MainTab", { screen: "Home" });
  }, []);
  return null;
};
