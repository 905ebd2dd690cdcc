export * from "./Coupons";
export * from "./StoreAds";
export * from "./Stores";
