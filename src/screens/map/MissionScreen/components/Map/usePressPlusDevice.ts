/*
 * Turns a press on a plus kickboard into a server request and, once that succeeds, a move to its
 * map; a failure leads to the limit screen or to a failure message.
 */
import { requestCreatePlusCounting } from "@/api";
import { useDialog, useSingleFlight } from "@/hooks";
import { dayLimitOf } from "@/missions/dockOnPlus/dayLimits";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useStationSpotSheetStore } from "@/stores";

/** Leads to the map of a dock-on plus kickboard, unless the user has had all of today's attempts. */
export const usePressPlusDevice = () => {
  const navigation = useScreenNavigation();
  const { alert, tellFailure } = useDialog();

  return useSingleFlight(async ({ id }: MapElements.PlusDevice) => {
    useStationSpotSheetStore.getState().sheetRef?.close();
    if (typeof id !== "number") {
      void alert("조회 가능한 기기가 아닙니다.");
      return;
    }
    try {
      await requestCreatePlusCounting(id);
      navigation.navigate("PlusMissionMap", { targetPmId: id });
    } catch (failure) {
      // A failure that arrives after the user has left this screen is dropped, so it neither
      // navigates nor speaks over another screen.
      if (!navigation.isFocused()) return;
      const dayLimit = dayLimitOf(failure);
      if (dayLimit) navigation.navigate("DockOnPlusDisable", dayLimit);
      else tellFailure(failure);
    }
  });
};
