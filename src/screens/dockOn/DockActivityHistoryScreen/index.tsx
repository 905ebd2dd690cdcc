/*
 * Lists today's successful activities of one family with day headings and a way to the map. The
 * route's filter picks the family, which supplies the types to request, the texts and the map
 * filter. Rows come from the paged query, pass through `withDays`, which marks where a day begins
 * and ends, and reach `PagedList` together with the query's other fields. Each row then draws its
 * own heading and tells `HistoryItem` whether to draw the line to the next.
 */
import { Image, StyleSheet, View } from "react-native";

import { requestTodaysSpotActivities, type SpotActivityRow } from "@/api";
import { pageOf } from "@/api/page";
import { images } from "@/assets";
import { PagedList, Placeholder, SafeAreaView, Typography, ViewOnMapButton } from "@/components";
import { BOTTOM_TAB_NAVIGATION_HEIGHT, colors, strings, Tab } from "@/constants";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { convertActivitiesByDate } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { usePagedQuery } from "@/query";

import { HistoryItem } from "./components/HistoryItem";
import { familyOf } from "./families";

/** Each row with its day where that begins, and whether another one of the day follows. */
const withDays = (rows: SpotActivityRow[]) =>
  [...convertActivitiesByDate(rows)].flatMap(([day, ofDay]) =>
    ofDay.map((activity, index) => ({
      id: activity.id,
      activity,
      day: index === 0 ? day.replaceAll("-", ".") : undefined,
      isLastOfDay: index === ofDay.length - 1,
    })),
  );

/** Today's kickboards that the user has brought to a station, or taken from one. */
export default function DockActivityHistoryScreen() {
  // The screen may be opened without params; the filter is then undefined and `familyOf` falls
  // back to the harvested family.
  const { filter } = useScreenRoute<"DockActivityHistory">().params ?? {};
  const family = familyOf(filter);
  const navigation = useScreenNavigation();
  // The filter belongs in the key because the requested types depend on it; without it both
  // histories would go by the same key.
  const query = usePagedQuery({
    key: ["dockActivities", filter],
    // The same `page` goes to the request and to `pageOf`, and the two have to agree for the pages
    // to follow one another.
    queryFn: async (page) =>
      pageOf(await requestTodaysSpotActivities({ spotActivityTypes: family.types, isSuccess: true, page }), page, 10),
    retry: false,
  });
  useMissionGuideLink(family.missionKey);
  // Used by the placeholder's button and by the one over the list, which appears once there are
  // rows, so the two are not offered together. Under KICK_PLANT the map opens with
  // DOCK_ON_WITHOUT_RENTAL, otherwise with DOCK_ON_WITH_RENTAL.
  const showOnMap = () =>
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.KICKBOARD_MISSION, filter: family.mapFilter, locateToMe: true },
    });

  // `withDays` works on all of `query.rows` at every render, not on single pages, so a day that
  // continues on the next page keeps one heading. With three rows on 2024-01-01 and one on
  // 2024-01-02, the headings 2024.01.01 and 2024.01.02 stand at indexes 0 and 3, and the rows at 2
  // and 3 end their day and get no line.
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <PagedList
        query={{ ...query, rows: withDays(query.rows) }}
        ListHeaderComponent={
          <View style={styles.header}>
            <Typography variant="H3_B" color="GRAY11" accessibilityRole="header">
              {family.title}
            </Typography>
            <View style={styles.banner}>
              <Typography variant="H8_M" color="GRAY11" flex={1}>
                {family.banner.text}
              </Typography>
              <Image source={images[family.banner.picture]} style={styles.picture} resizeMode="contain" />
            </View>
          </View>
        }
        empty={
          <Placeholder
            picture={images.EMPTY_64X64}
            replace={family.empty.text}
            action={{ label: family.empty.button, onPress: showOnMap }}
          />
        }
        renderItem={({ item: { activity, day, isLastOfDay }, index }) => (
          <View style={styles.row}>
            {day && (
              <View style={[styles.day, index > 0 && styles.furtherDay]}>
                <Typography variant="H8_M" color="GRAY8" accessibilityRole="header">
                  {day}
                </Typography>
              </View>
            )}
            <HistoryItem activity={activity} hasNext={!isLastOfDay} />
          </View>
        )}
        contentContainerStyle={{ paddingBottom: BOTTOM_TAB_NAVIGATION_HEIGHT }}
      />
      {query.rows.length > 0 && <ViewOnMapButton label={strings.VIEW_ON_MAP} onPress={showOnMap} />}
    </SafeAreaView>
  );
}

/**
 * The rule above a day belongs to `furtherDay`, which the first row does not get, since it follows
 * the list's header directly.
 */
const styles = StyleSheet.create({
  header: { gap: 16, padding: 20 },
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
    backgroundColor: colors.GRAY2,
  },
  picture: { width: 65, height: 76 },
  row: { paddingHorizontal: 20 },
  day: { paddingBottom: 16 },
  furtherDay: { paddingTop: 20, borderTopWidth: 1, borderTopColor: colors.GRAY2 },
});
