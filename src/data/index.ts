export * from "./checkInEvents";
export * from "./districts";
export * from "./regionIds";
export * from "./spotBanners";
