import { useEffect, useRef, useState } from "react";

import { useSafeAreaInsets } from "@/components";
import type { TargetStation } from "@/models";
import type { MapHandle } from "@/platform/map";
import type { Location } from "@/utils";

import { boxAround, ROOM_FOR_PINS } from "../shared/boxAround";

/** With the countdown. */
const TOP_ROW = 64;

type Options = {
  stations?: TargetStation[];
  position?: Location;
  /** A position may still come. */
  isPositionDue: boolean;
};

/**
 * Shows the kickboard, its stations and the user at once, between the countdown and the panel. That happens when all
 * of it is known; from then on the map is the user's.
 */
export const useOverview = ({ stations, position, isPositionDue }: Options) => {
  const map = useRef<MapHandle>(null);
  const [panelHeight, setPanelHeight] = useState<number>();
  const isShown = useRef(false);
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    if (!stations?.length || panelHeight === undefined || isShown.current) return;
    isShown.current = !isPositionDue;
    const places = [stations[0].targetPm.pmLocation, ...stations.map(({ spotGroup }) => spotGroup.location)];
    map.current?.fitBox(...boxAround(position ? [...places, position] : places));
  }, [stations, panelHeight, isPositionDue, position]);

  const showMe = () => position && map.current?.fitBox(...boxAround([position]));
  const padding = { ...ROOM_FOR_PINS, top: top + TOP_ROW + ROOM_FOR_PINS.top, bottom: panelHeight };
  return { map, padding, setPanelHeight, showMe };
};
