import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { Loading, MyLocationMarker } from "@/components";
import { colors, DEFAULT_LOCATION } from "@/constants";
import { useEvent, useLocationPermission } from "@/hooks";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import { type MapCameraReport, type MapHandle, MapView } from "@/platform/map";
import { useSnackBarStore, useUserStore } from "@/stores";
import type { Location } from "@/utils";

import { AreaPopup } from "../components/AreaPopup";
import { MapOverlay } from "../components/MapOverlay";
import { MaximumPointReceivedModal } from "../components/MaximumPointReceivedModal";
import type { MapElementDevice, MapElementSpotGroup } from "../elements/types";
import type { MapFilterKey } from "../filters";
import { SpotGroupInformationSheet, type SpotGroupSheetHandle, useCheckInActivitiesStore } from "../sheet";
import { useMapElements } from "../useMapElements";
import { filterSettings } from "./filterSettings";
import { type Choice, Markers } from "./Markers";
import { useUnpaidParking } from "./useUnpaidParking";

/** Metres around the user in which a check-in is possible. */
const REACH = 20;
/** The middle of Suwon's old town. */
const SUWON: Location = { latitude: 37.2819, longitude: 127.0146 };

/** The earlier map: stations, shared spots and kickboards on one map, with a sheet for the chosen place. */
const OldMap = () => {
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SpotGroupSheetHandle>(null);
  const [camera, setCamera] = useState<MapCameraReport>();
  const [mapFilter, setMapFilter] = useState<MapFilterKey>("ALL");
  const [choice, setChoice] = useState<Choice>();
  /** Stays in the sheet while that closes. */
  const [spotGroupId, setSpotGroupId] = useState<number>();
  const { location } = useLocationPermission();
  const parking = useUnpaidParking();

  const settings = filterSettings[mapFilter];
  const { spotGroups, devices, isFetchedAfterMountElements, refetch } = useMapElements({
    ...settings,
    location: camera && { latitude: camera.latitude, longitude: camera.longitude },
    zoomLevel: camera?.zoom,
    bounds: camera?.coveringRegion,
    enabled: camera !== undefined,
    onFailed: () => useSnackBarStore.getState().show({ label: "지도의 스팟을 불러오지 못했어요.", position: "top" }),
  });

  // Where the user has checked in lately, and what grows where.
  const isSignedIn = useUserStore(({ user }) => !!user);
  useEffect(() => {
    if (!isSignedIn) return;
    useCheckInActivitiesStore.getState().refetch();
    useGrapeActivitiesStore.getState().refetch();
  }, [isSignedIn]);

  const leaveSpotGroup = () => {
    setChoice((current) => (current?.kind === "spotGroup" ? undefined : current));
    sheet.current?.dismiss();
  };
  const chooseNothing = () => {
    setChoice(undefined);
    sheet.current?.dismiss();
  };
  const chooseSpotGroup = useEvent(({ id }: MapElementSpotGroup) => {
    setChoice({ kind: "spotGroup", id });
    setSpotGroupId(id);
    sheet.current?.present();
  });
  const chooseDevice = useEvent(({ id }: MapElementDevice) => {
    setChoice({ kind: "device", id });
    sheet.current?.dismiss();
  });
  const goCloser = useEvent(({ latitude, longitude }: Location) =>
    map.current?.animateTo({ latitude, longitude, zoom: Math.floor(camera?.zoom ?? DEFAULT_LOCATION.zoom) + 2 }),
  );
  const changeFilter = (filter: MapFilterKey) => {
    chooseNothing();
    setMapFilter(filter);
  };

  return (
    <View style={styles.screen}>
      <MapView
        ref={map}
        initialCamera={DEFAULT_LOCATION}
        onCameraChange={setCamera}
        onPress={chooseNothing}
        style={StyleSheet.absoluteFill}
      >
        {location && <MyLocationMarker location={location} radius={REACH} />}
        {camera && (
          <Markers
            spotGroups={spotGroups}
            // What is harvested stands in stations.
            devices={mapFilter === "KICK_HARVEST" ? [] : devices}
            zoomLevel={camera.zoom}
            bounds={camera.coveringRegion}
            mapFilter={mapFilter}
            kickboardFilter={settings.kickboardFilter}
            choice={choice}
            onPressSpotGroup={chooseSpotGroup}
            onPressDevice={chooseDevice}
            onPressGroup={goCloser}
          />
        )}
      </MapView>
      {!isFetchedAfterMountElements && <Loading style={styles.loading} />}
      <MapOverlay
        onMoveToMyLocation={() => map.current?.animateTo(location ?? DEFAULT_LOCATION)}
        onRefreshMap={refetch}
        mapFilter={mapFilter}
        onChangeMapFilter={changeFilter}
      />
      <SpotGroupInformationSheet ref={sheet} spotGroupId={spotGroupId} onDismiss={leaveSpotGroup} refetch={refetch} />
      <AreaPopup onPressMove={() => map.current?.animateTo({ ...SUWON, zoom: DEFAULT_LOCATION.zoom })} />
      <MaximumPointReceivedModal visible={parking.isTold} onDismiss={parking.dismiss} />
    </View>
  );
};

export default OldMap;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  loading: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
});
