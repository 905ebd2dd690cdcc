import { requestFetchPlusActivity, requestUpdatePlusActivity } from "@/api";
import { plusParkingActivityType } from "@/constants";
import { invalidate, queryKeys } from "@/query";
import type { Location } from "@/utils";

/** Ends a ride before its goal. Fails when it goes on. */
export const stopRide = async ({
  activityId,
  position,
}: {
  activityId: number;
  position?: Location;
}): Promise<void> => {
  try {
    await requestUpdatePlusActivity({ activityId, ...position });
  } catch (failure) {
    // When the answer was lost it may have ended all the same, and a second call is refused.
    const answer = await requestFetchPlusActivity(activityId).catch(() => undefined);
    if (answer?.row.status !== plusParkingActivityType.SELF_CANCEL_ACTIVITY) throw failure;
  }
  for (const key of [queryKeys.plusParkingStatus, queryKeys.plusMapElements]) void invalidate(key);
};
