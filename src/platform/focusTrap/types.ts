import type { ReactNode } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";

export type FocusTrapProps = Pick<ViewProps, "pointerEvents"> & { style?: StyleProp<ViewStyle>; children?: ReactNode };
