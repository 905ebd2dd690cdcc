import { type CheckInMissionFilter, Tab } from "@/constants";
import type { Spot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import {
  usePersonalSpotSheetStore,
  useSharedSpotSheetStore,
  useStoreSpotSheetStore,
} from "@/stores";

const stores = [usePersonalSpotSheetStore, useSharedSpotSheetStore, useStoreSpotSheetStore];

type Target = {
  spot: Spot;
  /** Of the sheet that shows such a place, and the position that it opens at. */
  store: typeof useSharedSpotSheetStore;
  sheetIndex: number;
  filter: CheckInMissionFilter;
};

/** Leads from a place's own page to the place on the map, with its sheet open. */
export const useShowOnMap = () => {
  const navigation = useScreenNavigation();
  return ({ spot, store, sheetIndex, filter }: Target) => {
    for (const other of stores) if (other !== store) other.getState().sheetRef?.close();
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter, locateTo: spot.location },
    });
    const { sheetRef, setSpotId } = store.getState();
    setSpotId(spot.id);
    sheetRef?.snapToIndex(sheetIndex);
  };
};
