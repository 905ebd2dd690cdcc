import { navigationRef, type RootParams } from "@/navigation";

/** Opened over the tabs: whatever lay above them belongs to a mission that is over. */
export const showResult = (result: RootParams["DockOnPlusResult"]): void => {
  navigationRef.navigate("MainTab");
  navigationRef.navigate("DockOnPlusResult", result);
};
