import { AppError, requestFetchPlusActivity, requestUpdatePlusActivity } from "@/api";
import { plusParkingActivityType } from "@/constants";
import { invalidate, queryKeys } from "@/query";
import type { Location } from "@/utils";

/** The ride that the user has ended, as far as anybody knows, though no answer has come. */
let endedInDoubt: number | undefined;

/** Whether the user still has to hear that this ride, which they wanted to end, has ended. */
export const isEndUntold = (activityId?: number): boolean => !!activityId && activityId === endedInDoubt;

/** Ends a ride before its goal. Fails when it goes on. */
export const stopRide = async ({
  activityId,
  position,
}: {
  activityId: number;
  position?: Location;
}): Promise<void> => {
  endedInDoubt = undefined;
  try {
    await requestUpdatePlusActivity({ activityId, ...position });
  } catch (failure) {
    // When the answer was lost it may have ended all the same, and a second call is refused.
    const answer = await requestFetchPlusActivity(activityId).catch(() => undefined);
    if (answer?.row.status !== plusParkingActivityType.SELF_CANCEL_ACTIVITY) {
      if (AppError.from(failure).isUncertain) endedInDoubt = activityId;
      throw failure;
    }
  }
  void invalidate(queryKeys.plusParkingStatus);
};
