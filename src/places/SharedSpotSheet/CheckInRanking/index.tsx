/*
 * Shows a spot's check-in ranking, or an invitation when top10 is empty. One list feeds two parts:
 * Podium takes its first three, and Followers the places behind them, partly folded at first.
 * Between them come the reset strip and the user's own rank, when the spot carries those values.
 * isScreen picks the analytics key that a click is sent under.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, LinearTransition } from "react-native-reanimated";

import { customSharedSpotEventCategories as events, sendClick } from "@/analytics";
import {
  Avatar,
  CheckInRankingGuideSheet,
  Icon,
  IconButton,
  Pressable,
  type SheetModalHandle,
  Typography,
} from "@/components";
import { colors, radii } from "@/constants";
import { useRemainTimer } from "@/hooks";
import { daysUntil, type SharedSpot } from "@/models";
import { formatAmount, formatCurrency } from "@/utils";

import { Invitation } from "./Invitation";
import { useShine } from "./Light";
import { PlaceBadge } from "./PlaceBadge";
import { Podium } from "./Podium";
import { issueTimeText, ownerChangeText } from "./texts";

/**
 * Has to match the three that Podium takes from the front of the same list: a larger number here
 * would leave a ranker out, a smaller one would show somebody twice.
 */
const PODIUM = 3;
/**
 * This and the next are end indexes for slice, not counts of rows. With 8 rankers the folded list
 * shows places 4 to 6 and the unfolded one 4 to 8.
 */
const FOLDED = 6;
const UNFOLDED = 10;

/**
 * Animates the list's box to its new height when rows come or go; the box hides its overflow, so
 * rows outside it are clipped meanwhile.
 */
const folding = LinearTransition.duration(150).easing(Easing.linear);

/** Who checked in most in the current period. When it ends the first becomes the place's owner. */
export const CheckInRanking = ({ spot, isScreen }: { spot: SharedSpot; isScreen: boolean }) => {
  const { top10, cacheIssueDate, rankResetAt, rank, checkInCount } = spot;
  const guide = useRef<SheetModalHandle>(null);
  // Called above the choice between Podium and Invitation, since a hook may not depend on a
  // condition; whichever of them shows gets this same shine.
  const shine = useShine();

  // The guide sheet is rendered beside both the ranking and the invitation, so the ref is filled
  // whichever of them shows.
  const openGuide = () => {
    guide.current?.present();
    const key = isScreen ? events.TOWNSPOT_DETAIL_RANK_BTN : events.MAP_TOWNSPOT_DETAIL_RANK_BTN;
    sendClick(key);
  };

  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typography variant="H6_B" color="GRAY11" accessibilityRole="header">
          체크인 랭킹
        </Typography>
        <IconButton name="QUESTION_CIRCLE" label="체크인 랭킹 안내" onPress={openGuide} />
        <Typography variant="BODY9" color="GRAY6" numberOfLines={1} style={styles.issueTime}>
          {cacheIssueDate && issueTimeText(cacheIssueDate)}
        </Typography>
      </View>
      {top10.length ? (
        <>
          <Podium ranking={top10} shine={shine} />
          {rankResetAt && <ResetStrip key={rankResetAt.valueOf()} resetAt={rankResetAt} />}
          {rank !== undefined && <OwnRank rank={rank} checkInCount={checkInCount} />}
          <Followers ranking={top10} isScreen={isScreen} />
        </>
      ) : (
        <Invitation shine={shine} />
      )}
      <CheckInRankingGuideSheet ref={guide} />
    </View>
  );
};

type Reset = NonNullable<SharedSpot["rankResetAt"]>;

/**
 * The parent keys this strip by the reset's time in milliseconds. A different moment therefore
 * mounts a new strip with a new timer, while another object for the same moment merely reruns the
 * effect.
 */
const ResetStrip = ({ resetAt }: { resetAt: Reset }) => {
  const { remainTime, start, stop } = useRemainTimer(true);
  useEffect(() => {
    // This limit is wider than the one in ownerChangeText, which counts down below 1: at exactly 1
    // the timer already runs while the text still names a day.
    if (daysUntil(resetAt) <= 1) start(resetAt);
    // Returned whether or not the timer was started, so it is stopped on unmount and before the
    // effect runs again for a changed dependency.
    return stop;
  }, [resetAt, start, stop]);
  return (
    <View style={styles.reset}>
      <Typography variant="H10_M" color="INFO4" textAlign="center">
        {ownerChangeText(resetAt, remainTime)}
      </Typography>
    </View>
  );
};

/**
 * One accessible element, so that a screen reader speaks the label, the rank and the count
 * together. It does not look into top10, so a user ranked far below the tenth place sees it too.
 */
const OwnRank = ({ rank, checkInCount }: { rank: number; checkInCount: number }) => (
  <View accessible style={styles.ownRank}>
    <Typography variant="BODY7" color="GRAY8">
      내 랭킹
    </Typography>
    <Typography variant="H8_B" color="GRAY11" flex={1}>
      {formatCurrency(rank)}등
    </Typography>
    <Typography variant="H8_B" color="GRAY11">
      {formatAmount(checkInCount, "회")}
    </Typography>
  </View>
);

/** The places after the podium, half of them folded away at first. */
const Followers = ({ ranking, isScreen }: { ranking: SharedSpot.Ranker[]; isScreen: boolean }) => {
  // Has to stay above the early return: hooks must run in the same order on every render, and the
  // ranking may grow past three while this is mounted.
  const [isUnfolded, setIsUnfolded] = useState(false);
  if (ranking.length <= PODIUM) return null;

  // Folding and unfolding send the same event, so the key alone does not tell them apart.
  const toggle = () => {
    setIsUnfolded(!isUnfolded);
    const key = isScreen ? events.TOWNSPOT_DETAIL_RANK_MORE_BTN : events.MAP_TOWNSPOT_DETAIL_RANK_MORE_BTN;
    sendClick(key);
  };

  return (
    <Animated.View layout={folding} style={styles.followers}>
      {ranking.slice(PODIUM, isUnfolded ? UNFOLDED : FOLDED).map(({ id, nickname, checkInCount, media }, index) => (
        <View key={id} accessible style={styles.follower}>
          <PlaceBadge place={PODIUM + index + 1} />
          <Avatar url={media?.bufferFullUrl} size={32} />
          <Typography variant="BODY6" color="GRAY11" flex={1} numberOfLines={1}>
            {nickname}
          </Typography>
          <Typography variant="H9_M" color="GRAY11">
            {formatAmount(checkInCount, "회")}
          </Typography>
        </View>
      ))}
      {ranking.length > FOLDED && (
        <Pressable onPress={toggle} aria-expanded={isUnfolded} style={styles.toggle}>
          <Typography variant="BUTTON4" color="GRAY8">
            {isUnfolded ? "순위 접기" : "10위까지 보기"}
          </Typography>
          <Icon name="CHEVRON_RIGHT" size={18} style={{ transform: [{ rotate: isUnfolded ? "-90deg" : "90deg" }] }} />
        </Pressable>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 24, paddingHorizontal: 20 },
  header: { flexDirection: "row", alignItems: "center", gap: 6 },
  issueTime: { flex: 1, textAlign: "right" },
  reset: { paddingVertical: 8, paddingHorizontal: 12, borderRadius: radii.full, backgroundColor: colors.INFO1 },
  ownRank: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.GRAY1,
  },
  // The keyboard's ring around the last button needs room inside.
  followers: { gap: 20, margin: -4, padding: 4, overflow: "hidden" },
  follower: { flexDirection: "row", alignItems: "center", gap: 10 },
  toggle: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 2, minHeight: 32 },
});
