/*
 * Shows a station's operating state and slot counts, a sideways strip of its slots, and the facts
 * and actions of the chosen one. The choice is kept here as a position in the strip; facts and
 * actions both get the slot found at it, so they speak of the same one. The refresh button turns,
 * blanks the counts and calls the refetch handed in by the parent, which then passes down a new
 * spot group.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

import type { SpotGroupWithCustomerInfo } from "@/api";
import { IconButton, Typography } from "@/components";
import { colors, radii, strings } from "@/constants";
import { useRotateAnimation } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

import { Slot } from "../../../components/Slot";
import { getParkableSlotCount, getSlots, getUseableSlotCount, isOperating } from "../../../rules";
import { SlotActions } from "./SlotActions";
import { SlotFacts } from "./SlotFacts";
import { SIDE, useSlotGap } from "./useSlotGap";

type Props = {
  /** A station; it has at least one slot. */
  spotGroup: SpotGroupWithCustomerInfo;
  /** Reads it anew, and the map with it. */
  refetch: () => Promise<{ data?: SpotGroupWithCustomerInfo }>;
};

/** A station slot by slot, and what can be done with its kickboards. */
export const KickboardInformation = ({ spotGroup, refetch }: Props) => {
  const navigation = useScreenNavigation();
  // From 45 to 405 degrees is one full turn of 360, so the icon comes to rest at the angle it
  // started from.
  const { rotate, style: rotation } = useRotateAnimation({ degree: [45, 405] });
  // Set only by the refresh button. The slot actions get refetch itself, so a read that they start
  // leaves the counts standing.
  const [isRefreshing, setIsRefreshing] = useState(false);
  // A position and not a slot's id: after a new read, the same place in the strip stays chosen,
  // whatever slot is there then.
  const [selected, setSelected] = useState(0);
  const slots = getSlots(spotGroup);
  // Depends on the number of slots, so it is worked out again when a new read brings more or
  // fewer.
  const gap = useSlotGap(slots.length);
  // The station may have fewer slots than before.
  const position = selected < slots.length ? selected : 0;
  // Defined because the station has at least one slot; with position falling back to 0, a choice
  // of 5 in a station that now has 4 slots shows the first.
  const slot = slots[position];

  // A failure isn't told here: the old station stays in view and the counts come back, as finally
  // runs in both cases.
  const refresh = () => {
    rotate();
    setIsRefreshing(true);
    refetch()
      .catch(() => {})
      .finally(() => setIsRefreshing(false));
  };

  return (
    <View style={styles.section}>
      <View style={styles.inset}>
        <View style={styles.row}>
          <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
            {strings.STATION_INFORMATION}
          </Typography>
          <View style={styles.state}>
            <Typography variant="H11_M" color="GRAY8">
              {isOperating(spotGroup) ? strings.IN_OPERATION : strings.NOT_OPERATING}
            </Typography>
          </View>
        </View>
        <View style={styles.row}>
          <Count label={strings.USEABLE} count={isRefreshing ? "-" : getUseableSlotCount(spotGroup)} />
          <View style={styles.rule} />
          <Count label={strings.PARKABLE} count={isRefreshing ? "-" : getParkableSlotCount(spotGroup)} />
          <IconButton
            name="QUESTION_CIRCLE"
            size={20}
            label="슬롯 안내"
            onPress={() => navigation.navigate("SlotGuide")}
          />
          <Animated.View style={[styles.refresh, rotation]}>
            <IconButton name="REFRESH" label="새로고침" onPress={refresh} />
          </Animated.View>
        </View>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={[styles.strip, { gap }]}>
        {slots.map((spotSlot, index) => (
          <Slot
            key={spotSlot.id}
            spotSlot={spotSlot}
            index={index + 1}
            active={index === position}
            onPress={() => setSelected(index)}
          />
        ))}
      </ScrollView>
      <View style={styles.inset}>
        <SlotFacts slot={slot} />
        <SlotActions spotGroup={spotGroup} slot={slot} position={position} refetch={refetch} />
      </View>
    </View>
  );
};

/**
 * Takes a dash in place of a number while the button's refresh runs, so an outdated count isn't
 * taken for a new one. The suffix stays, which keeps the line from changing its shape.
 */
const Count = ({ label, count }: { label: string; count: number | "-" }) => (
  <Typography variant="BODY6" color="GRAY9">
    {`${label} `}
    <Typography inherit bold color="GRAY11">
      {`${count}${strings.SUFFIX_DAE}`}
    </Typography>
  </Typography>
);

/**
 * The strip has its side padding inside the scrolled contents, so the slots line up with the text
 * at rest and still scroll to the very edge of the sheet. That's why the section itself has no
 * horizontal padding and the parts above and below use inset.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 24 },
  inset: { gap: 12, paddingHorizontal: SIDE },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  state: { paddingVertical: 3, paddingHorizontal: 9, borderRadius: radii.full, backgroundColor: colors.GRAY2 },
  rule: { width: 1, height: 12, backgroundColor: colors.GRAY4 },
  refresh: { marginLeft: "auto" },
  strip: { paddingVertical: 16, paddingHorizontal: SIDE },
});
