/*
 * Holds the phones' and the browser's form of capabilities against their shared type, at compile
 * time alone: all imports are of types, so no platform module is loaded by it. Each entry takes
 * the types of both modules with `typeof import`, and `Forms` demands that both extend the
 * capability. A missing export, or one of the wrong type, thus becomes an error at its own entry.
 * Where there are only types for props, the entry spells out the capability with `Component`.
 */
import type { ReactNode } from "react";

import type { AnimationProps } from "./animation/types";
import type { AppAnalytics } from "./appAnalytics/types";
import type { App } from "./app/types";
import type { AppStates } from "./appState/types";
import type { Attribution } from "./attribution/types";
import type { Background } from "./background/types";
import type { BackPress } from "./backPress/types";
import type { Keyboard } from "./keyboard/types";
import type { Links } from "./links/types";
import type { Location } from "./location/types";
import type { CircleProps, MapViewProps, MarkerProps, PathProps, PolygonProps } from "./map/types";
import type { Permissions } from "./permissions/types";
import type { Photos } from "./photos/types";
import type { Push } from "./push/types";
import type { SignInKits } from "./signIn/types";
import type { Updates } from "./updates/types";
import type { WebViewProps } from "./webView/types";

/**
 * The constraints on `Phone` and `Browser` do the checking; the pair that results carries no
 * further meaning. A module may export more than the capability asks for, since a type with
 * additional members still extends it.
 */
type Forms<Capability, Phone extends Capability, Browser extends Capability> = [Phone, Browser];
/**
 * Props in, something React can draw out: a component that ignores some of the props still fits.
 */
type Component<Props> = (props: Props) => ReactNode;

/** Nothing uses this type: by it the type checker finds what one of the two forms of a capability lacks. */
export type CompleteForms = [
  Forms<App, typeof import("./app"), typeof import("./app/index.web")>,
  Forms<AppAnalytics, typeof import("./appAnalytics"), typeof import("./appAnalytics/index.web")>,
  Forms<AppStates, typeof import("./appState"), typeof import("./appState/index.web")>,
  Forms<Attribution, typeof import("./attribution"), typeof import("./attribution/index.web")>,
  Forms<Background, typeof import("./background"), typeof import("./background/index.web")>,
  Forms<BackPress, typeof import("./backPress"), typeof import("./backPress/index.web")>,
  Forms<Keyboard, typeof import("./keyboard"), typeof import("./keyboard/index.web")>,
  Forms<Links, typeof import("./links"), typeof import("./links/index.web")>,
  Forms<Location, typeof import("./location"), typeof import("./location/index.web")>,
  Forms<Permissions, typeof import("./permissions"), typeof import("./permissions/index.web")>,
  Forms<Photos, typeof import("./photos"), typeof import("./photos/index.web")>,
  Forms<Push, typeof import("./push"), typeof import("./push/index.web")>,
  Forms<SignInKits, typeof import("./signIn"), typeof import("./signIn/index.web")>,
  Forms<Updates, typeof import("./updates"), typeof import("./updates/index.web")>,
  Forms<{ Animation: Component<AnimationProps> }, typeof import("./animation"), typeof import("./animation/index.web")>,
  Forms<
    {
      /**
       * The keys are the names of the exports, so renaming a component in the map modules means
       * renaming it here too, and each of the two modules must have all five.
       */
      MapView: Component<MapViewProps>;
      Marker: Component<MarkerProps>;
      Circle: Component<CircleProps>;
      Polygon: Component<PolygonProps>;
      Path: Component<PathProps>;
    },
    typeof import("./map"),
    typeof import("./map/index.web")
  >,
  Forms<{ WebView: Component<WebViewProps> }, typeof import("./webView"), typeof import("./webView/index.web")>,
];
