import { requestPersonalSpotCheckIn, requestSharedSpotCheckIn, requestStoreSpotCheckIn } from "@/api";
import { useSpotCheckin } from "@/hooks";
import { useScreenNavigation } from "@/navigation";
import { showAlertInTurn } from "@/stores";
import type { Location } from "@/utils";

import { refreshAfterCheckIn } from "./refreshAfterCheckIn";

export type CheckInPlace = {
  type: "personalSpot" | "spotGroup" | "store";
  id: number;
  /** What a store's advertisement has offered for the check-in, if that is known. */
  promisedPoint?: number;
};

/**
 * Every check-in goes this way: it is sent, and the screen opens that shows what it brought, unless the caller has its own
 * way to tell that. Fails with an `AppError`.
 */
export const useSendCheckIn = () => {
  const navigation = useScreenNavigation();
  const { sharedSpotCheckInResult } = useSpotCheckin();

  /** Gives the way to the result. */
  const post = async ({ type, id: spotId, promisedPoint = 0 }: CheckInPlace, location: Location) => {
    switch (type) {
      case "personalSpot": {
        const activity = await requestPersonalSpotCheckIn({ spotId, location });
        return () => navigation.navigate("PersonalSpotCheckInComplete", { activity });
      }
      case "spotGroup": {
        const activity = await requestSharedSpotCheckIn({ spotId, location });
        return () => sharedSpotCheckInResult(activity);
      }
      case "store": {
        const activity = await requestStoreSpotCheckIn({ spotId, location });
        const showResult = () => navigation.navigate("StoreSpotCheckInComplete", { activity, spotId });
        if (promisedPoint <= (activity.point ?? 0)) return showResult;
        return () =>
          showAlertInTurn({
            title: "매장의 사정으로 인하여 일시적으로 포인트 지급이 중지되었습니다",
            description: "체크인 스탬프로 지급됩니다.",
            dismissable: false,
            actions: [{ label: "확인", onPress: showResult }],
          });
      }
    }
  };

  return async (place: CheckInPlace, location: Location, tellResult?: () => void): Promise<void> => {
    // Also after a failure: its answer may have been lost alone, or a refusal may come from an earlier check-in.
    const openResult = await post(place, location).finally(() => refreshAfterCheckIn(place));
    (tellResult ?? openResult)();
  };
};
