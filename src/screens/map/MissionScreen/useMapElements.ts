import { useEffect, useEffectEvent, useState } from "react";

import { customDockOnPlusEventCategories, customMapEventCategories, sendClick } from "@/analytics";
import { KickboardMissionFilter, Tab } from "@/constants";
import { useEvent, useSingleFlight } from "@/hooks";
import { useGlobalConfigurationStore, useMapFilterStore, useSnackBarStore, useUserStore } from "@/stores";

import { useBrandFilters } from "./useBrandFilters";
import { useCheckInElements } from "./useCheckInElements";
import { useKickboardElements } from "./useKickboardElements";
import { useMapCamera } from "./useMapCamera";

const { MAP_CHECKIN_REFRESH_BTN, MAP_KICK_REFRESH_BTN } = customMapEventCategories;

/** What the map draws for its camera, mode and filters. A moved map loads nothing by itself. */
export const useMapElements = ({ tab, isPermitted }: { tab: Tab; isPermitted: boolean }) => {
  const { checkInMissionFilter, kickboardMissionFilter } = useMapFilterStore();
  const isCheckIn = tab === Tab.CHECK_IN_MISSION;
  const isPlus = !isCheckIn && kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;

  const { camera, isCameraKnown, isCameraChanged, setIsCameraChanged, takeReport } = useMapCamera();
  const brands = useBrandFilters(kickboardMissionFilter);
  const { selectedBrands } = brands;
  const canLoad = isCameraKnown && isPermitted;
  // The tab stays mounted after a sign-out.
  const isSignedIn = useUserStore((state) => !!state.user);
  const { reload: reloadPlaces, ...places } = useCheckInElements({
    camera,
    filter: checkInMissionFilter,
    enabled: isCheckIn && canLoad && isSignedIn,
  });
  const { reload: reloadKickboards, ...kickboards } = useKickboardElements({
    camera,
    filter: kickboardMissionFilter,
    selectedBrands,
    isShown: !isCheckIn,
    enabled: !isCheckIn && canLoad,
  });

  /** Loads what is in view now. Tells whether there is anything. */
  const refreshMap = useEvent(async (): Promise<boolean> => {
    setIsCameraChanged(false);
    sendClick(isCheckIn ? MAP_CHECKIN_REFRESH_BTN : MAP_KICK_REFRESH_BTN);
    if (isPlus) sendClick(customDockOnPlusEventCategories.KICKMAP_PLUS_REFRESH_BTN);
    if (isCheckIn) void useGlobalConfigurationStore.getState().refetch();
    try {
      return await (isCheckIn ? reloadPlaces() : reloadKickboards());
    } catch {
      // What was there stays, and the user may try again.
      setIsCameraChanged(true);
      useSnackBarStore.getState().show({ label: "지도의 스팟을 불러오지 못했어요.", position: "top" });
      return true;
    }
  });
  /** The same on the user's own wish, who wants to know when there is nothing. */
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refreshAndTell = useSingleFlight(async () => {
    setIsRefreshing(true);
    const hasFound = await refreshMap();
    setIsRefreshing(false);
    if (!hasFound) useSnackBarStore.getState().show({ label: "새롭게 검색된 결과가 없어요.", position: "top" });
  });

  const refreshForFilter = useEffectEvent(() => void refreshMap());
  useEffect(() => {
    if (isCameraKnown) refreshForFilter();
  }, [isCameraKnown, checkInMissionFilter, kickboardMissionFilter]);

  return {
    camera,
    isCameraChanged,
    takeReport,
    refreshMap,
    refreshAndTell,
    isRefreshing,
    places,
    kickboards,
    ...brands,
  };
};
