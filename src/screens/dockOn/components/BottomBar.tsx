import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { Gradient, useBottomSpace } from "@/components";
import { colors } from "@/constants";

/** What a thumb reaches at the end of a page, which fades out under it. */
export const BottomBar = ({ children }: { children: ReactNode }) => {
  const paddingBottom = useBottomSpace();
  return (
    <View style={[styles.bar, { paddingBottom }]}>
      <Gradient degree={0} colors={[colors.WHITE, "#FFFFFF00"]} style={styles.fade} />
      {children}
    </View>
  );
};

const FADE = 20;

const styles = StyleSheet.create({
  bar: { gap: 12, paddingTop: 4, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  fade: { position: "absolute", top: -FADE, left: 0, right: 0, height: FADE, pointerEvents: "none" },
});
