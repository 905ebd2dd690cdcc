import type { ReactNode } from "react";
import { type ColorValue, StatusBar, type StatusBarStyle, StyleSheet, View, type ViewProps } from "react-native";

import { type Edge, useSafeAreaInsets } from "./useSafeAreaInsets";

type Props = ViewProps & {
  backgroundColor?: ColorValue;
  statusBarColor?: ColorValue;
  barStyle?: StatusBarStyle;
  topColor?: ColorValue;
  bottomColor?: ColorValue;
  /** Edges that something else keeps free, such as the navigation header. */
  withoutEdges?: Edge | Edge[];
  children?: ReactNode;
};

/** The frame of a full screen: fills it and keeps its contents off the status bar and the home indicator. */
export const SafeAreaView = ({
  backgroundColor,
  statusBarColor = backgroundColor,
  barStyle = "dark-content",
  topColor = backgroundColor,
  bottomColor = backgroundColor,
  withoutEdges,
  style,
  children,
  ...props
}: Props) => {
  const { top, bottom } = useSafeAreaInsets(withoutEdges);
  return (
    <View style={[styles.frame, { backgroundColor }, style]} {...props}>
      {statusBarColor && <StatusBar backgroundColor={statusBarColor} barStyle={barStyle} />}
      <View style={{ height: top, backgroundColor: topColor }} />
      {children}
      <View style={{ height: bottom, backgroundColor: bottomColor }} />
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1 } });
