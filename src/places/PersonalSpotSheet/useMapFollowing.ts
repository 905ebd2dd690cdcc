/*
 * Compares each spot with the one reported before it, and moves the map when the same id turns up
 * at least a metre away.
 */
import { useEffect, useEffectEvent, useRef } from "react";

import type { PersonalSpot } from "@/models";
import { useScreenNavigation, useWhenInFront } from "@/navigation";
import { getCoordDistanceMeter } from "@/utils";

import type { SpotOnShow } from "../SpotSheet/useTellOnShow";

/** When the place on show has been moved, the map below goes along. */
export const useMapFollowing = (spot: SpotOnShow<PersonalSpot>): void => {
  const navigation = useScreenNavigation();
  const whenInFront = useWhenInFront();
  const lastOnShow = useRef(spot);
  const follow = useEffectEvent(() => {
    const last = lastOnShow.current;
    // Stored before the test, so skipped spots count as the last one too: two moves of 0.6 metres
    // each don't add up to a jump of the map.
    lastOnShow.current = spot;
    if (!spot || spot.id !== last?.id || getCoordDistanceMeter(spot.location, last.location) < 1) return;
    whenInFront(() => navigation.navigate("MainTab", { screen: "Mission", params: { locateTo: spot.location } }));
  });
  useEffect(() => follow(), [spot]);
};
