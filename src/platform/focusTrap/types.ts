import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type FocusTrapProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };
