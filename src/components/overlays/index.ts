export * from "./Alert";
export * from "./BusyCover";
export * from "./ErrorBoundary";
export * from "./InvalidAccess";
export * from "./Layer";
export * from "./Modal";
export * from "./SectionBoundary";
export * from "./SnackBar";
