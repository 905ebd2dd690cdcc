/*
 * Loads and lists the check-ins that fall under one filter, a page at a time. The filter selects
 * the rows on the server, the name in the header and the text shown when there are none.
 */
import { StyleSheet, View } from "react-native";

import { orWhenMissing, requestFetchCheckInSpotActivities } from "@/api";
import { images } from "@/assets";
import { DayList, Placeholder, Typography } from "@/components";
import { type CheckInMissionFilter, emptyMessageMap, filterName, filterTypeMap } from "@/constants";
import { usePagedQuery } from "@/query";
import { formatCurrency } from "@/utils";

import { CheckInRow } from "./CheckInRow";

/** The check-ins of one filter. */
export const History = ({ filter }: { filter: CheckInMissionFilter }) => {
  // The filter is part of the key, so each filter keeps pages of its own and switching between
  // them doesn't mix their rows.
  const checkIns = usePagedQuery({
    key: ["/customers/me/check-in-activities", filter],
    queryFn: async (page) => {
      const answer = requestFetchCheckInSpotActivities({ filterType: filterTypeMap[filter], page });
      // A missing answer becomes an empty page without a count. Being empty, it is also taken as
      // the last page, just like the empty page that follows the last filled one.
      const { rows, count } = await orWhenMissing(answer, { rows: [], count: undefined });
      return { rows, nextPage: page + 1, isLast: !rows.length, count };
    },
    retry: false,
  });
  // The header needs a count above zero: both 0 and undefined are falsy and leave it out.
  return (
    <DayList
      query={checkIns}
      dateOf={({ activityEndAt }) => activityEndAt}
      renderItem={({ item, isLast }) => <CheckInRow checkIn={item} isLast={isLast} />}
      ListHeaderComponent={checkIns.count ? <Total name={filterName[filter]} count={checkIns.count} /> : null}
      empty={<Placeholder picture={images.EMPTY_64X64} replace={emptyMessageMap[filter]} />}
      contentContainerStyle={styles.list}
    />
  );
};

/**
 * Takes a definite number, which the check at the call ensures. The list's bottom padding further
 * down leaves room for scrolling past its last row.
 */
const Total = ({ name, count }: { name: string; count: number }) => (
  <View style={styles.total}>
    <Typography variant="H7_M" color="GRAY8">
      {`${name} 체크인`}
    </Typography>
    <Typography variant="H3_B" color="GRAY11" accessibilityRole="header" mt={2}>
      {`총 ${formatCurrency(count)}회 체크인 했어요`}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  list: { paddingBottom: 96 },
  total: { paddingTop: 24, paddingHorizontal: 20, paddingBottom: 8 },
});
