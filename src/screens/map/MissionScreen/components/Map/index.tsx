/*
 * Shows the map and chooses its markers from tab, filter and zoom. The camera's reports go up to
 * the caller, and the zoom comes back down as a property, where it decides between clusters and
 * single places. Position and map handlers stay with the outer component, so that the memoized
 * markers don't depend on them. Single spots and kickboards pass through inFront, which thins out
 * crowds; stations and clusters are drawn in full.
 */
import { useBottomTabBarHeight } from "@react-navigation/bottom-tabs";
import { memo, type ReactElement, type Ref } from "react";
import { StyleSheet } from "react-native";

import type { SpotClusterRow } from "@/api";
import { DeviceMarker, MyLocationMarker } from "@/components";
import {
  CheckInMissionFilter,
  DEFAULT_LOCATION,
  filterTypeMap,
  KickboardMissionFilter,
  type PmCompany,
  SPOT_CHECKIN_BOUNDARY_RADIUS,
  SPOT_KICKBOARD_BOUNDARY_RADIUS,
  Tab,
} from "@/constants";
import { MapElements } from "@/models";
import type { Position } from "@/platform/location";
import { type MapCameraReport, type MapHandle, MapView } from "@/platform/map";
import type { Location } from "@/utils";

import { type Cluster, CLUSTER_ZOOM } from "../../clustering";
import { type MapSpot, spotOf } from "../../elements";
import { DeviceClusterMarker, SpotClusterMarker, StationClusterMarker } from "./ClusterMarker";
import { inFront } from "./inFront";
import { PersonalSpotMarker } from "./PersonalSpotMarker";
import { markerIndex } from "./pins";
import { PlusMarker } from "./PlusMarker";
import { SharedSpotMarker } from "./SharedSpotMarker";
import { StationSpotMarker } from "./StationSpotMarker";
import { StoreSpotMarker } from "./StoreSpotMarker";
import { usePressPlusDevice } from "./usePressPlusDevice";

/** The filters' row and, below it, a pin: it stands on its place. */
const ABOVE = 70 + 72;
/** The row of round buttons over the tab bar. A place's sheet, too, leaves free what stands in the middle. */
const BUTTONS = 96;

/** What is drawn. */
type Elements = {
  tab: Tab;
  zoom: number;
  checkInMissionFilter: CheckInMissionFilter;
  /**
   * Single places. They are drawn when the map is close, and the user's own among them also when
   * it is far.
   */
  checkInMissionSpots: MapElements.SpotRow[];
  /**
   * Replaces the single places at CLUSTER_ZOOM and below. Rows of the user's own spots are skipped
   * there.
   */
  clusteredSpots: SpotClusterRow[];
  mySharedSpotIds: number[];
  kickboardMissionFilter: KickboardMissionFilter;
  kickboardMissionSpots: {
    stations: MapElements.StationSpot[];
    devices: MapElements.Device[];
    plusDevices: MapElements.PlusDevice[];
  };
  /**
   * Used at CLUSTER_ZOOM and below: clusters of stations, clusters of kickboards, and the
   * kickboards drawn singly beside them.
   */
  centroids: { stationSpot: Cluster[]; clusters: Cluster[]; devices: MapElements.Device[] };
  /** Station markers tell how many kickboards of the selected operators stand there. */
  showsParkedKickboards: boolean;
  selectedBrands: PmCompany[];
  /** Moves the map so that it shows `delta` degrees on every side of the point. */
  locateTo: (point: Location, delta?: number) => void;
  onPressSpot: (spot: MapSpot) => void;
};

type Props = Elements & {
  ref?: Ref<MapHandle>;
  /** The user's position, while the app may know it. */
  location?: Position;
  onPressMap: () => void;
  onChangeCamera: (camera: MapCameraReport) => void;
};

/** The map with the markers of the current mode. */
export const Map = ({ ref, location, onPressMap, onChangeCamera, ...elements }: Props) => (
  <MapView
    ref={ref}
    initialCamera={DEFAULT_LOCATION}
    padding={{ top: ABOVE, bottom: useBottomTabBarHeight() + BUTTONS }}
    style={StyleSheet.absoluteFill}
    onCameraChange={onChangeCamera}
    onPress={onPressMap}
  >
    {location && (
      <MyLocationMarker
        location={location}
        radius={elements.tab === Tab.CHECK_IN_MISSION ? SPOT_CHECKIN_BOUNDARY_RADIUS : SPOT_KICKBOARD_BOUNDARY_RADIUS}
      />
    )}
    <Markers {...elements} />
  </MapView>
);

/** Stays as it is while the user walks. Its functions must stay the same, or every marker is drawn anew. */
const Markers = memo(function Markers(elements: Elements) {
  const { tab, zoom, kickboardMissionFilter, checkInMissionSpots } = elements;
  // The limit itself is included: zoom 14 shows clusters, 14.1 single places.
  const isClustered = zoom <= CLUSTER_ZOOM;
  if (tab === Tab.CHECK_IN_MISSION) {
    return isClustered ? <SpotClusters {...elements} /> : <Spots {...elements} rows={checkInMissionSpots} />;
  }
  // Asked before the zoom counts, so the kickboards of this filter are never clustered.
  if (kickboardMissionFilter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL)
    return <PlusDevices {...elements} />;
  return isClustered ? <KickboardClusters {...elements} /> : <Kickboards {...elements} />;
});

type SpotsProps = Pick<Elements, "zoom" | "checkInMissionFilter" | "mySharedSpotIds" | "onPressSpot"> & {
  rows: MapElements.SpotRow[];
};

const Spots = ({ rows, zoom, checkInMissionFilter, mySharedSpotIds, onPressSpot }: SpotsProps) => {
  const wanted = filterTypeMap[checkInMissionFilter];
  // The filter goes first: a place of an unwanted kind must neither take a cell from a wanted one
  // nor count towards the crowd.
  const shown = inFront(wanted === "all" ? rows : rows.filter(({ type }) => type === wanted), {
    zoom,
    positionOf: ({ lat, lng }) => ({ latitude: lat, longitude: lng }),
    // Latitudes differ by 180 at most, so they decide within a kind: at 37.5 a store has 3 * 180 -
    // 37.5 = 502.5 and a shared spot 322.5. Within a kind the southern place wins, as it stands
    // lower on a map with north at the top. The user's own spots beat the rest; of two in one cell
    // the first stays, since Infinity isn't greater than itself.
    rankOf: ({ type, lat }) => (type === MapElements.Spot.Type.PERSONAL ? Infinity : markerIndex[type] * 180 - lat),
  });
  const markerOf = (spot: MapSpot): ReactElement => {
    // The type is part of the key because a store and a shared spot may have the same id.
    const key = `${spot.type} ${spot.id}`;
    switch (spot.type) {
      case "personalSpot":
        return <PersonalSpotMarker key={key} spot={spot} onPress={onPressSpot} />;
      case "spotGroup":
        return (
          <SharedSpotMarker key={key} spot={spot} isMine={mySharedSpotIds.includes(spot.id)} onPress={onPressSpot} />
        );
      case "store":
        return <StoreSpotMarker key={key} spot={spot} onPress={onPressSpot} />;
    }
  };
  // A row from which spotOf makes no spot is dropped.
  return shown.flatMap((row) => spotOf(row) ?? []).map(markerOf);
};

/** A cluster of one carries the fields of its place. */
const isSingle = (row: SpotClusterRow): row is SpotClusterRow & MapElements.SpotRow => row.count === 1;

/**
 * Three layers: the user's own spots, taken from the single rows, then the real clusters, then
 * clusters of one drawn as the places they are. For these last the filter is set to ALL, since the
 * clusters beside them aren't filtered here either. The two calls of Spots thin out separately, so
 * an own spot doesn't push out a cluster of one.
 */
const SpotClusters = (props: Elements) => {
  const { checkInMissionSpots, clusteredSpots, zoom, locateTo } = props;
  const others = clusteredSpots.filter(({ type }) => type !== MapElements.Spot.Type.PERSONAL);
  return (
    <>
      <Spots {...props} rows={checkInMissionSpots.filter(({ type }) => type === MapElements.Spot.Type.PERSONAL)} />
      {others.map((cluster) =>
        isSingle(cluster) ? null : (
          <SpotClusterMarker
            key={`${cluster.type} ${cluster.lat} ${cluster.lng}`}
            cluster={cluster}
            zoom={zoom}
            locateTo={locateTo}
          />
        ),
      )}
      <Spots {...props} checkInMissionFilter={CheckInMissionFilter.ALL} rows={others.filter(isSingle)} />
    </>
  );
};

const Stations = ({ kickboardMissionSpots, locateTo, showsParkedKickboards, selectedBrands }: Elements) =>
  kickboardMissionSpots.stations.map((station) => (
    <StationSpotMarker
      key={station.id}
      spot={station}
      locateTo={locateTo}
      showCount={showsParkedKickboards}
      selectedBrands={selectedBrands}
    />
  ));

type DevicesProps = Pick<Elements, "zoom" | "locateTo"> & { devices: MapElements.Device[] };

const Devices = ({ devices, zoom, locateTo }: DevicesProps) =>
  inFront(devices, {
    zoom,
    positionOf: ({ location }) => location,
    // The southern kickboard wins its cell: -37.4 is greater than -37.5. The zero merely satisfies
    // the type, as inFront asks for a rank after it has found a position.
    rankOf: ({ location }) => -(location?.latitude ?? 0),
  }).map((device) => <DeviceMarker key={device.id} device={device} locateTo={locateTo} />);

const Kickboards = (props: Elements) => (
  <>
    <Devices devices={props.kickboardMissionSpots.devices} zoom={props.zoom} locateTo={props.locateTo} />
    <Stations {...props} />
  </>
);

/**
 * Clusters have no id, so their position serves as key. Stations appear here as clusters only.
 */
const KickboardClusters = ({ centroids, zoom, locateTo }: Elements) => (
  <>
    {centroids.stationSpot.map((cluster) => (
      <StationClusterMarker key={`${cluster.lat} ${cluster.lng}`} cluster={cluster} zoom={zoom} locateTo={locateTo} />
    ))}
    {centroids.clusters.map((cluster) => (
      <DeviceClusterMarker key={`${cluster.lat} ${cluster.lng}`} cluster={cluster} zoom={zoom} locateTo={locateTo} />
    ))}
    <Devices devices={centroids.devices} zoom={zoom} locateTo={locateTo} />
  </>
);

const PlusDevices = (props: Elements) => {
  // Called here, so the hook runs only while this filter's markers are shown. A new function from
  // it would redraw each PlusMarker.
  const pressDevice = usePressPlusDevice();
  return (
    <>
      {props.kickboardMissionSpots.plusDevices.map((device) => (
        <PlusMarker key={device.id} device={device} onPress={pressDevice} />
      ))}
      <Stations {...props} />
    </>
  );
};
