/*
 * Draws one station card: the reward and an optional badge on top, the stops of the way below. It
 * keeps no state; the list decides the width, the selection and what a press means, and the whole
 * card is one press target.
 */
import { StyleSheet, View } from "react-native";

import { Icon, Pressable, Typography } from "@/components";
import { colors, radii } from "@/constants";
import type { TargetStation } from "@/models";
import type { Location } from "@/utils";

import { Stops } from "../../shared/Stops";

type Props = {
  station: TargetStation;
  isSelected: boolean;
  /**
   * Adds the badge and nothing else; the list gives it to its first card.
   */
  isRecommendationStation: boolean;
  myLocation?: Location;
  /**
   * Must be the width from which the list works out its scroll step. With another width the cards
   * would come to rest off their places.
   */
  slideWidth: number;
  onPress: () => void;
};

/** What a station pays, and the way to it. */
export const TargetStationSlideItem = ({
  station,
  isSelected,
  isRecommendationStation,
  myLocation,
  slideWidth,
  onPress,
}: Props) => (
  <Pressable
    hitSlop={0}
    onPress={onPress}
    accessibilityState={{ selected: isSelected }}
    accessibilityHint="자세히 보기"
    // The keyboard would choose each card on its way past; it reaches the other stations on the map.
    tabIndex={isSelected ? 0 : -1}
    style={[styles.card, { width: slideWidth }, isSelected && styles.selected]}
  >
    <View style={styles.heading}>
      <Typography variant="H4_B" color="MAIN5">
        {station.formattedRewardValue}
      </Typography>
      {isRecommendationStation && (
        <View style={styles.badge}>
          <Typography variant="H11_M" color="WHITE">
            추천
          </Typography>
        </View>
      )}
      <Icon name="CHEVRON_RIGHT" size={20} color="GRAY6" style={styles.chevron} />
    </View>
    <View style={styles.divider} />
    <Stops station={station} position={myLocation} isFromHere />
  </Pressable>
);

/**
 * The border is 2 wide whether or not the card is selected and only its colour changes, so
 * choosing a card does not shift its contents.
 */
const styles = StyleSheet.create({
  card: {
    height: 178,
    padding: 14,
    borderWidth: 2,
    borderColor: colors.GRAY3,
    borderRadius: 16,
    backgroundColor: colors.WHITE,
  },
  selected: { borderColor: colors.MAIN5 },
  heading: { flexDirection: "row", alignItems: "center", gap: 6 },
  badge: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: radii.full, backgroundColor: colors.MAIN5 },
  chevron: { marginLeft: "auto" },
  divider: { height: 1, marginVertical: 10, backgroundColor: colors.GRAY3 },
});
