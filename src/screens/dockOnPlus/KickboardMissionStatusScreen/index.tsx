/*
 * Lists successful DockOn activities by day and leads from them to the kickboard mission tab of
 * the main map. The history comes in pages through DayList. A tap on an entry opens its station on
 * the map, while the map button sends a request of its own and moves the map to the station of the
 * first row it gets. The route's filter decides whether the mission's events are sent, and without
 * any filter the map button simply goes back.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

import { customDockOnEventCategories as events, sendClick, sendView } from "@/analytics";
import { pageOf, requestSpotActivities, type SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { DayList, Placeholder, useBackArrow, ViewOnMapButton } from "@/components";
import { colors, KickboardMissionFilter, missionKeyType, strings, Tab } from "@/constants";
import { useSingleFlight } from "@/hooks";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";
import { openPlace, useSnackBarStore } from "@/stores";
import { getLocationFromSpotGroup, type Location } from "@/utils";

import { HistoryItem } from "./HistoryItem";

const filter = KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL;
/**
 * Called without a page number, the request leaves the choice of page to the server; showNewest
 * uses it that way for its single lookup.
 */
const fetchPage = (page?: number) => requestSpotActivities({ spotActivityTypes: ["DockOn"], isSuccess: true, page });

/** The kickboards that the user has walked to their stations, day by day. */
export default function KickboardMissionStatusScreen() {
  const { params } = useScreenRoute<"KickboardMissionStatus">();
  const navigation = useScreenNavigation();
  const isFromDockOn = params?.filter === filter;
  /** The mission's own events are only about those who come from there. */
  const report = (event: string, label?: string) => {
    if (isFromDockOn) sendClick(event, { label });
  };
  useBackArrow({ event: events.MAP_KICK_STAND_LIST_BACK_BTN });
  useMissionGuideLink(missionKeyType.DOCK_ON, {
    event: isFromDockOn ? events.MAP_KICK_STAND_LIST_MISSIONGUIDE_BTN : undefined,
  });
  useEffect(() => {
    if (isFromDockOn) sendView(events.MAP_KICK_STAND_LIST);
  }, [isFromDockOn]);

  const history = usePagedQuery({
    key: [queryKeys.spotActivities, filter],
    queryFn: async (page) => pageOf(await fetchPage(page), page),
    retry: false,
  });

  const showOnMap = (locateTo: Location) =>
    navigation.navigate("MainTab", { screen: "Mission", params: { tab: Tab.KICKBOARD_MISSION, filter, locateTo } });
  const openStation = ({ spotGroup }: SpotActivityRow) => {
    // A station that is gone or marked as deleted has nothing to open, so the tap ends in a
    // message, and neither the map nor the click event follows.
    if (!spotGroup || spotGroup.deletedAt) {
      useSnackBarStore.getState().show({ label: "소멸된 스테이션 스팟이에요.", position: "top" });
      return;
    }
    // The place is opened in the store before the navigation, so it is already chosen when the map
    // comes to the front.
    openPlace({ type: "station", id: spotGroup.id });
    showOnMap(getLocationFromSpotGroup(spotGroup));
    report(events.MAP_KICK_STAND_LIST_BTN, spotGroup.name);
  };
  const showNewest = useSingleFlight(async () => {
    // Without a filter in the route this is plain back navigation, with no request and no event.
    if (params?.filter === undefined) return navigation.goBack();
    report(events.MAP_KICK_STAND_LIST_TOMAP_BTN);
    // A failed request becomes undefined and takes the same way out as an empty list or a station
    // without coordinates: back to the previous screen. A coordinate of 0 counts as missing too.
    const newest = await fetchPage().catch(() => undefined);
    const station = newest?.rows.at(0)?.spotGroup;
    if (station?.lat && station.lng) showOnMap(getLocationFromSpotGroup(station));
    else navigation.goBack();
  });

  return (
    <View style={styles.screen}>
      <DayList
        query={history}
        dateOf={({ activityEndAt }) => activityEndAt}
        renderItem={({ item, isLast }) => (
          <HistoryItem activity={item} isLast={isLast} onPress={() => openStation(item)} />
        )}
        empty={
          <Placeholder
            picture={images.EMPTY_64X64}
            replace="zuva 한 킥보드가 없어요."
            action={{
              label: "킥보드 찾기",
              onPress: () => {
                report(events.MAP_KICK_STAND_LIST_SEARCH_BTN);
                navigation.goBack();
              },
            }}
          />
        }
        contentContainerStyle={styles.list}
      />
      <ViewOnMapButton label={strings.VIEW_ON_MAP} onPress={showNewest} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  list: { paddingBottom: 100 },
});
