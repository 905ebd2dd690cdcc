/*
 * The check-in button with its three looks: ready, counting down and sending. A press checks the
 * distance and the pause on the device before anything is sent, and the service may still refuse
 * after that. Whatever the answer, the activities, the spot group, the map and the walk are read
 * anew. On success the sheet is dismissed and the completion screen opens with the new activity.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { AppError, requestCheckIn, type SpotGroupWithCustomerInfo } from "@/api";
import { lotties } from "@/assets";
import { Button, Icon, Typography } from "@/components";
import { colors, strings } from "@/constants";
import { useDialog, useLocationPermission } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { Animation } from "@/platform/animation";
import { invalidate } from "@/query";
import { getCoordDistanceMeter, getLocationFromSpotGroup, type Location } from "@/utils";

import { spotGroupQuery } from "../../spotGroupQuery";
import { useCheckInActivitiesStore } from "./useCheckInActivitiesStore";
import { useCooldown } from "./useCooldown";

/**
 * The furthest distance, in metres, at which a check-in is sent; exactly 20 still counts.
 */
const REACH_METERS = 20;

/**
 * False as long as either the place or the user's location is unknown, so the distance is worked
 * out only with both at hand.
 */
const isInReach = (spotGroup?: SpotGroupWithCustomerInfo, location?: Location): boolean =>
  !!spotGroup && !!location && getCoordDistanceMeter(getLocationFromSpotGroup(spotGroup), location) <= REACH_METERS;

/** What a check-in changes here. */
const readAnew = (id: number) => {
  // The new list restarts the countdown in useCooldown, which depends on the activities.
  useCheckInActivitiesStore.getState().refetch();
  // A check-in harvests, which the pins and the walk's rows show.
  for (const key of [spotGroupQuery(id).key, "/map-elements", "current-go-around-mission-info"]) {
    // Each key is invalidated on its own, so one read that fails doesn't hold up the others or
    // reach the check-in's own error handling.
    invalidate(key).catch(() => {});
  }
};

type Props = {
  spotGroup?: SpotGroupWithCustomerInfo;
  isLoading: boolean;
  onDismiss: () => void;
};

export const CheckInButton = ({ spotGroup, isLoading, onDismiss }: Props) => {
  const navigation = useScreenNavigation();
  const { alert, tellFailure } = useDialog();
  // Opening the sheet doesn't ask for the permission by itself; without a location, a press ends
  // in the alert about the distance.
  const { location } = useLocationPermission({ autoRequest: false });
  const secondsLeft = useCooldown(spotGroup?.id);
  const [isCheckingIn, setIsCheckingIn] = useState(false);
  // Distance is left out on purpose of this condition: a user too far away can still press and is
  // told why nothing happens.
  const isEnabled = !isLoading && secondsLeft === 0 && !isCheckingIn;

  const tellTooFar = () => void alert(strings.UNAVAILABLE_CHECK_IN, strings.PLEASE_CHECK_LOCATION_ON_MAP);

  const checkIn = async () => {
    // The checks for the place and the location look doubled, but they narrow the types for the
    // request below.
    if (!spotGroup || !location || !isInReach(spotGroup, location)) return tellTooFar();
    const { id } = spotGroup;
    // Asks the store at the moment of the press, since the countdown on the button comes from a
    // timer and may lag behind a list that has just been read.
    if (useCheckInActivitiesStore.getState().hasCheckInWithin(id)) {
      void alert(strings.IS_ALREADY_CHECKED_IN_MESSAGE, strings.REQUIRE_TRY_AGAIN_AFTER_TEN_MINUTE_MESSAGE);
      return;
    }
    setIsCheckingIn(true);
    try {
      // Also after a failure: its answer may have been lost alone, or a refusal may come from an earlier check-in.
      const activity = await requestCheckIn({ spotId: id, location }).finally(() => readAnew(id));
      onDismiss();
      navigation.navigate("CheckInComplete", activity);
    } catch (failure) {
      // The service measures for itself and can refuse where the check above passed; the user gets
      // the same words for both.
      if (AppError.from(failure).errorCode === "NEED_MORE_CLOSE_DISTANCE_METER") tellTooFar();
      else tellFailure(failure);
    }
    setIsCheckingIn(false);
  };

  // Whole minutes and the seconds left over: 500 seconds give 8 and 20, and 65 give 1 and 5,
  // without a leading zero.
  const label =
    secondsLeft > 0
      ? strings.TEMPLATE_CHECKIN_TIMER_TEXT(String(Math.floor(secondsLeft / 60)), String(secondsLeft % 60))
      : strings.CHECK_IN;
  return (
    <View style={styles.place}>
      <Button
        disabled={!isEnabled}
        onPress={checkIn}
        accessibilityLabel={label}
        accessibilityState={{ disabled: !isEnabled, busy: isCheckingIn }}
        contentsStyle={styles.contents}
      >
        {isEnabled && isInReach(spotGroup, location) && (
          <Animation source={lotties.CHECKINABLE_BUTTON_BACKGROUND} autoPlay loop isCovering style={styles.animation} />
        )}
        {isCheckingIn ? (
          <ActivityIndicator color={colors.MAIN5} />
        ) : (
          <>
            {isEnabled && <Icon name="FLAG" color="WHITE" />}
            <Typography variant="BUTTON2" color={secondsLeft > 0 ? "GRAY9" : "WHITE"}>
              {label}
            </Typography>
          </>
        )}
      </Button>
    </View>
  );
};

/**
 * The animation is 125% of the button in both directions and starts 12.5% outside it, so it is
 * centred and overlaps each edge by the same amount.
 */
const styles = StyleSheet.create({
  place: { flex: 1 },
  contents: { gap: 4, height: 56, borderRadius: 0 },
  animation: { position: "absolute", top: "-12.5%", left: "-12.5%", width: "125%", height: "125%" },
});
