/*
 * Draws one kickboard as a map marker, with a picture, size and caption that follow from the
 * device and from whether its sheet is showing. A press opens the sheet, moves the map if the
 * caller wants that, and records a click that depends on the mission filter. The filter is read
 * only at the press, so changing it doesn't redraw the markers.
 */
import { memo } from "react";

import { customDockOnEventCategories, customMapEventCategories, sendClick } from "@/analytics";
import { KickboardMissionFilter } from "@/constants";
import type { MapElements } from "@/models";
import { Marker } from "@/platform/map";
import { openPlace, useDeviceSheetStore, useMapFilterStore } from "@/stores";
import type { Location } from "@/utils";

import { kickboardPicturesOf } from "./pictures";

type Props = {
  device: MapElements.Device;
  /** In place of the kickboard's own. */
  location?: Location;
  locateTo?: (point: Location) => void;
  /** Only shows where the kickboard is. */
  disabled?: boolean;
};

/**
 * Under the dock-on filter a golden chance comes before points and is sent without a label; a
 * kickboard with neither sends nothing. Filters other than the two named here send nothing either.
 */
const sendPress = (device: MapElements.Device) => {
  const filter = useMapFilterStore.getState().kickboardMissionFilter;
  const label = device.companyEnum === "gbike" ? "razu" : device.companyEnum;
  if (filter === KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL) {
    if (device.hasGoldenChance) {
      sendClick(customDockOnEventCategories.MAP_STAND_GOLDKICK_PIN_BTN);
    } else if (device.dynamicPoint !== 0) {
      sendClick(customMapEventCategories.MAP_KICK_STAND_PIN_POINT_BTN, { label });
    }
  } else if (filter === KickboardMissionFilter.RENTAL) {
    const { MAP_KICK_RENT_PIN_BTN, MAP_KICK_RENT_PIN_NORX_BTN } = customMapEventCategories;
    const key = device.hasRxModule ? MAP_KICK_RENT_PIN_BTN : MAP_KICK_RENT_PIN_NORX_BTN;
    sendClick(key, { label });
  }
};

/**
 * The order matters: a kickboard without the module, or disabled in its own data, gets the plain
 * pin even if it has a golden chance or points. With the module, 300 points and no golden chance,
 * a selected one gets RX_DOCK_ON_ACTIVE.
 */
const pictureOf = (device: MapElements.Device, isSelected: boolean) => {
  const pictures = kickboardPicturesOf(device.companyEnum);
  const active = isSelected ? "ACTIVE" : "INACTIVE";
  if (!device.hasRxModule || device.disabled) return pictures[active];
  if (device.hasGoldenChance) return pictures[`GOLDEN_CHANCE_${active}` as const];
  return pictures[device.dynamicPoint === 0 ? (`RX_${active}` as const) : (`RX_DOCK_ON_${active}` as const)];
};

/** A partner kickboard on a map. A press opens its sheet. */
export const DeviceMarker = memo(function DeviceMarker({
  device,
  location = device.location,
  locateTo,
  disabled = false,
}: Props) {
  // The first check keeps a missing serial from matching an empty store, as undefined would equal
  // undefined.
  const isOnShow = useDeviceSheetStore((state) => Boolean(state.device) && state.device?.serial === device.serial);
  // Stands after the hook, which has to run on each render.
  if (!location) return null;

  // A disabled marker keeps its inactive look while its sheet is open, but still rises above the
  // others.
  const isSelected = isOnShow && !disabled;
  const isLarge = isSelected && device.hasGoldenChance;
  const press = () => {
    openPlace({ type: "kickboard", device });
    locateTo?.(location);
    sendPress(device);
  };
  // Points of 300 read "300P"; with 0 points or a golden chance there is no caption.
  return (
    <Marker
      {...location}
      image={pictureOf(device, isSelected)}
      width={isLarge ? 70 : 48}
      height={isLarge ? 70 : 60}
      caption={
        device.dynamicPoint !== 0 && !device.hasGoldenChance
          ? { text: `${device.dynamicPoint}P`, offset: isSelected ? -58 : -53 }
          : undefined
      }
      label={`${device.company.name} 킥보드`}
      zIndex={isOnShow ? 1 : 0}
      onPress={disabled ? undefined : press}
    />
  );
});
