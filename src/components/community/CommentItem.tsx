/*
 * Draws a comment as an avatar beside a column of writer, text, pictures and actions. Data comes
 * in through the props and presses go out through the callbacks; the only state held here is the
 * measured width of the pictures. A pressed picture travels from the pager's index to a media id
 * in `Pictures`, and `CommentItem` adds the comment's id before it tells the caller.
 */
import type { ConfigType } from "dayjs";
import { useState } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from "react-native";

import { colors, strings } from "@/constants";
import { useAsOfNow } from "@/hooks/useAsOfNow";
import { type Media, type MediaEntry, mediaOf } from "@/models";
import { formatCurrency, getSomeTimeAgo, joinWithDots } from "@/utils";

import { MediaPager } from "../media/MediaPager";
import { Icon } from "../primitives/Icon";
import { IconButton } from "../primitives/IconButton";
import { Typo } from "../primitives/Typo";
import { Typography } from "../primitives/Typography";
import { Avatar } from "./Avatar";
import { LikeButton } from "./LikeButton";
import { ReadMoreTypography } from "./ReadMoreTypography";

type Props = {
  /**
   * Goes back to the caller as `commentId` when a picture is pressed.
   */
  id: number;
  /** None for a writer who has left. */
  nickname?: string;
  profileMedia?: Media;
  createdAt: ConfigType;
  body: string;
  /**
   * Left out, it counts as an empty list, and an empty list draws no pager and leaves no gap.
   */
  commentMedias?: readonly MediaEntry[];
  isLike: boolean;
  likeCount: number;
  /** How many have replied. */
  commentChildCount: number;
  /** The likes and replies only show their counts. */
  actionDisabled?: boolean;
  /** See `LikeButton`. */
  onPressLike?: (isLike: boolean) => unknown;
  onPressMore?: () => void;
  /**
   * Without it the reply target is disabled but still shows its count. `actionDisabled` goes
   * further and shuts out touches on the whole row of likes and replies, even when handlers are
   * given.
   */
  onPressReply?: () => void;
  onPressMedia?: (pressed: { commentId: number; mediaId: number }) => void;
  style?: StyleProp<ViewStyle>;
};

/** What a row from edge to edge of the screen has beside its pictures: its padding, the avatar and the gap after it. */
const BESIDE_PICTURES = 80;

type PicturesProps = { medias: readonly MediaEntry[]; onPress: (mediaId: number) => void };

const Pictures = ({ medias, onPress }: PicturesProps) => {
  // Used only for the first guess, since `useState` ignores later initial values. On a window 390
  // wide the guess is 390 - 80 = 310, the 80 being 20 + 32 + 8 + 20. If the row sits in a card and
  // is laid out at 270, `onLayout` sets 270, and after a rotation it corrects the width in the
  // same way.
  const screen = useWindowDimensions();
  // A row in a card is narrower, which shows once it has been laid out.
  const [width, setWidth] = useState(screen.width - BESIDE_PICTURES);
  // The pager's index points into this list, not into `medias`. The list of urls must therefore
  // keep its length and order, which is why a picture without a url keeps its place instead of
  // being dropped. Otherwise a press on a later picture would report the id of another one.
  const pictures = mediaOf(medias);
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <MediaPager
        mediaUrls={pictures.map(({ mediumFullUrl }) => mediumFullUrl ?? "")}
        width={width}
        aspectRatio={295 / 180}
        onPress={(index) => onPress(pictures[index].id)}
        style={styles.pictures}
      />
    </View>
  );
};

/** A comment with its pictures, its likes and the way to its replies. */
export const CommentItem = ({
  id,
  nickname,
  profileMedia,
  createdAt,
  body,
  commentMedias = [],
  isLike,
  likeCount,
  commentChildCount,
  actionDisabled = false,
  onPressLike,
  onPressMore,
  onPressReply,
  onPressMedia,
  style,
}: Props) => {
  // Passed as a function, so that `useAsOfNow` decides when the age of the comment is worked out.
  const writtenAgo = useAsOfNow(() => getSomeTimeAgo(createdAt));
  return (
    <View style={[styles.row, style]}>
      <Avatar url={profileMedia?.mediumFullUrl} size={32} />
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typo type="BODY8" numberOfLines={1} style={styles.writer}>
            {joinWithDots(nickname || strings.EXIT_USER, writtenAgo)}
          </Typo>
          <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />
        </View>
        <View style={styles.body}>
          <ReadMoreTypography variant="BODY6" color="GRAY11" line={2} linkColor="GRAY6">
            {body}
          </ReadMoreTypography>
        </View>
        {commentMedias.length > 0 && (
          <Pictures medias={commentMedias} onPress={(mediaId) => onPressMedia?.({ commentId: id, mediaId })} />
        )}
        <View style={[styles.actions, actionDisabled && styles.untouchable]}>
          <LikeButton isLike={isLike} likeCount={likeCount} onPress={onPressLike} />
          <TouchableOpacity
            activeOpacity={0.5}
            disabled={!onPressReply}
            onPress={onPressReply}
            accessibilityRole="button"
            accessibilityLabel={`답글 ${formatCurrency(commentChildCount)}`}
            style={styles.reply}
          >
            <Icon name="TALK" />
            <Typography variant="BODY7" color="GRAY8">
              {commentChildCount}
            </Typography>
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
};

/**
 * `column` takes the width left by the avatar, and that is what the pictures measure. `writer` may
 * shrink, so a long nickname is cut before it pushes the menu button out. The reply target reaches
 * 10 into the gap of 16 on its left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", padding: 20 },
  column: { flex: 1, marginLeft: 8 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  writer: { flexShrink: 1, color: colors.GRAY8 },
  body: { marginTop: 6 },
  pictures: { marginTop: 6, borderRadius: 8 },
  actions: { flexDirection: "row", gap: 16, marginTop: 14 },
  untouchable: { pointerEvents: "none" },
  // The padding widens the target, the margin keeps it out of the layout.
  reply: { flexDirection: "row", alignItems: "center", gap: 4, padding: 10, margin: -10 },
});
