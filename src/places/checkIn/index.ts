export * from "./CheckInButton";
export * from "./checkInFailure";
export * from "./usePressCheckIn";
export * from "./useSendCheckIn";
export * from "./weakSignal";
