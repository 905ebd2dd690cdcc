/*
 * Drops the opener it is given, so calling it changes nothing.
 */
import type { ScreenControl } from "./types";

export const offerScreens: ScreenControl["offerScreens"] = () => {};
