/*
 * Shows a station's state and counts, the strip of its slots and the details of the picked one.
 * The picked position lives here: the strip reports a press, and the same clamped position then
 * marks the circle in the strip and chooses the slot for the panel below. Refreshing invalidates
 * the station's query group, and new figures come back down through the spot prop.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import { Icon, IconButton, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useRotateAnimation } from "@/hooks";
import type { StationSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { invalidate, queryKeys } from "@/query";

import { PickedSlot } from "./PickedSlot";
import { SlotStrip } from "./SlotStrip";

/** How the station stands, slot by slot, and the way to ride one of its kickboards. */
export const Slots = ({ spot }: { spot: StationSpot }) => {
  const { id, slots, isOperating, countOfUseableKickboard, countOfParkableSlot } = spot;
  const navigation = useScreenNavigation();
  const { rotate, style: rotation } = useRotateAnimation();
  // Keeps the raw choice, and the clamping happens on each render. With picked at 5 and four slots
  // left, position is 3; should six slots return, it is 5 again. The contents are keyed by the
  // station's id, so another station starts at the first slot, while new data for the same one
  // keeps the choice.
  const [picked, setPicked] = useState(0);
  // The station may have fewer slots than before.
  const position = Math.min(picked, slots.length - 1);

  // The rejection is swallowed so that it doesn't surface as an unhandled one; this panel shows no
  // message of its own for it.
  const refresh = () => {
    rotate();
    invalidate(queryKeys.spotGroup(id)).catch(() => {});
  };

  return (
    <View style={styles.section}>
      <View style={styles.inset}>
        <View style={styles.title}>
          <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
            스테이션 정보
          </Typography>
          <View style={[styles.state, !isOperating && styles.closed]}>
            <Typography variant="H11_M" color={isOperating ? "MAIN5" : "GRAY7"}>
              {isOperating ? "운영중" : "미운영"}
            </Typography>
          </View>
        </View>
        <View style={styles.counts}>
          <Count label="이용가능" count={countOfUseableKickboard} />
          <View style={styles.line} />
          <Count label="주차가능" count={countOfParkableSlot} />
          <Pressable
            onPress={() => navigation.navigate("SlotGuide")}
            hitSlop={12}
            accessibilityLabel="슬롯 안내"
            style={styles.guide}
          >
            <Icon name="QUESTION_CIRCLE" size={20} />
          </Pressable>
          <Animated.View style={rotation}>
            <IconButton name="REFRESH" label="새로고침" onPress={refresh} />
          </Animated.View>
        </View>
      </View>
      <SlotStrip slots={slots} picked={position} onPick={setPicked} />
      <PickedSlot slot={slots[position]} />
    </View>
  );
};

/**
 * The space after the label sits inside the template string because JSX drops whitespace at the
 * end of a line. The nested text takes over the outer style and changes just weight and colour.
 */
const Count = ({ label, count }: { label: string; count: number }) => (
  <Typography variant="BODY6" color="GRAY9">
    {`${label} `}
    <Typography inherit bold color="GRAY11">
      {`${count}대`}
    </Typography>
  </Typography>
);

/**
 * The automatic right margin of guide takes up the free width of the row and so pushes the refresh
 * button to the far edge. In the state badge, closed comes second and replaces the background.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  inset: { gap: 8, paddingHorizontal: 20 },
  title: { flexDirection: "row", alignItems: "center", gap: 8 },
  state: { paddingVertical: 3, paddingHorizontal: 9, borderRadius: radii.full, backgroundColor: colors.MAIN1 },
  closed: { backgroundColor: colors.GRAY2 },
  counts: { flexDirection: "row", alignItems: "center" },
  line: { width: 1, height: 12, marginHorizontal: 10, backgroundColor: colors.GRAY4 },
  guide: { marginLeft: 6, marginRight: "auto" },
});
