import { useEffect } from "react";

import { exitApp, isEmulator } from "@/platform/app";
import { currentAppState } from "@/platform/appState";
import { isLocationSimulated } from "@/platform/location";
import { tellAnywhere } from "@/stores";

const CHECK_EVERY = 5000;

const check = async () => {
  // On an emulator every position is simulated.
  if (!(await isLocationSimulated()) || isEmulator()) return;
  tellAnywhere({
    title: "GPS 조작이 감지되었습니다",
    dismissable: false,
    actions: [{ label: "확인", onPress: exitApp }],
  });
};

/** Points are earned by being somewhere: a simulated position closes the app. */
export const useMockLocationWatch = () => {
  useEffect(() => {
    let isChecking = false;
    const run = async () => {
      // The phone may have to search for its position to answer.
      if (isChecking || currentAppState() === "background") return;
      isChecking = true;
      // What can't be found out now is asked again next time.
      await check().catch(() => {});
      isChecking = false;
    };
    void run();
    const timer = setInterval(run, CHECK_EVERY);
    return () => clearInterval(timer);
  }, []);
};
