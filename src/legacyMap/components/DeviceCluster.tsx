import { icons } from "@/assets";
import { colors } from "@/constants";
import { Marker } from "@/platform/map";
import type { Location } from "@/utils";

import { type Centroid, type ClusterRow, getCentroids, getCountText } from "../clustering";
import type { Bounds, MapElementDevice } from "../elements/types";

type CountPinProps = Location & { count: number; text: string; zIndex?: number; onPress: () => void };

const CountPin = ({ count, text, ...marker }: CountPinProps) => (
  <Marker
    {...marker}
    image={count < 10 ? icons.KICKBOARD_CLUSTER_UNDER_10 : icons.KICKBOARD_CLUSTER_MORE_THAN_10}
    width={32}
    height={43}
    caption={{ text, textSize: 11, color: colors.WHITE, haloColor: "transparent", offset: -42 }}
    label={`킥보드 ${count}대`}
  />
);

type DeviceClusterProps = {
  devices: MapElementDevice[];
  zoomLevel: number;
  bounds: Bounds;
  onPressCentroid: (centroid: Centroid) => void;
};

/** The groups among the kickboards; those that stand alone aren't drawn. */
export const DeviceCluster = ({ devices, zoomLevel, bounds, onPressCentroid }: DeviceClusterProps) =>
  getCentroids(devices, zoomLevel, bounds).map((centroid) => (
    <CountPin
      key={centroid.id}
      latitude={centroid.latitude}
      longitude={centroid.longitude}
      count={centroid.included}
      text={getCountText(centroid.included)}
      onPress={() => onPressCentroid(centroid)}
    />
  ));

type ClusteredDeviceMarkerProps = { device: ClusterRow; onPress: (location: Location) => void };

/** A group of kickboards that was counted already. */
export const ClusteredDeviceMarker = ({ device: { lat, lng, count }, onPress }: ClusteredDeviceMarkerProps) => (
  <CountPin
    latitude={lat}
    longitude={lng}
    count={count}
    text={getCountText(count, 10)}
    zIndex={2}
    onPress={() => onPress({ latitude: lat, longitude: lng })}
  />
);
