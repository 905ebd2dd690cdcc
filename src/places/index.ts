/** What places' own pages share with the sheets over the map. The sheets themselves are loaded by the tabs. */
export * from "./PersonalSpotSheet/PersonalSpotContents";
export * from "./SharedSpotSheet/SharedSpotContents";
export * from "./SpotSheet/CheckInButton";
export type { ScrollHandler } from "./SpotSheet/SpotScrollView";
export * from "./SpotSheet/useSpotCheckIn";
export * from "./StoreSpotSheet/StoreSpotContents";
export * from "./StoreSpotSheet/useStoreSpotCheckIn";
