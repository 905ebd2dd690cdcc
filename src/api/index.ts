export * from "./account";
export * from "./AppError";
export * from "./client";
export * from "./media";
export * from "./page";
export * from "./request";
