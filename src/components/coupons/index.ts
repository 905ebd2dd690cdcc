export * from "./CouponView";
