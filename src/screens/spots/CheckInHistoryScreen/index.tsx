/*
 * Lists the user's check-ins at neighbourhood spots, page by page. Each page is fetched by number,
 * and the rows that have a neighbourhood spot are picked out of what has been loaded so far. The
 * list gets the query with only its rows replaced, so that its paging and loading state still
 * belong to the full query. Header and footer depend on the filtered rows, so neither stands
 * beside the placeholder for an empty history.
 */
import { StyleSheet, View } from "react-native";

import { orWhenMissing, requestFetchCheckInActivitiesWithChilds } from "@/api";
import { DayList, Placeholder, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { queryKeys, usePagedQuery } from "@/query";

import { CheckInHistoryItem } from "./CheckInHistoryItem";

/** The check-ins at neighbourhood spots, with what was harvested there. */
export default function CheckInHistoryScreen() {
  const navigation = useScreenNavigation();
  const bottomSpace = useBottomSpace();
  const checkIns = usePagedQuery({
    key: queryKeys.checkInActivities,
    queryFn: async (page) => {
      const answer = requestFetchCheckInActivitiesWithChilds(page);
      // The fallback has no rows, so an answer that is replaced by it also ends the paging below.
      const { rows, count } = await orWhenMissing(answer, { rows: [], count: undefined });
      // Only an empty page is the last one. With two filled pages, a third request is made and its
      // empty answer stops the paging.
      return { rows, nextPage: page + 1, isLast: !rows.length, count };
    },
  });
  // The row component returns null without a spotGroup, so such rows are taken out before the list
  // lays out its items and decides which of them is last.
  const atSpots = checkIns.rows.filter(({ spotGroup }) => spotGroup);
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <DayList
        query={{ ...checkIns, rows: atSpots }}
        dateOf={({ activityEndAt }) => activityEndAt}
        renderItem={({ item, isLast }) => <CheckInHistoryItem checkIn={item} isLast={isLast} />}
        ListHeaderComponent={atSpots.length ? <Total count={checkIns.count} /> : null}
        empty={
          <Placeholder
            replace={strings.CHECK_IN_HISTORY_EMPTY}
            action={{
              label: strings.FIND_NEAR_FARM,
              onPress: () => navigation.navigate("MainTab", { screen: "Mission" }),
            }}
          />
        }
        footer={atSpots.length ? <KeptDays /> : undefined}
        contentContainerStyle={{ paddingBottom: bottomSpace }}
      />
    </SafeAreaView>
  );
}

/**
 * The count comes from the query, not from the filtered rows, and may be undefined; the template
 * receives it as it is.
 */
const Total = ({ count }: { count?: number }) => (
  <View style={styles.total}>
    <Typography variant="H7_M" color="GRAY8">
      {strings.TOTAL_CHECK_IN}
    </Typography>
    <Typography variant="H3_B" color="GRAY11" accessibilityRole="header" mt={2}>
      {strings.TEMPLATE_TOTAL_CHECK_IN(count)}
    </Typography>
  </View>
);

const KeptDays = () => (
  <Typography variant="BODY8" color="GRAY6" textAlign="center" mt={32}>
    {strings.CHECK_IN_HISTORY_DESCRIPTION}
  </Typography>
);

const styles = StyleSheet.create({
  total: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 8 },
});
