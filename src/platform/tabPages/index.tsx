import type { ViewStyle } from "react-native";

import type { TabPageProps } from "./types";

/** Of the frame in which pages move sideways. */
export const frameStyle: ViewStyle = {};

/** One of several pages side by side. */
export const TabPage = ({ children }: TabPageProps) => children;
