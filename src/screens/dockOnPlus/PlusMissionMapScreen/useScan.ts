/*
 * Fetches the details of the station's kickboard and hands them to the camera page with the
 * station's id.
 */
import { useDialog, useSingleFlight } from "@/hooks";
import type { TargetStation } from "@/models";
import { useScreenNavigation } from "@/navigation";
import type { Location } from "@/utils";

import { fetchPlusDetail } from "./plusDetail";

/** Leads to the scanner, which compares the code with the kickboard of this map. */
export const useScan = ({ station, position }: { station?: TargetStation; position?: Location }) => {
  const navigation = useScreenNavigation();
  const { alert, tellFailure } = useDialog();
  return useSingleFlight(async () => {
    // Without a station there is neither a kickboard to look up nor an id to pass on.
    if (!station) return alert("유효하지 않은 접근입니다");
    try {
      const plusDevice = await fetchPlusDetail(station, position);
      navigation.navigate("QrCamera", { plusDevice, targetStationId: station.id });
    } catch (failure) {
      tellFailure(failure);
    }
  });
};
