import { requestCreatePlusUser, requestFetchKickboardMissionMapElements, requestFetchPlusMapElement } from "@/api";
import {
  KickboardMissionFilter,
  kickboardMissionQueryFilterMap,
  type PlusPmCompany,
  plusPmCompanyEnum,
  type PmCompany,
  pmCompanyEnum,
} from "@/constants";
import type { MapElements, PmDeviceRow } from "@/models";
import type { MapCameraReport } from "@/platform/map";
import { queryKeys, useServerQuery } from "@/query";
import { useUserStore } from "@/stores";

import { CLUSTER_ZOOM, getDevicesCentroids, getStationSpotCentroids, inside, MAX_CLUSTER_ZOOM } from "./clustering";
import { deviceOf, plusDeviceOf, stationOf } from "./elements";
import { areaOf } from "./useMapCamera";
import { useMapQuery } from "./useMapQuery";

type Options = {
  camera: MapCameraReport;
  getLatestCamera: () => MapCameraReport;
  filter: KickboardMissionFilter;
  selectedBrands: PmCompany[];
  /** The map is in the kickboard mode. */
  isShown: boolean;
  enabled: boolean;
  onLoaded: () => void;
  onFailed: () => void;
};

type MissionElements = { stations: MapElements.StationSpotRow[]; kickboards: PmDeviceRow[] };
type PlusElements = { stations: MapElements.StationSpotRow[]; kickboards: MapElements.PlusDeviceRow[] };

const nothing = { stations: [], kickboards: [] };

/** Nowhere while somebody rides the kickboard. */
const positionOf = (row: PmDeviceRow | MapElements.PlusDeviceRow) =>
  "pmLat" in row ? { lat: row.pmLat, lng: row.pmLng } : (row.pmServerDevice ?? { lat: NaN, lng: NaN });

const isPlusBrand = (brand: PmCompany): brand is PlusPmCompany =>
  (Object.values(plusPmCompanyEnum) as PmCompany[]).includes(brand);

/** The stations and kickboards of the kickboard mode, for the mission that the filter names. */
export const useKickboardElements = ({
  camera,
  getLatestCamera,
  filter,
  selectedBrands,
  isShown,
  enabled,
  ...events
}: Options) => {
  const isPlus = filter === KickboardMissionFilter.DOCK_ON_PLUS_WITHOUT_RENTAL;
  const isDockOn = filter === KickboardMissionFilter.DOCK_ON_WITHOUT_RENTAL;
  const getView = () => ({ ...areaOf(getLatestCamera()), filterType: kickboardMissionQueryFilterMap[filter] });

  const mission = useMapQuery({
    key: [queryKeys.kickboardMapElements, selectedBrands],
    getView,
    load: async (view): Promise<MissionElements> => {
      // Only a record from now tells whether the user holds a golden chance.
      if (isDockOn) await useUserStore.getState().refetchUser();
      const user = useUserStore.getState().user;
      const { row } = await requestFetchKickboardMissionMapElements({
        ...view,
        pmCompanyEnums: selectedBrands,
        customerId: user?.id,
      });
      const hasGoldenChance = isDockOn && Boolean(user?.hasGoldenChance);
      const kickboards = row.deviceInfos.flatMap(({ pmCompany, devices }) =>
        devices.map((device) => ({ ...device, pmCompany, hasGoldenChance })),
      );
      return { stations: row.spotGroups, kickboards: selectedBrands.length ? kickboards : [] };
    },
    enabled: enabled && !isPlus,
    retry: false,
    ...events,
  });

  const plus = useMapQuery({
    key: [queryKeys.plusMapElements, selectedBrands],
    getView,
    load: async (view): Promise<PlusElements> => {
      await requestCreatePlusUser().catch(() => {});
      const pmCompanyEnums = selectedBrands.filter(isPlusBrand);
      const { row } = await requestFetchPlusMapElement({ ...view, pmCompanyEnums });
      return { stations: row.spotGroups, kickboards: pmCompanyEnums.length ? row.deviceInfos : [] };
    },
    enabled: enabled && isPlus,
    ...events,
  });

  const shown = isPlus ? plus : mission;
  const { stations: stationRows } = shown.data ?? nothing;
  const { kickboards } = mission.data ?? nothing;
  const { coveringRegion, zoom } = camera;
  const isNothingShown = !!shown.data && !stationRows.length && !shown.data.kickboards.length;
  const hasKickboards = useHasKickboards(shown.loadedView ?? areaOf(camera), enabled && isNothingShown);

  const isInView = inside(coveringRegion);
  const stations = stationRows.map(stationOf);
  return {
    kickboardMissionSpots: {
      stations,
      devices: isPlus ? [] : kickboards.filter((row) => isInView(positionOf(row))).map(deviceOf),
      plusDevices: isPlus ? (plus.data ?? nothing).kickboards.map(plusDeviceOf) : [],
    },
    centroids:
      !isShown || isPlus || zoom > CLUSTER_ZOOM ? noCentroids : clustersOf(stations, kickboards.map(deviceOf), camera),
    /** The service has answered that there is nothing around, not even behind the filters. */
    isEmpty: isNothingShown && hasKickboards === false,
    isFailed: shown.isError,
    /** Tells whether there is nothing to show, as far as the service has answered. */
    reload: async () => {
      const isInLatestView = inside(getLatestCamera().coveringRegion);
      const found = await shown.reload();
      return (
        found !== undefined &&
        !found.stations.some(isInLatestView) &&
        !found.kickboards.some((row) => isInLatestView(positionOf(row)))
      );
    },
  };
};

/** Whether any operator's kickboards stand there, whatever they may be used for; not known until the service has answered. */
const useHasKickboards = (area: ReturnType<typeof areaOf>, enabled: boolean): boolean | undefined =>
  useServerQuery({
    key: [queryKeys.kickboardMapElements, "anyOperator", area],
    queryFn: async () => {
      const pmCompanyEnums = Object.values(pmCompanyEnum);
      const filterType = kickboardMissionQueryFilterMap[KickboardMissionFilter.RENTAL];
      const { row } = await requestFetchKickboardMissionMapElements({ ...area, filterType, pmCompanyEnums });
      return row.deviceInfos.some(({ devices }) => devices.length > 0);
    },
    enabled,
    retry: false,
  }).data;

const noCentroids = { stationSpot: [], clusters: [], devices: [] };

const clustersOf = (
  stations: MapElements.StationSpot[],
  kickboards: MapElements.Device[],
  { zoom, coveringRegion }: MapCameraReport,
) => ({
  stationSpot: getStationSpotCentroids(
    stations,
    zoom,
    coveringRegion,
    zoom > MAX_CLUSTER_ZOOM ? { radius: zoom * 2, minPoints: 1 } : { radius: 50, minPoints: 2 },
  ),
  ...getDevicesCentroids(kickboards, zoom, coveringRegion, { radius: zoom ** 2, minPoints: 2 }),
});
