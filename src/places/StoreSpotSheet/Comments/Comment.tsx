/*
 * Renders one store review: writer and time, photos, text, and the owner's reply beneath. The menu
 * button appears just for the signed-in writer, and what it opens is left to the parent through
 * onPressMore. A review without an author still shows, under the fallback name from the strings.
 */
import { StyleSheet, View } from "react-native";

import { Avatar, IconButton, Typography } from "@/components";
import { strings } from "@/constants";
import { useAsOfNow } from "@/hooks";
import type { StoreSpot } from "@/models";
import { useUserStore } from "@/stores";
import { getRecentTimeOrDate, joinWithDots } from "@/utils";

import { OwnerReply } from "../../sections/OwnerReply";
import { PhotoPager } from "../../sections/PhotoPager";

/**
 * Also part of the width kept beside the photos: 40 for the list's two side paddings of 20, plus
 * 32 and 8, makes 80. On a screen 375 wide that leaves 295, the width in the photos' aspect ratio.
 */
const PICTURE_SIZE = 32;
const GAP = 8;

type Props = { comment: StoreSpot.Comment; onPressMore: () => void };

/** A review with the owner's reply. Its writer can change it. */
export const Comment = ({ comment, onPressMore }: Props) => {
  const { author, createdAt, images, body } = comment;
  const writtenAt = useAsOfNow(() => getRecentTimeOrDate(createdAt));
  // The check for a user comes first, so nobody signed in means false before user.id is read. The
  // selector returns a boolean, so other changes to the user don't render the review again.
  const isMine = useUserStore(({ user }) => !!user && author?.id === user.id);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Avatar url={author?.profileMedia?.mediumFullUrl} size={PICTURE_SIZE} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.writer}>
              {joinWithDots(author?.nick ?? strings.EXIT_USER, writtenAt)}
            </Typography>
            {isMine && <IconButton name="MORE" label="더보기 메뉴" onPress={onPressMore} />}
          </View>
          {images.length > 0 && (
            <PhotoPager medias={images} besides={40 + PICTURE_SIZE + GAP} aspectRatio={295 / 180} />
          )}
          <Typography variant="BODY6" color="GRAY11">
            {body}
          </Typography>
        </View>
      </View>
      <OwnerReply review={comment} style={styles.reply} />
    </View>
  );
};

/**
 * The heading's minHeight keeps reviews with and without the menu button from falling below the
 * same height. The reply is indented by 32 + 8 = 40, which lines it up with the text column.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: "row", gap: GAP },
  texts: { flex: 1, gap: 8 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, minHeight: 32 },
  writer: { flexShrink: 1 },
  reply: { marginLeft: PICTURE_SIZE + GAP },
});
