/*
 * Shows recommended posts as cards in a sideways strip, which the community screen puts between
 * two posts of its list. While a read runs or rows are there, the strip stands in a tinted band.
 * If there is nothing to show, a thin line takes its place. Each card opens its post and reports
 * the click.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import type { PostListRow } from "@/api";
import { Avatar, Photo, ProfileBadge, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useAsOfNow } from "@/hooks";
import { mediaOf } from "@/models";
import { queryKeys } from "@/query";
import { getSomeTimeAgo } from "@/utils";

import { labelOf } from "../../shared/labelOf";
import { fetchSuggestionPosts } from "../../shared/reading";
import { HotBlock } from "./HotBlock";
import { useHotPosts } from "./hotPosts";

/** Posts that the service recommends, in a strip between the others. */
export const SuggestionPosts = () => {
  const { rows, isFetching, openPost } = useHotPosts([queryKeys.hotPosts, "suggestions"], fetchSuggestionPosts);
  // The screen draws no line of its own after the post where this strip stands, so returning null
  // here would leave the two posts around it without a divider.
  if (!isFetching && rows.length === 0) return <View style={styles.line} />;
  return (
    <HotBlock title="오르베스타이 칭찬해요" isFetching={isFetching} usualHeight={300} style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {rows.map(({ post }) => (
          <Card
            key={post.id}
            post={post}
            onPress={() => {
              openPost(post.id);
              sendClick(events.COMM_HOME_ORVESTA_BTN, { label: labelOf(post.body) });
            }}
          />
        ))}
      </ScrollView>
    </HotBlock>
  );
};

/**
 * A card for one post, of the same size whatever the post holds. A post without media passes
 * undefined as the picture's source, and a post without a subject has no badge. A writer who is
 * missing or has no nick is shown with the text for users who have left.
 */
const Card = ({ post, onPress }: { post: PostListRow; onPress: () => void }) => {
  const { customer, postMedias, postSubject } = post;
  // The age is handed over as a function, so the hook can work it out again; while it is empty the
  // dot before it is left out too.
  const writtenAt = useAsOfNow(() => getSomeTimeAgo(post.createdAt));
  return (
    <TouchableOpacity activeOpacity={0.8} onPress={onPress} accessibilityRole="button" style={styles.card}>
      <Photo source={mediaOf(postMedias)[0]?.bufferFullUrl} style={styles.picture} />
      <View style={styles.avatar}>
        <Avatar url={customer?.profileMedia?.bufferFullUrl} size={36} />
      </View>
      <View style={styles.texts}>
        <View style={styles.writer}>
          <Typography variant="H10_B" color="GRAY11" numberOfLines={1} style={styles.nick}>
            {customer?.nick ?? strings.EXIT_USER}
          </Typography>
          <Typography variant="BODY9" color="GRAY6">
            {writtenAt && ` • ${writtenAt}`}
          </Typography>
        </View>
        <Typography variant="BODY5" color="GRAY10" numberOfLines={3} mt={8}>
          {post.body}
        </Typography>
      </View>
      {postSubject && (
        <View style={styles.subject}>
          <ProfileBadge label={postSubject.title} />
        </View>
      )}
    </TouchableOpacity>
  );
};

/**
 * The avatar is 36 high and pulled up by 18, so half of it lies over the picture. The texts take
 * the height that is left, which keeps the badge at the card's lower edge. The clipped overflow
 * gives the picture the card's round corners.
 */
const styles = StyleSheet.create({
  line: { height: 1, marginHorizontal: 20, marginBottom: 30, backgroundColor: colors.GRAY3 },
  band: { marginTop: 0, paddingVertical: 24, backgroundColor: colors.GRAY1 },
  cards: { gap: 12, paddingHorizontal: 20 },
  card: { width: 305, height: 300, borderRadius: 12, overflow: "hidden", backgroundColor: colors.WHITE },
  picture: { width: 305, height: 110, backgroundColor: colors.GRAY3 },
  avatar: { marginTop: -18, marginLeft: 16 },
  texts: { flex: 1, paddingTop: 8, paddingHorizontal: 16 },
  writer: { flexDirection: "row", alignItems: "center" },
  nick: { flexShrink: 1 },
  subject: { flexDirection: "row", padding: 16 },
});
