import { useEffect, useRef, useState } from "react";

import { useEvent } from "@/platform/useEvent";

/** Takes on the last value given once `delay` passes without another. */
export const useInputDebounce = <Value>(initialValue: Value, delay = 500) => {
  const [state, setState] = useState(initialValue);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);
  const setDebouncedState = useEvent((value: Value) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => setState(() => value), delay);
  });
  return { state, setDebouncedState };
};
