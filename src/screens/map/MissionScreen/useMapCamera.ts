import { useRef, useState } from "react";

import { DEFAULT_LOCATION } from "@/constants";
import { useEvent } from "@/hooks";
import type { MapCamera, MapCameraReport } from "@/platform/map";
import { getBBoxFromBounds, getCoordDistanceMeter, type Location } from "@/utils";

import { CLUSTER_ZOOM } from "./clustering";

const LEAST_DISTANCE = 50;
const LEAST_ZOOM_CHANGE = 0.3;

/** Stands in until the map has its size and says what it shows. */
const unknownCamera: MapCameraReport = { ...DEFAULT_LOCATION, coveringRegion: [DEFAULT_LOCATION] };

export const isElsewhere = (from: MapCamera, to: MapCamera): boolean =>
  getCoordDistanceMeter(from, to) >= LEAST_DISTANCE || Math.abs(from.zoom - to.zoom) >= LEAST_ZOOM_CHANGE;

/** Whether the map shows something else than before; small moves change nothing that is drawn. */
const hasMovedOn = (from: MapCameraReport, to: MapCameraReport): boolean =>
  from === unknownCamera ||
  isElsewhere(from, to) ||
  // Beyond this zoom other elements are loaded, and drawn otherwise.
  from.zoom > CLUSTER_ZOOM !== to.zoom > CLUSTER_ZOOM;

/**
 * Degrees that are loaded on every side of the middle, however close the map looks: everything within a check-in's
 * reach, and what comes into view with a step back.
 */
const LEAST_REACH = 0.004;

/** The camera as the service is asked for it. */
export const areaOf = ({ latitude, longitude, zoom, coveringRegion }: MapCameraReport) => {
  const [west, south, east, north] = getBBoxFromBounds(coveringRegion);
  return {
    latitude,
    longitude,
    zoomLevel: Math.floor(zoom),
    boundary: {
      northEastLat: Math.max(north, latitude + LEAST_REACH),
      northEastLng: Math.max(east, longitude + LEAST_REACH),
      southWestLat: Math.min(south, latitude - LEAST_REACH),
      southWestLng: Math.min(west, longitude - LEAST_REACH),
    },
  };
};

/** In degrees, a little more than the distance at which a check-in is possible. */
const CHECK_IN_REACH = 0.0012;

/** Whether the area holds everything within a check-in's reach of the point. */
export const holdsReachOf = ({ boundary }: ReturnType<typeof areaOf>, { latitude, longitude }: Location): boolean =>
  latitude + CHECK_IN_REACH <= boundary.northEastLat &&
  latitude - CHECK_IN_REACH >= boundary.southWestLat &&
  longitude + CHECK_IN_REACH <= boundary.northEastLng &&
  longitude - CHECK_IN_REACH >= boundary.southWestLng;

export const useMapCamera = () => {
  const [camera, setCamera] = useState(unknownCamera);
  const latest = useRef(unknownCamera);
  const [isCameraChanged, setIsCameraChanged] = useState(false);
  return {
    /** What is drawn goes by this one. */
    camera,
    isCameraKnown: camera !== unknownCamera,
    /** What is loaded goes by this one, down to the smallest move. */
    getLatestCamera: useEvent(() => latest.current),
    drawLatestCamera: () => setCamera(latest.current),
    /** The map has moved since its elements were loaded. */
    isCameraChanged,
    setIsCameraChanged,
    takeReport: (report: MapCameraReport, { isReloadComing }: { isReloadComing: boolean }) => {
      latest.current = report;
      if (hasMovedOn(camera, report)) setCamera(report);
      if (!isReloadComing) setIsCameraChanged(true);
    },
  };
};
