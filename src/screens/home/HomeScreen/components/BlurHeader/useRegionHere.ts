import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";

import { requestFetchRegions } from "@/api";
import { useEvent, useLocationPermission } from "@/hooks";
import { getCurrentPosition } from "@/platform/location";
import { useUserRegionStore, useUserStore } from "@/stores";

/**
 * Asks for the location permission whenever the tab is opened, and chooses the neighbourhood that the user is in.
 * Whoever signs in later takes the chosen one along.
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

  const chooseHere = useEvent(async () => {
    const { region: last, setRegion } = useUserRegionStore.getState();
    const { latitude, longitude } = await getCurrentPosition();
    const [region = null] = await requestFetchRegions({ lat: latitude, lng: longitude, radiusMeter: 1 });
    // The user may have chosen one meanwhile.
    if (useUserRegionStore.getState().region === last) await setRegion(region);
  });
  useEffect(() => {
    if (isPermitted) void chooseHere().catch(() => {});
  }, [isPermitted, chooseHere]);

  const userId = useUserStore((state) => state.user?.id);
  useEffect(() => {
    const { region, setRegion } = useUserRegionStore.getState();
    if (userId !== undefined && region) void setRegion(region);
  }, [userId]);

  return permission;
};
