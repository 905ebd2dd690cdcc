import { useEffectEvent, useLayoutEffect } from "react";

/** None while it is read, null where it can't be. */
export type SpotOnShow<Spot> = Spot | null | undefined;

/**
 * Tells the sheet or page which place its contents show at this moment, so that its check-in button is for that
 * one and no other.
 */
export const useTellOnShow = <Spot>(spot: SpotOnShow<Spot>, onShow: (spot: SpotOnShow<Spot>) => void): void => {
  const tell = useEffectEvent(onShow);
  useLayoutEffect(() => {
    tell(spot);
    return () => tell(undefined);
  }, [spot]);
};
