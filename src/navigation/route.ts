import type { ComponentType } from "react";

/** What a route has besides its name; everything absent is as on every other route. */
export type RouteRow = {
  /** Loads the screen when it is first opened; a route without one shows the notice page. */
  screen?: () => Promise<{ default: ComponentType }>;
  title?: string;
  header?: "hidden" | "transparent";
  headerColor?: string;
  /** The arrow of the header; "none" leaves the header without a way back. */
  back?: "none" | "white";
  /** A close button at the right of the header. */
  close?: boolean;
  swipeBack?: false;
  slideFrom?: "left" | "bottom";
  /** Parameters without which the screen can't be shown, wherever the call came from. */
  needs?: string[];
};

export type RouteRows<AreaParams> = {
  [Name in keyof AreaParams]: RouteRow & { needs?: (keyof NonNullable<AreaParams[Name]> & string)[] };
};
