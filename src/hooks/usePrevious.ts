import { useEffect, useRef } from "react";

/**
 * The value kept from an earlier render. Null and empty lists are never kept, and with `skipAbsent`
 * neither is an absent value.
 */
export const usePrevious = <Value>(value: Value, skipAbsent = false): Value | null => {
  const kept = useRef<Value | null>(null);
  useEffect(() => {
    const isNothing = value === null || (Array.isArray(value) && value.length === 0);
    if (isNothing || (value === undefined && skipAbsent)) return;
    kept.current = value;
  }, [skipAbsent, value]);
  // eslint-disable-next-line react-hooks/refs -- what an earlier render left is the whole point
  return kept.current;
};
