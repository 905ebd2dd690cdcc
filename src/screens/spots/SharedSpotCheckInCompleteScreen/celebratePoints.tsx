import { lotties } from "@/assets";
import { tellAnywhere, useGeneralStore } from "@/stores";
import { sleep } from "@/utils";

import { PointAlert } from "./components/PointAlert";

/** Long enough to be seen, too short to be waited for. */
const STAY = 1000;

/** Shows over everything which points came in, and goes by itself when `leave` has led on. */
export const celebratePoints = async (points: number, leave: () => void) => {
  const { showAppLottie, dismissAppLottie } = useGeneralStore.getState();
  showAppLottie(lotties.CONFETTI);
  const takeBack = tellAnywhere({ dismissable: false, contents: () => <PointAlert points={points} /> });
  await sleep(STAY);
  leave();
  dismissAppLottie();
  takeBack();
};
