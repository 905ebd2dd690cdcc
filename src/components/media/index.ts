export * from "./CommunityMediaCarousel";
export * from "./ImageGrid";
export * from "./ImageZoomModal";
export * from "./MediaPager";
export * from "./Photo";
