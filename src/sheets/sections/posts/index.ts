export { PostList, PostSeparator, PostSkeleton } from "./PostList";
export * from "./SectionHeader";
export * from "./SpotLocalPosts";
export * from "./SpotPosts";
export * from "./useSpotPosts";
export * from "./WriteButton";
