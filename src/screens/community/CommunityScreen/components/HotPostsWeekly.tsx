/*
 * Ranks the hot posts of the week, each with its emotions, likes and number of comments. The rows
 * come from the hook that the other hot blocks use, but are drawn here because they hold more than
 * HotLine's single line. A press opens the post and reports the click.
 */
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { customRenewalCommunityEventCategories as events, sendClick } from "@/analytics";
import { emotionCounts, Icon, Typography } from "@/components";
import { colors } from "@/constants";
import { useReloadOnFocus } from "@/hooks";
import { getFormattedMaximumCount } from "@/models";
import { queryKeys } from "@/query";

import { labelOf } from "../../shared/labelOf";
import { fetchHotPostsWeekly } from "../../shared/reading";
import { HotBlock } from "./HotBlock";
import { useHotPosts } from "./hotPosts";

/** The week's hottest posts, by rank. */
export const HotPostsWeekly = () => {
  // The fetcher can be passed as it is, because it needs no subject. The rank drawn below is the
  // row's index plus one, so the order of the answer is the ranking: the first row, at index 0,
  // shows 1.
  const { rows, isFetching, refetch, openPost } = useHotPosts([queryKeys.hotPosts, "weekly"], fetchHotPostsWeekly);
  // This block hands its refetch to the focus hook, which the other hot blocks don't do.
  useReloadOnFocus(refetch);
  // Both hooks stand above this return, as React needs the same hooks in the same order at each
  // render.
  if (!isFetching && rows.length === 0) return null;
  return (
    <HotBlock title="이번주 인기글" isFetching={isFetching} usualHeight={515} boxStyle={styles.box}>
      {rows.map((post, index) => (
        <TouchableOpacity
          key={post.id}
          activeOpacity={0.5}
          accessibilityRole="button"
          onPress={() => {
            openPost(post.id);
            sendClick(events.COMM_HOME_WEEKLYTRENDING_BTN, { label: labelOf(post.body) });
          }}
          style={styles.row}
        >
          <Typography variant="H6_B" color="GRAY11" style={styles.rank}>
            {index + 1}
          </Typography>
          <View style={styles.column}>
            <Typography variant="BODY5" color="GRAY10" numberOfLines={2}>
              {post.body}
            </Typography>
            <View style={styles.emotions}>
              {emotionCounts.map(
                ({ type, icon, countKey, label }) =>
                  !!post[countKey] && <Icon key={type} name={icon} size={20} label={label} />,
              )}
              {!!post.likesCnt && (
                <Typography variant="BODY7" color={post.isLikedByMe ? "MAIN5" : "GRAY8"} ml={2}>
                  {getFormattedMaximumCount(post.likesCnt)}
                </Typography>
              )}
            </View>
          </View>
          <View style={styles.comments}>
            <Icon name="TALK" size={20} label="댓글" />
            <Typography variant="BODY7" color="GRAY8">
              {getFormattedMaximumCount(post.commentCnt)}
            </Typography>
          </View>
        </TouchableOpacity>
      ))}
    </HotBlock>
  );
};

/**
 * The rank has a fixed width, so that the texts of all rows begin at one line. The emotions keep a
 * minimum height of 20, the size of their icons, so a post without emotions or likes is laid out
 * with the same room as one with icons.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 20 },
  row: {
    flexDirection: "row",
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.GRAY3,
  },
  rank: { width: 16, textAlign: "center" },
  column: { flex: 1, gap: 6 },
  emotions: { flexDirection: "row", alignItems: "center", gap: 2, minHeight: 20 },
  comments: { flexDirection: "row", alignItems: "center", alignSelf: "flex-end", gap: 2 },
});
