import { useSingleFlight } from "@/hooks";
import type { TargetStation } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { tellFailure, useAlertStore } from "@/stores";
import type { Location } from "@/utils";

import { fetchPlusDetail } from "./plusDetail";

/** Leads to the scanner, which compares the code with the kickboard of this map. */
export const useScan = ({ station, position }: { station?: TargetStation; position?: Location }) => {
  const navigation = useScreenNavigation();
  return useSingleFlight(async () => {
    if (!station) {
      useAlertStore.getState().show({ title: "유효하지 않은 접근입니다", actions: [{ label: "확인" }] });
      return;
    }
    try {
      const plusDevice = await fetchPlusDetail(station, position);
      if (navigation.isFocused()) navigation.navigate("QrCamera", { plusDevice, targetStationId: station.id });
    } catch (failure) {
      tellFailure(failure);
    }
  });
};
