export * from "./CheckInButton";
export * from "./refreshAfterCheckIn";
export * from "./tellCheckInFailure";
export * from "./useSendCheckIn";
export * from "./useSpotCheckIn";
export * from "./weakSignal";
