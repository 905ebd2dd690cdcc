export * from "./Alert";
export * from "./BusyCover";
export * from "./ErrorBoundary";
export * from "./Layer";
export * from "./Modal";
export * from "./SnackBar";
