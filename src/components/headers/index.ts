export * from "./HeaderBlur";
export * from "./HeaderRight";
export * from "./MainHeader";
export * from "./NotificationBell";
export * from "./PlacePill";
export * from "./useBackArrow";
export * from "./usePlaceTitle";
