import { AppError, requestCreatePlusCounting } from "@/api";
import { useSingleFlight } from "@/hooks";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useAlertStore, useStationSpotSheetStore } from "@/stores";

type Limits = { failLimitCount: number; successLimitCount: number };

/** The limits that a refusal carries as its message; none when it says something else. */
const limitsIn = (message: string): Limits | undefined => {
  try {
    const limits = JSON.parse(message) as Partial<Limits> | null;
    return typeof limits?.failLimitCount === "number" && typeof limits.successLimitCount === "number"
      ? { failLimitCount: limits.failLimitCount, successLimitCount: limits.successLimitCount }
      : undefined;
  } catch {
    return undefined;
  }
};

const OVER_LIMIT_MESSAGE = "오늘은 더 이상 참여할 수 없어요";

/** Leads to the map of a dock-on plus kickboard, unless the user has had all of today's attempts. */
export const usePressPlusDevice = () => {
  const navigation = useScreenNavigation();
  const tell = (title: string) => useAlertStore.getState().show({ title, actions: [{ label: "확인" }] });

  return useSingleFlight(async ({ id }: MapElements.PlusDevice) => {
    useStationSpotSheetStore.getState().sheetRef?.close();
    if (typeof id !== "number") {
      tell("조회 가능한 기기가 아닙니다.");
      return;
    }
    try {
      await requestCreatePlusCounting(id);
      navigation.navigate("PlusMissionMap", { targetPmId: id });
    } catch (failure) {
      const { errorCode, message } = AppError.from(failure);
      const isOverFailCount = errorCode === "ERROR_OVER_FAIL_COUNT";
      if (!isOverFailCount && errorCode !== "ERROR_OVER_SUCCESS_COUNT") {
        tell(message);
        return;
      }
      const limits = limitsIn(message);
      if (!limits) tell(OVER_LIMIT_MESSAGE);
      else {
        navigation.navigate("DockOnPlusDisable", {
          isOverFailCount,
          failLimit: limits.failLimitCount,
          successLimit: limits.successLimitCount,
        });
      }
    }
  });
};
