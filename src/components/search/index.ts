export * from "./SearchAddress";
export * from "./SearchPlace";
