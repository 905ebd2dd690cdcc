/*
 * Lets the writer choose a place on a map or by search, and confirm it in a sheet. The map reports
 * its camera, the camera forms the query for nearby spots, and the spots become markers. A pressed
 * marker, a search result and the spot of a post being edited all go through select, which moves
 * the map and then raises the info sheet. Confirming there calls the route's onSubmit and goes
 * back.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";

import { requestFetchSimpleMapElements } from "@/api";
import { markers } from "@/assets";
import {
  Icon,
  MapButton,
  MapSearchBar,
  MyLocationMarker,
  type SheetModalHandle,
  useCentring,
  useSafeAreaInsets,
} from "@/components";
import { DEFAULT_LOCATION } from "@/constants";
import { useEvent, useLocationPermission } from "@/hooks";
import { build, Post } from "@/models";
import { useScreenNavigation, useScreenRoute } from "@/navigation";
import { type MapCamera, type MapHandle, MapView, Marker } from "@/platform/map";
import { useServerQuery } from "@/query";

import { SpotInfoSheet } from "./components/SpotInfoSheet";
import { SpotSearchSheet } from "./components/SpotSearchSheet";

const CLOSE = 18;
/** The search bar and a pin below it; at the lower edge the button. */
const PADDING = { top: 68 + 72, bottom: 96 };
/** The map moves to a place before its sheet rises. */
const SHEET_DELAY = 500;

/** The shared spots and stations around the camera. */
const useSpots = ({ latitude, longitude, zoom }: MapCamera): Post.RefSpotGroup[] => {
  const filterType = "spotGroupWithStation";
  const { data } = useServerQuery({
    key: ["/customers/simple-map-elements", latitude, longitude, zoom, filterType],
    // The request takes a whole zoom level: 15.7 is sent as 15.
    queryFn: () =>
      requestFetchSimpleMapElements({ lat: latitude, lng: longitude, zoomLevel: Math.floor(zoom), filterType }),
    keepPrevious: true,
  });
  // The row is spread last, so its own spotGroupType wins and virtualSpotOnly fills in where the
  // row has none. Before the first answer the list is empty.
  return build(
    Post.RefSpotGroup,
    (data?.rows ?? []).map((row) => ({ spotGroupType: "virtualSpotOnly", ...row })),
  );
};

/** The writer of a post chooses the place that it is about. */
export default function CommunityPostingMapScreen() {
  const navigation = useScreenNavigation();
  // There is no fallback for params here, so the screen must be opened with them, onSubmit
  // included.
  const { onSubmit, editSpotInfo } = useScreenRoute<"CommunityPostingMap">().params;
  const { bottom } = useSafeAreaInsets();
  const [camera, setCamera] = useState<MapCamera>(DEFAULT_LOCATION);
  const map = useRef<MapHandle>(null);
  const searchSheet = useRef<SheetModalHandle>(null);
  const infoSheet = useRef<SheetModalHandle<Post.RefSpotGroup>>(null);
  const spots = useSpots(camera);
  const { location: me } = useLocationPermission({ autoRequest: false });

  const { show, locateMe, keepStill } = useCentring({ map });

  const sheetDelay = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving within the half second must not present a sheet on a screen that is gone.
  useEffect(() => () => clearTimeout(sheetDelay.current), []);
  const select = useEvent((spot: Post.RefSpotGroup) => {
    show(spot.location);
    // A second press within 500 ms drops the first, so one sheet rises, with the spot pressed
    // last.
    clearTimeout(sheetDelay.current);
    sheetDelay.current = setTimeout(() => infoSheet.current?.present(spot), SHEET_DELAY);
  });
  // A post that is edited may already have a spot; its sheet then rises on entry without a press.
  useEffect(() => {
    if (editSpotInfo) select(editSpotInfo);
  }, [editSpotInfo, select]);

  return (
    <View style={styles.screen}>
      <MapView
        ref={map}
        initialCamera={editSpotInfo ? { ...editSpotInfo.location, zoom: CLOSE } : DEFAULT_LOCATION}
        padding={PADDING}
        minZoom={13}
        maxZoom={21}
        onTouchStart={keepStill}
        onCameraChange={setCamera}
        style={styles.screen}
      >
        {spots.map((spot) => (
          <Marker
            key={spot.id}
            {...spot.location}
            image={spot.spotGroupType === "stationOnly" ? markers.STATION_SPOT_BASIC : markers.ADD_SPOT_SHARED_SPOT}
            width={68}
            height={95}
            label={spot.name}
            onPress={() => select(spot)}
          />
        ))}
        {me && <MyLocationMarker location={me} radius={10} />}
      </MapView>
      <MapSearchBar
        label="스팟 이름으로 검색해보세요"
        onPress={() => {
          // Otherwise a spot pressed just before would raise its sheet over the search.
          clearTimeout(sheetDelay.current);
          searchSheet.current?.present();
        }}
      />
      <MapButton label="내 위치로 이동" onPress={locateMe} style={[styles.locate, { bottom: bottom + 40 }]}>
        <Icon name="CURRENT_LOCATION" />
      </MapButton>
      <SpotSearchSheet ref={searchSheet} onSubmit={select} />
      <SpotInfoSheet
        ref={infoSheet}
        onSubmit={(spot) => {
          onSubmit(spot);
          navigation.goBack();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, locate: { position: "absolute", left: 20 } });
