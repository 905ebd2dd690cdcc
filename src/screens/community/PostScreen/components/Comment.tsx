/*
 * Renders one entry of the thread, with the same component for comments and replies and entry.type
 * deciding the differences. Presses on the menu, the reply button and the pictures go straight to
 * the parent's callbacks. The heart calls the service itself and reports the result through
 * onReact, so the counts drawn here come from the entry and change when the parent passes a new
 * one. The component is memoised: callbacks need a stable identity to save renders, and a change
 * made inside the same entry object doesn't cause one.
 */
import { memo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

import { requestCreatePostEmotion, requestDeletePostEmotion } from "@/api";
import { CommunityProfile, Icon, MediaPager, Pressable, ReadMoreTypography, Typography } from "@/components";
import { colors, type PostLikeType } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { getFormattedMaximumCount, Post } from "@/models";
import { invalidate, queryKeys } from "@/query";
import { isMember } from "@/stores";

import { AwardPill } from "./AwardPill";
import { LinkedText } from "./LinkedText";

type CommentActions = {
  /**
   * Called after the service has taken the change; null means that the viewer's reaction is gone.
   */
  onReact: (entryId: number, type: PostLikeType | null) => void;
  onPressMore: (entry: Post.ChildPost) => void;
  onPressReply: (comment: Post.ChildPost) => void;
  /**
   * The index counts within the urls passed along with it.
   */
  onPressPicture: (urls: string[], index: number) => void;
};

type Props = CommentActions & { entry: Post.ChildPost; post: Post };

/** A comment under a post, or a reply to one, which stands a step to the right. */
export const Comment = memo(function Comment({
  entry,
  post,
  onReact,
  onPressMore,
  onPressReply,
  onPressPicture,
}: Props) {
  // The pictures fill the window less the entry's side padding: in a window 390 wide, a comment
  // leaves 390 - 40 = 350 and a reply 390 - (50 + 20) = 320. A change to the padding below has to
  // be made there too.
  const { width } = useWindowDimensions();
  const { customer, postMediaUrls } = entry;
  // A reply can't be answered or awarded, so the reply button and the pill are left out for it.
  const isReply = entry.type === "REPLY";
  /** The service only hides comments. */
  const isHidden = entry.isBlindedOrReported && !isReply;
  return (
    <View style={isReply ? styles.reply : styles.comment}>
      <CommunityProfile
        createdDate={entry.createdAt}
        nickname={customer.nick}
        profileImage={customer.profileMedia?.mediumFullUrl}
        isWriter={entry.isMine(post.customerId)}
        onPressMore={isHidden ? undefined : () => onPressMore(entry)}
      />
      <View style={styles.body}>
        <ReadMoreTypography
          variant="BODY5"
          color={isHidden ? "GRAY6" : "GRAY10"}
          line={2}
          contents={<LinkedText pieces={entry.bodyWithStateArray} />}
        >
          {entry.body}
        </ReadMoreTypography>
      </View>
      {postMediaUrls.length > 0 && (
        <MediaPager
          mediaUrls={postMediaUrls}
          width={width - (isReply ? REPLY_INDENT + 20 : 40)}
          height={200}
          onPress={(index) => onPressPicture(postMediaUrls, index)}
          style={styles.pictures}
        />
      )}
      <View style={styles.actions}>
        <Heart entry={entry} onReact={onReact} />
        {!isReply && (
          <Pressable
            hitSlop={0}
            onPress={() => onPressReply(entry)}
            accessibilityLabel={`답글 달기, 답글 ${entry.commentCount}`}
            style={styles.action}
          >
            <Icon name="SPEECH_BUBBLE_GRAY" size={20} />
            <Typography variant="BODY7" color="GRAY8">
              {getFormattedMaximumCount(entry.commentCount)}
            </Typography>
          </Pressable>
        )}
        <View style={styles.space} />
        {!isReply && post.postPoint && <AwardPill comment={entry} post={post} bounty={post.postPoint} />}
      </View>
    </View>
  );
});

/**
 * Shows the state from the entry and keeps none of its own, so the heart turns after onReact has
 * reached the parent, not at the press.
 */
const Heart = ({ entry, onReact }: Pick<Props, "entry" | "onReact">) => {
  const { id: postId, myLike, likesCnt } = entry;
  const { tellFailure } = useDialog();
  const toggle = useSingleFlight(async () => {
    // For whoever isn't a member the press ends here, before any request.
    if (!isMember()) return;
    try {
      // The deletion names no type, so whatever reaction the viewer has is taken back, not just a
      // heart.
      if (myLike) await requestDeletePostEmotion({ postId });
      else await requestCreatePostEmotion({ postId, type: "HEART" });
      // Skipped when the request throws, so a refused change never reaches the parent.
      onReact(postId, myLike ? null : "HEART");
    } catch (failure) {
      tellFailure(failure);
      // What the service refuses may have gone.
      void invalidate(queryKeys.post);
    }
  });
  return (
    <Pressable
      hitSlop={0}
      onPress={() => toggle()}
      accessibilityLabel={`좋아요 ${likesCnt}`}
      accessibilityState={{ selected: !!myLike }}
      style={styles.action}
    >
      <Icon name={myLike ? "HEART_LIKED_FULL_FADED" : "HEART_DISLIKED_FULL_FADED"} size={20} />
      <Typography variant="BODY7" color="GRAY8">
        {Post.getFormattedCount(likesCnt)}
      </Typography>
    </Pressable>
  );
};

/**
 * Shared by the reply's left padding and the width of its pictures, which must agree. Comment
 * reads it while rendering, after the module has loaded, so standing below it does no harm.
 */
const REPLY_INDENT = 50;

const styles = StyleSheet.create({
  comment: { padding: 20 },
  reply: { paddingVertical: 20, paddingLeft: REPLY_INDENT, paddingRight: 20, backgroundColor: colors.GRAY1 },
  body: { marginTop: 10 },
  pictures: { marginTop: 12 },
  actions: { flexDirection: "row", alignItems: "center", gap: 24, minHeight: 32, marginTop: 12 },
  // The padding widens the target, the margin keeps it out of the layout.
  action: { flexDirection: "row", alignItems: "center", gap: 4, padding: 12, margin: -12 },
  space: { flex: 1 },
});
