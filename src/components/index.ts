export * from "./inputs";
export * from "./overlays";
export * from "./primitives";
export * from "./sheets";
