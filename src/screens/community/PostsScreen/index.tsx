/*
 * Lists posts page by page, ten at a time, under a heading that depends on the route's type. The
 * route's postParams serve both as part of the query key and as the filter handed to fetchPosts,
 * so a different place or hashtag gets its own pages. The heading reads the same route by itself
 * and either names the place and links to its home, shows the hashtag, or is left out.
 */
import { StyleSheet, View } from "react-native";

import type { PostListRow } from "@/api";
import { CommunityPostCard, PagedList, Placeholder, Pressable, Typography } from "@/components";
import { colors, postsByType } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";
import { useUserStore } from "@/stores";

import { fetchPosts } from "../shared/reading";
import { useOpenSubject } from "../shared/useOpenSubject";

/** The newest posts of a neighbourhood's places, or with a hashtag. */
export default function PostsScreen() {
  const navigation = useScreenNavigation();
  const { postParams } = useScreenRoute<"Posts">().params;
  const userId = useUserStore(({ user }) => user?.id);
  // The user's id is part of the key, so pages read for one account are kept apart from another's.
  const posts = usePagedQuery({
    key: [...queryKeys.sharedSpotPosts, postParams, userId],
    pageSize: 10,
    queryFn: (page, pageSize) => {
      // The tag goes out without its signs: "#산책" becomes "산책", while a bare "#" ends up empty and
      // is sent as undefined. The cleaned value has to come after the spread below, or the raw one
      // would win.
      const hashtag = postParams.hashtag?.replaceAll("#", "") || undefined;
      return fetchPosts({ ...postParams, hashtag, page, pageSize });
    },
    retry: false,
  });
  // push opens a further Post page even when one is already in the stack.
  const openPost = useEvent(({ id }: PostListRow) => navigation.push("Post", { id }));
  return (
    <PagedList
      query={posts}
      empty={<Placeholder prefix="최신 글 목록" />}
      renderItem={({ item, index }) => (
        <View style={index > 0 && styles.next}>
          <CommunityPostCard post={item} onPress={openPost} style={styles.card} />
        </View>
      )}
      ListHeaderComponent={<Heading />}
      contentContainerStyle={styles.list}
      style={styles.screen}
    />
  );
}

/**
 * Types that are missing here get no place heading; Partial makes the lookup admit that it may
 * find nothing.
 */
const placeNames: Partial<Record<string, string>> = {
  [postsByType.SHARED_SPOT]: "동네스팟",
  [postsByType.STATION]: "스테이션",
};

const Heading = () => {
  const { type, regionName, postParams } = useScreenRoute<"Posts">().params;
  const openSubject = useOpenSubject();
  const placeName = placeNames[type];
  // Without a place name only the hashtag type gets a heading, with the tag shown as it came, "#"
  // included; other types get none.
  if (!placeName) {
    return type === postsByType.HASH_TAG ? (
      <Typography variant="H5_B" color="MAIN5" accessibilityRole="header" style={styles.heading}>
        {postParams.hashtag}
      </Typography>
    ) : null;
  }
  return (
    <View style={[styles.heading, styles.placeHeading]}>
      <View accessibilityRole="header" style={styles.title}>
        {!!regionName && (
          <Typography variant="H5_B" color="MAIN5" numberOfLines={1} style={styles.region}>
            {regionName}
          </Typography>
        )}
        <Typography variant="H5_B" color="GRAY11">{`${placeName} 최신글`}</Typography>
      </View>
      <Pressable hitSlop={0} onPress={() => openSubject(placeName)} style={styles.link}>
        <Typography variant="BUTTON4" color="GRAY6">{`${placeName} 홈`}</Typography>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.WHITE },
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  heading: { paddingTop: 20 },
  placeHeading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  title: { flexDirection: "row", flexShrink: 1, gap: 5, maxWidth: "70%" },
  region: { flexShrink: 1 },
  // The padding widens the target, the margin keeps it out of the layout.
  link: { padding: 12, margin: -12 },
  card: { paddingVertical: 24 },
  next: { borderTopWidth: 1, borderTopColor: colors.GRAY3 },
});
