export * from "./CentrePin";
export * from "./MapSearchBar";
export * from "./useCentring";
export * from "./useLiftedPin";
export * from "./useWayThere";
