export * from "./Device";
export * from "./PlusDevice";
export * from "./Spot";
export * from "./StationSpot";
