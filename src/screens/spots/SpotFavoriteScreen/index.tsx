/*
 * Lists the user's bookmarked spots page by page, with a button to the map filtered to shared
 * spots. Pages are kept under the favourites' key, the same one through which a row changes the
 * list when its star is pressed.
 */
import { StyleSheet } from "react-native";

import { customMoreEventCategories as events, sendClick } from "@/analytics";
import { requestFavoriteSpotGroups } from "@/api";
import { PagedList, SafeAreaView, useBackArrow, ViewOnMapButton } from "@/components";
import { CheckInMissionFilter, colors, Tab } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";

import { EmptySpots } from "../shared/EmptySpots";
import { FavoriteRow } from "./FavoriteRow";

/** The neighbourhood spots that the user has bookmarked. */
export default function SpotFavoriteScreen() {
  const navigation = useScreenNavigation();
  const bookmarks = usePagedQuery({
    key: queryKeys.favoriteSpots,
    queryFn: async (page) => {
      const found = await requestFavoriteSpotGroups({ page });
      // A bookmark without its spot turns into an empty array, which `flatMap` drops. The end is
      // therefore judged by `found`, not by the rows: a page of bookmarks that have all lost their
      // spots gives no rows, yet the next page is still asked for. Only an empty answer ends the
      // list.
      return { rows: found.flatMap(({ spotGroup }) => spotGroup ?? []), nextPage: page + 1, isLast: !found.length };
    },
  });
  useBackArrow({ event: events.FAVSPOT_BACK_BTN });
  const showMap = () => {
    sendClick(events.FAVSPOT_GOTOMAP_BTN);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: CheckInMissionFilter.SHARED_SPOT },
    });
  };
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <PagedList
        query={bookmarks}
        renderItem={({ item }) => <FavoriteRow spot={item} />}
        empty={<EmptySpots text="즐겨찾기한 동네 스팟이 없어요" />}
        contentContainerStyle={styles.list}
      />
      <ViewOnMapButton label="지도에서 보기" onPress={showMap} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 10, paddingBottom: 96 } });
