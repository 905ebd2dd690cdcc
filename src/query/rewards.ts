import { requestFetchCheckInRewards } from "@/api/rewards";

/** The stamps of the user's check-ins. */
export const checkInRewardsQuery = {
  key: "/customers/me/check-in-rewards",
  queryFn: requestFetchCheckInRewards,
};
