export * from "./headers";
export * from "./inputs";
export * from "./notificationReminder";
export * from "./overlays";
export * from "./photos";
export * from "./primitives";
export * from "./sheets";
export * from "./signIn";
