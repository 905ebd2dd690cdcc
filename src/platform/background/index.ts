import BackgroundService from "react-native-background-actions";

import type { Background } from "./types";

export const isBackgroundTaskRunning: Background["isBackgroundTaskRunning"] = () => BackgroundService.isRunning();

export const startBackgroundTask: Background["startBackgroundTask"] = (task, { name, title, text, link }) =>
  BackgroundService.start(task, {
    taskName: name,
    taskTitle: title,
    taskDesc: text,
    taskIcon: { name: "ic_launcher", type: "mipmap" },
    linkingURI: link,
    foregroundServiceType: ["location"],
  });

export const stopBackgroundTask: Background["stopBackgroundTask"] = () => BackgroundService.stop();
