export * from "./eventNames";
export * from "./events";
export { identifyBy } from "./identity";
export * from "./moments";
export * from "./orvestaAnalysis";
