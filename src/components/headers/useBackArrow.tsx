import { useLayoutEffect } from "react";

import { sendClick } from "@/analytics";
import { useEvent } from "@/hooks";
import { navigationRef, useScreenNavigation } from "@/navigation";

import { Arrow } from "../primitives/Arrow";

export type BackArrow = {
  /** Tells that it was pressed. */
  event?: string;
  /** What it does, when that is not just going back. */
  onPress?: () => unknown;
  tintColor?: string;
  /** For as long as what lies over the screen has an arrow of its own. */
  isHidden?: boolean;
};

/** The arrow in the header of the calling screen, for screens that do more at its press than the root stack's own. */
export const useBackArrow = ({ event, onPress, tintColor, isHidden = false }: BackArrow) => {
  const { setOptions } = useScreenNavigation();
  const press = useEvent(() => {
    if (onPress) onPress();
    else navigationRef.goBack();
    if (event) sendClick(event);
  });
  useLayoutEffect(
    () => setOptions({ headerLeft: () => !isHidden && <Arrow tintColor={tintColor} onPress={press} /> }),
    [setOptions, press, tintColor, isHidden],
  );
};
