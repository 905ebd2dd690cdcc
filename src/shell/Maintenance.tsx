/*
 * Draws a fixed heading, picture and sentence, and below them whichever of the two messages the
 * server has sent. `tellMaintenance` in `serverFailures.tsx` hands it to the alert as contents.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { Typo } from "@/components";
import { colors } from "@/constants";

/** What the alert shows while the service is in maintenance. */
export const Maintenance = ({ message, subMessage }: { message?: string; subMessage?: string }) => (
  <View style={styles.column}>
    <Typo type="H4_B" style={styles.heading}>
      시스템 점검중
    </Typo>
    <Image source={images.FIX} style={styles.picture} resizeMode="contain" />
    <Typo type="H7_M" style={styles.heading}>
      오르베스타 서비스 점검 중입니다.
    </Typo>
    {message && (
      <Typo type="BODY6" style={styles.text}>
        {message}
      </Typo>
    )}
    {subMessage && (
      <Typo type="BODY8" style={styles.text}>
        {subMessage}
      </Typo>
    )}
  </View>
);

/**
 * The picture's margin adds to the column's gap, so 8 + 8 = 16 lie above and below it, against 8
 * between the texts.
 */
const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 8, paddingBottom: 24 },
  picture: { width: 160, height: 120, marginVertical: 8 },
  heading: { color: colors.GRAY11, textAlign: "center" },
  text: { color: colors.GRAY8, textAlign: "center" },
});
