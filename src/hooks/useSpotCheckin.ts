import type { CheckInRow } from "@/api";
import { eventCardOf } from "@/data";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";

/** Where a check-in at a shared spot leads, wherever it was made. */
export const useSpotCheckin = () => {
  const navigation = useScreenNavigation();
  return {
    sharedSpotCheckInResult: (activity: CheckInRow) =>
      navigation.navigate("SharedSpotCheckInComplete", { activity, event: eventCardOf(activity.spotGroup?.id) }),
  };
};
