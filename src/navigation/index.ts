export { navigationRef, useScreenRoute } from "./navigationRef";
export type { RootParams, RouteName } from "./params";
export type { TabParams } from "./params/tabs";
export { useHeldScreen } from "./useHeldScreen";
export { useWhenInFront } from "./useWhenInFront";
export { type ScreenNavigation, useScreenNavigation } from "./useScreenNavigation";
