import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { colors } from "@/constants";

import { EdgeFade } from "./EdgeFade";
import { useBottomSpace } from "./useSafeAreaInsets";

/** What a thumb reaches at the end of a page, which fades out under it. */
export const BottomBar = ({ children }: { children: ReactNode }) => {
  const paddingBottom = useBottomSpace();
  return (
    <View style={[styles.bar, { paddingBottom }]}>
      <EdgeFade />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { gap: 12, paddingTop: 4, paddingHorizontal: 20, backgroundColor: colors.WHITE },
});
