/*
 * Lists the point missions in a sideways carousel whose cards scale with the window. The missions
 * are a fixed list from `pointMissions`, and each carries its own navigation and its own analytics
 * event, so this component only draws them and passes presses on.
 */
import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { Carousel } from "react-native-reanimated-carousel";

import { sendClick } from "@/analytics";
import { Pressable, swipeSideways, Typography } from "@/components";
import { colors, radii } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { formatAmount } from "@/utils";

import { POINT_MISSIONS, type PointMission } from "../pointMissions";

const HEIGHT = 70;
/** Left of a card, and right of it. */
const MARGIN = { marginLeft: 20, marginRight: 8 };
/** How far the next card moves over the room left of it. */
const OVERLAP = 20;

/**
 * `do` is a reserved word and can't name a variable, hence `task`. A mission with a `point` shows
 * that amount as the most one can get; without one, or with 0, the `reward` text stands in its
 * place.
 */
const Mission = ({
  mission: { icon, do: task, reward, point },
  onPress,
}: {
  mission: PointMission;
  onPress: () => void;
}) => (
  <Pressable opacity={0.5} hitSlop={0} onPress={onPress} style={styles.card}>
    <Image source={icon} style={styles.icon} />
    <View style={styles.texts}>
      <Typography variant="BODY8" color="GRAY8" numberOfLines={1}>
        {task}
      </Typography>
      <Typography variant="H7_B" color="GRAY11" numberOfLines={1}>
        {point ? (
          <>
            {"최대 "}
            <Typography inherit color="MAIN5">
              {formatAmount(point, "P")}
            </Typography>
            {" 받기"}
          </>
        ) : (
          reward
        )}
      </Typography>
    </View>
  </Pressable>
);

/** Cards side by side, the next one peeking in. */
export const PointMissions = () => {
  const navigation = useScreenNavigation();
  const { width } = useWindowDimensions();
  // In a window 375 wide an item is 192 + 20 + 8 = 220, and the margins leave 192 for the card,
  // which ends at 212. The next item would start at 220, but the offset pulls it back to 200; with
  // its left margin of 20 its card starts at 220, which leaves a gap of 8.
  return (
    <Carousel
      data={POINT_MISSIONS}
      keyExtractor={({ type }) => String(type)}
      itemSize={(width / 375) * 192 + MARGIN.marginLeft + MARGIN.marginRight}
      layout={{ type: "parallax", scale: 1, adjacentScale: 1, offset: OVERLAP }}
      overscrollEnabled={false}
      onConfigurePanGesture={swipeSideways}
      style={{ width, height: HEIGHT }}
      renderItem={({ item: mission }) => (
        <Mission
          mission={mission}
          onPress={() => {
            mission.onPress(navigation);
            sendClick(mission.event);
          }}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({
  card: {
    ...MARGIN,
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: radii.sm,
    backgroundColor: colors.GRAY1,
  },
  icon: { width: 38, height: 38 },
  texts: { flex: 1 },
});
