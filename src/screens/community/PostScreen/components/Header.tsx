/*
 * Lays out the post with its board, writer, text, pictures, tagged place and emotions, and below
 * it the heading of the comment list. The parent owns the post and the comment count; emotions,
 * picture presses and the wish to comment go back to it through callbacks. Moves to a subject, a
 * board, a place or a hashtag are started from here through navigation and the shared hooks.
 */
import { StyleSheet, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { CommunityMediaCarousel, CommunityProfile, Icon, Pressable, SpotGroupMinimap, Typography } from "@/components";
import { colors, type PostLikeType } from "@/constants";
import type { Post } from "@/models";
import { useScreenNavigation } from "@/navigation";

import { useOpenSubject } from "../../shared/useOpenSubject";
import { useOpenPostPlace } from "../useOpenPostPlace";
import { EmotionList } from "./EmotionList";
import { LinkedText } from "./LinkedText";
import { PointStatusGuide } from "./PointStatusGuide";

type Props = {
  /**
   * Optional parts such as spotGroup, refSpotGroup and postPoint are each left out of the layout
   * when the post has none.
   */
  post: Post;
  /** With the replies. */
  commentTotalCount: number;
  /**
   * Passed on untouched to EmotionList, which calls it after each step the service accepts, so one
   * press may call it twice.
   */
  onReact: (postId: number, type: PostLikeType | null) => void;
  onPressAddComment: () => void;
  /**
   * Gets the whole list along with the pressed index, so a viewer can page on from that picture.
   */
  onPressPicture: (urls: string[], index: number) => void;
};

/** The post itself, above its comments. */
export const Header = ({ post, commentTotalCount, onReact, onPressAddComment, onPressPicture }: Props) => {
  const navigation = useScreenNavigation();
  const openSubject = useOpenSubject();
  // Two places may belong to a post: openBoard takes the spotGroup it was posted in, openTagged
  // the refSpotGroup shown on the small map.
  const { openBoard, openTagged } = useOpenPostPlace();
  // postPoint becomes the profile's badge: the bounty counts as received as soon as receivedPostId
  // is set, whoever got it. Without a postPoint no badge status is passed.
  const { customer, postSubject, postPoint, spotGroup, refSpotGroup, postMediaUrls } = post;

  const openHashtag = (hashtag: string) => {
    // push puts a new list on the stack even if a Posts screen is already there, so going back
    // returns to this post.
    navigation.push("Posts", { type: "hashTag", postParams: { hashtag } });
    sendClick(events.COMM_POST_DETAIL_HASHTAG_BTN, { label: hashtag });
  };

  // A fragment, because the comments block draws a thick top border over the full width and so has
  // to stay outside the padding of the post.
  return (
    <>
      <View style={styles.post}>
        {spotGroup && (
          <View style={styles.board}>
            <Icon name="TAB_BAR_MISSION" size={16} color="GRAY6" />
            <Typography variant="BODY8" color="GRAY8" numberOfLines={1} style={styles.boardName}>
              {`이 글은 ${spotGroup.name} ${spotGroup.spotGroupTypeString}에 올라온 글이에요`}
            </Typography>
          </View>
        )}
        <CommunityProfile
          subjectTitle={postSubject?.title}
          nickname={customer.nick}
          profileImage={customer.profileMedia?.mediumFullUrl}
          createdDate={post.createdAt}
          spotGroupName={spotGroup?.name}
          onPressSubject={() => openSubject(postSubject?.title)}
          onPressSpotGroup={spotGroup && (() => openBoard(spotGroup))}
          badgeStatus={
            postPoint && {
              point: postPoint.point,
              pointReceived: postPoint.receivedPostId !== undefined,
              endDate: postPoint.pointEndedAt,
            }
          }
        />
        <Typography variant="BODY4" color="GRAY10" mt={16}>
          <LinkedText pieces={post.bodyWithStateArray} onPressHashtag={openHashtag} />
        </Typography>
        {postMediaUrls.length > 0 && (
          <CommunityMediaCarousel mediaUrls={postMediaUrls} onPress={(index) => onPressPicture(postMediaUrls, index)} />
        )}
        {refSpotGroup && (
          <View style={styles.place}>
            <SpotGroupMinimap
              location={refSpotGroup.location}
              spotGroupType={refSpotGroup.spotGroupType}
              spotGroupName={refSpotGroup.name}
              spotGroupFullAddress={refSpotGroup.fullAddress}
              isOwner={refSpotGroup.isOwner(customer.id)}
              onPress={() => openTagged(refSpotGroup)}
            />
          </View>
        )}
        <EmotionList post={post} onReact={onReact} />
      </View>
      <View style={styles.comments}>
        <View style={styles.commentsHeading}>
          <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
            {`댓글 ${commentTotalCount}`}
          </Typography>
          <Pressable onPress={onPressAddComment} hitSlop={0} style={styles.link}>
            <Typography variant="BUTTON3" color="MAIN5">
              댓글달기
            </Typography>
          </Pressable>
        </View>
        <PointStatusGuide post={post} />
      </View>
    </>
  );
};

/**
 * The board pill is as wide as its text up to 90% of the row; boardName may shrink, so a long name
 * is cut off on its one line instead of pushing past the pill.
 */
const styles = StyleSheet.create({
  post: { padding: 20 },
  board: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 4,
    maxWidth: "90%",
    marginBottom: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 9999,
    backgroundColor: colors.GRAY1,
  },
  boardName: { flexShrink: 1 },
  place: { marginTop: 12 },
  comments: {
    paddingTop: 30,
    paddingHorizontal: 20,
    paddingBottom: 8,
    borderTopWidth: 10,
    borderTopColor: colors.GRAY1,
  },
  // The padding widens the target, the margin keeps it out of the layout.
  link: { padding: 12, margin: -12 },
  commentsHeading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
