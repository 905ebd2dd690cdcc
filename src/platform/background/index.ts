import * as Location from "expo-location";
import * as TaskManager from "expo-task-manager";
import BackgroundService from "react-native-background-actions";

import { appPlatform } from "../app";
import { currentAppState } from "../appState";
import { notPermitted } from "../location/failures";
import { rememberWatched } from "../location/watched";
import type { Background } from "./types";

/**
 * iOS lets the app's code run on behind others only as long as it follows the position, and there tells it to this task
 * alone: whatever else asks for the position waits until the app is in front.
 */
const KEEP_AWAKE_TASK = "keep-running";
TaskManager.defineTask<{ locations?: Location.LocationObject[] }>(KEEP_AWAKE_TASK, async ({ data }) => {
  const reading = data.locations?.at(-1);
  if (reading) rememberWatched(reading);
});

const keepRunning = async () => {
  if (appPlatform === "android") return;
  await Location.startLocationUpdatesAsync(KEEP_AWAKE_TASK, {
    accuracy: Location.Accuracy.High,
    showsBackgroundLocationIndicator: true,
    pausesUpdatesAutomatically: false,
  });
};

const letRest = async () => {
  if (appPlatform === "android") return;
  if (await Location.hasStartedLocationUpdatesAsync(KEEP_AWAKE_TASK)) {
    await Location.stopLocationUpdatesAsync(KEEP_AWAKE_TASK);
  }
};

/** iOS takes up again what ran when the app was closed, although no task needs it any more. */
const hasRested = letRest().catch(() => {});

export const isBackgroundTaskRunning: Background["isBackgroundTaskRunning"] = () => BackgroundService.isRunning();

export const startBackgroundTask: Background["startBackgroundTask"] = async (task, shown) => {
  // Android ends the whole app when a service of this type starts without the permission.
  if (!(await Location.getForegroundPermissionsAsync()).granted) throw notPermitted();
  await hasRested;
  await keepRunning();
  // So it does when the service starts behind other apps. Whoever wants the task asks again once the app is in front.
  if (appPlatform === "android" && currentAppState() !== "active") throw new Error("The app isn't in front");
  const started: Promise<void> = BackgroundService.start(
    // The service may begin with the task before it counts as running.
    () => started.then(task),
    {
      taskName: shown.name,
      taskTitle: shown.title,
      taskDesc: shown.text,
      taskIcon: { name: "notification_icon", type: "drawable" },
      color: shown.color,
      linkingURI: `${shown.link}://`,
      foregroundServiceType: ["location"],
    },
  );
  await started;
};

export const stopBackgroundTask: Background["stopBackgroundTask"] = async () => {
  await BackgroundService.stop();
  await letRest();
};
