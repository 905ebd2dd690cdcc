import { StyleSheet, View } from "react-native";

import { Typo } from "@/components";
import { colors } from "@/constants";

/** Stands in for the screens that are still to come; `npm run routes` lists them. */
export const UnbuiltScreen = ({ name }: { name: string }) => (
  <View style={styles.page} testID={`unbuilt-${name}`}>
    <Typo variant="H5_M" color={colors.GRAY11}>
      곧 만나요
    </Typo>
    <Typo variant="BODY6" color={colors.GRAY8}>
      아직 준비하고 있는 화면이에요.
    </Typo>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, backgroundColor: colors.WHITE },
});
