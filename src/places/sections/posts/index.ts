export * from "./PlaceWithPosts";
export { PostSeparator, PostSkeleton } from "./PostList";
export * from "./SectionHeader";
export * from "./WriteButton";
