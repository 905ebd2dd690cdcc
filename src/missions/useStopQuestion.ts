import { useEffect, useRef } from "react";

import { useEvent } from "@/hooks";
import { tellAnywhere } from "@/stores";

/** Asks whether a running mission is to end, also while something else lies over its screen. The main button keeps it. */
export const useStopQuestion = (title: string, description: string) => {
  const question = useRef<ReturnType<typeof tellAnywhere>>(undefined);

  /** The mission has gone on meanwhile, and the question with it. */
  const takeDown = useEvent(() => question.current?.takeBack());
  useEffect(() => takeDown, [takeDown]);

  /** Null when the question wasn't answered: then nothing ends. */
  const askToStop = useEvent(
    () =>
      new Promise<"goOn" | "stop" | null>((resolve) => {
        takeDown();
        question.current = tellAnywhere({
          title,
          description,
          dismissable: false,
          actions: [
            { label: "계속하기", onPress: () => resolve("goOn") },
            { label: "종료하기", onPress: () => resolve("stop") },
          ],
        });
        void question.current.hasGone.then(() => resolve(null));
      }),
  );

  return { askToStop, takeDown };
};
