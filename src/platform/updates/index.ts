/*
 * Checks for, downloads and starts updates through expo-updates.
 */
import * as ExpoUpdates from "expo-updates";

import type { Updates } from "./types";

/**
 * Where updates are disabled this is false without a request.
 */
export const checkForUpdate: Updates["checkForUpdate"] = async () =>
  ExpoUpdates.isEnabled && (await ExpoUpdates.checkForUpdateAsync()).isAvailable;

export const downloadUpdate: Updates["downloadUpdate"] = async (onProgress) => {
  const subscription = ExpoUpdates.addUpdatesStateChangeListener(({ context }) => {
    if (context.isDownloading) onProgress(context.downloadProgress);
  });
  try {
    await ExpoUpdates.fetchUpdateAsync();
  } finally {
    // Runs after a failed download too, so that no listener outlives its call.
    subscription.remove();
  }
};

export const restartWithUpdate: Updates["restartWithUpdate"] = () => ExpoUpdates.reloadAsync();

/**
 * The first eight characters of the update's id.
 */
export const runningUpdateLabel: Updates["runningUpdateLabel"] = () =>
  ExpoUpdates.isEmbeddedLaunch ? undefined : ExpoUpdates.updateId?.slice(0, 8);
