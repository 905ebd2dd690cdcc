import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";

import { requestFetchRegions } from "@/api";
import { useEvent, useLocationPermission } from "@/hooks";
import { getCurrentPosition } from "@/platform/location";
import { useServerQuery } from "@/query";
import { useUserRegionStore } from "@/stores";

import { feedKeys } from "../../feed";

const findRegionHere = async () => {
  const { latitude, longitude } = await getCurrentPosition();
  const [region = null] = await requestFetchRegions({ lat: latitude, lng: longitude, radiusMeter: 1 });
  return region;
};

/**
 * Asks for the location permission whenever the tab is opened, and takes the neighbourhood that the user is in until
 * another one is chosen. What couldn't be found is looked for again at each visit.
 */
export const useRegionHere = () => {
  const permission = useLocationPermission({ autoRequest: false, autoWatch: false });
  const { isPermitted, retry, showPermissionDeniedAlert } = permission;

  const ask = useEvent(async () => {
    const status = await retry();
    // Without an answer nothing has been refused.
    if (status && status !== "granted" && status !== "limited") showPermissionDeniedAlert();
  });
  useFocusEffect(useCallback(() => void ask(), [ask]));

  const hasRegion = useUserRegionStore(({ region }) => !!region);
  const { isFetched } = useServerQuery({
    key: feedKeys.regionHere,
    queryFn: findRegionHere,
    enabled: isPermitted === true && !hasRegion,
    retry: false,
    onFetched: (here) => {
      const { region, setRegion } = useUserRegionStore.getState();
      // The user may have chosen one meanwhile.
      if (!region) void setRegion(here);
    },
  });
  const isSettled = isFetched || isPermitted === false;
  useEffect(() => {
    if (isSettled) useUserRegionStore.setState({ isSettled });
  }, [isSettled]);

  return permission;
};
