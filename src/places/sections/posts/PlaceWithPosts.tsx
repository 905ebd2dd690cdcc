/*
 * Puts the page of a place together inside one scroll view: the caller's children, then banners,
 * then posts of the region, then the posts of this place. Both the banners and the place's posts
 * are loaded here by the spot's id, while `SpotLocalPosts` loads its own. Reaching the end of the
 * scroll view asks for the next page of the place's posts, which is why they have to stand last.
 */
import type { ReactNode, Ref } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { SectionBoundary } from "@/components";
import { colors } from "@/constants";
import type { SharedSpot, StationSpot } from "@/models";

import { type ScrollHandle, type ScrollHandler, SpotScrollView } from "../../SpotSheet/SpotScrollView";
import { EventBanners } from "../banners";
import { Divider } from "../Divider";
import type { PostPlace } from "./kinds";
import { SpotLocalPosts } from "./SpotLocalPosts";
import { SpotPosts } from "./SpotPosts";
import { useSpotBanners } from "./useSpotBanners";
import { useSpotPosts } from "./useSpotPosts";

/**
 * `onScroll` and `bottomSpace` aren't read here; they travel in `...scroll` to the scroll view.
 */
type Props = {
  ref?: Ref<ScrollHandle>;
  place: PostPlace;
  spot: SharedSpot | StationSpot;
  /** Goes along with a post that is written here. */
  imageUrl?: string;
  isScreen?: boolean;
  onScroll?: ScrollHandler;
  bottomSpace?: number;
  /** What there is to tell of the place itself. */
  children: ReactNode;
};

/** A place where neighbours write: below it the banners, what was written around, and what was written here. */
export const PlaceWithPosts = ({ ref, place, spot, imageUrl, isScreen = false, children, ...scroll }: Props) => {
  // A spot may have no region. `SpotLocalPosts` then gets no id, doesn't load and draws nothing,
  // not even its divider.
  const { id, region } = spot;
  const banners = useSpotBanners(id);
  // `posts` is undefined while loading and after a failed first load, and `failure` tells the two
  // apart. `SpotPosts` relies on this to choose between skeleton and error.
  const { posts, failure, refetch, isFetchingNextPage, loadMore } = useSpotPosts(id);
  return (
    <SpotScrollView ref={ref} isScreen={isScreen} onEndReached={loadMore} {...scroll}>
      {children}
      {banners.length > 0 && (
        <View>
          <Divider />
          <EventBanners banners={banners} />
        </View>
      )}
      <SectionBoundary>
        <SpotLocalPosts place={place} regionId={region?.id} regionName={region?.regionDepth3} isScreen={isScreen} />
      </SectionBoundary>
      <Divider />
      <SectionBoundary subject={posts}>
        <SpotPosts
          place={place}
          spot={spot}
          imageUrl={imageUrl}
          posts={posts}
          failure={failure}
          onRetry={refetch}
          isScreen={isScreen}
        />
      </SectionBoundary>
      {isFetchingNextPage && <ActivityIndicator color={colors.MAIN5} style={styles.loading} />}
    </SpotScrollView>
  );
};

/**
 * For the spinner under the posts, seen only while a further page loads; the first load has its
 * skeleton in `SpotPosts`.
 */
const styles = StyleSheet.create({ loading: { paddingBottom: 24 } });
