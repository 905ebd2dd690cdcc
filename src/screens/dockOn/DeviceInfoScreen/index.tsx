/*
 * Shows a kickboard's operator, slot, serial number, charge and fare, and offers to ride it or to
 * move it. Whether the record has a `spotSlot` decides the slot row, the notice and the second
 * button: with one the button takes the kickboard out, without one it starts bringing it to a
 * station. Both ways end in a timer screen, and a failed request on the way is told by
 * `tellFailure` and opens none. The rental button sends no request here.
 */
import { Image, ScrollView, StyleSheet, View } from "react-native";

import {
  requestCreateSpotActivity,
  requestFetchNearestSpot,
  requestPmDeviceWithPmServerInfo,
  type StationKickboardRow,
} from "@/api";
import { BottomBar, Button, LabelValueRow, Typography } from "@/components";
import { colors, DEFAULT_LOCATION, spotActivityType, strings } from "@/constants";
import { build, getPmCompanyLogo, MapElements } from "@/models";
import { useDialog } from "@/hooks";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { formatCurrency, maskingEndOfText } from "@/utils";

import { startDockOff } from "../dockOff";

/** One kickboard's facts, and the start of taking it out of its station or of bringing it to one. */
export default function DeviceInfoScreen() {
  // The record comes whole with the route, so the facts are as old as the screen that passed them
  // on; `dockOn` asks again for what it needs.
  const { pmDevice } = useScreenRoute<"DeviceInfo">().params;
  const { pmCompany, spotSlot } = pmDevice;
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();

  // The argument is awaited before `navigate` runs, so a failed start leaves the user on this
  // screen.
  const dockOut = async () => navigation.navigate("DockOutTimer", await startDockOff(pmDevice.id));
  /** What the clock of the walk shows is read before anything has begun. */
  const dockOn = async () => {
    // This lookup goes by `pmId`, while the activity below is created with the numeric `id`. For a
    // record such as id 5 with pmId XG0005 the two must not be swapped.
    const { rows } = await requestPmDeviceWithPmServerInfo(pmDevice.pmId);
    const device = build(MapElements.Device, rows[0]);
    // The station is sought around the kickboard, not around the user. Without a known location
    // the search starts from the default one, so there is still a point to search from.
    const { row: station } = await requestFetchNearestSpot(device.location ?? DEFAULT_LOCATION, "stationOnly");
    // Creating the activity is the one step here that begins something, hence its place at the
    // end: if either lookup fails, none has been created.
    const { row: activity } = await requestCreateSpotActivity({
      pmDeviceId: pmDevice.id,
      spotActivityType: spotActivityType.DOCK_ON,
    });
    navigation.openOverTabs("DockOnTimer", { activity, device, station });
  };

  // Missing facts keep their row and say that there is no information, except the slot, whose row
  // is left out for a kickboard outside a station. The catch on the second button covers both
  // `dockOut` and `dockOn`.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.contents}>
        <Typography variant="H2_B" color="GRAY11" accessibilityRole="header" style={styles.title}>
          {strings.REQUEST_PLEASE_CHECK_DEVICE_PROVIDERS}
        </Typography>
        <View style={styles.facts}>
          <LabelValueRow label={strings.VEHICLE_PROVIDER}>
            <Image source={getPmCompanyLogo(pmCompany?.pmCompanyEnum)} style={styles.logo} alt={pmCompany?.name} />
          </LabelValueRow>
          {spotSlot && <LabelValueRow label={strings.SLOT_NUMBER} value={String(spotSlot.slotNumber)} />}
          <LabelValueRow label={strings.DEVICE_SERIAL_NUMBER} value={maskingEndOfText(pmDevice.pmId, 3)} />
          <LabelValueRow label={strings.CHARGE_AMOUNT} value={pmDevice.battRate || strings.NO_INFORMATION} />
          <LabelValueRow label={strings.FEE} value={fareOf(pmDevice)} />
          <LabelValueRow label={strings.BENEFITS} value={strings.NO_INFORMATION} />
        </View>
        <View style={styles.notice}>
          <Typography variant="H8_B" color="GRAY11">
            {strings.GUIDELINE}
          </Typography>
          <Typography variant="BODY7" color="GRAY8" mt={8}>
            {strings.TEMPLATE_MAXIMUM_POINT_NOTICE(
              spotSlot ? strings.FULL_CHARGE_DEVICE_DOCK_OFF : strings.DEVICE_DOCK_ON,
            )}
          </Typography>
        </View>
      </ScrollView>
      <BottomBar>
        <View style={styles.buttons}>
          <Button
            type="solid-light-gray"
            label={strings.ACTION_RENTAL}
            onPress={() => navigation.navigate("QrCamera", { isRental: true })}
            style={styles.button}
          />
          <Button
            label={spotSlot ? strings.ACTION_DOCK_OFF : strings.ACTION_DOCK_ON}
            onPress={() => (spotSlot ? dockOut() : dockOn()).catch(tellFailure)}
            style={styles.button}
          />
        </View>
      </BottomBar>
    </View>
  );
}

/**
 * The basic fee goes in first and the price per minute second: for a fee of 1000 and 100 a minute
 * the template gets them in that order, each formatted. A kickboard without a company has no fare
 * to show.
 */
const fareOf = ({ pmCompany }: StationKickboardRow) =>
  pmCompany
    ? strings.TEMPLATE_VEHICLE_PRICE_INFO(formatCurrency(pmCompany.fee), formatCurrency(pmCompany.feePerMin))
    : strings.NO_INFORMATION;

/**
 * `flexGrow` on the contents and `flex` on the notice make the grey area reach down to the buttons
 * on a tall screen, while longer contents still scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  contents: { flexGrow: 1, paddingTop: 20 },
  title: { paddingHorizontal: 20 },
  facts: { gap: 16, paddingVertical: 28, paddingHorizontal: 20 },
  logo: { width: 32, height: 32, marginLeft: "auto" },
  notice: { flex: 1, padding: 20, backgroundColor: colors.GRAY1 },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
