export * from "./BadgeRewardModal";
export * from "./badges";
export * from "./CheckInMission";
export * from "./GoldenChanceFloatingButton";
export * from "./ThumbnailAdCard";
export * from "./showWin";
