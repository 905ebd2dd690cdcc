/*
 * Lists shared spots page by page, in one of two modes that the route's `mySpotOnly` picks: the
 * user's own, or those of the chosen region. The mode decides the texts, the cache key and what
 * the service is asked for. In the regional mode the region is told to the service before a page
 * is fetched, and without a region nothing is fetched and a plain notice stands in for the list.
 * The header leads to adding a spot, the button at the bottom to the map.
 */
import { useEffect, useLayoutEffect } from "react";
import { StyleSheet } from "react-native";

import { customSharedSpotEventCategories as events, sendClick, sendView } from "@/analytics";
import { requestFetchSharedSpotPage } from "@/api";
import { PagedList, SafeAreaView, useBackArrow, ViewOnMapButton } from "@/components";
import { CheckInMissionFilter, colors, Tab } from "@/constants";
import { useSpotTicketsQuery } from "@/hooks";
import { SpotType } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";
import { tellRegion, useUserRegionStore } from "@/stores";

import { EmptySpots } from "../shared/EmptySpots";
import { ListNotice } from "../shared/ListNotice";
import { useHeaderAction } from "../shared/useHeaderAction";
import { SharedSpotRow } from "./components/SharedSpotRow";

const owned = {
  title: "내 동네 스팟",
  notice: "내가 주인인 동네 스팟이에요.\n열심히 체크인 해서 주인 권한을 유지해 보세요.",
  empty: "내가 주인인 동네 스팟이 없어요.\n동네 스팟에 방문 후 체크인 해 보세요!",
};
/**
 * The notice begins in mid-sentence, because the list's header puts the region's name right before
 * it, or "-" if that is missing. The owned notice is a whole sentence and is shown as it is.
 */
const neighborhood = {
  title: "우리 동네 스팟",
  notice: "에 있는 동네 스팟이에요.\n체크인 1위하고 동네 스팟의 주인이 되어 보세요.",
  empty: "동네 스팟이 없어요.\n체크인 30회 달성 후 동네 스팟을 만들어 보세요.",
};

/** The neighbourhood spots that the user owns, or all of the chosen neighbourhood. */
export default function SharedSpotsScreen() {
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  // Opened without params, the screen shows the neighbourhood.
  const isOwned = !!useScreenRoute<"SharedSpots">().params?.mySpotOnly;
  const region = useUserRegionStore((state) => state.region);
  /** The service would still list the spots of the last neighbourhood. */
  const isElsewhere = !isOwned && region === null;
  // Empty until the tickets have loaded, so the header action starts out disabled.
  const { data: tickets = [] } = useSpotTicketsQuery();
  const { title, notice, empty } = isOwned ? owned : neighborhood;
  // The region's id is part of the key, so another region gets a list of its own instead of the
  // pages of the last one. Owned spots don't depend on the region, and their key leaves it out.
  const spots = usePagedQuery({
    key: isOwned
      ? [queryKeys.ownedSpotGroups, "InfiniteQuery"]
      : [queryKeys.neighborhoodSpotGroups, "InfiniteQuery", region?.id],
    // The page request carries no region itself, so telling it has to be finished first. If that
    // fails, the page isn't asked for and the query fails.
    queryFn: async (page) => {
      if (!isOwned) await tellRegion();
      return requestFetchSharedSpotPage(isOwned ? "owned" : "neighborhood", page);
    },
    enabled: !isElsewhere,
  });

  useEffect(() => void sendView(events.TOWNSPOT_OWNER), []);
  // A layout effect runs before the screen is painted, so the title doesn't first appear as
  // another one.
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);
  useBackArrow({ event: events.TOWNSPOT_OWNER_BACK_BTN });
  useHeaderAction({
    label: "스팟 추가",
    isEnabled: tickets.length > 0,
    onPress: () => {
      sendClick(events.TOWNSPOT_OWNER_CREATE_BTN);
      navigation.navigate("AddSpotSearchOnMap", { type: SpotType.SHARED });
    },
  });
  const showMap = () => {
    sendClick(events.TOWNSPOT_OWNER_GOTOMAP_BTN);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.SHARED_SPOT, locateToMe: true },
    });
  };

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      {isElsewhere ? (
        <EmptySpots text={`아직 이 근처에는 ${empty}`} />
      ) : (
        <PagedList
          query={spots}
          ListHeaderComponent={<ListNotice text={isOwned ? notice : `${region?.regionDepth3 ?? "-"}${notice}`} />}
          renderItem={({ item }) => <SharedSpotRow spot={item} />}
          empty={<EmptySpots text={empty} />}
          contentContainerStyle={styles.list}
        />
      )}
      <ViewOnMapButton label="지도에서 보기" onPress={showMap} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 96 } });
