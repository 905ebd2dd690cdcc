type BackgroundTask = {
  name: string;
  /** What the system shows as long as the task runs. */
  title: string;
  text: string;
  color: string;
  /** The scheme of the app that a press on that notice opens. */
  link: string;
};

/** One task that goes on while the app is behind others. It gets the device's position there, too. */
export type Background = {
  isBackgroundTaskRunning: () => boolean;
  startBackgroundTask: (task: () => Promise<void>, shown: BackgroundTask) => Promise<void>;
  stopBackgroundTask: () => Promise<void>;
};
