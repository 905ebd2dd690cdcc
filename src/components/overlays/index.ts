export * from "./Layer";
