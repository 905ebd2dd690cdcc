import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";

import { customDockOnPlusEventCategories, customMapEventCategories, sendClick } from "@/analytics";
import { KickboardMissionFilter, Tab } from "@/constants";
import { useEvent, useSingleFlight } from "@/hooks";
import { invalidate, queryKeys } from "@/query";
import { useMapFilterStore, useSnackBarStore, useUserStore } from "@/stores";

import { useBrandFilters } from "./useBrandFilters";
import { useCheckInElements } from "./useCheckInElements";
import { useKickboardElements } from "./useKickboardElements";
import { useMapCamera } from "./useMapCamera";

const { MAP_CHECKIN_REFRESH_BTN, MAP_KICK_REFRESH_BTN } = customMapEventCategories;

/** What the map draws for its camera, mode and filters. A moved map loads nothing by itself. */
export const useMapElements = (tab: Tab) => {
  const { checkInMissionFilter, kickboardMissionFilter } = useMapFilterStore();
  const isCheckIn = tab === Tab.CHECK_IN_MISSION;
  const isPlus = !isCheckIn && kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;

  const mapCamera = useMapCamera();
  const { camera, isCameraKnown, getLatestCamera, setIsCameraChanged } = mapCamera;
  const brands = useBrandFilters(kickboardMissionFilter);
  const { selectedBrands } = brands;

  const isFocused = useIsFocused();
  /** An answer may come when the user has long gone on to another tab. */
  const tell = useEvent((label: string) => {
    if (isFocused) useSnackBarStore.getState().show({ label, position: "top" });
  });
  const events = {
    onLoaded: () => setIsCameraChanged(false),
    onFailed: () => tell("지도의 스팟을 불러오지 못했어요."),
  };

  // The tab stays mounted after a sign-out.
  const isSignedIn = useUserStore((state) => !!state.user);
  const { reload: reloadPlaces, ...places } = useCheckInElements({
    camera,
    getLatestCamera,
    filter: checkInMissionFilter,
    enabled: isCheckIn && isCameraKnown && isSignedIn,
    ...events,
  });
  const { reload: reloadKickboards, ...kickboards } = useKickboardElements({
    camera,
    getLatestCamera,
    filter: kickboardMissionFilter,
    selectedBrands,
    isShown: !isCheckIn,
    enabled: !isCheckIn && isCameraKnown && isSignedIn,
    ...events,
  });

  /** Loads what is in view now. Tells whether that is nothing. */
  const refreshMap = useEvent((): Promise<boolean> => {
    mapCamera.drawLatestCamera();
    setIsCameraChanged(false);
    sendClick(isCheckIn ? MAP_CHECKIN_REFRESH_BTN : MAP_KICK_REFRESH_BTN);
    if (isPlus) sendClick(customDockOnPlusEventCategories.KICKMAP_PLUS_REFRESH_BTN);
    if (!isCheckIn) return reloadKickboards();
    void invalidate(queryKeys.pointConfiguration);
    return reloadPlaces();
  });
  /** The same on the user's own wish, who wants to know when there is nothing. */
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refreshAndTell = useSingleFlight(async () => {
    setIsRefreshing(true);
    const isEmpty = await refreshMap();
    setIsRefreshing(false);
    if (isEmpty) tell("새롭게 검색된 결과가 없어요.");
  });

  const refreshForFilter = useEffectEvent(() => void refreshMap());
  useEffect(() => {
    if (isCameraKnown && isSignedIn) refreshForFilter();
  }, [isCameraKnown, isSignedIn, checkInMissionFilter, kickboardMissionFilter]);

  return {
    camera,
    /** The map shows something else than was loaded, or a load has failed: what was there stays. */
    canRefresh: mapCamera.isCameraChanged || (isCheckIn ? places : kickboards).isFailed,
    takeReport: mapCamera.takeReport,
    refreshMap,
    refreshAndTell,
    isRefreshing,
    places,
    kickboards,
    ...brands,
  };
};
