export * from "./TabBar";
export * from "./TabPages";
