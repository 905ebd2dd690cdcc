import { useEffect, useRef } from "react";

import { useEvent } from "@/hooks";
import { tellAnywhere } from "@/stores";

/** Asks whether a running mission is to end, also while something else lies over its screen. The main button keeps it. */
export const useStopQuestion = (title: string, description: string) => {
  const takeBack = useRef<() => void>(undefined);

  /** The mission has gone on meanwhile, and the question with it. */
  const takeDown = useEvent(() => takeBack.current?.());
  useEffect(() => takeDown, [takeDown]);

  /** Null when the question wasn't answered: then nothing ends. */
  const askToStop = useEvent(
    () =>
      new Promise<"goOn" | "stop" | null>((resolve) => {
        takeDown();
        takeBack.current = tellAnywhere({
          title,
          description,
          dismissable: false,
          actions: [
            { label: "계속하기", onPress: () => resolve("goOn") },
            { label: "종료하기", onPress: () => resolve("stop") },
          ],
          onGone: () => resolve(null),
        });
      }),
  );

  return { askToStop, takeDown };
};
