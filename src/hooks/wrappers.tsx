import { type ComponentType, Suspense } from "react";

/** Lets an asynchronous function stand where a plain callback is expected; it tells of its failures itself. */
export const withPromise =
  <Arguments extends unknown[]>(run: (...values: Arguments) => Promise<unknown>) =>
  (...values: Arguments): void => {
    run(...values).catch(() => {});
  };

/** Draws the fallback, or nothing, until the screen's first answers are there. */
export const withSuspense = <Props extends object>(Screen: ComponentType<Props>, Fallback?: ComponentType) => {
  const SuspendedScreen = (props: Props) => (
    <Suspense fallback={Fallback ? <Fallback /> : null}>
      <Screen {...props} />
    </Suspense>
  );
  return SuspendedScreen;
};
