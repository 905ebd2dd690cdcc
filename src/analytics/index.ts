export * from "./eventNames";
export * from "./events";
export * from "./moments";
export * from "./orvestaAnalysis";
