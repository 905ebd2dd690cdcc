export * from "./ChatBanner";
export * from "./MissionCommentItem";
export * from "./MissionCommentTools";
