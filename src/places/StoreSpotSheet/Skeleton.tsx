/*
 * Draws placeholder boxes for the heading, the photo, five facts of uneven width and one section
 * below, for as long as StoreSpotContents has neither a store nor an error.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton as Box } from "@/components";

import { Divider } from "../sections/Divider";
import { HeadingSkeleton } from "../sections/HeadingSkeleton";

/** The page's shapes while the store loads. */
export const Skeleton = ({ isScreen }: { isScreen: boolean }) => (
  <View>
    <View style={styles.section}>
      <HeadingSkeleton isScreen={isScreen} />
      <Box height="auto" style={styles.photos} />
      <View style={styles.facts}>
        {["45%", "70%", "40%", "80%", "60%"].map((width, index) => (
          <Box key={index} width={width as `${number}%`} height={20} />
        ))}
      </View>
    </View>
    <Divider />
    <View style={styles.section}>
      <Box height={200} />
    </View>
  </View>
);

/**
 * `section`, `facts` and the photo's ratio equal those in StoreInformation, so little moves when
 * the store takes over. Change them together.
 */
const styles = StyleSheet.create({
  section: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  photos: { aspectRatio: 335 / 200, borderRadius: 12 },
  facts: { gap: 12 },
});
