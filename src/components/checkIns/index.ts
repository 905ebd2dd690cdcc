export * from "./AdBanner";
export * from "./CompleteActions";
export * from "./CompleteCard";
export * from "./StoreRow";
