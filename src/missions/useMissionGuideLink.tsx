import { useLayoutEffect } from "react";

import { sendClick } from "@/analytics";
import { HeaderAction } from "@/components";
import { strings } from "@/constants";
import { useEvent } from "@/hooks";
import { useScreenNavigation } from "@/navigation";

type Options = { /** Tells that it was pressed. */ event?: string };

/** At the right of the calling screen's header: the way to the guide of the mission (`missionKeyType`). */
export const useMissionGuideLink = (mission: string, { event }: Options = {}) => {
  const navigation = useScreenNavigation();
  const { setOptions } = navigation;
  const open = useEvent(() => {
    if (event) sendClick(event);
    navigation.navigate("MissionGuide", { previous: mission });
  });
  useLayoutEffect(
    () => setOptions({ headerRight: () => <HeaderAction label={strings.MISSION_GUIDE} isEnabled onPress={open} /> }),
    [setOptions, open],
  );
};
