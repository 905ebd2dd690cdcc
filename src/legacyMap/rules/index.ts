export * from "./devices";
export * from "./slots";
