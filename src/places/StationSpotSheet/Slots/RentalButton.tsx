/*
 * Turns a press into the scan screen for the slot's device. It fetches the device afresh by
 * serial, builds the model from the first row and hands that to the camera screen as a rental.
 * Since the request takes time, both the navigation and the failure message first ask the sheet's
 * store whether a place is still chosen.
 */
import { useState } from "react";

import { customDockOffEventCategories, customDockOnEventCategories, sendClick } from "@/analytics";
import { AppError, requestPmDeviceWithPmServerInfo } from "@/api";
import { Button } from "@/components";
import { KickboardMissionFilter } from "@/constants";
import { useDialog } from "@/hooks";
import { build, MapElements, type StationSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useMapFilterStore, useStationSpotSheetStore } from "@/stores";

/** By what the map shows. */
const clickEvents: Partial<Record<KickboardMissionFilter, string>> = {
  [KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL]: customDockOnEventCategories.MAP_KICK_STAND_STATION_MODAL_RENT_BTN,
  [KickboardMissionFilter.RENTAL]: customDockOffEventCategories.MAP_KICK_RENT_STATION_MODAL_RENT_BTN,
};

type Props = { device: StationSpot.Slot["device"]; isEnabled: boolean };

/** Who has closed the sheet meanwhile doesn't want to ride any more. */
const isOnShow = () => useStationSpotSheetStore.getState().spotId !== undefined;

/** Leads to the scan that begins a ride. */
export const RentalButton = ({ device, isEnabled }: Props) => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const [isLoading, setIsLoading] = useState(false);

  const rent = async () => {
    // The button is enabled by canRental, which says nothing of the serial, so a device without
    // one ends here before the loading state begins.
    if (!device?.serial) return;
    setIsLoading(true);
    // Read at the press instead of subscribed to, so a change of filter doesn't render the button
    // again. Filters outside the table send no event.
    const clickEvent = clickEvents[useMapFilterStore.getState().kickboardMissionFilter];
    if (clickEvent) sendClick(clickEvent);
    try {
      const { rows } = await requestPmDeviceWithPmServerInfo(device.serial);
      if (isOnShow()) navigation.navigate("QrCamera", { device: build(MapElements.Device, rows[0]), isRental: true });
    } catch (failure) {
      const { name, message } = AppError.from(failure);
      // The alert is awaited, so the button keeps its loading state until that promise settles.
      if (isOnShow()) await alert(name, message);
    }
    setIsLoading(false);
  };

  return <Button type="outline-purple" label="빌려타기" disabled={!isEnabled} isLoading={isLoading} onPress={rent} />;
};
