/*
 * Shows one badge in a dialog with a single button. A badge just earned is announced with its
 * alert texts and active picture; otherwise `Status` picks texts and picture by whether the badge
 * is acquired and adds a line about its exchange for points. Both ways end in `Contents`, which
 * lays out title, picture and texts. The dialog doesn't close itself: button and `Modal` both call
 * `onDismiss`, and the parent changes `visible`.
 */
import { Image, StyleSheet, View } from "react-native";

import type { BadgeRow, EarnedBadgeRow } from "@/api";
import { strings } from "@/constants";
import { formatCurrency } from "@/utils/money";

import { Modal } from "../overlays/Modal";
import { Button } from "../primitives/Button";
import { Icon } from "../primitives/Icon";
import { Typography } from "../primitives/Typography";
import { getBadgeIconInfo, getIsAcquiredBadge } from "./badges";

/**
 * `isMissionComplete` tells the two badge types apart. The component keeps both props together in
 * `shown`, so that checking the flag also narrows the type of `shown.badge`.
 */
type Props = {
  visible: boolean;
  onDismiss: () => void;
  /** When false only the button closes the dialog. */
  dismissable?: boolean;
} & (
  | { /** Announces a badge that was just earned. */ isMissionComplete: true; badge?: EarnedBadgeRow }
  | { isMissionComplete?: false; badge?: BadgeRow }
);

/** One badge: just earned, or as it stands. */
export const BadgeRewardModal = ({ visible, onDismiss, dismissable, ...shown }: Props) => {
  // Without a badge there is no `Modal` at all, even when `visible` is true. A parent that clears
  // the badge to close the dialog therefore removes it at once, instead of letting `Modal` see
  // `visible` turn false.
  if (!shown.badge) return null;
  return (
    <Modal visible={visible} dismissable={dismissable} onDismiss={onDismiss} contentContainerStyle={styles.box}>
      {shown.isMissionComplete ? (
        <Contents
          title={shown.badge.alertTitle}
          picture={getBadgeIconInfo(shown.badge.key).activeIcon}
          text={shown.badge.alertDescription}
          subText={shown.badge.alertSubDescription}
        />
      ) : (
        <Status badge={shown.badge} />
      )}
      <Button label={strings.SUBMIT} onPress={onDismiss} style={styles.button} />
    </Modal>
  );
};

/**
 * Acquired and exchanged are looked at separately: the first picks the picture and the before or
 * after texts, the second picks the icon and wording of the last line. A badge not yet acquired
 * can thus show the points it is worth.
 */
const Status = ({ badge }: { badge: BadgeRow }) => {
  const isAcquired = getIsAcquiredBadge(badge);
  const { activeIcon, inactiveIcon } = getBadgeIconInfo(badge.key);
  return (
    <>
      <Contents
        title={badge.title}
        picture={isAcquired ? activeIcon : inactiveIcon}
        text={isAcquired ? badge.afterDescription : badge.beforeDescription}
        subText={isAcquired ? badge.afterSubDescription : badge.beforeSubDescription}
      />
      <View style={styles.exchange}>
        <Icon name={badge.exchanged ? "ACCEPTED_CHECK" : "BENEFIT"} size={16} />
        <Typography variant="BODY9" color="GRAY8">
          {badge.exchanged
            ? strings.EXCHANGE_COMPLETE
            : strings.TEMPLATE_EXCHANGEABLE_WITH_POINT(formatCurrency(badge.point))}
        </Typography>
      </View>
    </>
  );
};

/**
 * `picture` is a number because React Native's bundler turns a required image into one.
 */
type ContentsProps = { title: string; picture: number; text: string; subText: string };

const Contents = ({ title, picture, text, subText }: ContentsProps) => (
  <>
    <Typography variant="H3_B" color="GRAY11" textAlign="center">
      {title}
    </Typography>
    <Image source={picture} style={styles.picture} />
    <Typography variant="H6_B" color="GRAY11" textAlign="center" mt={12}>
      {text}
    </Typography>
    <Typography variant="BODY5" color="GRAY10" textAlign="center" mt={4}>
      {subText}
    </Typography>
  </>
);

const styles = StyleSheet.create({
  box: { paddingTop: 40, paddingBottom: 24, paddingHorizontal: 20 },
  picture: { alignSelf: "center", width: 120, height: 120, marginTop: 12 },
  exchange: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 4, marginTop: 12 },
  button: { marginTop: 40 },
});
