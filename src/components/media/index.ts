export * from "./BannerCarousel";
export * from "./CommunityMediaCarousel";
export * from "./HtmlContents";
export * from "./ImageGrid";
export * from "./ImageZoomModal";
export * from "./MediaPager";
export * from "./Photo";
