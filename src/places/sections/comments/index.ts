export * from "./Comment";
export * from "./CommentMoreSheet";
export * from "./Comments";
