export * from "./keys";
export * from "./paging";
export * from "./personalSpots";
export * from "./queryClient";
export * from "./rewards";
export * from "./spotGroups";
export * from "./stores";
export * from "./useServerQuery";
