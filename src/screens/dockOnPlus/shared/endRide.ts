import { requestFetchPlusActivity, requestUpdatePlusActivity } from "@/api";
import { plusParkingActivityType } from "@/constants";
import { showResult } from "@/missions/dockOnPlus/showResult";
import { invalidate, queryKeys } from "@/query";
import type { Location } from "@/utils";

type Ride = { activityId: number; targetPmId?: number; position?: Location };

/** The user gives the ride up, and is told what that means. Fails when the ride goes on. */
export const endRide = async ({ activityId, targetPmId, position }: Ride): Promise<void> => {
  try {
    await requestUpdatePlusActivity({ activityId, ...position });
  } catch (failure) {
    // When the answer was lost it may have ended all the same, and a second call is refused.
    const answer = await requestFetchPlusActivity(activityId).catch(() => undefined);
    if (answer?.row.status !== plusParkingActivityType.SELF_CANCEL_ACTIVITY) throw failure;
  }
  for (const key of [queryKeys.plusParkingStatus, queryKeys.plusMapElements]) void invalidate(key);
  showResult({ targetPmId, activityId, isSuccess: false });
};
