/*
 * Draws one entry of a day's timeline: a round station picture on a rail to the left, with the
 * name, address and end time beside it. The rail is as high as the texts, and entries that are not
 * the last get padding below their texts, so the line stretches down to the next picture. The
 * station may be missing from the activity, and then picture, name and address fall back to
 * placeholders.
 */
import { StyleSheet, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { images } from "@/assets";
import { Icon, Photo, Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import { formatDate } from "@/utils";

type Props = {
  activity: SpotActivityRow;
  /** Of its day; a line leads from the others to the next. */
  isLast: boolean;
  onPress: () => void;
};

const addressOf = (station: SpotActivityRow["spotGroup"]): string => {
  if (!station) return "-";
  const { street, zibun, regionDepth1, regionDepth2, regionDepth3 } = station;
  // Uses || so that empty strings fall through as well as null. Without street and zibun, the
  // depths "A", null and "C" give "A C"; three empty depths join to "", which ends as "-".
  return street || zibun || [regionDepth1, regionDepth2, regionDepth3].filter(Boolean).join(" ") || "-";
};

/** One kickboard that was brought to a station. */
export const HistoryItem = ({ activity: { spotGroup, activityEndAt }, isLast, onPress }: Props) => (
  <View style={styles.row}>
    <View style={styles.rail}>
      <Photo source={spotGroup?.spotGroupMedia?.bufferFullUrl ?? images.EMPTY_STORE_SPOT} style={styles.picture} />
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={[styles.texts, !isLast && styles.apart]}>
      <Pressable hitSlop={0} onPress={onPress} style={styles.station}>
        <View style={styles.names}>
          <Typography variant="BODY8" color="GRAY8">
            킥보드 zuva 완료
          </Typography>
          <Typography variant="H7_M" color="GRAY11" numberOfLines={1}>
            {spotGroup?.name || "소멸된 스테이션 스팟이에요"}
          </Typography>
          <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
            {addressOf(spotGroup)}
          </Typography>
        </View>
        <Icon name="CHEVRON_RIGHT" color="GRAY6" />
      </Pressable>
      <Typography variant="BODY8" color="GRAY8" mt={4}>
        {formatDate(activityEndAt, "HH:mm")}
      </Typography>
    </View>
  </View>
);

const PICTURE = 42;

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12, paddingHorizontal: 20 },
  rail: { alignItems: "center" },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  line: { flex: 1, width: 2, backgroundColor: colors.GRAY3 },
  texts: { flex: 1 },
  apart: { paddingBottom: 24 },
  station: { flexDirection: "row", alignItems: "center", gap: 8 },
  names: { flex: 1 },
});
