import { useRef } from "react";

import { AppError } from "@/api/AppError";
import { useEvent } from "@/platform/useEvent";
import { tellFailureAnywhere } from "@/stores/tellAnywhere";

/** What the service has refused and the handler has left untold: a press would seem to do nothing. */
const tellUntold = (failure: unknown) => {
  if (!(failure instanceof AppError)) throw failure;
  tellFailureAnywhere(failure);
};

/**
 * Runs the handler, and ignores further calls for as long as the promise of the last one is pending. Where `kindOf` tells
 * calls apart, each kind waits for its own alone.
 */
export const useSingleFlight = <Arguments extends unknown[]>(
  handler?: (...values: Arguments) => unknown,
  kindOf: (...values: Arguments) => string = () => "",
) => {
  const running = useRef(new Set<string>());
  return useEvent((...values: Arguments) => {
    const kind = kindOf(...values);
    if (running.current.has(kind)) return;
    const result = handler?.(...values);
    if (!(result instanceof Promise)) return;
    running.current.add(kind);
    void result.finally(() => running.current.delete(kind)).catch(tellUntold);
  });
};
