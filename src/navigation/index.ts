export { navigationRef, useScreenRoute } from "./navigationRef";
export type { Destination, RootParams, RouteName, ScreenName } from "./params";
export type { TabParams } from "./params/tabs";
export { useHeldScreen } from "./useHeldScreen";
export { useWhenInFront } from "./useWhenInFront";
export { type ScreenNavigation, useScreenNavigation } from "./useScreenNavigation";
