export * from "./HeaderRight";
export * from "./MainHeader";
