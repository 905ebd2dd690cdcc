export * from "./checkInEvents";
export * from "./regionIds";
export * from "./spotBanners";
