/*
 * Puts a text button into the header through the navigation options, and sets it again whenever
 * its label, state or handler changes.
 */
import { useLayoutEffect } from "react";

import { HeaderAction } from "@/components";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

/**
 * Left out, isPressable follows isEnabled. Given as true beside a false isEnabled, it keeps the
 * button answering presses, for instance to say what is still lacking.
 */
type Action = { label: string; isEnabled?: boolean; isPressable?: boolean; onPress: () => void };

/** The text button at the right of the calling screen's header. */
export const useHeaderAction = ({ label, isEnabled = true, isPressable = isEnabled, onPress }: Action) => {
  const { setOptions } = useScreenNavigation();
  const press = useEvent(onPress);
  // A layout effect runs before the screen is painted, so the button needn't pop in after the
  // first frame.
  useLayoutEffect(
    () =>
      setOptions({
        headerRight: () => (
          <HeaderAction label={label} isEnabled={isEnabled} isPressable={isPressable} onPress={press} />
        ),
      }),
    [setOptions, label, isEnabled, isPressable, press],
  );
};
