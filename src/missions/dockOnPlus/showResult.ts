import { navigationRef, type RootParams } from "@/navigation";

/** Opened over the tabs: what lay above them belongs to a mission that is over, but for what is held. */
export const showResult = (result: RootParams["DockOnPlusResult"]): void =>
  navigationRef.openOverTabs("DockOnPlusResult", result);
