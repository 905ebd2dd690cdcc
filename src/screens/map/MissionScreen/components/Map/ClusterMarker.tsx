/*
 * Draws clusters of places, stations and kickboards as single markers that carry a count. The
 * three components take position, rank and press from propsOf and differ in picture, caption and
 * label. For spots the type selects an entry of looks, which gives the picture, the caption offset
 * and the name in the label. From MAX_CLUSTER_ZOOM down, spots and stations lose the caption,
 * while the label still tells the count. A press hands the cluster's centre to locateTo, with a
 * span that shrinks as the zoom grows.
 */
import { markers } from "@/assets";
import { colors } from "@/constants";
import type { MapElements } from "@/models";
import { Marker, type MarkerCaption } from "@/platform/map";
import type { Location } from "@/utils";

import { type Cluster, MAX_CLUSTER_ZOOM } from "../../clustering";
import { markerIndex, PIN } from "./pins";

const countText = (count: number): string => (count < 100 ? String(count) : "99+");

const CAPTION_OFFSET = -67;

/** None for the user's own spots, which are never clustered. */
const looks = {
  personalSpot: undefined,
  spotGroup: { name: "동네 스팟", picture: "SHARED_SPOT", captionOffset: CAPTION_OFFSET },
  store: { name: "매장 스팟", picture: "STORE_SPOT_BASIC", captionOffset: -60 },
  storeWithOngoingCheckInAd: { name: "매장 스팟", picture: "STORE_SPOT", captionOffset: CAPTION_OFFSET },
} as const satisfies Record<MapElements.Spot.Type, object | undefined>;

/**
 * Without a type, as for stations, or with a type that has no look, the offset falls back to -67;
 * a store's clusters get -60.
 */
export const getSpotClusterCaption = (count: number, type?: MapElements.Spot.Type): MarkerCaption => ({
  text: countText(count),
  color: colors.WHITE,
  haloColor: "#000000",
  textSize: 14,
  offset: (type && looks[type]?.captionOffset) ?? CAPTION_OFFSET,
});

const getDeviceClusterCaption = (count: number): MarkerCaption => ({
  text: countText(count),
  color: colors.BLACK,
  haloColor: "#FFFFFF",
  textSize: 15,
  offset: -38,
});

export const getCheckInMissionClusterImage = ({
  zoom,
  type,
  count,
}: {
  zoom: number;
  type: MapElements.Spot.Type;
  count: number;
}) => {
  const name = looks[type]?.picture;
  // The user's own spots have no picture: the undefined makes SpotClusterMarker draw nothing.
  if (!name) return undefined;
  // Comes before the tests of the count, so size doesn't matter far out: 150 places give the MAX
  // picture at zoom 9, but the picture for 100 and more at 9.5.
  if (zoom <= MAX_CLUSTER_ZOOM) return markers[`${name}_MAX_CLUSTER` as const];
  if (count < 10) return markers[`${name}_CLUSTER_UNDER_10` as const];
  if (count < 100) return markers[`${name}_CLUSTER_UNDER_100` as const];
  return markers[`${name}_CLUSTER` as const];
};

type Props = { cluster: Cluster; zoom: number; locateTo: (point: Location, delta?: number) => void };

/** How much of the map a pressed cluster opens, in degrees, for the zooms from 10 on. */
const deltas = [0.012, 0.009, 0.005, 0.003, 0.002, 0.001, 0.0007];
/**
 * Zoom 12.7 is floored to 12 and reads deltas[2], 0.005. From 17 on the table has no entry and
 * 0.0005 holds; the test for less than 10 keeps the index from going negative.
 */
const deltaAt = (zoom: number): number => (zoom < 10 ? 0.024 : (deltas[Math.floor(zoom) - 10] ?? 0.0005));

/**
 * Clusters made in clustering.ts carry the store type whatever they hold, so they get a store's
 * rank here.
 */
const propsOf = ({ cluster, zoom, locateTo }: Props) => ({
  latitude: cluster.lat,
  longitude: cluster.lng,
  zIndex: markerIndex[cluster.type],
  onPress: () => locateTo({ latitude: cluster.lat, longitude: cluster.lng }, deltaAt(zoom)),
});

/** Shared spots or stores standing close together. */
export const SpotClusterMarker = (props: Props) => {
  const { cluster, zoom } = props;
  const image = getCheckInMissionClusterImage({ zoom, ...cluster });
  return (
    image && (
      <Marker
        {...propsOf(props)}
        {...PIN}
        image={image}
        caption={zoom > MAX_CLUSTER_ZOOM ? getSpotClusterCaption(cluster.count, cluster.type) : undefined}
        label={`${looks[cluster.type]?.name} ${cluster.count}곳`}
      />
    )
  );
};

export const StationClusterMarker = (props: Props) => {
  const { cluster, zoom } = props;
  const isFar = zoom <= MAX_CLUSTER_ZOOM;
  const nearPicture = cluster.count < 10 ? markers.STATION_SPOT_CLUSTER_UNDER_10 : markers.STATION_SPOT_CLUSTER;
  return (
    <Marker
      {...propsOf(props)}
      {...PIN}
      image={isFar ? markers.MAX_STATION_SPOT_CLUSTER : nearPicture}
      caption={isFar ? undefined : getSpotClusterCaption(cluster.count)}
      label={`스테이션 ${cluster.count}곳`}
    />
  );
};

export const DeviceClusterMarker = (props: Props) => (
  <Marker
    {...propsOf(props)}
    image={markers.DEVICE_CLUSTER}
    width={58}
    height={58}
    caption={getDeviceClusterCaption(props.cluster.count)}
    label={`킥보드 ${props.cluster.count}대`}
  />
);
