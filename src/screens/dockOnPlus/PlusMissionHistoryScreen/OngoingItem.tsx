/*
 * Shows the current reservation or ride as a card, with a button that reports the tap and opens
 * the map for it. Both kinds arrive in the same shape, so the caller says which one it is, and
 * that flag changes nothing but the wording of the badge.
 */
import { StyleSheet, View } from "react-native";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { Button, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { ActivityHistory } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { formatDate } from "@/utils";

/**
 * isReservation has to agree with the field that the activity was taken from; a wrong flag would
 * label a running ride as reserved.
 */
type Props = { activity: ActivityHistory.OnGoing; isReservation: boolean };

/** The reservation or the ride that runs, and the way to its map. */
export const OngoingItem = ({ activity, isReservation }: Props) => {
  const navigation = useScreenNavigation();
  const { pmCompanyKoName, maskedSerial, createdAt, targetPmId } = activity;
  return (
    <View style={styles.card}>
      <View style={styles.badge}>
        <Typography variant="H11_M" color="MAIN5">
          {isReservation ? "예약중" : "진행중"}
        </Typography>
      </View>
      <Typography variant="H7_M" color="GRAY11" mt={8}>
        {`${pmCompanyKoName} ${maskedSerial}`}
      </Typography>
      <Typography variant="BODY8" color="GRAY8" mt={2} mb={12}>
        {formatDate(createdAt, "YYYY. MM. DD HH:mm")}
      </Typography>
      <Button
        size="H_48"
        label="현황 자세히 보기"
        onPress={() => {
          sendClick(events.MYPAGE_PLUS_LIST_DETAIL_BTN);
          // The map is opened by the kickboard's targetPmId, not by an activity id as the detail
          // of a past ride is.
          navigation.navigate("PlusMissionMap", { targetPmId });
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { margin: 20, marginBottom: 0, padding: 16, borderRadius: 12, backgroundColor: colors.WHITE },
  badge: {
    alignSelf: "flex-start",
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: radii.full,
    backgroundColor: colors.MAIN1,
  },
});
