export * from "./EventBanners";
