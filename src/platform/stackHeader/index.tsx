import { PixelRatio } from "react-native";

import { appPlatform } from "../app";

type HeaderTitle = { fontFamily: string; fontWeight?: "500"; fontSize: number };

/** Of the systems' own headers, below the status bar. */
export const headerHeight: number = appPlatform === "ios" ? 44 : 56;

/** The systems' own headers keep their controls off the edges. */
export const headerEdges = {};

/**
 * A medium text style for the title, which the system draws: iOS would take another face of the family without the
 * weight, and Android would enlarge it with the phone's font size, unlike all other texts of the app.
 */
export const headerTitle = ({ fontFamily, fontSize }: { fontFamily: string; fontSize: number }): HeaderTitle => ({
  fontFamily,
  fontWeight: "500",
  fontSize: appPlatform === "android" ? Math.round(fontSize / PixelRatio.getFontScale()) : fontSize,
});
