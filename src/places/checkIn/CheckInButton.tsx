import { ActivityIndicator, StyleSheet, View, type ViewProps } from "react-native";

import { lotties } from "@/assets";
import { EdgeFade, Icon, Pressable, Typo, useBottomSpace } from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useAppState, useFirstPress, useGlobalConfigurationStore, useLocationPermission } from "@/hooks";
import { type PersonalSpot, SharedSpot, Spot, StoreSpot, takesCheckIn } from "@/models";
import { Animation } from "@/platform/animation";
import { formatCurrency } from "@/utils";

export type CheckInSpot = PersonalSpot | SharedSpot | StoreSpot;

/** A press counts when none came for this long before it. */
const PAUSE = 5000;

/** What the check-in would pay; nothing where it pays nothing or isn't known to. */
const usePointsOf = (spot: CheckInSpot | undefined): number | undefined => {
  const { personalSpotCheckInPoint, spotGroupCheckInPoint } = useGlobalConfigurationStore();
  if (spot instanceof StoreSpot) return spot.canGetBenefitStore ? spot.checkInAd?.cash : undefined;
  if (spot?.rewardStatus !== Spot.RewardStatus.YELLOW) return undefined;
  return spot instanceof SharedSpot ? spotGroupCheckInPoint : personalSpotCheckInPoint;
};

type Props = {
  /** While it loads, the button waits. Where it can't be loaded (null), or takes no check-ins, there is none. */
  spot?: CheckInSpot | null;
  onPress: () => void;
  /** While a check-in is on its way. */
  isDisabled?: boolean;
  /** Fades out what scrolls away behind the button. */
  gradient?: boolean;
  contentsContainerProps?: ViewProps;
  containerProps?: ViewProps;
};

/** Stands at the lower edge of a place's sheet or page. */
export const CheckInButton = ({
  spot,
  onPress,
  isDisabled = false,
  gradient = true,
  contentsContainerProps,
  containerProps,
}: Props) => {
  const bottomSpace = useBottomSpace();
  if (spot === null || spot?.isCheckInSpot === false) return null;
  return (
    <View {...containerProps}>
      {gradient && <EdgeFade />}
      <View
        {...contentsContainerProps}
        style={[styles.contents, { paddingBottom: bottomSpace }, contentsContainerProps?.style]}
      >
        {spot ? (
          <ReadyButton spot={spot} onPress={onPress} isDisabled={isDisabled} />
        ) : (
          <View style={styles.button} accessibilityRole="progressbar" accessibilityLabel="불러오는 중">
            <ActivityIndicator color={colors.GRAY11} />
          </View>
        )}
      </View>
    </View>
  );
};

const ReadyButton = ({
  spot,
  onPress,
  isDisabled,
}: {
  spot: CheckInSpot;
  onPress: () => void;
  isDisabled: boolean;
}) => {
  const appState = useAppState();
  const { location = DEFAULT_LOCATION } = useLocationPermission({ autoRequest: false });
  const points = usePointsOf(spot);
  const press = useFirstPress(onPress, PAUSE, true);
  const active = takesCheckIn(spot);
  const promise = points === undefined ? "체크인" : `체크인하고 ${formatCurrency(points)}P 받기`;
  return (
    <Pressable
      onPress={press}
      disabled={!active || isDisabled}
      aria-busy={isDisabled}
      opacity={0.8}
      hitSlop={0}
      style={[styles.button, active && styles.active]}
    >
      {active && spot.canCheckIn(location) && (
        <Animation
          // Players stand still after the app was in the background.
          key={appState}
          source={lotties.CHECKINABLE_BUTTON_BACKGROUND}
          autoPlay
          loop
          isCovering
          style={styles.animation}
        />
      )}
      {active &&
        (isDisabled ? (
          <ActivityIndicator color={colors.WHITE} style={styles.spinner} />
        ) : (
          <Icon name="FLAG" color="WHITE" />
        ))}
      <Typo type="BUTTON2" style={styles.label}>
        {active ? promise : "체크인 완료"}
      </Typo>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  contents: { paddingTop: 4, paddingHorizontal: 20, backgroundColor: colors.WHITE },
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    height: 56,
    borderRadius: 8,
    backgroundColor: colors.GRAY4,
    overflow: "hidden",
  },
  active: { backgroundColor: colors.MAIN5 },
  animation: { position: "absolute", width: "100%", height: "100%" },
  spinner: { width: 24, height: 24 },
  label: { color: colors.WHITE, textAlign: "center" },
});
