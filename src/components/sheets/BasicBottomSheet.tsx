import { StyleSheet } from "react-native";

import { colors } from "@/constants";

import { BottomSheetContentsFit } from "./BottomSheetContentsFit";

/** A sheet as high as its contents, with a wide, light handle bar. */
export const BasicBottomSheet = (props: React.ComponentProps<typeof BottomSheetContentsFit>) => (
  <BottomSheetContentsFit handleIndicatorStyle={styles.indicator} {...props} />
);

const styles = StyleSheet.create({
  indicator: { width: 64, height: 4, borderRadius: 2, backgroundColor: colors.GRAY4 },
});
