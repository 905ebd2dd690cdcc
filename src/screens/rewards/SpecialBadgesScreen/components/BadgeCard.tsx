/*
 * Draws one badge as a card of the width its caller gives. Three flags work independently of each
 * other: isSuccess picks the coloured or the plain picture, exchanged adds a row with a check
 * mark, and a missing activated blocks presses and lays a veil over the card. The press itself is
 * left to the caller.
 */
import { Image, StyleSheet, View } from "react-native";

import type { BadgeRow } from "@/api";
import { getBadgeIconInfo, Icon, Pressable, Typography } from "@/components";
import { colors, radii, shadowPresets, strings } from "@/constants";

type Props = { badge: BadgeRow; width: number; onPress: () => void };

/** A badge, in colour once it is earned. One that is still to come can't be pressed. */
export const BadgeCard = ({ badge, width, onPress }: Props) => {
  const { key, title, mission, isSuccess, exchanged, activated } = badge;
  const { activeIcon, inactiveIcon } = getBadgeIconInfo(key);
  return (
    <Pressable hitSlop={0} disabled={!activated} onPress={onPress} style={[styles.card, { width }]}>
      <Image source={isSuccess ? activeIcon : inactiveIcon} style={styles.picture} />
      <Typography variant="H7_B" color="GRAY11" textAlign="center" mt={exchanged ? 6 : 16}>
        {title}
      </Typography>
      <Typography variant="BODY9" color="GRAY7" textAlign="center" mt={2}>
        {mission}
      </Typography>
      {exchanged && (
        <View style={styles.exchanged}>
          <Icon name="ACCEPTED_CHECK" size={16} />
          <Typography variant="H11_M" color="GRAY8">
            {strings.EXCHANGE_COMPLETE}
          </Typography>
        </View>
      )}
      {!activated && (
        <View style={styles.veil}>
          <View style={styles.soon}>
            <Typography variant="H8_M" color="GRAY11">
              Comming soon
            </Typography>
          </View>
        </View>
      )}
    </Pressable>
  );
};

/**
 * The veil fills the card and comes last in it, so it lies over picture and text. Its corner
 * radius repeats the card's 8, since the card doesn't clip what it holds; change both together, or
 * the veil's corners will stand out.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    paddingTop: 20,
    paddingHorizontal: 8,
    paddingBottom: 30,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
    shadowColor: colors.GRAY8,
    ...shadowPresets.DP4,
  },
  picture: { width: 100, height: 100 },
  exchanged: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 6 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: "rgba(0, 0, 0, 0.1)",
  },
  soon: { paddingVertical: 6, paddingHorizontal: 8, borderRadius: radii.full, backgroundColor: colors.WHITE },
});
