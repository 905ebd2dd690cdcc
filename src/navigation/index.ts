export { type ScreenNavigation, navigationRef, useScreenNavigation, useScreenRoute } from "./navigationRef";
export type { RootParams, RouteName } from "./params";
export type { TabParams } from "./params/tabs";
