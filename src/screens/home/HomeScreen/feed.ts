import { queryKeys } from "@/query";

/** What the feed reads of the service, and reads again with every refresh. The ticker's titles are read once. */
export const feedKeys = {
  banners: "/customers/home-banners",
  /** The neighbourhood that the user is in, until there is one. */
  regionHere: "regionHere",
  /** Followed by the customer's record, as the next one is. */
  welcome: "requestFetchWelcomeMessage",
  goldenChances: queryKeys.chances,
  missionCounts: "/customers/me/missions-with-cnt",
  /** The running missions, of which one closes the check-in ranking. */
  missions: "/missions",
  personalSpots: queryKeys.personalSpots,
  ownedSpots: queryKeys.ownedSpotGroups,
  activities: "requestFetchSpotActivityDashBoard",
  neighborhoodSpots: queryKeys.neighborhoodSpotGroups,
  publicNeighborhoodSpots: queryKeys.publicNeighborhoodSpotGroups,
} as const;

/** Between what stands one under another. */
export const FEED_GAP = 16;
