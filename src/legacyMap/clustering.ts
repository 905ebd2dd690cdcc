import Supercluster from "supercluster";

import { getBBoxFromBounds, getLocationFromSpotGroup, type Location } from "@/utils";

import type { Bounds, MapElementDevice, MapElementSpotGroup } from "./elements/types";

/** Points within which elements gather. */
const RADIUS = 60;

/** Groups whose middle is in view, with the number of their elements, and the elements in view that joined none. */
const cluster = <Element extends Location>(
  elements: Element[],
  minPoints: number,
  { zoomLevel, bounds }: { zoomLevel: number; bounds: Bounds },
) => {
  const index = new Supercluster<{ element: Element }>({ radius: RADIUS, minPoints }).load(
    elements.map((element) => ({
      type: "Feature",
      properties: { element },
      geometry: { type: "Point", coordinates: [element.longitude, element.latitude] },
    })),
  );
  const groups: (Location & { included: number })[] = [];
  const alone: Element[] = [];
  for (const { properties, geometry } of index.getClusters(getBBoxFromBounds(bounds), zoomLevel)) {
    const [longitude, latitude] = geometry.coordinates;
    if ("cluster" in properties) groups.push({ latitude, longitude, included: properties.point_count });
    else alone.push(properties.element);
  }
  return { groups, alone };
};

/** Where fewer kickboards than this stand together, each is drawn by itself. */
const SMALLEST_GROUP = 4;

export type Centroid = Location & {
  /** Its place in the list. */
  id: number;
  included: number;
};

export const getCentroids = (devices: Location[], zoomLevel: number, bounds: Bounds): Centroid[] =>
  cluster(devices, SMALLEST_GROUP, { zoomLevel, bounds }).groups.map((group, id) => ({ id, ...group }));

/** The kickboards in view that stand in no centroid. */
export const getLoneDevices = <Device extends Location>(
  devices: Device[],
  zoomLevel: number,
  bounds: Bounds,
): Device[] => cluster(devices, SMALLEST_GROUP, { zoomLevel, bounds }).alone;

/** Elements that stand together, seen from far away; one of them alone counts as well. */
export type ClusterRow = { lat: number; lng: number; count: number };

const gather = (elements: Location[], view: { zoomLevel: number; bounds: Bounds }): ClusterRow[] => {
  const { groups, alone } = cluster(elements, 2, view);
  return [...groups, ...alone.map((element) => ({ ...element, included: 1 }))].map(
    ({ latitude, longitude, included }) => ({ lat: latitude, lng: longitude, count: included }),
  );
};

export type SpotGroupClusterRow = ClusterRow & { type: "stationOnly" | "virtualOnly" };

/** The whole map from far away: stations and shared spots gather among themselves. */
export const getOverview = (
  { spotGroups, devices }: { spotGroups: MapElementSpotGroup[]; devices: MapElementDevice[] },
  view: { zoomLevel: number; bounds: Bounds },
) => {
  const gatherKind = (type: SpotGroupClusterRow["type"], spotGroupType: MapElementSpotGroup["spotGroupType"]) =>
    gather(
      spotGroups.filter((spotGroup) => spotGroup.spotGroupType === spotGroupType).map(getLocationFromSpotGroup),
      view,
    ).map((row): SpotGroupClusterRow => ({ ...row, type }));
  return {
    spotGroups: [...gatherKind("stationOnly", "stationOnly"), ...gatherKind("virtualOnly", "virtualSpotOnly")],
    devices: gather(devices, view),
  };
};

/** Beyond the largest number that is told exactly, the tens alone: "20+". */
export const getCountText = (count: number, largestExact = 9): string =>
  count <= largestExact ? String(count) : `${Math.min(Math.floor(count / 10) * 10, 99)}+`;
