import { useState } from "react";

import { DEFAULT_LOCATION } from "@/constants";
import { useEvent } from "@/hooks";
import { useServerQuery } from "@/query";
import { useUserStore } from "@/stores";
import type { Location } from "@/utils";

import { filterDevices } from "./elements/devices";
import { deviceQueryOf, requestFarms, requestMapElements, type SpotGroupKind } from "./elements/requests";
import { filterSpotGroups, type SpotGroupConditions } from "./elements/spotGroups";
import type { Bounds } from "./elements/types";
import type { KickboardFilter } from "./filters";

type Options = SpotGroupConditions & {
  location?: Location;
  zoomLevel?: number;
  spotGroupType?: SpotGroupKind;
  rxDeviceOnly?: boolean;
  kickboardFilter?: KickboardFilter;
  bounds?: Bounds;
  enabled?: boolean;
  /** The last answer stays. */
  onFailed?: () => void;
};

const centre: Location = { latitude: DEFAULT_LOCATION.latitude, longitude: DEFAULT_LOCATION.longitude };
const allOff: KickboardFilter = {};

/** The places and kickboards around a position. */
export const useMapElements = ({
  location = centre,
  zoomLevel = 7,
  spotGroupType = "both",
  rxDeviceOnly = false,
  kickboardFilter = allOff,
  bounds,
  enabled = true,
  onFailed,
  ...conditions
}: Options = {}) => {
  const userId = useUserStore(({ user }) => user?.id);
  const [isFetchedAfterMountElements, setIsFetched] = useState(false);
  const { withDevice, pmCompanyEnums } = deviceQueryOf(rxDeviceOnly, kickboardFilter);

  const elements = useServerQuery({
    key: ["/map-elements", location, zoomLevel, spotGroupType, withDevice, pmCompanyEnums],
    queryFn: ({ signal }) =>
      requestMapElements({ location, zoomLevel, spotGroupType, withDevice, pmCompanyEnums }, signal),
    enabled,
    onFetched: () => setIsFetched(true),
    onFailed: () => {
      setIsFetched(true);
      onFailed?.();
    },
  });
  /** Stands in until the answer for a new position has come, also when none comes. */
  const [lastAnswer, setLastAnswer] = useState(elements.data);
  if (elements.data && elements.data !== lastAnswer) setLastAnswer(elements.data);
  const { spotGroups = [], deviceInfos = [] } = elements.data ?? lastAnswer ?? {};

  const farms = useServerQuery({
    key: ["current-go-around-mission-info", userId],
    queryFn: requestFarms,
    enabled: userId !== undefined,
    retry: false,
    staleTime: Infinity,
  });

  const refetch = useEvent(async () => {
    await Promise.all([elements.refetch(), userId !== undefined && farms.refetch()]);
  });

  return {
    spotGroups: filterSpotGroups(spotGroups, farms.data ?? [], conditions),
    devices: filterDevices(deviceInfos, { rxDeviceOnly, kickboardFilter, bounds }),
    /** An answer or a failure has come since the map was opened. */
    isFetchedAfterMountElements,
    refetch,
  };
};
