import {
  requestFetchCheckInMissionMapElements,
  requestFetchCheckInMissionMapElementsCluster,
  requestFetchOwnedSharedSpots,
} from "@/api";
import { CheckInMissionFilter, filterTypeMap } from "@/constants";
import { useEvent } from "@/hooks";
import type { MapElements } from "@/models";
import type { MapCameraReport } from "@/platform/map";
import { queryKeys, useServerQuery } from "@/query";
import type { Location } from "@/utils";

import { CLUSTER_ZOOM, filterByBoundary } from "./clustering";
import { areaOf, holdsReachOf } from "./useMapCamera";
import { useMapQuery } from "./useMapQuery";

const MOST_OWNED_SPOTS = 100;
const NONE: never[] = [];

type Place = { lat: number; lng: number };
type Options = {
  camera: MapCameraReport;
  getLatestCamera: () => MapCameraReport;
  filter: CheckInMissionFilter;
  enabled: boolean;
  onLoaded: () => void;
  onFailed: () => void;
};

/** The places of the check-in mode: one by one near by, as clusters from far away. */
export const useCheckInElements = ({ camera, getLatestCamera, filter, enabled, ...events }: Options) => {
  const isClustered = camera.zoom <= CLUSTER_ZOOM;

  // The user's own spots are never clustered, so from far away these alone are asked for.
  const filterType = isClustered ? "personalSpot" : filterTypeMap[filter];
  const showsOwnSpots = filter === CheckInMissionFilter.ALL || filter === CheckInMissionFilter.PERSONAL_SPOT;
  const isEachShown = showsOwnSpots || !isClustered;
  const spots = useMapQuery({
    key: isClustered ? [queryKeys.checkInMapElements, "personalSpot"] : queryKeys.checkInMapElements,
    getView: () => ({ ...areaOf(getLatestCamera()), filterType }),
    load: requestFetchCheckInMissionMapElements,
    enabled: enabled && isEachShown,
    retry: false,
    ...events,
  });

  const clusters = useMapQuery({
    key: queryKeys.checkInMapClusters,
    getView: () => ({ ...areaOf(getLatestCamera()), filterType: filterTypeMap[filter] }),
    load: requestFetchCheckInMissionMapElementsCluster,
    enabled: enabled && isClustered,
    retry: false,
    ...events,
  });

  const { data: ownedSpots = NONE } = useServerQuery({
    key: [queryKeys.ownedSpotGroups, { pageSize: MOST_OWNED_SPOTS }],
    queryFn: () => requestFetchOwnedSharedSpots({ pageSize: MOST_OWNED_SPOTS }),
    enabled,
  });

  const loadedSpots = spots.data?.rows ?? NONE;

  /** What is loaded, or what stands around the point if that lies elsewhere. */
  const findSpotsAround = useEvent(async (point: Location): Promise<MapElements.SpotRow[]> => {
    const { loadedView } = spots;
    if (loadedView?.filterType === filterType && holdsReachOf(loadedView, point)) return loadedSpots;
    const area = areaOf({ ...point, zoom: camera.zoom, coveringRegion: [point] });
    return (await requestFetchCheckInMissionMapElements({ ...area, filterType })).rows;
  });

  return {
    /** Also those beside what the map shows. */
    loadedSpots,
    findSpotsAround,
    checkInMissionSpots: filterByBoundary(camera.coveringRegion, loadedSpots),
    clusteredSpots: filterByBoundary(camera.coveringRegion, clusters.data?.rows ?? NONE),
    mySharedSpotIds: ownedSpots.map(({ id }) => id),
    isLoading: spots.isFetching,
    isFailed: (isEachShown && spots.isError) || (isClustered && clusters.isError),
    /** Tells whether there is nothing to show, as far as the service has answered. */
    reload: async () => {
      const { coveringRegion } = getLatestCamera();
      const answers = await Promise.all([
        isClustered && showsOwnSpots ? spots.reload() : { rows: NONE },
        isClustered ? clusters.reload() : spots.reload(),
      ]);
      return answers.every((answer) => answer && !filterByBoundary<Place>(coveringRegion, answer.rows).length);
    },
  };
};
