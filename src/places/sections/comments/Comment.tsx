/*
 * Draws one entry with its writer, text, photos and reactions, for three kinds of comment that
 * don't carry the same fields. What a kind lacks is found out at run time: the writer and the
 * images by whether the key exists, the reactions by the class. Likes are sent from here and then
 * written into the cached rows, while the menu and the page with the replies are left to the
 * caller through `onPressMore` and `onOpen`.
 */
import { StyleSheet, View } from "react-native";

import { requestLikeComment, requestUnlikeComment } from "@/api";
import { Avatar, Icon, IconButton, LikeButton, Pressable, ReadMoreTypography, Typography } from "@/components";
import { strings } from "@/constants";
import { useAsOfNow } from "@/hooks";
import { type PersonalSpot, SharedSpot } from "@/models";
import { changeWriting } from "@/query";
import { useUserStore } from "@/stores";
import { getRecentTimeOrDate, joinWithDots } from "@/utils";

import { PhotoPager } from "../PhotoPager";

/**
 * Also counts towards the width of the photos: 40 for the page's padding + 32 + 8 = 80 beside
 * them. In a window 375 wide that leaves 295, the first number of the aspect ratio below.
 */
const AVATAR_SIZE = 32;
const GAP = 8;

type Props = {
  /** On a shared spot with its likes and replies, such a reply, or the user's own note at a personal spot. */
  comment: SharedSpot.Comment | SharedSpot.CommentBase | PersonalSpot.Comment;
  /** The neighbourhood that is told beside the writer. */
  region?: string;
  /** At a place that is gone nothing changes any more. */
  isClosed?: boolean;
  onPressMore: () => void;
  /** Opens the comment with its replies. */
  onOpen?: () => void;
};

export const Comment = ({ comment, region, isClosed = false, onPressMore, onOpen }: Props) => {
  const { body, createdAt } = comment;
  const writtenAt = useAsOfNow(() => getRecentTimeOrDate(createdAt));
  const user = useUserStore((state) => state.user);
  // `in` asks for the key and not for its value. A comment without the key is taken as the user's
  // own, while one whose author is there but empty isn't given to the user: it shows
  // `strings.EXIT_USER`.
  const author = "author" in comment ? comment.author : user;
  // Kinds without the key count as having no photos, so the pager is left out.
  const images = "images" in comment ? comment.images : [];
  return (
    <View style={styles.row}>
      <Avatar url={author?.profileMedia?.mediumFullUrl} size={AVATAR_SIZE} />
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.writer}>
            {joinWithDots(author?.nick || strings.EXIT_USER, region, writtenAt)}
          </Typography>
          {!isClosed && <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />}
        </View>
        {!!body && (
          <ReadMoreTypography variant="BODY6" color="GRAY11" line={3} onPressText={onOpen}>
            {body}
          </ReadMoreTypography>
        )}
        {images.length > 0 && <PhotoPager medias={images} besides={40 + AVATAR_SIZE + GAP} aspectRatio={295 / 180} />}
        {comment instanceof SharedSpot.Comment && (
          <Reactions comment={comment} canLike={!isClosed} onPressReplies={onOpen} />
        )}
      </View>
    </View>
  );
};

type ReactionsProps = { comment: SharedSpot.Comment; canLike: boolean; onPressReplies?: () => void };

/**
 * Only for instances of `SharedSpot.Comment`. A plain object with the same fields fails the
 * `instanceof` check above and shows no reactions, so rows must keep their class when they are
 * copied.
 */
const Reactions = ({ comment, canLike, onPressReplies }: ReactionsProps) => {
  const { id, liked, likedCount, replies } = comment;
  // The request comes first: when it fails, the line after it isn't reached and the rows keep
  // their old state.
  const like = async (isLike: boolean) => {
    await (isLike ? requestLikeComment(id) : requestUnlikeComment(id));
    // The check keeps a toggle from undoing a row that is already right. If `isLike` is true and
    // the row has become liked in the meantime, it is returned as it is; only a row that still
    // says false is toggled.
    changeWriting<SharedSpot.Comment>("spotComment", id, (row) => (row.liked === isLike ? row : row.toggleLiked()));
  };
  return (
    <View style={styles.reactions}>
      {canLike && <LikeButton isLike={liked} likeCount={likedCount} onPress={like} />}
      <Pressable
        hitSlop={0}
        disabled={!onPressReplies}
        onPress={onPressReplies}
        role={onPressReplies ? "button" : "none"}
        accessibilityLabel={`답글 ${replies.length}`}
        style={styles.replies}
      >
        <Icon name="TALK" />
        <Typography variant="BODY7" color="GRAY8">
          {replies.length}
        </Typography>
      </Pressable>
    </View>
  );
};

/**
 * The heading is at least as high as the avatar, 32, also when a closed place leaves out the menu
 * button. The writer may shrink, so a long line is cut before it pushes that button away.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: GAP },
  column: { flex: 1, gap: 8 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, minHeight: 32 },
  writer: { flexShrink: 1 },
  reactions: { flexDirection: "row", gap: 16, marginTop: 4 },
  // The padding widens the target, the margin keeps it out of the layout.
  replies: { flexDirection: "row", alignItems: "center", gap: 4, padding: 10, margin: -10 },
});
