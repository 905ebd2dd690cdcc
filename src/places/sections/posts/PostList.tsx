/*
 * Draws posts as cards with a line between them, and offers the line and a placeholder card for
 * use elsewhere. The list has no container of its own, so padding and background belong to the
 * section around it.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";

import type { PostListRow } from "@/api";
import { CommunityPostCard, Skeleton } from "@/components";
import { colors } from "@/constants";

type Props = { posts: PostListRow[]; onPress: (post: PostListRow) => void };

/**
 * The post's id is the key, so the same post must not occur twice in `posts`.
 */
export const PostList = ({ posts, onPress }: Props) =>
  posts.map((post, index) => (
    <Fragment key={post.id}>
      {index > 0 && <PostSeparator />}
      <CommunityPostCard post={post} onPress={() => onPress(post)} />
    </Fragment>
  ));

/**
 * Takes 24 + 1 + 24 = 49 in height. `Comments` uses it too, so a change here also moves the
 * comments apart.
 */
export const PostSeparator = () => <View style={styles.separator} />;

/** Stands for a post that is on its way. */
export const PostSkeleton = () => (
  <View style={styles.skeleton}>
    <View style={styles.writer}>
      <Skeleton width={36} height={36} style={styles.avatar} />
      <Skeleton width="40%" height={18} />
    </View>
    <Skeleton height={72} />
  </View>
);

const styles = StyleSheet.create({
  separator: { height: 1, marginVertical: 24, backgroundColor: colors.GRAY3 },
  skeleton: { gap: 12 },
  writer: { flexDirection: "row", alignItems: "center", gap: 8 },
  avatar: { borderRadius: 18 },
});
