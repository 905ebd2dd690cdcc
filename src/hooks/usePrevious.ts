import { useEffect, useState } from "react";

/**
 * The value kept from an earlier render. Null and empty lists are never kept, and with `skipAbsent`
 * neither is an absent value.
 */
export const usePrevious = <Value>(value: Value, skipAbsent = false): Value | null => {
  const [kept] = useState<{ value: Value | null }>(() => ({ value: null }));
  useEffect(() => {
    const isNothing = value === null || (Array.isArray(value) && value.length === 0);
    if (isNothing || (value === undefined && skipAbsent)) return;
    kept.value = value;
  }, [kept, skipAbsent, value]);
  return kept.value;
};
