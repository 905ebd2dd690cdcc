import type { AddressRow, CheckInRow } from "@/api";

import type { CommentsParams } from "./comments";
import type { CommunityParams } from "./community";
import type { DockOnParams } from "./dockOn";
import type { DockOnPlusParams } from "./dockOnPlus";
import type { GuidesParams } from "./guides";
import type { RewardsParams } from "./rewards";
import type { SettingsParams } from "./settings";
import type { SpotsParams } from "./spots";
import type { StartParams } from "./start";
import type { TabParams } from "./tabs";

/** A tab is opened by way of "MainTab", with its own parameters in `params`. */
type MainTabParams =
  { [Tab in keyof TabParams]: { screen: Tab; params?: TabParams[Tab] } }[keyof TabParams] | undefined;

/** The developer screen: which samples it shows, and the address that was searched from there. */
type TestParams = { type?: string; address?: AddressRow } | undefined;

/** The page of all components, or one piece at full size. */
type ComponentGalleryParams = { whole?: string } | undefined;

type DevelopmentParams = {
  Test: TestParams;
  ComponentGallery: ComponentGalleryParams;
  /** What a check-in on the earlier map has brought. */
  CheckInComplete: CheckInRow;
};

export type RootParams = { MainTab: MainTabParams } & DevelopmentParams &
  StartParams &
  SpotsParams &
  DockOnParams &
  DockOnPlusParams &
  RewardsParams &
  CommunityParams &
  CommentsParams &
  GuidesParams &
  SettingsParams;

export type RouteName = keyof RootParams;

/** Whatever can be in front. A tab's name leads to it as a route's does. */
export type ScreenName = RouteName | keyof TabParams;

/** A way whose parameters only its screen can judge: they were stored, or came from outside. */
export type Destination = { name: ScreenName; params?: object };

/** A route with its parameters, as a function takes them: none where the route has none. */
export type RouteArguments<Name extends RouteName> = undefined extends RootParams[Name]
  ? [name: Name, params?: RootParams[Name]]
  : [name: Name, params: RootParams[Name]];
