export * from "./keys";
export * from "./paging";
export * from "./queryClient";
export * from "./useServerQuery";
