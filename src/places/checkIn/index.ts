export * from "./CheckInButton";
export * from "./checkInFailure";
export * from "./useSendCheckIn";
export * from "./useSpotCheckIn";
export * from "./weakSignal";
