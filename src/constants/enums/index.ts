export * from "./account";
export * from "./community";
export * from "./map";
export * from "./missions";
export * from "./notifications";
export * from "./operators";
export * from "./plusParking";
export type * from "./valueOf";
