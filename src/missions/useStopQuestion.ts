import { useEffect, useRef } from "react";

import { useDialog, useEvent } from "@/hooks";
import { useAlertStore } from "@/stores";

/** Asks whether a running mission is to end, also while something else lies over its screen. The main button keeps it. */
export const useStopQuestion = (title: string, text: string) => {
  const { confirm } = useDialog();
  const isAsking = useRef(false);

  /** Null when the question wasn't answered: then nothing ends. */
  const askToStop = useEvent(async (): Promise<"goOn" | "stop" | null> => {
    if (isAsking.current) return null;
    isAsking.current = true;
    const buttons = { altOK: "계속하기", altCancel: "종료하기", dismissable: false };
    const goesOn = await confirm(title, text, { ...buttons, isAnywhere: true });
    isAsking.current = false;
    if (goesOn === null) return null;
    return goesOn ? "goOn" : "stop";
  });

  /** The mission has gone on meanwhile, and the question with it. */
  const takeDown = useEvent(() => {
    const { visible, title: shown, dismiss } = useAlertStore.getState();
    if (visible && shown === title) dismiss();
  });
  useEffect(() => takeDown, [takeDown]);

  return { askToStop, takeDown };
};
