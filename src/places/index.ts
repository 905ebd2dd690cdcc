/** What places' own pages share with the sheets over the map. The sheets themselves are loaded by the tabs. */
export * from "./checkIn";
export * from "./PersonalSpotSheet/PersonalSpotContents";
export * from "./SharedSpotSheet/SharedSpotContents";
export type { ScrollHandler } from "./SpotSheet/SpotScrollView";
export type { SpotOnShow } from "./SpotSheet/useTellOnShow";
export * from "./StoreSpotSheet/StoreSpotContents";
