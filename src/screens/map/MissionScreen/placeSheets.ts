import {
  useDeviceSheetStore,
  usePersonalSpotSheetStore,
  useSharedSpotSheetStore,
  useStationSpotSheetStore,
  useStoreSpotSheetStore,
} from "@/stores";

import type { MapSpot } from "./elements";

/** The sheet over the tabs for each kind of place. */
const sheets = {
  personalSpot: usePersonalSpotSheetStore,
  spotGroup: useSharedSpotSheetStore,
  store: useStoreSpotSheetStore,
};

/** Shows the place's sheet in place of that of another place. */
export const openPlaceSheet = ({ type, id }: MapSpot) => {
  for (const sheet of Object.values(sheets)) {
    if (sheet !== sheets[type]) sheet.getState().sheetRef?.close();
  }
  const { sheetRef, setSpotId } = sheets[type].getState();
  setSpotId(id);
  sheetRef?.snapToIndex(0);
};

export const closePlaceSheets = () => {
  for (const sheet of [...Object.values(sheets), useStationSpotSheetStore]) {
    const { sheetRef, setSpotId } = sheet.getState();
    sheetRef?.close();
    setSpotId(undefined);
  }
  const { sheetRef, setDevice } = useDeviceSheetStore.getState();
  sheetRef?.close();
  setDevice(undefined);
};
