import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";

import type { TabPageProps } from "./types";

/** A browser scrolls to whatever gets the focus, also what is hidden, and the pages would stand askew from then on. */
export const frameStyle = { overflow: "clip" } as unknown as ViewStyle;

/** The keyboard passes by a page that isn't shown. */
export const TabPage = ({ isShown, children }: TabPageProps) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = !isShown;
  }, [isShown]);
  return (
    <View ref={view} style={styles.page}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
