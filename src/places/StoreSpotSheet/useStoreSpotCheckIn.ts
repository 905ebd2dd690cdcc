import { requestStoreSpotCheckIn } from "@/api";
import { MapElements, type StoreSpot } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { showAlertInTurn } from "@/stores";

import { useSpotCheckIn } from "../SpotSheet/useSpotCheckIn";

type Options = {
  /** None while it loads, and where it can't be. */
  spot?: StoreSpot | null;
  /** The event of an accepted press. */
  clickEvent: string;
};

/** Checks in at a store, from its sheet or its page. */
export const useStoreSpotCheckIn = ({ spot, clickEvent }: Options) => {
  const navigation = useScreenNavigation();
  return useSpotCheckIn({
    spot,
    type: MapElements.Spot.Type.STORE,
    clickEvent,
    messageOf: ({ errorCode, message }) =>
      errorCode === "CONCURRENCY_CHECK_IN" ? "잠시 후 다시 체크인 해주세요!" : message,
    post: async (spotId, location) => {
      const activity = await requestStoreSpotCheckIn({ spotId, location });
      const showResult = () => navigation.navigate("StoreSpotCheckInComplete", { activity, spotId });
      const promised = spot?.checkInAd?.cash ?? 0;
      if (promised <= (activity.point ?? 0)) return showResult;
      return () =>
        showAlertInTurn({
          title: "매장의 사정으로 인하여 일시적으로 포인트 지급이 중지되었습니다",
          description: "체크인 스탬프로 지급됩니다.",
          dismissable: false,
          actions: [{ label: "확인", onPress: showResult }],
        });
    },
  });
};
