import { StyleSheet, View } from "react-native";

import { Skeleton as Box } from "@/components";

import { Divider } from "../sections/Divider";
import { HeadingSkeleton } from "../sections/HeadingSkeleton";

/** The page's shapes while the place loads. */
export const Skeleton = () => (
  <View>
    <View style={styles.section}>
      <HeadingSkeleton />
      <Box width="50%" height={24} />
      <Box width="40%" height={24} />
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

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  title: { marginTop: 12 },
  podium: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-around", marginVertical: 24 },
  pill: { borderRadius: 18 },
});
