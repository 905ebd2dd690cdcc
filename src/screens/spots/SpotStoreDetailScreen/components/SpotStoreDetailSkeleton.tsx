/*
 * Draws grey shapes in place of the store's heading, photos, texts and bottom button. It takes no
 * data, and its sizes are fixed here, so a change to the real page's layout has to be repeated by
 * hand.
 */
import { StyleSheet, View } from "react-native";

import { BottomBar, Skeleton } from "@/components";
import { colors } from "@/constants";

/** The page's shapes while the store loads. */
export const SpotStoreDetailSkeleton = () => (
  <View style={styles.screen}>
    <View style={styles.contents}>
      <View style={styles.heading}>
        <View style={styles.texts}>
          <Skeleton width="70%" height={28} />
          <Skeleton width="50%" height={20} />
        </View>
        <Skeleton width={78} height={78} style={styles.thumbnail} />
      </View>
      <Skeleton height="auto" style={styles.photos} />
      <Lines count={8} />
      <Skeleton width="40%" height={26} style={styles.notice} />
      <Lines count={3} />
    </View>
    <BottomBar>
      <Skeleton height={56} />
    </BottomBar>
  </View>
);

/**
 * Every third line is shorter, like the end of a paragraph: of 8 lines the third and sixth, of 3
 * the last.
 */
const Lines = ({ count }: { count: number }) => (
  <View style={styles.lines}>
    {Array.from({ length: count }, (_, index) => (
      <Skeleton key={index} width={index % 3 === 2 ? "60%" : "100%"} height={20} />
    ))}
  </View>
);

/**
 * The thumbnail's radius is half of its 78, which makes it a circle. The photos' height is left to
 * the ratio: 335 wide gives 200 high.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  contents: { flex: 1, gap: 20, paddingTop: 8, paddingHorizontal: 20, overflow: "hidden" },
  heading: { flexDirection: "row", alignItems: "center", gap: 16 },
  texts: { flex: 1, gap: 8 },
  thumbnail: { borderRadius: 39 },
  photos: { aspectRatio: 1.675, borderRadius: 12 },
  lines: { gap: 12 },
  notice: { marginTop: 12 },
});
