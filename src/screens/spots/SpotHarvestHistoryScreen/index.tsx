/*
 * Shows the grapes that are still growing, gathered by the spot where they will be harvested. A
 * single request fetches the plantings, `groupByFarm` turns them into one entry a spot, and the
 * paged list gets the result as a list that is already whole. The window's width sets the number
 * of columns, which reaches both the list and the photos' size in each farm. The way to the map is
 * offered by the placeholder when there are no farms, and by the button at the bottom when there
 * are.
 */
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";

import { requestSpotActivities } from "@/api";
import { images } from "@/assets";
import { PagedList, Placeholder, SafeAreaView, Typography, useSafeAreaInsets, ViewOnMapButton } from "@/components";
import { BOTTOM_TAB_NAVIGATION_HEIGHT, colors, missionKeyType, strings } from "@/constants";
import { useMissionGuideLink } from "@/missions/useMissionGuideLink";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, useServerQuery } from "@/query";

import { wholeList } from "../shared/wholeList";
import { Farm } from "./components/Farm";
import { groupByFarm } from "./farms";

/**
 * The size of the one page that is asked for. No second page follows, so this is also the most
 * plantings that can be shown.
 */
const MOST_PLANTINGS = 999;

/** From which width on there is one column more. */
const breakpoints = [768, 992, 1280];

/** The user's grapes that still wait for their harvest, by the shared spot where that will be. */
export default function SpotHarvestHistoryScreen() {
  const navigation = useScreenNavigation();
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Counts the breakpoints that the width has reached: 767 gives 1 column, 768 gives 2, and 1000
  // passes 768 and 992 and so gives 3. It is worked out on each render, so turning the device can
  // change it.
  const columns = 1 + breakpoints.filter((breakpoint) => width >= breakpoint).length;
  const plantings = useServerQuery({
    key: queryKeys.growingGrapes,
    // The null filter leaves out plantings that already have an outcome.
    queryFn: () =>
      requestSpotActivities({ spotActivityType: "StoreHarvesting", isSuccessNull: true, pageSize: MOST_PLANTINGS }),
    retry: false,
  });
  // Without data this is an empty list, so the button to the map stays away until there is at
  // least one farm. The farms then replace the raw rows as the query's data, while its other
  // fields go on to the list unchanged.
  const farms = groupByFarm(plantings.data?.rows ?? []);
  useMissionGuideLink(missionKeyType.SPOT_HARVEST);
  const openMap = () => navigation.navigate("MainTab", { screen: "Mission" });

  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <PagedList
        // A list can't change its columns.
        key={columns}
        numColumns={columns}
        query={wholeList({ ...plantings, data: farms })}
        ListHeaderComponent={<Heading />}
        ItemSeparatorComponent={Band}
        empty={
          <Placeholder
            picture={images.EMPTY_64X64}
            replace={strings.NO_PLANTED_GRAPES}
            action={{ label: strings.GO_TO_PLANT_GRAPE, onPress: openMap }}
          />
        }
        renderItem={({ item }) => <Farm farm={item} columns={columns} />}
        contentContainerStyle={styles.list}
      />
      {farms.length > 0 && (
        <ViewOnMapButton label={strings.VIEW_ON_MAP} onPress={openMap} style={{ paddingBottom: bottom + 32 }} />
      )}
    </SafeAreaView>
  );
}

const Heading = () => (
  <View style={styles.heading}>
    <Typography variant="H3_B" color="GRAY11" accessibilityRole="header">
      {strings.ACTION_GRAPE_HARVEST}
    </Typography>
    <View style={styles.banner}>
      <Typography variant="H8_M" color="GRAY11" flex={1}>
        {strings.GRAPE_LIFETIME_DESCRIPTION}
      </Typography>
      <Image source={images.APP_TECH} style={styles.picture} resizeMode="contain" />
    </View>
  </View>
);

/**
 * Stands between rows, not after the last one. Its 10 of grey and the margins of 20 above and
 * below set neighbours 50 apart.
 */
const Band = () => <View style={styles.band} />;

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingBottom: BOTTOM_TAB_NAVIGATION_HEIGHT },
  heading: { gap: 16, paddingHorizontal: 20, paddingBottom: 24 },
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
  band: { height: 10, marginVertical: 20, backgroundColor: colors.GRAY1 },
});
