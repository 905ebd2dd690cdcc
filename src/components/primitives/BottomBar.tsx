import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { Gradient } from "./Gradient";
import { useBottomSpace } from "./useSafeAreaInsets";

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

const FADE = 12;

const styles = StyleSheet.create({
  bar: { gap: 12, paddingTop: 4, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  fade: { position: "absolute", top: -FADE, left: 0, right: 0, height: FADE, pointerEvents: "none" },
});
