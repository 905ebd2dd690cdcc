import { useRef } from "react";
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

import { Pressable, Typography } from "@/components";
import { colors } from "@/constants";
import type { StationSpot } from "@/models";

const CIRCLE = 64;
const SIDE = 20;
/** So many fill a phone's width. */
const ROW_LENGTH = 4;
/** On a tablet they stay together. */
const WIDEST_GAP = 48;
/** Lets the fifth show at the edge. */
const PEEK = 10;

type Props = {
  slots: StationSpot.Slot[];
  /** The position of the one that the rest of the panel tells of. */
  picked: number;
  onPick: (position: number) => void;
};

/** The station's slots in a row, with the light that each has on, and whose kickboard stands there. */
export const SlotStrip = ({ slots, picked, onPick }: Props) => {
  const { width } = useWindowDimensions();
  const fillingGap = (width - 2 * SIDE - ROW_LENGTH * CIRCLE) / (ROW_LENGTH - 1);
  const gap = Math.min(fillingGap, WIDEST_GAP) - (slots.length > ROW_LENGTH ? PEEK : 0);
  const strip = useRef<ScrollView>(null);

  const pick = (position: number) => {
    onPick(position);
    const center = SIDE + position * (CIRCLE + gap) + CIRCLE / 2;
    strip.current?.scrollTo({ x: center - width / 2 });
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.strip, { gap }]}
    >
      {slots.map((slot, position) => (
        <Pressable
          key={slot.id}
          onPress={() => pick(position)}
          accessibilityLabel={`${position + 1}번 슬롯, ${slot.slotDescription}`}
          accessibilityState={{ selected: position === picked }}
          style={styles.slot}
        >
          <View style={[styles.number, { backgroundColor: slot.color }]}>
            <Typography variant="H12_M" color="WHITE">
              {position + 1}
            </Typography>
          </View>
          <View>
            <Image source={slot.providerImage} style={styles.circle} />
            {position === picked && <View style={styles.ring} />}
          </View>
        </Pressable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  strip: { padding: SIDE },
  slot: { alignItems: "center", gap: 12 },
  number: { alignItems: "center", justifyContent: "center", width: 19, height: 19, borderRadius: 10 },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 3, borderColor: colors.MAIN5, borderRadius: CIRCLE / 2 },
});
