/*
 * Draws one check-in at a neighbourhood spot as a row of a timeline: name, address, time of the
 * end, and the kinds of harvest made during it. The kinds come from a fixed table that is matched
 * against the child activities of the check-in. The width of the window decides both the size of
 * the picture and which file is loaded for it.
 */
import { StyleSheet, useWindowDimensions, View } from "react-native";

import type { SpotActivityRow } from "@/api";
import { type IconName, images } from "@/assets";
import { Icon, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { formatDate } from "@/utils";

import { TimelineRow } from "../shared/TimelineRow";

const WIDE_WINDOW = 400;

/**
 * The order here is the order on screen. A kind is shown once however often it occurs: three fruit
 * harvests and one store harvest give two labels.
 */
const harvests: { type: string; icon: IconName; label: string }[] = [
  { type: "FruitHarvesting", icon: "GO_AROUND_TOWN", label: strings.GO_AROUND_TOWN },
  { type: "StoreHarvesting", icon: "GRAPE_HARVEST", label: strings.ACTION_GRAPE_HARVEST },
];

/** One check-in, and what was harvested during it. */
export const CheckInHistoryItem = ({ checkIn, isLast }: { checkIn: SpotActivityRow; isLast: boolean }) => {
  // Read before the early return below, since hooks must run in the same order on every render. A
  // window of exactly 400 counts as wide.
  const isWide = useWindowDimensions().width >= WIDE_WINDOW;
  const { spotGroup, childSpotActivities = [], activityEndAt } = checkIn;
  // A check-in without a neighbourhood spot draws nothing.
  if (!spotGroup) return null;
  const { name, regionDepth1, regionDepth2, regionDepth3, detail, spotGroupMedia } = spotGroup;
  const photo = isWide ? spotGroupMedia?.bufferFullUrl : spotGroupMedia?.largeFullUrl;
  // Filters the table rather than the activities, which rules out duplicates and leaves out
  // activity types the table doesn't know. With no match the whole box of harvests is omitted.
  const harvested = harvests.filter(({ type }) =>
    childSpotActivities.some(({ spotActivityType }) => spotActivityType === type),
  );
  return (
    <TimelineRow picture={photo ?? images.EMPTY_SHARED_SPOT} pictureSize={isWide ? 64 : 42} isLast={isLast}>
      <Typography variant="H7_M" color="GRAY11">
        {name}
      </Typography>
      <Typography variant="BODY8" color="GRAY8" mt={2}>
        {[regionDepth1, regionDepth2, regionDepth3, detail].filter(Boolean).join(" ")}
      </Typography>
      <Typography variant="BODY8" color="GRAY8" mt={2}>
        {formatDate(activityEndAt, "HH:mm")}
      </Typography>
      {harvested.length > 0 && (
        <View style={styles.harvests}>
          {harvested.map(({ type, icon, label }) => (
            <View key={type} style={styles.harvest}>
              <Icon name={icon} size={20} />
              <Typography variant="BODY8" color="GRAY8">
                {label}
              </Typography>
            </View>
          ))}
        </View>
      )}
    </TimelineRow>
  );
};

const styles = StyleSheet.create({
  harvests: {
    flexDirection: "row",
    flexWrap: "wrap",
    columnGap: 14,
    rowGap: 4,
    marginTop: 8,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.GRAY1,
  },
  harvest: { flexDirection: "row", alignItems: "center", gap: 4 },
});
