import { showResult } from "@/missions/dockOnPlus/showResult";
import { stopRide } from "@/missions/dockOnPlus/stopRide";
import type { Location } from "@/utils";

type Ride = { activityId: number; targetPmId?: number; position?: Location };

/** The user gives the ride up, and is told what that means. Fails when the ride goes on. */
export const endRide = async ({ activityId, targetPmId, position }: Ride): Promise<void> => {
  await stopRide({ activityId, position });
  showResult({ targetPmId, activityId, isSuccess: false });
};
