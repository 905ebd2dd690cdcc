import {
  requestFetchCheckInMissionMapElements,
  requestFetchCheckInMissionMapElementsCluster,
  requestFetchOwnedSharedSpots,
} from "@/api";
import { CheckInMissionFilter, filterTypeMap } from "@/constants";
import type { MapCameraReport } from "@/platform/map";
import { queryKeys, useServerQuery } from "@/query";

import { CLUSTER_ZOOM, filterByBoundary } from "./clustering";
import { areaOf } from "./useMapCamera";
import { useMapQuery } from "./useMapQuery";

const MOST_OWNED_SPOTS = 100;
const NONE: never[] = [];

type Options = { camera: MapCameraReport; filter: CheckInMissionFilter; enabled: boolean };

/** The places of the check-in mode: one by one near by, as clusters from far away. */
export const useCheckInElements = ({ camera, filter, enabled }: Options) => {
  const isClustered = camera.zoom <= CLUSTER_ZOOM;
  const area = areaOf(camera);

  // The user's own spots are never clustered, so from far away these alone are asked for.
  const spotQuery = { ...area, filterType: isClustered ? "personalSpot" : filterTypeMap[filter] } as const;
  const showsOwnSpots = filter === CheckInMissionFilter.ALL || filter === CheckInMissionFilter.PERSONAL_SPOT;
  const spots = useMapQuery({
    key: isClustered ? [queryKeys.checkInMapElements, "personalSpot"] : queryKeys.checkInMapElements,
    view: spotQuery,
    load: () => requestFetchCheckInMissionMapElements(spotQuery),
    enabled: enabled && (showsOwnSpots || !isClustered),
    retry: false,
  });

  const clusterQuery = { ...area, filterType: filterTypeMap[filter] };
  const clusters = useMapQuery({
    key: queryKeys.checkInMapClusters,
    view: clusterQuery,
    load: () => requestFetchCheckInMissionMapElementsCluster(clusterQuery),
    enabled: enabled && isClustered,
    retry: false,
  });

  const { data: ownedSpots = NONE } = useServerQuery({
    key: [queryKeys.ownedSpotGroups, { pageSize: MOST_OWNED_SPOTS }],
    queryFn: () => requestFetchOwnedSharedSpots({ pageSize: MOST_OWNED_SPOTS }),
    enabled,
  });

  const loadedSpots = spots.data?.rows ?? NONE;
  const inView = <Row extends { lat: number; lng: number }>(rows: Row[] = NONE) =>
    filterByBoundary(camera.coveringRegion, rows);
  return {
    /** Also those beside what the map shows. */
    loadedSpots,
    checkInMissionSpots: inView(loadedSpots),
    clusteredSpots: inView(clusters.data?.rows),
    mySharedSpotIds: ownedSpots.map(({ id }) => id),
    isLoading: spots.isFetching,
    /** Tells whether the map has anything to show afterwards. */
    reload: async () => {
      const [own, answer] = await Promise.all([
        isClustered && showsOwnSpots ? spots.reload() : undefined,
        isClustered ? clusters.reload() : spots.reload(),
      ]);
      return inView<{ lat: number; lng: number }>(answer?.rows).length + inView(own?.rows).length > 0;
    },
  };
};
