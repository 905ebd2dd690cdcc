import type { Background } from "./types";

let isRunning = false;

export const isBackgroundTaskRunning: Background["isBackgroundTaskRunning"] = () => isRunning;

/** A page goes on behind others by itself. */
export const startBackgroundTask: Background["startBackgroundTask"] = async (task) => {
  isRunning = true;
  void task()
    .catch(() => {})
    .finally(() => (isRunning = false));
};

export const stopBackgroundTask: Background["stopBackgroundTask"] = async () => {
  isRunning = false;
};
