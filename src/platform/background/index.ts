import * as Location from "expo-location";
import * as TaskManager from "expo-task-manager";
import BackgroundService from "react-native-background-actions";

import { appPlatform } from "../app";
import type { Background } from "./types";

/** iOS lets the app's code run on behind others only as long as it follows the position; what it hears is not used. */
const KEEP_AWAKE_TASK = "keep-running";
TaskManager.defineTask(KEEP_AWAKE_TASK, async () => {});

const keepRunning = async () => {
  if (appPlatform === "android") return;
  await Location.startLocationUpdatesAsync(KEEP_AWAKE_TASK, {
    accuracy: Location.Accuracy.High,
    showsBackgroundLocationIndicator: true,
    pausesUpdatesAutomatically: false,
  });
};

const letRest = async () => {
  if (await Location.hasStartedLocationUpdatesAsync(KEEP_AWAKE_TASK)) {
    await Location.stopLocationUpdatesAsync(KEEP_AWAKE_TASK);
  }
};

export const isBackgroundTaskRunning: Background["isBackgroundTaskRunning"] = () => BackgroundService.isRunning();

export const startBackgroundTask: Background["startBackgroundTask"] = async (task, { name, title, text, link }) => {
  await keepRunning();
  await BackgroundService.start(task, {
    taskName: name,
    taskTitle: title,
    taskDesc: text,
    taskIcon: { name: "ic_launcher", type: "mipmap" },
    linkingURI: link,
    foregroundServiceType: ["location"],
  });
};

export const stopBackgroundTask: Background["stopBackgroundTask"] = async () => {
  await BackgroundService.stop();
  await letRest();
};
