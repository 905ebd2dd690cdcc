import { useEffect } from "react";

import { CustomerDetail } from "@/models";
import { useDockOnPlusActivityStore } from "@/stores";

import { useStopQuestion } from "../useStopQuestion";

/** Asks whether the ride is to end. Where it has ended by itself meanwhile, the question makes room for its result. */
export const useEndQuestion = (description: string) => {
  const { askToStop, takeDown } = useStopQuestion("zuva플러스 절차를 종료하시겠어요?", description);
  const isRiding = useDockOnPlusActivityStore(
    ({ activityStatus }) => activityStatus === CustomerDetail.ProgressStatus.ONGOING,
  );
  useEffect(() => {
    if (!isRiding) takeDown();
  }, [isRiding, takeDown]);
  return askToStop;
};
