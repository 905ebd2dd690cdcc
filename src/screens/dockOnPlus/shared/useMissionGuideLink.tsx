import { useLayoutEffect } from "react";

import { sendClick } from "@/analytics";
import { HeaderAction } from "@/components";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

type Options = { mission?: "dockOn" | "dockOnPlus"; /** Tells that it was pressed. */ event?: string };

/** At the right of the calling screen's header: the way to the guide of the mission. */
export const useMissionGuideLink = ({ mission = "dockOnPlus", event }: Options = {}) => {
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const open = useEvent(() => {
    if (event) sendClick(event);
    navigation.navigate("MissionGuide", { previous: mission });
  });
  useLayoutEffect(
    () => setOptions({ headerRight: () => <HeaderAction label="미션 안내" isEnabled onPress={open} /> }),
    [setOptions, open],
  );
};
