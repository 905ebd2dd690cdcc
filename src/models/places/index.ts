export * from "./NeighborhoodSharedSpot";
export * from "./PersonalSpot";
export type { GoldSpot } from "./Place";
export * from "./SharedSpot";
export * from "./Spot";
export * from "./StationSpot";
export * from "./StoreSpot";
export * from "./takesCheckIn";
