/** New versions of the app's code that come past the store. */
export type Updates = {
  checkForUpdate: () => Promise<boolean>;
  /** Downloads and installs; tells how much has come, from 0 to 1. */
  downloadUpdate: (onProgress: (progress: number) => void) => Promise<void>;
  /** Starts the app anew, with the code that was installed. */
  restartWithUpdate: () => Promise<void>;
  /** Names the update that is running; none for the code that came with the app. */
  runningUpdateLabel: () => string | undefined;
};
