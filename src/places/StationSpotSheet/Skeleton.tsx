/*
 * Draws grey shapes in the arrangement of the station's heading and slot panel, with four circles
 * for the four slots that fill a phone's width.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton as Box } from "@/components";

import { Divider } from "../sections/Divider";
import { HeadingSkeleton } from "../sections/HeadingSkeleton";

/** The page's shapes while the station loads. */
export const Skeleton = () => (
  <View>
    <View style={styles.section}>
      <HeadingSkeleton />
    </View>
    <Divider />
    <View style={[styles.section, styles.panel]}>
      <Box width="40%" height={24} />
      <Box width="60%" height={22} />
      <View style={styles.slots}>
        {[1, 2, 3, 4].map((slot) => (
          <Box key={slot} width={64} height={64} style={styles.slot} />
        ))}
      </View>
      <Box height={44} />
      <Box height={80} />
      <Box height={56} />
    </View>
  </View>
);

/**
 * In the style array panel comes after section, so its paddingTop of 24 wins over 8. The slot
 * radius of 32 is half of the 64 box, which makes it a circle.
 */
const styles = StyleSheet.create({
  section: { paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  panel: { gap: 16, paddingTop: 24 },
  slots: { flexDirection: "row", justifyContent: "space-between", paddingTop: 35 },
  slot: { borderRadius: 32 },
});
