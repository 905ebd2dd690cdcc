/*
 * Draws placeholders where the heading, the facts and the first two posts will stand. The
 * information style repeats the gap and paddings of the section in Information, and the box of 48
 * appears only in the sheet, like the edit button, so change both files together.
 */
import { StyleSheet, View } from "react-native";

import { Skeleton as Box } from "@/components";

import { Divider } from "../sections/Divider";
import { HeadingSkeleton } from "../sections/HeadingSkeleton";
import { PostSeparator, PostSkeleton } from "../sections/posts";

/** The page's shapes while the place loads. */
export const Skeleton = ({ isScreen }: { isScreen: boolean }) => (
  <View>
    <View style={styles.information}>
      <HeadingSkeleton isScreen={isScreen} />
      <Box height={56} />
      {!isScreen && <Box height={48} />}
    </View>
    <Divider />
    <View style={styles.posts}>
      <Box width="40%" height={24} style={styles.title} />
      <PostSkeleton />
      <PostSeparator />
      <PostSkeleton />
    </View>
  </View>
);

const styles = StyleSheet.create({
  information: { gap: 20, paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24 },
  posts: { paddingVertical: 24, paddingHorizontal: 20 },
  title: { marginBottom: 20 },
});
