import { StyleSheet, View } from "react-native";

import { Typo } from "@/components";
import { colors } from "@/constants";

/** Stands in for the screens that are still to come; `npm run routes` lists them. */
export const UnbuiltScreen = ({ name }: { name: string }) => (
  <View style={styles.page} testID={`unbuilt-${name}`}>
    <Typo type="H5_M" style={styles.title}>
      곧 만나요
    </Typo>
    <Typo type="BODY6" style={styles.text}>
      아직 준비하고 있는 화면이에요.
    </Typo>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, backgroundColor: colors.WHITE },
  title: { color: colors.GRAY11 },
  text: { color: colors.GRAY8 },
});
