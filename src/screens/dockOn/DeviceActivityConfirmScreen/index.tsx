/*
 * Tells the user that the points for this activity have been given already, and lets them go on or
 * return to the Mission tab. The route's `previous` splits the screen: for DOCK_OUT the button
 * fetches the station, finds the kickboard in the chosen slot and starts the dock-off before the
 * timer opens. Otherwise it hands the slot on to the guide screen without a request. Both ways
 * pass `fromConfirm` along.
 */
import { Image, StyleSheet, View } from "react-native";

import { images } from "@/assets";
import { BottomBar, Button, Typography } from "@/components";
import { requestFetchSpotGroup } from "@/api";
import { spotActivityType, strings } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { TextLink } from "@/missions/TextLink";
import { getSpotSlotList } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";

import { startDockOff } from "../dockOff";

/** This kickboard has paid its points today; it may be ridden or taken out all the same. */
export default function DeviceActivityConfirmScreen() {
  const { previous, deviceViewActivity, selectedSlotNumber, spotGroupId, isGbike, fromStation } =
    useScreenRoute<"DeviceActivityConfirm">().params;
  const navigation = useScreenNavigation();
  const isDockOff = previous === spotActivityType.DOCK_OUT;

  const { alert, tellFailure } = useDialog();
  const dockOff = async () => {
    // Compared with undefined because 0 is a real place in the slot list and must not count as
    // missing.
    if (spotGroupId === undefined || selectedSlotNumber === undefined) return alert(strings.MESSAGE_INVALID_ACCESS);
    // Fetched on the press, since the kickboard may have left the slot after the route was opened.
    const { row } = await requestFetchSpotGroup(spotGroupId);
    // The value is used as an index, not matched against a slot's own number: 0 is the first slot,
    // 2 the third. An index past the end gives undefined and leads to the alert below.
    const parked = getSpotSlotList(row).at(selectedSlotNumber)?.pmDevice;
    if (!parked) return alert(strings.RETRY_ON_PARKED_STATE);
    // The start is awaited before navigating, so the timer does not open when it fails; the error
    // goes to the catch in `goOn`.
    navigation.navigate("DockOutTimer", { ...(await startDockOff(parked.id)), fromConfirm: true });
  };

  const goOn = useSingleFlight(() => {
    if (isDockOff) return dockOff().catch(tellFailure);
    // Fields may be undefined here; the guide's own defaults then apply, so a missing
    // `fromStation` arrives there as false.
    const slot = { deviceViewActivity, spotGroupId, selectedSlotNumber, fromStation, isGbike };
    navigation.navigate("DeviceActivityGuide", { ...slot, fromConfirm: true });
  });

  return (
    <View style={styles.screen}>
      <View style={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header">
          {isDockOff
            ? strings.ALREADY_GOT_THE_POINT_OF_DOCK_OFF_DESCRIPTION
            : strings.ALREADY_GOT_THE_POINT_OF_RENTAL_DESCRIPTION}
        </Typography>
        {!isDockOff && (
          <Typography variant="BODY5" color="GRAY8" mt={12}>
            {strings.TAKE_POINT_ADDITIONAL_POINT_DESCRIPTION}
          </Typography>
        )}
        <Image source={images.STACKED_COIN} style={styles.picture} resizeMode="contain" />
      </View>
      <BottomBar>
        <Button
          label={isDockOff ? strings.KEEP_DOCK_OFF_DESCRIPTION : strings.KEEP_RENTAL_DESCRIPTION}
          onPress={goOn}
        />
        <TextLink label={strings.GO_TO_HOME} onPress={() => navigation.navigate("MainTab", { screen: "Mission" })} />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flex: 1, paddingTop: 20, paddingHorizontal: 20 },
  picture: { flex: 1, width: "100%", marginVertical: 16 },
});
