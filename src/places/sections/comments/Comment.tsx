import { StyleSheet, View } from "react-native";

import { requestLikeComment, requestUnlikeComment } from "@/api";
import { Avatar, Icon, IconButton, LikeButton, Pressable, ReadMoreTypography, Typography } from "@/components";
import { strings } from "@/constants";
import { type PersonalSpot, SharedSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useUserStore } from "@/stores";
import { getRecentTimeOrDate } from "@/utils";

import { PhotoPager } from "../PhotoPager";

const AVATAR_SIZE = 32;
const GAP = 8;

type Props = {
  /** On a shared spot, with its likes and replies, or the user's own note at a personal one. */
  comment: SharedSpot.Comment | PersonalSpot.Comment;
  /** The shared spot. */
  spot?: SharedSpot;
  onPressMore: () => void;
};

export const Comment = ({ comment, spot, onPressMore }: Props) => {
  const { body, images, createdAt } = comment;
  const user = useUserStore((state) => state.user);
  const navigation = useScreenNavigation();
  const shared = comment instanceof SharedSpot.Comment ? comment : undefined;
  const author = shared ? shared.author : user;
  const isExtinct = spot?.status === SharedSpot.Status.EXTINCT;
  const openDetail = () => {
    if (spot && shared) navigation.navigate("SharedSpotCommentDetail", { spot, comment: shared });
  };

  return (
    <Pressable hitSlop={0} disabled={!spot || !shared} onPress={openDetail} style={styles.row}>
      <Avatar url={author?.profileMedia?.mediumFullUrl} size={AVATAR_SIZE} />
      <View style={styles.column}>
        <View style={styles.heading}>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.writer}>
            {[author?.nick || strings.EXIT_USER, shared?.region, getRecentTimeOrDate(createdAt)]
              .filter(Boolean)
              .join(` ${strings.CHAR_DOT} `)}
          </Typography>
          {!isExtinct && <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />}
        </View>
        {!!body && (
          <ReadMoreTypography variant="BODY6" color="GRAY11" line={3}>
            {body}
          </ReadMoreTypography>
        )}
        {images.length > 0 && (
          <PhotoPager medias={images} besides={40 + AVATAR_SIZE + GAP} aspectRatio={295 / 180} />
        )}
        {shared && (
          <View style={styles.actions}>
            {!isExtinct && (
              <LikeButton
                isLike={shared.liked}
                likeCount={shared.likedCount}
                onPress={(isLike) => (isLike ? requestLikeComment(shared.id) : requestUnlikeComment(shared.id))}
              />
            )}
            <View style={styles.replies} accessibilityLabel={`답글 ${shared.replies.length}`}>
              <Icon name="TALK" />
              <Typography variant="BODY7" color="GRAY8">
                {shared.replies.length}
              </Typography>
            </View>
          </View>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: GAP },
  column: { flex: 1, gap: 8 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, minHeight: 32 },
  writer: { flexShrink: 1 },
  actions: { flexDirection: "row", gap: 16, marginTop: 4 },
  replies: { flexDirection: "row", alignItems: "center", gap: 4 },
});
