import { StyleSheet, View } from "react-native";

import { orWhenMissing, requestFetchCheckInSpotActivities, type SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Icon, PagedList, Placeholder, SafeAreaView, Typography, useBottomSpace } from "@/components";
import { colors, emptyMessageMap, CheckInMissionFilter } from "@/constants";
import { useScreenRoute } from "@/navigation";
import { usePagedQuery } from "@/query";
import { formatAmount, formatDate } from "@/utils";

/** The check-ins at one of the user's own spots. */
export default function PersonalSpotCheckInHistoryScreen() {
  const { id } = useScreenRoute<"PersonalSpotCheckInHistory">().params;
  const bottomSpace = useBottomSpace();
  const checkIns = usePagedQuery({
    key: ["/customers/me/check-in-activities", CheckInMissionFilter.PERSONAL_SPOT, "ofOneSpot"],
    queryFn: async (page) => {
      const answer = requestFetchCheckInSpotActivities({ filterType: "personalSpot", page });
      const { rows } = await orWhenMissing(answer, { rows: [] });
      return { rows, nextPage: page + 1, isLast: !rows.length };
    },
  });
  // The service lists them for all own spots together.
  const atSpot = checkIns.rows.filter(({ personalSpot }) => personalSpot?.id === id);
  return (
    <SafeAreaView backgroundColor={colors.WHITE} withoutEdges={["top", "bottom"]}>
      <PagedList
        query={{ ...checkIns, rows: atSpot }}
        renderItem={({ item }) => <CheckIn checkIn={item} />}
        empty={
          <Placeholder picture={images.EMPTY_64X64} replace={emptyMessageMap[CheckInMissionFilter.PERSONAL_SPOT]} />
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottomSpace }]}
      />
    </SafeAreaView>
  );
}

const CheckIn = ({ checkIn: { activityEndAt, pointHistories } }: { checkIn: SpotActivityRow }) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Icon name="FLAG" color="MAIN5" />
    </View>
    <View style={styles.texts}>
      <Typography variant="H7_M" color="GRAY11">
        내 스팟 체크인
      </Typography>
      <Typography variant="BODY8" color="GRAY8" mt={2}>
        {formatDate(activityEndAt, "YYYY.MM.DD HH:mm")}
      </Typography>
    </View>
    <Typography variant="H7_B" color="GRAY11">
      {formatAmount(pointHistories && (pointHistories[0]?.value ?? 0), "P")}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  list: { paddingTop: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 16, paddingHorizontal: 20 },
  disc: {
    alignItems: "center",
    justifyContent: "center",
    width: 46,
    height: 46,
    borderRadius: 23,
    backgroundColor: colors.GRAY1,
  },
  texts: { flex: 1 },
});
