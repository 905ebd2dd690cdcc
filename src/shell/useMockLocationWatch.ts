import { useEffect } from "react";

import { exitApp, isEmulator } from "@/platform/app";
import { isLocationSimulated } from "@/platform/location";
import { useAlertStore } from "@/stores";

const CHECK_EVERY = 5000;

const check = async () => {
  // On an emulator every position is simulated.
  if (!(await isLocationSimulated()) || isEmulator()) return;
  useAlertStore.getState().show({
    title: "GPS 조작이 감지되었습니다",
    dismissable: false,
    actions: [{ label: "확인", onPress: exitApp }],
  });
};

/** Points are earned by being somewhere: a simulated position closes the app. */
export const useMockLocationWatch = () => {
  useEffect(() => {
    // What can't be found out now is asked again next time.
    const run = () => void check().catch(() => {});
    run();
    const timer = setInterval(run, CHECK_EVERY);
    return () => clearInterval(timer);
  }, []);
};
