/*
 * Shows the signed-in user's picture and name above three counters for check-ins, points and
 * badges. All values come in as props, so the card loads nothing and shows what its parent has.
 * Each of the four areas is a button of its own that first navigates and then reports the click.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { customMoreEventCategories, sendClick } from "@/analytics";
import { Avatar, Icon, Pressable, Typography } from "@/components";
import { CheckInMissionFilter, colors, strings } from "@/constants";
import { useScreenNavigation } from "@/navigation";
import { formatAmount } from "@/utils";

/**
 * Points and badges may be undefined and then count as 0, so their counters show a zero rather
 * than a dash.
 */
type Props = {
  nickname: string;
  avatarUrl?: string;
  totalCheckIn: number;
  totalPoint?: number;
  totalBadgeCount?: number;
  style?: StyleProp<ViewStyle>;
};

/** Who is signed in, with the way to the account, and what came together so far. */
export const ProfileCard = ({
  nickname,
  avatarUrl,
  totalCheckIn,
  totalPoint = 0,
  totalBadgeCount = 0,
  style,
}: Props) => {
  const navigation = useScreenNavigation();
  return (
    <View style={[styles.card, style]}>
      <Pressable
        hitSlop={0}
        onPress={() => {
          // The navigation goes first here and in the counters, so the way on doesn't wait for the
          // report.
          navigation.navigate("SettingAccount");
          sendClick(customMoreEventCategories.EXPLORE_PROFILE_BTN);
        }}
        accessibilityHint={strings.SETTING_ACCOUNT}
        style={styles.profile}
      >
        <Avatar url={avatarUrl} size={50} />
        <Typography variant="H5_B" color="GRAY11" numberOfLines={1} flex={1}>
          {nickname}
        </Typography>
        <Icon name="CHEVRON_RIGHT" color="GRAY6" style={styles.chevron} />
      </Pressable>
      <View style={styles.counters}>
        <Counter
          label={strings.CHECK_IN}
          value={totalCheckIn}
          unit={strings.UNIT_NUMBER}
          onPress={() => {
            // The filter is given explicitly, so the history opens with all kinds, matching the
            // total that was tapped.
            navigation.navigate("CheckInMissionHistory", { filter: CheckInMissionFilter.ALL });
            sendClick(customMoreEventCategories.EXPLORE_PROFILE_CHECKIN_BTN);
          }}
        />
        <View style={styles.line} />
        <Counter
          label={strings.POINT}
          value={totalPoint}
          unit={strings.UNIT_POINT}
          onPress={() => {
            // The points have their page among the tabs, so the target is "MainTab" with the tab
            // named inside, whereas the other areas open routes by their own names.
            navigation.navigate("MainTab", { screen: "Reward" });
            sendClick(customMoreEventCategories.EXPLORE_PROFILE_POINT_BTN);
          }}
        />
        <View style={styles.line} />
        <Counter
          label={strings.SAVED_BADGE}
          value={totalBadgeCount}
          unit={strings.UNIT_COUNT}
          onPress={() => {
            navigation.navigate("SpecialBadges");
            sendClick(customMoreEventCategories.EXPLORE_PROFILE_BADGE_BTN);
          }}
        />
      </View>
    </View>
  );
};

type CounterProps = { label: string; value?: number; unit: string; onPress: () => void };

/**
 * One number with its label, the whole of it a button. The unit is joined with a space, so 12 and
 * a unit "P" are formatted with " P". Where the formatting gives an empty text, a dash takes its
 * place, so the line keeps its height.
 */
const Counter = ({ label, value, unit, onPress }: CounterProps) => (
  <Pressable hitSlop={0} onPress={onPress} style={styles.counter}>
    <Typography variant="BODY8" color="GRAY7">
      {label}
    </Typography>
    <Typography variant="H6_B" color="GRAY11" numberOfLines={1}>
      {formatAmount(value, ` ${unit}`) || "-"}
    </Typography>
  </Pressable>
);

/**
 * A counter starts from the width of its content and shares what is left over, so a long balance
 * gets more than a third. `minWidth` limits that: the two others keep 25% each, which leaves the
 * widest a little under half of the row beside the two lines. The thick bottom border of `card` is
 * the band that sets it off from what follows.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 8, paddingBottom: 16, borderBottomWidth: 10, borderBottomColor: colors.GRAY2 },
  profile: { flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 20, paddingVertical: 12 },
  chevron: { marginRight: -6 },
  counters: { flexDirection: "row", alignItems: "center", paddingHorizontal: 12 },
  // Thirds, but for a balance that takes more.
  counter: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: "25%",
    alignItems: "center",
    gap: 2,
    paddingVertical: 8,
    paddingHorizontal: 4,
  },
  line: { width: 1, height: 28, backgroundColor: colors.GRAY3 },
});
