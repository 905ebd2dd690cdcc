export * from "./Post";
export { getFormattedMaximumCount, postTextPatterns } from "./text";
