import { type ComponentType, lazy } from "react";

import { sleep } from "@/utils";

const PAUSE = 2000;

/**
 * Code that is loaded when it is first needed. A phone has it at hand; a browser fetches it, and goes on trying until
 * the connection is back.
 */
export const patientLazy = (load: () => Promise<{ default: ComponentType }>) =>
  lazy(async () => {
    for (;;) {
      try {
        return await load();
      } catch (failure) {
        const isUnreachable = failure instanceof Error && failure.name === "AsyncRequireError";
        if (!isUnreachable) throw failure;
        await sleep(PAUSE);
      }
    }
  });
