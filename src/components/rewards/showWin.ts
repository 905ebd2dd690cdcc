import type { ReactNode } from "react";

import { lotties } from "@/assets";
import { afterAlert, tellAnywhere, useGeneralStore } from "@/stores";
import { sleep } from "@/utils/values";

type Win = {
  contents: () => ReactNode;
  /** How long it stays, in milliseconds. */
  time: number;
  /** Whether a tap beside it takes it down before. */
  dismissable?: boolean;
  /** Lets coins rain over it. */
  hasCoins?: boolean;
  onShow?: () => void;
};

/** Shows for a while what was won: once no other alert is on screen, and it takes down none but its own. */
export const showWin = async ({ contents, time, dismissable, hasCoins = true, onShow }: Win): Promise<void> => {
  await new Promise<void>(afterAlert);
  const takeBack = tellAnywhere({ contents, dismissable });
  const { showAppLottie, dismissAppLottie } = useGeneralStore.getState();
  if (hasCoins) showAppLottie(lotties.COIN);
  onShow?.();
  await sleep(time);
  if (hasCoins) dismissAppLottie();
  takeBack();
};
