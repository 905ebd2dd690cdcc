/*
 * Shows one personal spot as the header of a paged list whose rows are the user's own posts about
 * it. The same list serves the full screen and the sheet over the map: isScreen picks the click
 * event and the bottom padding here, and the buttons in Information. Opening a post uses the
 * ordinary navigation, while writing one goes through the navigation with the penalty check.
 */
import { StyleSheet, View } from "react-native";

import { customPersonalSpotEventCategories as events, sendClick } from "@/analytics";
import { requestFetchCommunityPostsOnlyUser } from "@/api";
import { CommunityPostCard, PagedList } from "@/components";
import { FLOATING_BUTTON_HEIGHT } from "@/constants";
import { usePenaltyCheckNavigation } from "@/hooks";
import type { PersonalSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";

import { Divider } from "../sections/Divider";
import { EmptyRecords } from "../sections/EmptyRecords";
import { PostSeparator, SectionHeader, WriteButton } from "../sections/posts";
import type { ScrollHandler } from "../SpotSheet/SpotScrollView";
import { Information } from "./Information";

type Props = { spot: PersonalSpot; isScreen: boolean; onScroll?: ScrollHandler };

/** The place, and below it what the user wrote there. */
export const Contents = ({ spot, isScreen, onScroll }: Props) => {
  const { id, media } = spot;
  const navigation = useScreenNavigation();
  const writerNavigation = usePenaltyCheckNavigation();
  // The spot's id is part of the key, so the posts of two spots are cached apart.
  const query = usePagedQuery({
    key: [...queryKeys.placePosts, { personalSpotId: id }],
    queryFn: (page) => requestFetchCommunityPostsOnlyUser({ page, personalSpotId: id }),
    retry: false,
  });

  // A missing media and a null URL both reach the writing page as undefined. The click is sent
  // without waiting for what the penalty check decides.
  const write = () => {
    writerNavigation.navigate("CommunityPosting", {
      postLocation: "PERSONAL_SPOT",
      personalSpotGroupId: id,
      spotImage: media?.mediumFullUrl ?? undefined,
    });
    const key = isScreen ? events.MYSPOT_DETAIL_WRITE_BTN : events.MAP_CHECKIN_MYSPOT_DETAIL_WRITE_BTN;
    sendClick(key);
  };

  // In the sheet the padding grows by FLOATING_BUTTON_HEIGHT, so that the last post can be
  // scrolled clear of the footer button.
  return (
    <PagedList
      query={query}
      renderItem={({ item: post }) => (
        <CommunityPostCard
          post={post}
          style={styles.post}
          onPress={() => navigation.navigate("Post", { id: post.id, isFromSpotGroup: true })}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <>
          <Information spot={spot} isScreen={isScreen} />
          <Divider />
          <View style={styles.header}>
            <SectionHeader title="오늘의 기분">
              <WriteButton onPress={write} />
            </SectionHeader>
          </View>
        </>
      }
      empty={<EmptyRecords text="내 스팟에 기록을 남겨 보세요." />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingBottom: isScreen ? 20 : FLOATING_BUTTON_HEIGHT + 20 }}
    />
  );
};

/**
 * Defined outside Contents to keep one identity; a component created during render would be
 * mounted anew each time.
 */
const Separator = () => (
  <View style={styles.post}>
    <PostSeparator />
  </View>
);

const styles = StyleSheet.create({
  header: { paddingTop: 24, paddingHorizontal: 20 },
  post: { marginHorizontal: 20 },
});
