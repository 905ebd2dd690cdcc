import { Spot } from "./Spot";

const { YELLOW_WITH_POINT, YELLOW, NONE } = Spot.RewardStatus;
/** Also a place that gives nothing may be visited; the grey ones have been today. */
const open: Spot.RewardStatus[] = [YELLOW_WITH_POINT, YELLOW, NONE];

type CheckInPlace = {
  /** Some places take no check-in from anybody. */
  isCheckInSpot: boolean;
  rewardStatus: Spot.RewardStatus;
};

/** Whether the user may check in at the place now; how far away it is doesn't count here. */
export const takesCheckIn = ({ isCheckInSpot, rewardStatus }: CheckInPlace): boolean =>
  isCheckInSpot && open.includes(rewardStatus);
