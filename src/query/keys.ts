/**
 * Keys of entries that several screens share. Most are the path that the entry was read from;
 * invalidating goes by leading elements, so a longer key beginning with one of these is reached too.
 */
export const queryKeys = {
  user: "requestFetchUser",
  checkInRewards: "/customers/me/check-in-rewards",
  checkInActivities: "requestFetchCheckInActivitiesWithChilds",
  spotActivities: "/customers/me/spot-activities",
  checkInMapElements: "/customers/me/map-elements/by-check-in-mission",
  personalSpots: "/customers/me/personal-spots",
  neighborhoodSpotGroups: "/customers/me/neighborhood-spot-groups",
  publicNeighborhoodSpotGroups: "/neighborhood-spot-groups",
  rewards: "/customers/me/rewards",
  notifications: "requestFetchNotificationList",
} as const;
