import { useEffect, useState } from "react";

import { CustomerDetail } from "@/models";

const BEFORE_HINT = 1500;

/** Some time after a kickboard was reserved it is said what comes next, until the user touches the screen. */
export const useReservationHint = (status?: CustomerDetail.ProgressStatus) => {
  const [isHintShown, setIsHintShown] = useState(false);
  useEffect(() => {
    if (status !== CustomerDetail.ProgressStatus.RESERVED) return;
    const timer = setTimeout(() => setIsHintShown(true), BEFORE_HINT);
    return () => {
      clearTimeout(timer);
      setIsHintShown(false);
    };
  }, [status]);

  /** Leaves the touch to whatever lies under the finger. */
  const hideHint = () => {
    setIsHintShown(false);
    return false;
  };
  return { isHintShown, hideHint };
};
