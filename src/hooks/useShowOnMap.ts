import { CheckInMissionFilter, Tab } from "@/constants";
import { openPlace, useUserStore } from "@/stores";
import type { Location } from "@/utils";

import { useAuthCheckNavigation } from "./useAuthCheckNavigation";

const filters = {
  personalSpot: CheckInMissionFilter.PERSONAL_SPOT,
  spotGroup: CheckInMissionFilter.SHARED_SPOT,
  store: CheckInMissionFilter.STORE_SPOT,
};

type Spot = { type: keyof typeof filters; id: number; location: Location };

/** Leads to a place on the map, and opens its sheet there. */
export const useShowOnMap = () => {
  const navigation = useAuthCheckNavigation();
  return ({ type, id, location }: Spot, sheetIndex?: number) => {
    // A guest gets the sign-in sheet; the place's own could show nothing.
    if (useUserStore.getState().user) openPlace({ type, id }, sheetIndex);
    navigation.navigate("MainTab", {
      screen: "Mission",
      params: { tab: Tab.CHECK_IN_MISSION, filter: filters[type], locateTo: location },
    });
  };
};
