import { StyleSheet, View } from "react-native";

import { Skeleton } from "@/components";

/** The shapes of a `PlaceHeading`, on a page with the way to the map. */
export const HeadingSkeleton = ({ isScreen = false }: { isScreen?: boolean }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Skeleton width={64} height={22} style={styles.round} />
      <Skeleton width="80%" height={26} />
      <Skeleton width="60%" height={18} />
      {isScreen && <Skeleton width={84} height={30} style={styles.round} />}
    </View>
    <Skeleton width={80} height={80} style={styles.round} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 16 },
  texts: { flex: 1, gap: 8 },
  round: { borderRadius: 40 },
});
