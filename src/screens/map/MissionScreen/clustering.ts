import Supercluster from "supercluster";

import type { SpotClusterRow } from "@/api";
import { MapElements } from "@/models";
import { getBBoxFromBounds, type Location } from "@/utils";

/** At this zoom and below, places are drawn as clusters. */
export const CLUSTER_ZOOM = 14;
/** At this zoom and below, clusters are drawn without their counts. */
export const MAX_CLUSTER_ZOOM = 9;

/** The elements inside the box of the region, its edge included. */
export const filterByBoundary = <Element extends { lat: number; lng: number }>(
  region: Location[],
  elements: Element[],
): Element[] => {
  const holds = inside(region);
  return elements.filter(holds);
};

export const inside = (region: Location[]) => {
  const [west, south, east, north] = getBBoxFromBounds(region);
  return ({ lat, lng }: { lat: number; lng: number }) => lat >= south && lat <= north && lng >= west && lng <= east;
};

/** Elements standing close together. */
export type Cluster = Pick<SpotClusterRow, "type" | "lat" | "lng" | "count">;

type Settings = { radius: number; minPoints: number };

/** The clusters inside the region and the elements that joined none; those without a position are in neither. */
const cluster = <Element extends { location?: Location }>(
  elements: Element[],
  zoom: number,
  region: Location[],
  settings: Settings = { radius: 20, minPoints: 1 },
) => {
  const level = Math.floor(zoom);
  const index = new Supercluster<{ element: Element }>({ ...settings, minZoom: level, maxZoom: level }).load(
    elements.flatMap((element) =>
      element.location
        ? {
            type: "Feature",
            properties: { element },
            geometry: { type: "Point", coordinates: [element.location.longitude, element.location.latitude] },
          }
        : [],
    ),
  );
  const clusters: Cluster[] = [];
  const alone: Element[] = [];
  for (const { properties, geometry } of index.getClusters(getBBoxFromBounds(region), level)) {
    const [lng, lat] = geometry.coordinates;
    if ("cluster" in properties) {
      clusters.push({ type: MapElements.Spot.Type.STORE, lat, lng, count: properties.point_count });
    } else {
      alone.push(properties.element);
    }
  }
  return { clusters, alone };
};

/** Stations standing alone don't count. */
export const getStationSpotCentroids = (
  stations: MapElements.StationSpot[],
  zoom: number,
  region: Location[],
  settings?: Settings,
): Cluster[] => cluster(stations, zoom, region, settings).clusters;

export const getDevicesCentroids = (
  kickboards: MapElements.Device[],
  zoom: number,
  region: Location[],
  settings?: Settings,
): { clusters: Cluster[]; devices: MapElements.Device[] } => {
  const { clusters, alone } = cluster(kickboards, zoom, region, settings);
  return { clusters, devices: alone };
};
