import { memo } from "react";
import { StyleSheet, View } from "react-native";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import { type PostListRow, requestFetchSimpleMapElements } from "@/api";
import { LoadFailure, Placeholder } from "@/components";
import { usePenaltyCheckNavigation, useSingleFlight } from "@/hooks";
import { build, Post, SharedSpot } from "@/models";
import { queryKeys } from "@/query";

import { type PostPlace, postPlaces } from "./kinds";
import { PostList, PostSkeleton } from "./PostList";
import { SectionHeader } from "./SectionHeader";
import { WriteButton } from "./WriteButton";

type Props = {
  place: PostPlace;
  spotGroup: { id: number; name: string; status?: SharedSpot.Status; imageUrl?: string | null };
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
  spotGroup,
  posts,
  failure,
  onRetry,
  isScreen = false,
}: Props) {
  const { id, name, status, imageUrl } = spotGroup;
  const { emptyText, spotGroupType } = postPlaces[place];
  const navigation = usePenaltyCheckNavigation();

  /** The place as posts refer to it; without it the writer picks one. */
  const findReference = async (): Promise<Post.RefSpotGroup | undefined> => {
    try {
      const { rows } = await requestFetchSimpleMapElements({ filterType: "spotGroupWithStation", spotGroupId: id });
      return rows.length ? build(Post.RefSpotGroup, { ...rows[0], spotGroupType }) : undefined;
    } catch {
      return undefined;
    }
  };

  const write = useSingleFlight(async () => {
    const postSpotGroup = await findReference();
    navigation.navigate("CommunityPosting", { postLocation: place, postSpotGroup, spotImage: imageUrl ?? undefined });
    if (place !== "SHARED_SPOT") return;
    const key = isScreen ? events.TOWNSPOT_DETAIL_COMM_WRITE_BTN : events.MAP_TOWNSPOT_DETAIL_WRITE_BTN;
    sendClick(key);
  });

  return (
    <View style={styles.section}>
      <SectionHeader placeName={name} title="최신글">
        {status !== SharedSpot.Status.EXTINCT && <WriteButton onPress={write} />}
      </SectionHeader>
      {!posts && (failure ? <LoadFailure failure={failure} onRetry={onRetry} /> : <PostSkeleton />)}
      {posts?.length === 0 && <Placeholder replace={emptyText} style={styles.empty} />}
      {!!posts?.length && (
        <PostList
          posts={posts}
          onPress={(post) =>
            navigation.navigate("Post", { id: post.id, isFromSpotGroup: true, invalidateKeys: [queryKeys.placePosts] })
          }
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingVertical: 24, paddingHorizontal: 20 },
  empty: { marginVertical: 20 },
});
