/*
 * Shows a spot's gold level as a coloured badge, with its progress towards the level's count
 * beside it. The level picks one set of three colours for the strip, the badge and its text, and
 * the highest level adds a title to the badge.
 */
import { StyleSheet, View } from "react-native";

import { Typography } from "@/components";
import { GOLD_SPOT_MAX_LEVEL, radii } from "@/constants";
import type { GoldSpot } from "@/models";
import { formatCurrency } from "@/utils";

/** From the first level to the highest. */
const levels = [
  { strip: "#F0E9FF", badge: "#DDCDFF", text: "#9874E7" },
  { strip: "#F5E6FF", badge: "#EBCCFF", text: "#B15FD5" },
  { strip: "#FFEBFB", badge: "#FFD1F2", text: "#E378D6" },
  { strip: "#FFE9E8", badge: "#FFC9C7", text: "#CE726C" },
  { strip: "#FFEAD9", badge: "#FFD3A7", text: "#D98136" },
  { strip: "#FFF3CA", badge: "#FFE99E", text: "#E8A700" },
];

/** How far the neighbourhood has brought this place in the golden spot event. */
export const GoldStrip = ({ goldSpot }: { goldSpot: GoldSpot }) => {
  // The progress needs both counts to be numbers. Testing the type and not the truth of the value
  // lets a count of 0 show.
  const { goldLevel, totalCheckInCntPeriodMisstion: count, cntForGoldLevel: countForLevel } = goldSpot;
  // Levels start at 1 and indexes at 0, and the level is clamped to the table first: 3 gives index
  // 2, 0 gives index 0 and 9 gives index 5. A level out of range thus still finds colours, while
  // the badge prints the number as it came.
  const look = levels[Math.min(Math.max(goldLevel, 1), levels.length) - 1];
  return (
    <View style={[styles.strip, { backgroundColor: look.strip }]}>
      <View style={[styles.badge, { backgroundColor: look.badge }]}>
        <Typography variant="H11_B" style={{ color: look.text }}>
          {`Lv.${goldLevel}${goldLevel === GOLD_SPOT_MAX_LEVEL ? " 황금스팟" : ""}`}
        </Typography>
      </View>
      {typeof count === "number" && typeof countForLevel === "number" && (
        <Typography variant="BODY7" color="GRAY11">
          {"황금스팟 체크인 "}
          <Typography inherit bold>
            {`${formatCurrency(count)}/${formatCurrency(countForLevel)}회`}
          </Typography>
        </Typography>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    // Beside a long badge the count has no room on a narrow phone.
    flexWrap: "wrap",
    alignContent: "center",
    columnGap: 8,
    rowGap: 4,
    minHeight: 42,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  badge: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: radii.full },
});
