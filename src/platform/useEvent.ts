import { useInsertionEffect, useRef, useState } from "react";

/**
 * One function for the screen's whole life that always runs the latest one given. Everybody has it from `@/hooks`;
 * it stands here because the animation and the web view need it too.
 */
export const useEvent = <Arguments extends unknown[], Result>(
  latest: (...values: Arguments) => Result,
): ((...values: Arguments) => Result) => {
  const kept = useRef(latest);
  useInsertionEffect(() => {
    kept.current = latest;
  }, [latest]);
  const [stable] = useState(
    () =>
      (...values: Arguments) =>
        kept.current(...values),
  );
  return stable;
};
