export * from "./attendancePuzzle";
export * from "./MissionComment";
export * from "./MissionDto";
export * from "./Reward";
