/*
 * Shows one check-in with its place, its time and the points it earned. The place is first reduced
 * to what the row needs, whichever of the three kinds it is, and the points are read from the
 * check-in itself.
 */
import { StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Typography } from "@/components";
import { formatCurrency, formatDate } from "@/utils";

import { TimelineRow } from "../../shared/TimelineRow";

/**
 * Looks for a personal spot, then a store, then a neighbourhood spot. The last case is also the
 * fallback: with none of the three, the place is undefined but the heading and the placeholder
 * picture are still those of a neighbourhood spot, and the name becomes "-".
 */
const placeOf = ({ personalSpot, store, spotGroup }: SpotActivityRow) => {
  if (personalSpot) {
    const url = personalSpot.personalSpotMedia?.bufferFullUrl;
    return { place: personalSpot, kind: "내 스팟 체크인", picture: url ?? images.EMPTY_FARM };
  }
  if (store) {
    const url = store.thumbnailMedia?.mediumFullUrl;
    return { place: store, kind: "매장 스팟 체크인", picture: url ?? images.EMPTY_FARM };
  }
  const url = spotGroup?.spotGroupMedia?.bufferFullUrl;
  return { place: spotGroup, kind: "동네 스팟 체크인", picture: url ?? images.EMPTY_SHARED_SPOT };
};

type Props = {
  activity: SpotActivityRow;
  /** Of its day; a line leads from the others to the next. */
  isLast: boolean;
};

/** One check-in and what it paid. */
export const CheckInHistoryItem = ({ activity, isLast }: Props) => {
  const { place, kind, picture } = placeOf(activity);
  // Missing or empty parts are dropped before joining, so no double spaces appear; without a place
  // the result is an empty string.
  const region = [place?.regionDepth1, place?.regionDepth2, place?.regionDepth3].filter(Boolean).join(" ");
  // Only the first entry of the point history counts. The type check below, rather than a test for
  // truthiness, keeps a value of 0 visible as "+0P", while a missing one shows "-".
  const points = activity.pointHistories?.[0]?.value;
  return (
    <TimelineRow picture={picture} isLast={isLast}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography variant="BODY8" color="GRAY8">
            {kind}
          </Typography>
          <Typography variant="H7_M" color="GRAY11" numberOfLines={1}>
            {place?.name ?? "-"}
          </Typography>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
            {region}
          </Typography>
          <Typography variant="BODY8" color="GRAY8">
            {formatDate(activity.activityEndAt, "HH:mm")}
          </Typography>
        </View>
        <Typography variant="H7_B" color="MAIN5">
          {typeof points === "number" ? `+${formatCurrency(points)}P` : "-"}
        </Typography>
      </View>
    </TimelineRow>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  texts: { flex: 1 },
});
