/*
 * Explains the points and rules for a kickboard and sends the user on with a single button. For
 * `isGbike` the button goes back to the Mission tab and then opens the operator's link; for the
 * rest it opens the QR camera. Before that camera opens, a bonus device with a known slot is
 * looked up once more at its station. `activity` shapes the texts but has no part in where the
 * button leads.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import { AppError, requestFetchSpotGroup } from "@/api";
import { images } from "@/assets";
import { BottomBar, Button, Typography, UnorderedListItem } from "@/components";
import { strings, URL_PM_SERVICE } from "@/constants";
import { useDialog, useOpenAppLink } from "@/hooks";
import { ridingRules } from "@/missions/ridingRules";
import { Rules } from "@/missions/Rules";
import { deviceViewActivity, getSpotSlotList } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { sleep } from "@/utils";

import { Benefit } from "./Benefit";

/** The map has to be in front before another app takes its place. */
const APP_DELAY = 500;

/** Whether a kickboard still stands in the slot at this place of the station's list. */
const isParked = async (spotGroupId: number, slot: number): Promise<boolean> => {
  // Asks the server on each call. The slot is an index from zero, and one past the end gives
  // false. A failed request is not caught here but in `goToApp`, so it is not mistaken for an
  // empty slot.
  const { row } = await requestFetchSpotGroup(spotGroupId);
  return Boolean(getSpotSlotList(row)[slot]?.pmDevice);
};

/** What riding a station's kickboard brings, or taking it out, and the way into its operator's app. */
export default function DeviceActivityGuideScreen() {
  // `selectedSlotNumber` gets no default, unlike the others, since 0 would name the first slot and
  // the checks below must recognise a missing one.
  const {
    deviceViewActivity: activity,
    spotGroupId = 0,
    selectedSlotNumber,
    fromStation = false,
    isBonusDevice = false,
    isGbike = false,
  } = useScreenRoute<"DeviceActivityGuide">().params;
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const { openAppLink } = useOpenAppLink();
  const isDockOff = activity === deviceViewActivity.DOCK_OFF;

  const goToApp = async () => {
    // Comes before the slot checks, as this way needs no slot.
    if (isGbike) {
      navigation.navigate("MainTab", { screen: "Mission" });
      await sleep(APP_DELAY);
      return openAppLink({ url: URL_PM_SERVICE.GBIKE });
    }
    // A slot is required just for those who come from a station: with `fromStation` false and no
    // slot, the camera still opens.
    if (selectedSlotNumber === undefined && fromStation) return alert(strings.MESSAGE_INVALID_ACCESS);
    try {
      // The order of the conditions spares a request: the station is fetched only for a bonus
      // device whose slot is known. For slot 0 of a bonus device it is fetched, as 0 is not
      // undefined.
      if (isBonusDevice && selectedSlotNumber !== undefined && !(await isParked(spotGroupId, selectedSlotNumber))) {
        // Awaited, so the screen does not change in the same moment as the alert comes up.
        await alert(strings.RETRY_ON_PARKED_STATE, strings.TEMPLATE_RENTAL_DOCK_FLOW(strings.ACTION_RENTAL));
        return navigation.navigate("MainTab", { screen: "Mission" });
      }
      navigation.navigate("QrCamera", { isRental: true });
    } catch (failure) {
      // Anything may have been thrown, so `AppError.from` first turns it into something with a
      // message. No navigation follows, and the button can be pressed again.
      await alert("", AppError.from(failure).message);
    }
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Benefit activity={activity} fromStation={fromStation} isBonusDevice={isBonusDevice} />
        <Image source={images.POINT} style={styles.picture} resizeMode="contain" />
        {!isDockOff && <Rules heading={strings.REQUEST_PLEASE_CHECK_SAFETY_RULES} rules={ridingRules} />}
        <View>
          <Typography variant="H7_B" color="GRAY11" mb={12} accessibilityRole="header">
            {strings.GUIDELINE}
          </Typography>
          <UnorderedListItem listType="middot" label={strings.SAME_DEVICE_MAXIMUM_POINT_DESCRIPTION} />
          <UnorderedListItem listType="dash" label={strings.RENTAL_OR_DOCK_OFF_LIMIT_CHANCE} style={styles.detail} />
          <UnorderedListItem listType="dash" label={strings.DOCK_ON_LIMIT_CHANCE} style={styles.detail} />
          <UnorderedListItem listType="middot" label={strings.SAME_ACTIVITY_MAXIMUM_POINT_DESCRIPTION} />
        </View>
      </ScrollView>
      <BottomBar>
        <Button label={isGbike ? strings.GO_TO_DEVICE_APP : strings.GO_TO_DEVICE_APP_AFTER_SHOOT} onPress={goToApp} />
      </BottomBar>
    </View>
  );
}

/**
 * The picture's height follows from its width: at the full 375 it is 375 / 1.875 = 200, and on
 * narrower screens it shrinks in proportion.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { gap: 28, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 32 },
  picture: { alignSelf: "center", width: "100%", maxWidth: 375, height: "auto", aspectRatio: 1.875 },
  detail: { marginLeft: 12 },
});
