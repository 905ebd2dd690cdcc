/*
 * Draws a post of a list as one touchable card. `CommunityPostCard` derives the text and the
 * picture urls from the post, then hands the urls to `Pictures` or `Thumbnail` depending on
 * `size`, the place to `TaggedPlace` and the whole post to `Counts`. A press on the card goes to
 * the caller's handler or else to the post's screen, while a press on a picture of a large card
 * opens the zoom viewer over the list.
 */
import { memo, useRef } from "react";
import { type StyleProp, StyleSheet, TouchableOpacity, useWindowDimensions, View, type ViewStyle } from "react-native";

import type { PostListRow } from "@/api";
import { colors, radii, strings } from "@/constants";
import { getFormattedMaximumCount, mediaOf, toDate } from "@/models";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { cutText, keepHashtags } from "@/utils";

import { type ImageZoomHandle, ImageZoomModal } from "../media/ImageZoomModal";
import { MediaPager } from "../media/MediaPager";
import { Photo } from "../media/Photo";
import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";
import { CommunityProfile } from "./CommunityProfile";
import { emotionCounts } from "./emotionCounts";

type Props = {
  /**
   * A changed post must arrive as a new object. `memo` compares props shallowly, so a post altered
   * in place would leave the old card standing.
   */
  post: PostListRow;
  /** Large cards show their pictures, small ones a thumbnail of the first. */
  size?: "small" | "large";
  isTopFixed?: boolean;
  /** Opens the post unless given. */
  onPress?: (post: PostListRow) => void;
  /**
   * A style or handler created anew on each render of the list makes `memo` draw the card again.
   */
  style?: StyleProp<ViewStyle>;
};

/** A post in a list. */
export const CommunityPostCard = memo(function CommunityPostCard({
  post,
  size = "small",
  isTopFixed,
  onPress,
  style,
}: Props) {
  const navigation = useScreenNavigation();
  // Each of these may be missing. Without `customer` the name falls back to `EXIT_USER`, and the
  // owner check below tests `customer` first, because otherwise two missing ids would compare as
  // equal and mark the place as the writer's own. The badge counts points as received when
  // `receivedPostId` is a number, so an id of 0 would count too.
  const { customer, postPoint, refSpotGroup } = post;
  const text = post.body && keepHashtags(post.body);
  // Pictures without a url are dropped: three entries of which the second has none give two urls.
  // The thumbnail's count and the viewer's indexes refer to this shortened list.
  const mediaUrls = mediaOf(post.postMedias).flatMap(({ bufferFullUrl }) => bufferFullUrl ?? []);
  return (
    <TouchableOpacity
      activeOpacity={0.8}
      onPress={() => (onPress ? onPress(post) : navigation.navigate("Post", { id: post.id }))}
      accessibilityRole="button"
      style={style}
    >
      <CommunityProfile
        subjectTitle={post.postSubject?.title}
        spotGroupName={post.spotGroup?.name}
        nickname={customer?.nick ?? strings.EXIT_USER}
        profileImage={customer?.profileMedia?.bufferFullUrl}
        createdDate={post.createdAt}
        isTopFixed={isTopFixed}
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
      {size === "large" ? (
        <View style={styles.body}>
          <Typography variant="BODY5" color="GRAY10" numberOfLines={3}>
            {text}
          </Typography>
          {mediaUrls.length > 0 && <Pictures mediaUrls={mediaUrls} />}
        </View>
      ) : (
        <View style={[styles.body, styles.smallBody]}>
          <Typography variant="BODY5" color="GRAY10" lineHeight={26} numberOfLines={3} flex={1}>
            {text}
          </Typography>
          {mediaUrls.length > 0 && <Thumbnail url={mediaUrls[0]} count={mediaUrls.length} />}
        </View>
      )}
      {refSpotGroup && (
        <TaggedPlace place={refSpotGroup} isOwner={!!customer && customer.id === refSpotGroup.owner?.id} />
      )}
      <Counts post={post} />
    </TouchableOpacity>
  );
});

/**
 * The pager and the viewer share one array, so the index of a pressed picture is also its index in
 * the viewer. The viewer is opened through its ref, with no state here.
 */
const Pictures = ({ mediaUrls }: { mediaUrls: string[] }) => {
  const viewer = useRef<ImageZoomHandle>(null);
  // The pager gets the window less 40, so 350 on a window 390 wide. The card sets no side padding
  // itself; the list around it has to leave those 40.
  const { width } = useWindowDimensions();
  return (
    <>
      <MediaPager
        mediaUrls={mediaUrls}
        width={width - 40}
        aspectRatio={67 / 36}
        onPress={(index) => viewer.current?.present(index)}
        style={styles.pictures}
      />
      <ImageZoomModal ref={viewer} images={mediaUrls} />
    </>
  );
};

/**
 * Shows the first picture only, with the number of all usable ones in its corner, even when that
 * is 1.
 */
const Thumbnail = ({ url, count }: { url: string; count: number }) => (
  <View>
    <Photo source={url} style={styles.thumbnail} />
    <View style={styles.pictureCount}>
      <Typography variant="H11_M" color="WHITE" lineHeight={15}>
        {count}
      </Typography>
    </View>
  </View>
);

/**
 * Counted by `length` and without the suffix: a name of 15 is shown whole, one of 16 goes through
 * `cutText` and gets the dots. The single line may still cut it sooner on a narrow card.
 */
const NAME_LIMIT = 15;

const TaggedPlace = ({ place, isOwner }: { place: NonNullable<PostListRow["refSpotGroup"]>; isOwner: boolean }) => {
  // A name left undefined becomes an empty one, so its length can be read and the suffix still
  // appears.
  const { name = "", spotGroupType } = place;
  // Matters only for places that are not `stationOnly`, as those show the station icon whoever
  // owns them. The suffix is chosen separately: `virtualSpotOnly` has its own, and every other
  // type reads as a station.
  const spotIcon = isOwner ? "ICON_SPOT_OWNER" : "ICON_SPOT";
  return (
    <View style={styles.place}>
      <Icon name={spotGroupType === "stationOnly" ? "ICON_STATION" : spotIcon} size={30} />
      <Typography variant="H9_M" color="GRAY8" numberOfLines={1} style={styles.placeName}>
        {name.length > NAME_LIMIT ? `${cutText(name, NAME_LIMIT)}...` : name}
        {spotGroupType === "virtualSpotOnly" ? " 동네스팟" : " 스테이션"}
      </Typography>
    </View>
  );
};

/** The emotions that the post has got, and how many have commented. */
const Counts = ({ post }: { post: PostListRow }) => {
  const { childPosts } = post;
  // Adds 1 for each comment and then its replies: three comments with 2, 0 and no list of replies
  // give 3 + 2 = 5. Replies nested deeper are not counted. Without `childPosts` the result stays
  // undefined rather than 0, and the label is then left out, while an empty list gives 0.
  const commentCount = childPosts?.reduce((sum, comment) => sum + 1 + (comment.childPosts?.length ?? 0), 0);
  return (
    <View style={styles.counts}>
      <View style={styles.emotions}>
        {emotionCounts.map(({ type, icon, countKey, label }) => {
          // A missing count is taken as 0, and emotions without a count are left out. The rest
          // keep the order of `emotionCounts`.
          const count = post[countKey] ?? 0;
          if (count <= 0) return null;
          // The number takes the accent colour when this is the emotion in `myLike`, so at most
          // one type stands out, as long as the types differ.
          return (
            <View key={type} style={styles.count} accessibilityLabel={`${label} ${getFormattedMaximumCount(count)}`}>
              <Icon name={icon} size={20} />
              <Typography variant="BODY7" color={post.myLike?.type === type ? "MAIN5" : "GRAY8"}>
                {getFormattedMaximumCount(count)}
              </Typography>
            </View>
          );
        })}
      </View>
      <View
        style={styles.count}
        accessibilityLabel={commentCount === undefined ? undefined : `댓글 ${getFormattedMaximumCount(commentCount)}`}
      >
        <Icon name="TALK" size={20} />
        <Typography variant="BODY7" color="GRAY8">
          {getFormattedMaximumCount(commentCount)}
        </Typography>
      </View>
    </View>
  );
};

/**
 * `emotions` may shrink and wrap, which keeps the comment count in view when many emotions are
 * shown. Its `minHeight` of 20 matches the icons, so the row keeps its height when there are none.
 * `placeName` shrinks so that the icon beside it keeps its size.
 */
const styles = StyleSheet.create({
  body: { marginTop: 12 },
  smallBody: { flexDirection: "row", gap: 16 },
  pictures: { marginTop: 12 },
  thumbnail: { width: 80, height: 80, borderRadius: radii.sm },
  pictureCount: {
    position: "absolute",
    right: 4,
    bottom: 4,
    alignItems: "center",
    width: 18,
    height: 15,
    borderRadius: radii.full,
    backgroundColor: colors.GRAY11,
  },
  place: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    height: 44,
    marginTop: 12,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.GRAY3,
    borderRadius: radii.sm,
  },
  placeName: { flexShrink: 1 },
  counts: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
    marginTop: 14,
    paddingRight: 6,
  },
  emotions: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", columnGap: 8, rowGap: 4, minHeight: 20 },
  count: { flexDirection: "row", alignItems: "center", gap: 2 },
});
