/*
 * Puts the opener on testControls, packing name and params into one route.
 */
import { testControls } from "../testControls.web";
import type { ScreenControl } from "./types";

export const offerScreens: ScreenControl["offerScreens"] = (open) => {
  testControls.openScreen = (name, params) => open({ name, params });
};
