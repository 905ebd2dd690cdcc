/*
 * Shows the user's check-ins in tabs, one for each filter, and offers a way to the map at the
 * place of the newest one. The route may name the filter to start with; from then on the tab index
 * held here decides which filter is meant. The map button uses that same index, asks the server
 * afresh for the first page of the filter and hands the place found to the main screen.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { customCheckInEventCategories as events, sendClick, sendView } from "@/analytics";
import { requestFetchCheckInSpotActivities } from "@/api";
import { TabPages, useBackArrow, ViewOnMapButton } from "@/components";
import { CheckInMissionFilter, colors, filterName, filterTypeMap, Tab } from "@/constants";
import { useSingleFlight } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { History } from "./components/History";

const { ALL, PERSONAL_SPOT, SHARED_SPOT } = CheckInMissionFilter;

/**
 * The position in this array is the tab index used throughout the screen, so titles, filters and
 * click events stay together when the order changes.
 */
const tabs = [
  { key: "all", title: filterName[ALL], filter: ALL, event: events.map_checkin_list_all_btn },
  {
    key: "personal",
    title: filterName[PERSONAL_SPOT],
    filter: PERSONAL_SPOT,
    event: events.map_checkin_list_myspot_btn,
  },
  { key: "shared", title: filterName[SHARED_SPOT], filter: SHARED_SPOT, event: events.map_checkin_list_townspot_btn },
];

/** Where the newest check-in of a filter was. */
const findNewestPlace = async (filter: CheckInMissionFilter) => {
  // Takes the first row of the first page as the newest, which relies on the server's order.
  const { rows } = await requestFetchCheckInSpotActivities({ filterType: filterTypeMap[filter], page: 1 });
  const [newest] = rows;
  const place = newest?.personalSpot ?? newest?.spotGroup ?? newest?.store;
  // Number(undefined) is NaN, so a missing place or coordinate fails the check below and gives
  // undefined. A coordinate of 0 is falsy too and counts as none.
  const [latitude, longitude] = [Number(place?.lat), Number(place?.lng)];
  return latitude && longitude ? { latitude, longitude } : undefined;
};

/** All check-ins of the user, day by day. */
export default function CheckInMissionHistoryScreen() {
  const navigation = useScreenNavigation();
  const { filter: wanted = ALL } = useScreenRoute<"CheckInMissionHistory">().params ?? {};
  // An unknown filter makes findIndex return -1, which Math.max lifts to 0, the first tab. The
  // function runs on the first render only, so later changes of the route params don't move the
  // tab.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      tabs.findIndex(({ filter }) => filter === wanted),
    ),
  );

  useEffect(() => void sendView(events.map_checkin_list), []);
  useBackArrow({ event: events.map_checkin_list_back_btn });

  const showMap = useSingleFlight(async () => {
    const { filter } = tabs[index];
    // A failed request is treated like an empty history: there is no place to show, and the screen
    // just goes back.
    const place = await findNewestPlace(filter).catch(() => undefined);
    if (!place) return navigation.goBack();
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter, locateTo: place },
    });
  });
  return (
    <View style={styles.screen}>
      <TabPages
        tabs={tabs}
        index={index}
        onChangeIndex={(next) => {
          setIndex(next);
          sendClick(tabs[next].event);
        }}
        renderPage={({ filter }) => <History filter={filter} />}
      />
      <ViewOnMapButton label="지도에서 보기" onPress={showMap} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.WHITE } });
