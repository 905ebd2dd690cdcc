import { useEffect, useState } from "react";

import { systemAlert } from "@/platform/systemAlert";
import { checkForUpdate, downloadUpdate, restartWithUpdate } from "@/platform/updates";
import { sleep } from "@/utils";

type CodePushStatus = "checking" | "downloading" | "installed" | "upToDate" | "failed";

/** A question that gets no answer holds nobody up. */
const CHECK_TIME = 8000;
const noAnswer = () => sleep(CHECK_TIME).then(() => false);

/** Brings the newest code of the app once, when the screen mounts; whatever fails counts as nothing new. */
export const useCodePush = () => {
  const [codePushStatus, setCodePushStatus] = useState<CodePushStatus>("checking");
  /** The share of the update that has come, 0 to 1. */
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    const update = async () => {
      if (!(await Promise.race([checkForUpdate(), noAnswer()]))) return setCodePushStatus("upToDate");
      setCodePushStatus("downloading");
      await downloadUpdate(setProgress);
      setCodePushStatus("installed");
      try {
        await restartWithUpdate();
      } catch (failure) {
        const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
        systemAlert({ title: name, message });
        setCodePushStatus("failed");
      }
    };
    update().catch(() => setCodePushStatus("upToDate"));
  }, []);

  return {
    codePushStatus,
    codePushInitialized: codePushStatus === "upToDate" || codePushStatus === "failed",
    progress,
  };
};
