import type { CheckInRow } from "@/api";
import { eventCardOf } from "@/data";
import { navigationRef } from "@/navigation/navigationRef";

/** Where a check-in at a shared spot leads, wherever it was made. */
export const useSpotCheckin = () => ({
  sharedSpotCheckInResult: (activity: CheckInRow) =>
    navigationRef.navigate("SharedSpotCheckInComplete", { activity, event: eventCardOf(activity.spotGroup?.id) }),
});
