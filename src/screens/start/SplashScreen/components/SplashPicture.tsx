import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";

import { Gradient } from "@/components/primitives/Gradient";
import { Typo } from "@/components/primitives/Typo";
import { colors } from "@/constants/colors";

type Props = {
  /** What the phone covers at both ends. */
  insets?: { top: number; bottom: number };
  logo?: ReactNode;
  /** At the lower end. */
  children?: ReactNode;
};

/**
 * What the app shows first. A browser draws it while everything else is still on its way, so it imports single files
 * in place of whole folders.
 */
export const SplashPicture = ({ insets = { top: 0, bottom: 0 }, logo, children }: Props) => (
  <Gradient
    degree={180}
    colors={colors.GRADIENT}
    locations={[0, 0.5, 1]}
    style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}
  >
    <Image source={require("@/assets/icons/app-text-logo.png")} style={styles.textLogo} accessible={false} />
    <View style={styles.middle}>
      <View style={styles.logo}>{logo}</View>
      <Typo type="H1_B" style={styles.slogan}>
        <Typo style={styles.name}>오르베스타</Typo>에 가면,{"\n"}포인트가 쌓인다!
      </Typo>
    </View>
    <View style={styles.lowerEnd}>{children}</View>
  </Gradient>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  textLogo: { width: 120, height: 32, alignSelf: "center", marginTop: 16 },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  logo: { width: 90, height: 90 },
  slogan: { color: colors.WHITE, textAlign: "center" },
  name: { color: "#BBF244" },
  lowerEnd: { height: 56, alignItems: "center", gap: 8 },
});
