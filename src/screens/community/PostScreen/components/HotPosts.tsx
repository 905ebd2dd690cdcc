/*
 * Shows other hot posts of a post's subject, one random group of up to three at a time, with a
 * button that turns to the next group. Fetched rows go through withNewRows into the groups state,
 * and rendering reads only that state together with a turn counter. A later fetch therefore
 * refreshes the posts on show without shuffling them again, as long as one of them is still in the
 * answer.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import type { PostListRow } from "@/api";
import { Button, CommunityPostCard, Icon, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import { useEvent } from "@/hooks";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { fetchHotPostsOfSubject } from "../../shared/reading";
import { useOpenSubject } from "../../shared/useOpenSubject";
import { getRandomGroups } from "./getRandomGroups";

/** What is on show stays in its place when it is read anew. */
const withNewRows = (groups: PostListRow[][], rows: PostListRow[]) => {
  // Groups hold the rows of an earlier answer, so each post is looked up by id to swap in its new
  // row.
  const byId = new Map(rows.map((row) => [row.id, row]));
  // An id that the new answer lacks becomes an empty array, which flatMap drops, and groups left
  // with nothing go too. With groups [1,2,3] and [4] and new rows 2, 3 and 5 the result is [2,3];
  // post 5 stays out while any earlier post remains.
  const known = groups
    .map((group) => group.flatMap(({ id }) => byId.get(id) ?? []))
    .filter((group) => group.length > 0);
  // Reached with no groups at first, and again when none of the earlier posts is left.
  return known.length > 0 ? known : getRandomGroups(rows);
};

type Props = { postId: number; postSubject: NonNullable<Post["postSubject"]> };

/** Other hot posts of the subject, three at a time. */
export const HotPosts = ({ postId, postSubject }: Props) => {
  const navigation = useScreenNavigation();
  const openSubject = useOpenSubject();
  const userId = useUserStore(({ user }) => user?.id);
  const [groups, setGroups] = useState<PostListRow[][]>([]);
  // Counts presses and is never reset; the remainder by the number of groups picks the one on
  // show. With three groups, turn 4 shows the second.
  const [turn, setTurn] = useState(0);
  const { isFetching } = useServerQuery({
    key: [...queryKeys.otherHotPosts, postId, postSubject.id, userId],
    queryFn: () => fetchHotPostsOfSubject({ postSubjectId: postSubject.id, exceptPostId: postId }),
    retry: false,
    // The updater form hands over the groups held at that moment, so the merge doesn't rest on
    // those of an older render.
    onFetched: (rows) => setGroups((shown) => withNewRows(shown, rows)),
  });
  // Pushing puts another Post screen on top of this one, so going back returns here.
  const openPost = useEvent(({ id }: PostListRow) => navigation.push("Post", { id }));

  // Covers both the time before the first answer and an empty answer. It also keeps the remainder
  // below from dividing by zero, which would pick no group and fail at map.
  if (groups.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Typography variant="H5_B" color="GRAY11" accessibilityRole="header">
          {`${postSubject.title} 인기글`}
        </Typography>
        <Pressable onPress={() => openSubject(postSubject.title)} hitSlop={0} style={styles.link}>
          <Typography variant="BUTTON4" color="GRAY6">
            전체보기
          </Typography>
        </Pressable>
      </View>
      {/* A new answer may have fewer groups than the last. */}
      {groups[turn % groups.length].map((post, index) => (
        <View key={post.id} style={index > 0 && styles.next}>
          <CommunityPostCard post={post} onPress={openPost} style={styles.card} />
        </View>
      ))}
      {groups.length > 1 && (
        <Button
          type="outline-black"
          size="H_48"
          accessibilityLabel="더보기"
          onPress={() => {
            // Turning asks the server for nothing: it moves to the next group already held, and
            // after the last one comes the first again.
            setTurn(turn + 1);
            sendClick(events.COMM_POST_LIST_REFRESH_BTN);
          }}
          style={styles.more}
        >
          {isFetching ? (
            <ActivityIndicator color={colors.GRAY11} />
          ) : (
            <View style={styles.moreLabel}>
              <Icon name="REFRESH_BOLD" size={16} />
              <Typography variant="BUTTON3" color="GRAY11">
                더보기
              </Typography>
            </View>
          )}
        </Button>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingHorizontal: 20, paddingBottom: 32, borderTopWidth: 10, borderTopColor: colors.GRAY1 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingVertical: 24 },
  // The padding widens the target, the margin keeps it out of the layout.
  link: { padding: 12, margin: -12 },
  card: { paddingBottom: 24 },
  next: { paddingTop: 24, borderTopWidth: 1, borderTopColor: colors.GRAY3 },
  more: { marginTop: 4 },
  moreLabel: { flexDirection: "row", alignItems: "center", gap: 4 },
});
