export * from "./districts";
export * from "./regionIds";
export * from "./useSpotBanners";
