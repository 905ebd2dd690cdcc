export * from "./overlays";
export * from "./sheets";
