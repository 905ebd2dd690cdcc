/*
 * Lists the comments the user has written and opens the post above the one that is pressed. The
 * post is fetched before navigating, so a post that has gone leads to an alert instead of an empty
 * screen. While that request runs, a cover lies over the list. Each row shows the comment's text,
 * pictures and age, along with the points of its post if there are any.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { type PostListRow, requestFetchPost } from "@/api";
import { orWhenMissing } from "@/api/page";
import { BusyCover, CommunityMediaCarousel, CommunityProfileBadges, PagedList, Typography } from "@/components";
import { colors } from "@/constants";
import { useAsOfNow, useDialog, useSending } from "@/hooks";
import { mediaOf, toDate } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getSomeTimeAgo } from "@/utils";

import { PaidPill } from "../../shared/PaidPill";
import { Empty } from "./Empty";
import { useOwnEntries } from "./useOwnEntries";

/**
 * Kept outside the component so that each render passes the same object.
 */
const ownComments = { isMyPost: true, depth: 2 };

/** The user's comments; each leads to the post that it stands under. */
export const CommentList = ({ isShown }: { isShown: boolean }) => {
  const navigation = useScreenNavigation();
  const comments = useOwnEntries("myComment", ownComments, isShown);
  const { alert } = useDialog();
  const { isSending: isOpening, send: open } = useSending();
  const openPost = ({ parentPost }: PostListRow) =>
    open(async () => {
      // Without a parent post no request is made, and a missing one becomes undefined; both cases
      // end in the alert below.
      const post = parentPost && (await orWhenMissing(requestFetchPost({ postId: parentPost.id }), undefined));
      if (post) navigation.navigate("Post", { id: post.row.id });
      else void alert("게시글이 삭제 또는 블라인드되어 더 이상 댓글을 확인할 수 없어요.");
    });
  return (
    <>
      <PagedList
        query={comments}
        empty={<Empty text="커뮤니티에 작성한 댓글이 없어요" />}
        renderItem={({ item, index }) => (
          <View style={index > 0 && styles.next}>
            <CommentRow comment={item} onPress={() => openPost(item)} />
          </View>
        )}
        contentContainerStyle={styles.list}
      />
      {isOpening && <BusyCover />}
    </>
  );
};

/**
 * The badge and the pill answer different questions. If the points went to comment 9, the row of
 * comment 7 shows them as received but has no pill; only the row of comment 9 shows both.
 */
const CommentRow = ({ comment, onPress }: { comment: PostListRow; onPress: () => void }) => {
  const { id, body, createdAt, postSubject, postPoint, postMedias } = comment;
  const writtenAgo = useAsOfNow(() => getSomeTimeAgo(createdAt));
  // Media without a large picture are dropped, since `flatMap` flattens the empty array to
  // nothing. If none is left, the carousel isn't drawn.
  const mediaUrls = mediaOf(postMedias).flatMap(({ largeFullUrl }) => largeFullUrl ?? []);
  return (
    <TouchableOpacity activeOpacity={0.8} onPress={onPress} accessibilityRole="button" style={styles.row}>
      <CommunityProfileBadges
        subjectTitle={postSubject?.title}
        badgeStatus={
          postPoint
            ? {
                point: postPoint.point,
                pointReceived: typeof postPoint.receivedPostId === "number",
                endDate: toDate(postPoint.pointEndedAt),
              }
            : undefined
        }
      />
      <Typography variant="BODY5" color="GRAY10" numberOfLines={3}>
        {body}
      </Typography>
      {mediaUrls.length > 0 && <CommunityMediaCarousel mediaUrls={mediaUrls} />}
      <View style={styles.bottom}>
        <Typography variant="BODY9" color="GRAY6">
          {writtenAgo}
        </Typography>
        {postPoint?.receivedPostId === id && <PaidPill point={postPoint.point} />}
      </View>
    </TouchableOpacity>
  );
};

/**
 * `minHeight` keeps the bottom line at least 32 high in rows that have no pill.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  row: { paddingVertical: 24 },
  next: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
  bottom: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 32,
    marginTop: 8,
  },
});
