export * from "./TabPages";
