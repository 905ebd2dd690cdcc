export * from "./CentrePin";
export * from "./LocateButton";
export * from "./MapSearchBar";
export * from "./useCentring";
export * from "./useLiftedPin";
