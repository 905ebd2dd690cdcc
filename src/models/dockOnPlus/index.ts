export * from "./ActivityHistory";
export * from "./ActivityHistoryDetail";
export * from "./details";
export * from "./TargetStation";
