export * from "./CouponView";
export * from "./StoreCouponView";
