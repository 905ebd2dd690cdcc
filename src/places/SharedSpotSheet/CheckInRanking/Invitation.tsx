/*
 * Draws a card with an invitation, a chip for extra points and three characters set out like a
 * podium, with places 2, 1 and 3 from left to right. The middle one is larger, wears a crown and
 * stands in the rays of Crowned, which move by the shine that the parent passes in.
 */
import { Image, StyleSheet, View } from "react-native";

import { type ImageName, images } from "@/assets";
import { Icon, Typography } from "@/components";
import { colors, radii } from "@/constants";

import { Crowned, type Shine } from "./Light";
import { PlaceBadge } from "./PlaceBadge";

/** Stands in for the ranking while nobody has checked in. */
export const Invitation = ({ shine }: { shine: Shine }) => (
  <View style={styles.card}>
    <Typography variant="H5_B" color="GRAY11" textAlign="center">
      {"체크인 1위하면 추가 포인트를\n획득할 수 있어요!"}
    </Typography>
    <Typography variant="BODY7" color="GRAY8" textAlign="center" mt={8}>
      {"지금 바로 체크인하고\n동네 스팟 주인에 도전해 보세요!"}
    </Typography>
    <View style={styles.chip}>
      <Icon name="POINT_COIN" size={20} />
      <Typography variant="H10_B" style={styles.chipText}>
        추가포인트
      </Typography>
      <View style={styles.arrow} />
    </View>
    <View style={styles.row}>
      <Character place={2} image="CHARACTER_APPLE" />
      <View>
        <Crowned shine={shine}>
          <Image source={images.CHARACTER_GRAPE} style={styles.grape} />
        </Crowned>
        <Icon name="CROWN" style={styles.crown} />
        <PlaceBadge place={1} color={colors.YELLOW3} style={styles.badge} />
      </View>
      <Character place={3} image="CHARACTER_CARROT" />
    </View>
  </View>
);

/**
 * The View takes the size of the picture, and the badge is placed against it, centred and 13 below
 * its lower edge.
 */
const Character = ({ place, image }: { place: number; image: ImageName }) => (
  <View>
    <Image source={images[image]} style={styles.character} />
    <PlaceBadge place={place} style={styles.badge} />
  </View>
);

/**
 * The arrow is a box without a size: its transparent side borders of 3 cut the top border into a
 * triangle 6 wide and 4 high, which must keep the chip's colour to look like part of it. The row's
 * top margin of 48 makes room for the crown, which rises 30 above the grape and so leaves 18. The
 * badges hang 13 below the row, within the card's padding of 24.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", padding: 24, borderRadius: 12, backgroundColor: colors.GRAY1 },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    marginTop: 16,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radii.full,
    backgroundColor: colors.YELLOW3,
  },
  chipText: { color: "#916A00" },
  arrow: {
    position: "absolute",
    bottom: -4,
    left: "50%",
    borderLeftWidth: 3,
    borderRightWidth: 3,
    borderTopWidth: 4,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderTopColor: colors.YELLOW3,
  },
  row: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    alignSelf: "stretch",
    marginTop: 48,
    paddingHorizontal: 4,
  },
  character: { width: 58, height: 58 },
  grape: { width: 70, height: 70 },
  crown: { position: "absolute", top: -30, alignSelf: "center", width: 30, height: 25 },
  badge: { position: "absolute", bottom: -13, alignSelf: "center" },
});
