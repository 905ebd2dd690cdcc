/*
 * Shows a few posts from the region around a place and swaps them for the next few on demand. The
 * page number lives in a ref that the query function reads when it runs, so a press first moves
 * the ref and then refetches under the same key. The new answer takes the place of the old one,
 * and the last answer tells which page comes next. Clicks are reported for shared spots only,
 * under one of two keys depending on `isScreen`.
 */
import { memo, useRef } from "react";
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendCustomDetailEvent } from "@/analytics";
import { requestFetchCommunityPostsOnlyUser } from "@/api";
import { Pressable, Typography } from "@/components";
import { useScreenNavigation } from "@/navigation";
import { useServerQuery } from "@/query";

import { Divider } from "../Divider";
import { RefreshButton } from "../RefreshButton";
import { type PostPlace, postPlaces } from "./kinds";
import { PostList } from "./PostList";
import { SectionHeader } from "./SectionHeader";

/**
 * How many posts a press on the refresh button brings, at most.
 */
const PAGE_SIZE = 3;

/** A page past the last one begins again at the newest posts. */
const fetchPage = async (regionId: number, place: PostPlace, page: number) => {
  const fetch = (number: number) =>
    requestFetchCommunityPostsOnlyUser({ regionId, postLocationEnum: place, page: number, pageSize: PAGE_SIZE });
  const posts = await fetch(page);
  // Page 4 without rows leads to a second request, for page 1. An empty page 1 is returned as it
  // is, as asking again would bring nothing new.
  return posts.rows.length || page === 1 ? posts : fetch(1);
};

type Props = {
  place: PostPlace;
  regionId?: number;
  regionName?: string;
  isScreen?: boolean;
};

/** What neighbours wrote lately at places of this kind, three posts at a time. Takes no room while there is none. */
export const SpotLocalPosts = memo(function SpotLocalPosts({ place, regionId, regionName, isScreen = false }: Props) {
  // The hooks all stand above the early return, so their order is the same with and without posts.
  const navigation = useScreenNavigation();
  const { regionalKey, regionalTitle, listType } = postPlaces[place];
  /** The one on show, which is all that is kept. */
  const page = useRef(1);
  // The page isn't part of the key: all pages of a region share one entry, and each replaces the
  // one before.
  const { data, isFetching, refetch } = useServerQuery({
    key: [...regionalKey, regionId],
    // The cast holds because of `enabled`, which asks for a number first. `refetch` is only within
    // reach once there are posts.
    queryFn: () => fetchPage(regionId as number, place, page.current),
    enabled: typeof regionId === "number",
    retry: false,
  });
  // Covers loading, a failed load and a region without posts alike: the section, its divider
  // included, is simply absent.
  if (!data?.rows.length) return null;
  const { rows: posts, isLast, nextPage = 1 } = data;
  const showNext = () => {
    // Must be set before `refetch`, which reads it. After page 1 with `nextPage` 2 the ref becomes
    // 2; after the last page it goes back to 1. It follows the answer and not the old number, so
    // it is also right after a fall back to page 1.
    page.current = isLast ? 1 : nextPage;
    return refetch();
  };

  // Takes both keys and picks one, so that the callers needn't know where the section stands.
  const sendClick = (inSheet: string, onPage: string, label?: string) => {
    if (place === "SHARED_SPOT") sendCustomDetailEvent({ key: isScreen ? onPage : inSheet, action: "click", label });
  };

  return (
    <>
      <Divider />
      <View style={styles.section}>
        <SectionHeader placeName={regionName} title={regionalTitle}>
          <Pressable
            hitSlop={12}
            onPress={() => {
              navigation.navigate("Posts", {
                type: listType,
                regionName,
                postParams: { regionId, postLocationEnum: place },
              });
              sendClick(events.MAP_TOWNSPOT_DETAIL_COMM_BTN, events.TOWNSPOT_DETAIL_COMM_BTN, regionName);
            }}
          >
            <Typography variant="BUTTON4" color="GRAY6">
              전체보기
            </Typography>
          </Pressable>
        </SectionHeader>
        <PostList posts={posts} onPress={({ id }) => navigation.navigate("Post", { id, isFromSpotGroup: true })} />
        <RefreshButton
          label="더보기"
          isFetching={isFetching}
          onPress={() => {
            sendClick(events.MAP_TOWNSPOT_DETAIL_COMM_REFRESH_BTN, events.TOWNSPOT_DETAIL_COMM_REFRESH_BTN);
            return showNext();
          }}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
});
