import { useEvent, useOutcome } from "@/hooks";
import { stopRide } from "@/missions/dockOnPlus/stopRide";
import type { Location } from "@/utils";

type Ride = { activityId: number; targetPmId?: number; position?: Location };

/** The user gives the ride up, and is told what that means. Fails when the ride goes on. */
export const useGiveUpRide = () => {
  const { openOverTabs } = useOutcome();
  return useEvent(async ({ activityId, targetPmId, position }: Ride): Promise<void> => {
    await stopRide({ activityId, position });
    openOverTabs("DockOnPlusResult", { targetPmId, activityId, isSuccess: false });
  });
};
