export * from "./CheckInButton";
export * from "./tellCheckInFailure";
export * from "./useSendCheckIn";
export * from "./useSpotCheckIn";
