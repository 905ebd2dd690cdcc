import { useGoAroundTown } from "@/missions/goAroundTown/useGoAroundTown";
import { useGrapeActivitiesStore } from "@/missions/harvest/useGrapeActivitiesStore";
import type { Location } from "@/utils";

import { getLoneDevices, getOverview } from "../clustering";
import { ClusteredSpotGroupMarker } from "../components/ClusteredSpotGroupMarker";
import { ClusteredDeviceMarker, DeviceCluster } from "../components/DeviceCluster";
import { DeviceMarker } from "../components/DeviceMarker";
import { SpotGroupMarker } from "../components/SpotGroupMarker";
import type { Bounds, MapElementDevice, MapElementSpotGroup } from "../elements/types";
import type { KickboardFilter, MapFilterKey } from "../filters";

/** At this zoom and below everything gathers. */
const OVERVIEW_ZOOM = 14;

/** What the user has chosen on the map. */
export type Choice = { kind: "spotGroup" | "device"; id: number };

type Props = {
  spotGroups: MapElementSpotGroup[];
  devices: MapElementDevice[];
  zoomLevel: number;
  bounds: Bounds;
  mapFilter: MapFilterKey;
  kickboardFilter: KickboardFilter;
  choice?: Choice;
  onPressSpotGroup: (spotGroup: MapElementSpotGroup) => void;
  onPressDevice: (device: MapElementDevice) => void;
  /** Leads closer to what stands together. */
  onPressGroup: (location: Location) => void;
};

export const Markers = (props: Props) =>
  props.zoomLevel <= OVERVIEW_ZOOM ? <Overview {...props} /> : <Elements {...props} />;

const Overview = ({ onPressGroup, ...elements }: Props) => {
  const { spotGroups, devices } = getOverview(elements, elements);
  return (
    <>
      {devices.map((device) => (
        <ClusteredDeviceMarker key={`${device.lat} ${device.lng}`} device={device} onPress={onPressGroup} />
      ))}
      {spotGroups.map((group) => (
        <ClusteredSpotGroupMarker
          key={`${group.type} ${group.lat} ${group.lng}`}
          spotGroup={group}
          onPress={onPressGroup}
        />
      ))}
    </>
  );
};

const Elements = ({ spotGroups, devices, zoomLevel, bounds, mapFilter, kickboardFilter, choice, ...press }: Props) => {
  const { stats } = useGoAroundTown();
  const growing = useGrapeActivitiesStore(({ proceeding }) => proceeding);
  const isChosen = (kind: Choice["kind"], id: number) => choice?.kind === kind && choice.id === id;
  return (
    <>
      <DeviceCluster devices={devices} zoomLevel={zoomLevel} bounds={bounds} onPressCentroid={press.onPressGroup} />
      {getLoneDevices(devices, zoomLevel, bounds).map((device) => (
        <DeviceMarker
          key={device.id}
          device={device}
          active={isChosen("device", device.id)}
          onPress={press.onPressDevice}
        />
      ))}
      {spotGroups.map((spotGroup) => (
        <SpotGroupMarker
          key={spotGroup.id}
          spotGroup={spotGroup}
          active={isChosen("spotGroup", spotGroup.id)}
          hasPlantedGrapes={growing.some(({ requestSpotGroup }) => requestSpotGroup?.id === spotGroup.id)}
          mapFilter={mapFilter}
          kickboardFilter={kickboardFilter}
          stats={stats}
          onPress={press.onPressSpotGroup}
        />
      ))}
    </>
  );
};
