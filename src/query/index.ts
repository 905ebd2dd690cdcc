export * from "./keys";
export * from "./queryClient";
export * from "./useServerQuery";
