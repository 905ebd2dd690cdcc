/*
 * Shows the posts of one place and opens the form for a new one. Loading, failure, an empty list
 * and a filled one are told apart by `posts` and `failure` alone, which come from the caller.
 * Writing hands the form a reduced copy of the spot, so that the new post can refer to it.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import type { PostListRow } from "@/api";
import { LoadFailure, Placeholder } from "@/components";
import { usePenaltyCheckNavigation } from "@/hooks";
import { build, Post, SharedSpot, type StationSpot } from "@/models";

import { type PostPlace, postPlaces } from "./kinds";
import { PostList, PostSkeleton } from "./PostList";
import { SectionHeader } from "./SectionHeader";
import { WriteButton } from "./WriteButton";

type Props = {
  place: PostPlace;
  spot: SharedSpot | StationSpot;
  imageUrl?: string;
  /** None until they have loaded. */
  posts?: PostListRow[];
  /** Why they couldn't be loaded. */
  failure: unknown;
  onRetry: () => unknown;
  isScreen?: boolean;
};

/** What was written at this place, and the way to write more. */
export const SpotPosts = memo(function SpotPosts({
  place,
  spot,
  imageUrl,
  posts,
  failure,
  onRetry,
  isScreen = false,
}: Props) {
  const { id, name, location, streetAddress, lotNumberAddress } = spot;
  // Only a shared spot can be extinct here; a station fails the `instanceof` check and keeps its
  // write button. The posts stay readable either way.
  const isExtinct = spot instanceof SharedSpot && spot.status === SharedSpot.Status.EXTINCT;
  const { emptyText, spotGroupType } = postPlaces[place];
  // Both ways out, to the form and to a post, go through this one navigation.
  const navigation = usePenaltyCheckNavigation();

  const write = () => {
    // The names change on the way: `latitude` becomes `lat`, `streetAddress` becomes `street` and
    // `lotNumberAddress` becomes `zibun`. `spotGroupType` comes from the kind of place and not
    // from the spot.
    const postSpotGroup = build(Post.RefSpotGroup, {
      id,
      name,
      spotGroupType,
      lat: location.latitude,
      lng: location.longitude,
      street: streetAddress,
      zibun: lotNumberAddress,
    });
    navigation.navigate("CommunityPosting", { postLocation: place, postSpotGroup, spotImage: imageUrl ?? undefined });
    // The clicks of stations aren't reported, so anything that is meant for both kinds has to come
    // before this line.
    if (place !== "SHARED_SPOT") return;
    const key = isScreen ? events.TOWNSPOT_DETAIL_COMM_WRITE_BTN : events.MAP_TOWNSPOT_DETAIL_WRITE_BTN;
    sendClick(key);
  };

  // Exactly one of four bodies follows the header. Without `posts` it is the error if there is a
  // `failure`, else the skeleton; an empty array gives the placeholder; rows give the list.
  // `useSpotPosts` drops the failure once it has rows, so a failed later page doesn't hide the
  // posts that are there.
  return (
    <View style={styles.section}>
      <SectionHeader placeName={name} title="최신글">
        {!isExtinct && <WriteButton onPress={write} />}
      </SectionHeader>
      {!posts && (failure ? <LoadFailure failure={failure} onRetry={onRetry} /> : <PostSkeleton />)}
      {posts?.length === 0 && <Placeholder replace={emptyText} style={styles.empty} />}
      {!!posts?.length && (
        <PostList
          posts={posts}
          onPress={(post) => navigation.navigate("Post", { id: post.id, isFromSpotGroup: true })}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  empty: { marginVertical: 20 },
});
