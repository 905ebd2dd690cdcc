import { type CheckInMissionFilter, Tab } from "@/constants";
import { useAuthCheckNavigation } from "@/hooks";
import { type useSharedSpotSheetStore, useUserStore } from "@/stores";
import type { Location } from "@/utils";

/** By then the map has come to the front. */
const SHEET_DELAY = 250;

type Target = {
  id: number;
  location: Location;
  filter: CheckInMissionFilter;
  /** Of the sheet that shows such a place. */
  sheet: typeof useSharedSpotSheetStore;
};

/** Leads to a place on the map and opens its sheet there. */
export const useShowPlace = () => {
  const navigation = useAuthCheckNavigation();
  return ({ id, location, filter, sheet }: Target) => {
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter, locateTo: location },
    });
    // A guest gets the sign-in sheet; the place's own could show nothing.
    if (!useUserStore.getState().user) return;
    setTimeout(() => {
      const { sheetRef, setSpotId } = sheet.getState();
      setSpotId(id);
      sheetRef?.snapToIndex(1);
    }, SHEET_DELAY);
  };
};
