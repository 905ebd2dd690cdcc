/** The size of places and their clusters on the map. */
export const PIN = { width: 68, height: 95 } as const;

/** Which places stand in front of which. */
export const markerIndex = { storeWithOngoingCheckInAd: 4, store: 3, spotGroup: 2, personalSpot: 1 } as const;
