import type { Dayjs } from "dayjs";
import { StyleSheet, TouchableOpacity, View } from "react-native";

import { useAsOfNow } from "@/hooks/useAsOfNow";
import { endOfDay, now } from "@/utils";

import { Icon } from "../primitives/Icon";
import { ProfileBadge } from "../primitives/ProfileBadge";
import { Typography } from "../primitives/Typography";

/** How the points stand that a post promises for the best comment. */
type BadgeStatus = {
  point: number;
  /** Somebody has got them. */
  pointReceived: boolean;
  /** The last day on which they can be earned. */
  endDate?: Dayjs;
};

const bountyLabel = ({ pointReceived, endDate }: BadgeStatus): string => {
  if (pointReceived) return "종료";
  if (!endDate) return "";
  const deadline = endOfDay(endDate);
  if (now().isAfter(deadline)) return "종료";
  return `진행중 D-${deadline.diff(now(), "day") || "day"}`;
};

export type ProfileBadgesProps = {
  /** Without a subject there are no badges at all. */
  subjectTitle?: string;
  badgeStatus?: BadgeStatus;
  /** Held at the top of its list. */
  isTopFixed?: boolean;
  onPressSubject?: () => void;
};

/** The badges above a post: its subject, its points, and whether it is pinned. */
export const CommunityProfileBadges = ({
  subjectTitle,
  badgeStatus,
  isTopFixed,
  onPressSubject,
}: ProfileBadgesProps) => {
  const bounty = useAsOfNow(() => badgeStatus && bountyLabel(badgeStatus));
  if (!subjectTitle) return null;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        activeOpacity={0.5}
        disabled={!onPressSubject}
        onPress={onPressSubject}
        hitSlop={10}
        accessibilityRole={onPressSubject && "button"}
      >
        <ProfileBadge label={subjectTitle} />
      </TouchableOpacity>
      {badgeStatus && <ProfileBadge colorScheme="point" point={badgeStatus.point} label={bounty} />}
      {isTopFixed && (
        <View style={styles.pin}>
          <Icon name="PUSH_PIN" size={16} />
          <Typography variant="H10_B" color="MAIN5">
            고정됨
          </Typography>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4, marginBottom: 12 },
  pin: { flexDirection: "row", alignItems: "center", marginLeft: 4 },
});
