export * from "./NeighborhoodSharedSpot";
export * from "./PersonalSpot";
export * from "./SharedSpot";
export * from "./Spot";
export * from "./StationSpot";
export * from "./StoreSpot";
