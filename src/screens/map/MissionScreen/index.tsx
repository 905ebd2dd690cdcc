/*
 * Runs the map tab: it holds the chosen tab, joins the loaded elements, the location permission
 * and the check-in flow, and passes them to the map, the overlay and the selectors. Presses come
 * back through handlers that track a click, close what is open and then change the tab, the filter
 * or the camera. Camera moves that need fresh places go through a timer that reloads after
 * arrival, and each camera report puts that reload off further. Places open in sheets kept outside
 * this screen, through the stores.
 */
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import {
  customCheckInEventCategories,
  customDockOnPlusEventCategories,
  customMapEventCategories,
  sendClick,
  sendView,
} from "@/analytics";
import { type SheetModalHandle, useWayThere } from "@/components";
import { CheckInMissionFilter, colors, KickboardMissionFilter, Tab as MapTab } from "@/constants";
import { useEvent, useLocationPermission } from "@/hooks";
import { MapElements } from "@/models";
import { hapticTick } from "@/platform/haptics";
import type { MapCameraReport, MapHandle } from "@/platform/map";
import { closePlaces, openPlace, useMapFilterStore } from "@/stores";
import type { Location } from "@/utils";

import { CLUSTER_ZOOM } from "./clustering";
import { Map } from "./components/Map";
import { Overlay } from "./components/Overlay";
import { AreaPopup } from "./components/popups/AreaPopup";
import { CheckInSpotSelector } from "./components/selectors/CheckInSpotSelector";
import { NearSpotSelector, type NearSpotSelectorHandle } from "./components/selectors/NearSpotSelector";
import { Tab } from "./components/Tab";
import type { MapSpot } from "./elements";
import { getNearbySpots } from "./nearbySpots";
import { useCheckIn } from "./useCheckIn";
import { useMapElements } from "./useMapElements";
import { useRouteToMap } from "./useRouteToMap";

/** Degrees that the map shows on every side of a point that it is taken to. */
const DELTA = 0.0005;
/** How long the map takes to arrive there; what is there is loaded then. */
const ARRIVAL_TIME = 750;

const click = (key: string, label?: string) => sendClick(key, { label });
/** The map tab: places to check in at, or kickboards and their stations. */
const MissionScreen = () => {
  const isFocused = useIsFocused();
  const [tab, setTab] = useState<MapTab>(MapTab.CHECK_IN_MISSION);
  const { checkInMissionFilter, kickboardMissionFilter, setCheckInMissionFilter, setKickboardMissionFilter } =
    useMapFilterStore();
  const isCheckIn = tab === MapTab.CHECK_IN_MISSION;
  // The kickboard filter keeps its value while the check-in tab is open, so the tab has to be
  // checked as well.
  const isPlus = !isCheckIn && kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;

  const permission = useLocationPermission();
  // A position is passed on only under a permission, so what depends on it needs no check of its
  // own.
  const location = permission.isPermitted ? permission.location : undefined;
  const elements = useMapElements(tab);
  const { camera, places, kickboards, refreshMap } = elements;

  const map = useRef<MapHandle>(null);
  const nearSpotSelector = useRef<NearSpotSelectorHandle>(null);
  const checkInSpotSelector = useRef<SheetModalHandle>(null);
  const checkIn = useCheckIn({
    loadedSpots: places.loadedSpots,
    findSpotsAround: places.findSpotsAround,
    location,
    selector: checkInSpotSelector,
  });

  const { destination, setOut, whenThere } = useWayThere();
  // Fits a box around the point: latitude 37.5 with the usual `DELTA` gives 37.4995 to 37.5005. It
  // moves the map without asking for a reload; `locateAndLoad` is the one that does both.
  const locateTo = useEvent(({ latitude, longitude }: Location, delta: number = DELTA) => {
    const arrival = map.current?.fitBox(
      { latitude: latitude - delta, longitude: longitude - delta },
      { latitude: latitude + delta, longitude: longitude + delta },
    );
    setOut({ latitude, longitude }, arrival);
  });

  // Also serves as a flag: while it is defined, a reload is still to come.
  const reloadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Starts the wait over when one is running, so several moves in a row end in a single reload.
  const reloadOnArrival = () => {
    clearTimeout(reloadTimer.current);
    reloadTimer.current = setTimeout(() => {
      // Has to be cleared when the timer fires. Otherwise `changeCamera` would take every later
      // report for part of a move and start another reload.
      reloadTimer.current = undefined;
      void refreshMap();
    }, ARRIVAL_TIME);
  };
  // A timer left running would refresh the map after the screen is gone.
  useEffect(() => () => clearTimeout(reloadTimer.current), []);
  const locateAndLoad = useEvent((point: Location, delta?: number) => {
    locateTo(point, delta);
    reloadOnArrival();
  });

  // While the map is on its way, the destination's coordinates take the place of the camera's, so
  // the hook works with where the map is going.
  const { locateMe } = useRouteToMap({
    camera: { ...camera, ...destination },
    isPermitted: permission.isPermitted,
    locateTo: locateAndLoad,
    // A route that names no filter keeps the one in use; the tab changes in either case.
    onCheckInMode: (filter = checkInMissionFilter) => {
      setTab(MapTab.CHECK_IN_MISSION);
      setCheckInMissionFilter(filter);
    },
    onKickboardMode: (filter = kickboardMissionFilter) => {
      setTab(MapTab.KICKBOARD_MISSION);
      setKickboardMissionFilter(filter);
    },
  });

  // Any report from the camera ends the question about overlapping places. During a move it also
  // restarts the wait: reports at 0, 300 and 600 ms bring the reload at 1350 ms, not at 750. The
  // elements are told that a reload is coming along with the report.
  const changeCamera = useEvent((report: MapCameraReport) => {
    nearSpotSelector.current?.close();
    const isReloadComing = reloadTimer.current !== undefined;
    if (isReloadComing) reloadOnArrival();
    elements.takeReport(report, { isReloadComing });
  });

  const closeSheets = useEvent(() => {
    nearSpotSelector.current?.close();
    checkIn.closeSelector();
    closePlaces();
  });
  // Unlike `closeSheets`, this leaves the place's own sheet alone when the screen loses focus. As
  // an effect event it sees the latest `checkIn` without making the effect below run on each
  // change of it.
  const leave = useEffectEvent(() => {
    nearSpotSelector.current?.close();
    checkIn.closeSelector();
  });
  useEffect(() => (isFocused ? undefined : leave()), [isFocused]);

  // Other results of the permission raise no alert by themselves; for these two it comes up again
  // whenever the screen regains focus.
  const isRefused = permission.result === "blocked" || permission.result === "unavailable";
  const { showPermissionDeniedAlert } = permission;
  useEffect(() => {
    if (isFocused && isRefused) showPermissionDeniedAlert();
  }, [isFocused, isRefused, showPermissionDeniedAlert]);

  // The filter is a dependency though the body doesn't read it, so a change of filter sends the
  // view again while the tab stays the same.
  useEffect(() => {
    sendView(isCheckIn ? customMapEventCategories.MAP_CHECKIN : customMapEventCategories.MAP_KICK);
    if (isPlus) sendView(customDockOnPlusEventCategories.KICKMAP_PLUS);
  }, [isCheckIn, isPlus, kickboardMissionFilter]);

  // Moves with `locateTo`, so opening a place starts no reload timer.
  const openSpot = (spot: MapSpot) => {
    checkIn.closeSelector();
    openPlace(spot);
    locateTo(spot.location);
  };
  // Opens the pressed place at once, or asks first when others lie within 5 metres of it. Two
  // places 3 metres apart bring up the question; two that are 6 metres apart don't.
  const pressSpot = useEvent(async (spot: MapSpot) => {
    click(customMapEventCategories.MAP_CHECKIN_PIN_BTN, spot.type);
    // A pending shared spot counts as a click but opens nothing.
    if (spot instanceof MapElements.SharedSpot && spot.status === MapElements.SharedSpot.Status.PENDING) return;
    const overlapping = getNearbySpots(spot.location, places.checkInMissionSpots);
    // The pressed place is itself among the results at distance 0, so one result means that
    // nothing overlaps. While places are loading the list may be incomplete, and the pressed one
    // is opened without asking.
    if (overlapping.length <= 1 || places.isLoading) {
      openSpot(spot);
      return;
    }
    // Has to come before `show`: closing the selector answers its open question with nothing,
    // which would end the new one straight away.
    closeSheets();
    const chosen = await nearSpotSelector.current?.show(overlapping);
    // Nothing was chosen: the sheet was dismissed, the camera moved, or another question took its
    // place.
    if (!chosen) return;
    openSpot(chosen);
    sendView(customCheckInEventCategories.map_checkin_overlap_modal);
  });

  // Without a permission there is only the alert. With a known position the map goes there and
  // reloads; when permitted but still without a position, `locateMe` takes over.
  const goToMe = () => {
    if (!permission.isPermitted) showPermissionDeniedAlert();
    else if (location) locateAndLoad(location);
    else void locateMe();
  };
  // Up to `CLUSTER_ZOOM` a press takes the map to the user instead of checking in, so checking in
  // needs a closer zoom and a further press.
  const checkInHere = useEvent(() => (camera.zoom <= CLUSTER_ZOOM ? goToMe() : checkIn.findAndCheckIn()));
  const pressCheckIn = useEvent(() => {
    // Asked before anything else, so a press that isn't taken gives neither a tick nor an alert.
    if (!checkIn.takesPress()) return;
    hapticTick();
    if (permission.isPermitted) whenThere(checkInHere);
    else showPermissionDeniedAlert();
  });
  const pressRefresh = useEvent(() => whenThere(elements.refreshAndTell));

  const pressLocateToMe = useEvent(() => {
    const { MAP_CHECKIN_MYPLACE_BTN, MAP_KICK_MYPLACE_BTN } = customMapEventCategories;
    click(isCheckIn ? MAP_CHECKIN_MYPLACE_BTN : MAP_KICK_MYPLACE_BTN);
    // Sent in addition to the kickboard tab's own click, not in place of it.
    if (isPlus) click(customDockOnPlusEventCategories.KICKMAP_PLUS_MYPLACE_BTN);
    goToMe();
  });

  // The sheets are closed because they may belong to places of the tab being left.
  const changeTab = useEvent((next: MapTab) => {
    const { MAP_CHECKIN_BTN, MAP_KICK_BTN } = customMapEventCategories;
    click(next === MapTab.CHECK_IN_MISSION ? MAP_CHECKIN_BTN : MAP_KICK_BTN);
    closeSheets();
    setTab(next);
  });

  const changeCheckInFilter = useEvent((filter: CheckInMissionFilter) => {
    const { MAP_CHECKIN_ALL_BTN, MAP_CHECKIN_MYSPOT_BTN, MAP_CHECKIN_TOWNSPOT_BTN } = customMapEventCategories;
    if (filter === CheckInMissionFilter.PERSONAL_SPOT) click(MAP_CHECKIN_MYSPOT_BTN);
    else if (filter === CheckInMissionFilter.SHARED_SPOT) click(MAP_CHECKIN_TOWNSPOT_BTN);
    else click(MAP_CHECKIN_ALL_BTN);
    closeSheets();
    setCheckInMissionFilter(filter);
  });

  // Goes through both handlers, so it is tracked as two clicks, as if the user had pressed the tab
  // and then the filter.
  const showOwnSpots = useEvent(() => {
    changeTab(MapTab.CHECK_IN_MISSION);
    changeCheckInFilter(CheckInMissionFilter.PERSONAL_SPOT);
  });

  const changeKickboardFilter = useEvent((filter: KickboardMissionFilter) => {
    const { MAP_KICK_RENT_BTN, MAP_KICK_STAND_BTN } = customMapEventCategories;
    // Every filter but `RENTAL` is tracked as the stand button.
    click(filter === KickboardMissionFilter.RENTAL ? MAP_KICK_RENT_BTN : MAP_KICK_STAND_BTN);
    closeSheets();
    setKickboardMissionFilter(filter);
  });

  return (
    <View style={styles.screen}>
      <Tab value={tab} onChange={changeTab} />
      <View style={styles.map}>
        <Map
          ref={map}
          tab={tab}
          zoom={camera.zoom}
          location={location}
          checkInMissionFilter={checkInMissionFilter}
          checkInMissionSpots={places.checkInMissionSpots}
          clusteredSpots={places.clusteredSpots}
          mySharedSpotIds={places.mySharedSpotIds}
          kickboardMissionFilter={kickboardMissionFilter}
          kickboardMissionSpots={kickboards.kickboardMissionSpots}
          centroids={kickboards.centroids}
          showsParkedKickboards={elements.brandFilter.showsParked}
          selectedBrands={elements.selectedBrands}
          locateTo={locateTo}
          onPressSpot={pressSpot}
          onPressMap={closeSheets}
          onChangeCamera={changeCamera}
        />
        <Overlay
          tab={tab}
          checkInMissionFilter={checkInMissionFilter}
          onChangeCheckInMissionFilter={changeCheckInFilter}
          kickboardMissionFilter={kickboardMissionFilter}
          onChangeKickboardMissionFilter={changeKickboardFilter}
          isCameraChanged={elements.canRefresh}
          isRefreshing={elements.isRefreshing}
          onPressRefreshMap={pressRefresh}
          hasNoKickboards={!isCheckIn && kickboards.isEmpty}
          onPressOwnSpots={showOwnSpots}
          onPressLocateToMe={pressLocateToMe}
          canCheckIn={Boolean(permission.isPermitted) && checkIn.canCheckIn}
          isCheckingIn={checkIn.isBusy}
          onCheckIn={pressCheckIn}
          brandFilter={elements.brandFilter}
          onChangeBrandFilter={elements.changeBrandFilter}
        />
      </View>
      <CheckInSpotSelector
        ref={checkInSpotSelector}
        spots={checkIn.candidates}
        isLoading={places.isLoading}
        onCheckIn={checkIn.checkIn}
      />
      <NearSpotSelector ref={nearSpotSelector} mySharedSpotIds={places.mySharedSpotIds} />
      <AreaPopup disabled={isCheckIn} />
    </View>
  );
};

export default MissionScreen;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  map: { flex: 1 },
});
