/*
 * Draws grey boxes in the arrangement of the loaded page: heading, three facts, report link,
 * divider and ranking. The podium's circles are 58, 70 and 58 wide, the outer two matching the
 * side places of the real one. That row is fixed, so its indexes can serve as keys.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton as Box } from "@/components";

import { Divider } from "../sections/Divider";
import { HeadingSkeleton } from "../sections/HeadingSkeleton";

/** The page's shapes while the place loads. */
export const Skeleton = ({ isScreen }: { isScreen: boolean }) => (
  <View>
    <View style={styles.information}>
      <HeadingSkeleton isScreen={isScreen} />
      <View style={styles.facts}>
        <Box width="50%" height={24} />
        <Box width="40%" height={24} />
        <Box width="60%" height={24} />
      </View>
      <Box width={104} height={20} style={styles.report} />
    </View>
    <Divider />
    <View style={styles.section}>
      <Box width="35%" height={24} style={styles.title} />
      <View style={styles.podium}>
        {[58, 70, 58].map((size, index) => (
          <Box key={index} width={size} height={size} style={{ borderRadius: size / 2 }} />
        ))}
      </View>
      <Box height={36} style={styles.pill} />
      <Box height={52} />
    </View>
  </View>
);

/**
 * The gaps and paddings of information and facts equal those in Information, so the content does
 * not jump when it replaces the boxes; change them together.
 */
const styles = StyleSheet.create({
  information: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  facts: { gap: 8 },
  report: { alignSelf: "flex-end" },
  section: { gap: 12, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  title: { marginTop: 12 },
  podium: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-around", marginVertical: 24 },
  pill: { borderRadius: 18 },
});
