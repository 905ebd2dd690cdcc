import type { MapElements } from "@/models";

import {
  useDeviceSheetStore,
  usePersonalSpotSheetStore,
  useSharedSpotSheetStore,
  useStationSpotSheetStore,
  useStoreSpotSheetStore,
} from "./spotSheetStores";

const spotSheets = {
  personalSpot: usePersonalSpotSheetStore,
  spotGroup: useSharedSpotSheetStore,
  store: useStoreSpotSheetStore,
  station: useStationSpotSheetStore,
};

type SpotPlace = { type: keyof typeof spotSheets; id: number };
/** Whatever has a sheet over the map. */
type Place = SpotPlace | { type: "kickboard"; device: MapElements.Device };

/** Closes the sheet of whatever place is open, but for one of this kind. */
export const closePlaces = (except?: Place["type"]): void => {
  for (const [type, sheet] of Object.entries(spotSheets)) {
    if (type === except) continue;
    sheet.getState().sheetRef?.close();
    sheet.getState().setSpotId(undefined);
  }
  if (except === "kickboard") return;
  useDeviceSheetStore.getState().sheetRef?.close();
  useDeviceSheetStore.getState().setDevice(undefined);
};

/** Tells apart whose sheet is open; nothing while none is. */
export const placeOnShow = (): string | undefined => {
  const spot = Object.entries(spotSheets).find(([, sheet]) => sheet.getState().spotId !== undefined);
  if (spot) return `${spot[0]} ${spot[1].getState().spotId}`;
  const { device } = useDeviceSheetStore.getState();
  return device && `kickboard ${device.id}`;
};

/**
 * Shows the sheet of a place or kickboard, at its lowest position or a higher one, in place of any other. Who leads to
 * the map from another screen opens the place first: a sheet can't close in the moment in which the map comes back.
 */
export const openPlace = (place: Place, sheetIndex = 0): void => {
  closePlaces(place.type);
  if (place.type === "kickboard") useDeviceSheetStore.getState().setDevice(place.device);
  else spotSheets[place.type].getState().setSpotId(place.id);
  const sheet = place.type === "kickboard" ? useDeviceSheetStore : spotSheets[place.type];
  sheet.getState().sheetRef?.snapToIndex(sheetIndex);
};
