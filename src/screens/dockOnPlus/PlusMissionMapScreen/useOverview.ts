import { useEffect, useRef, useState } from "react";
import { useWindowDimensions } from "react-native";

import { useSafeAreaInsets } from "@/components";
import type { TargetStation } from "@/models";
import type { MapHandle } from "@/platform/map";
import type { Location } from "@/utils";

import { boxAround } from "../shared/boxAround";

/** The row with the countdown, and a pin that stands on its place with its price above. */
const TOP_ROW = 64;
const PIN_HEIGHT = 72;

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
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  useEffect(() => {
    if (!stations?.length || panelHeight === undefined || isShown.current) return;
    isShown.current = !isPositionDue;
    const places = [stations[0].targetPm.pmLocation, ...stations.map(({ spotGroup }) => spotGroup.location)];
    const box = boxAround(position ? [...places, position] : places, {
      margin: 0.0005,
      above: (top + TOP_ROW + PIN_HEIGHT) / height,
      below: Math.min(0.6, panelHeight / height),
      beside: 0.1,
    });
    map.current?.fitBox(...box);
  }, [stations, panelHeight, isPositionDue, position, top, height]);

  const showMe = () => position && map.current?.fitBox(...boxAround([position], { margin: 0.0005 }));
  return { map, setPanelHeight, showMe };
};
