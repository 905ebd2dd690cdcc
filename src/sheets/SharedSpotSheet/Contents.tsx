/*
 * Puts together the scrolling body of a shared spot: its information, the owner's word, the
 * ranking, banners, and local and own posts. Banners and posts are fetched by the spot's id, while
 * the other sections get the spot itself or its region. Reaching the end of the scroll loads more
 * posts, which is why the spot's own posts come last.
 */
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { colors } from "@/constants";
import { useSpotBanners } from "@/data";
import type { SharedSpot } from "@/models";

import { EventBanners } from "../sections/banners";
import { Divider } from "../sections/Divider";
import { SpotLocalPosts, SpotPosts, useSpotPosts } from "../sections/posts";
import { type ScrollHandler, SpotScrollView } from "../SpotSheet/SpotScrollView";
import { CheckInRanking } from "./CheckInRanking";
import { Information } from "./Information";
import { OwnerWord } from "./OwnerWord";

type Props = { spot: SharedSpot; isScreen: boolean; onScroll?: ScrollHandler };

export const Contents = ({ spot, isScreen, onScroll }: Props) => {
  const { id, name, status, media, region } = spot;
  // While this is empty, its divider is left out too, so no two dividers meet.
  const banners = useSpotBanners(id);
  // The flag covers further pages only, so the spinner below doesn't stand for the first load.
  const { posts, isFetchingNextPage, loadMore } = useSpotPosts(id);
  return (
    <SpotScrollView isScreen={isScreen} onScroll={onScroll} onEndReached={loadMore}>
      <Information spot={spot} isScreen={isScreen} />
      <OwnerWord spot={spot} isScreen={isScreen} />
      <Divider />
      <CheckInRanking spot={spot} isScreen={isScreen} />
      {banners.length > 0 && (
        <View>
          <Divider />
          <EventBanners banners={banners} />
        </View>
      )}
      <SpotLocalPosts
        place="SHARED_SPOT"
        regionId={region?.id}
        regionName={region?.regionDepth3}
        isScreen={isScreen}
      />
      <Divider />
      <SpotPosts
        place="SHARED_SPOT"
        spotGroup={{ id, name, status, imageUrl: media?.bufferFullUrl }}
        posts={posts}
        isScreen={isScreen}
      />
      {isFetchingNextPage && <ActivityIndicator color={colors.MAIN5} style={styles.loading} />}
    </SpotScrollView>
  );
};

const styles = StyleSheet.create({ loading: { paddingBottom: 24 } });
