import { type RefObject, useEffect, useRef, useState } from "react";

import { useLocationPermission } from "@/hooks/useLocationPermission";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useEvent } from "@/platform/useEvent";
import type { MapHandle } from "@/platform/map";
import { tellFailure } from "@/stores";
import type { Location } from "@/utils/geometry";

/** Degrees that the map shows on every side of the place that it is taken to. */
const AROUND = 0.0005;
/** After that the map stands still, and the pin may answer to a finger. */
const ARRIVAL_TIME = 250;

type Options = {
  map: RefObject<MapHandle | null>;
  /** The place that a search has found. */
  location?: Location;
  /** The map sets out for the place, and tells itself only once it is there. */
  onShow?: (place: Location) => void;
};

/** Takes the map to the place that was searched for, at first to the user. */
export const useCentring = ({ map, location, onShow }: Options) => {
  const { isFocused } = useScreenNavigation();
  const { isPermitted, getCurrentLocation, showPermissionDeniedAlert } = useLocationPermission({ autoWatch: false });
  const [isSettled, setIsSettled] = useState(false);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(arrival.current), []);

  /** A position may be slow to come; by then the user may have moved the map, searched, or asked again. */
  const latestMove = useRef(0);
  const keepStill = () => {
    latestMove.current += 1;
  };

  const settle = () => {
    clearTimeout(arrival.current);
    arrival.current = setTimeout(() => setIsSettled(true), ARRIVAL_TIME);
  };
  const show = useEvent(({ latitude, longitude }: Location) => {
    keepStill();
    map.current?.fitBox(
      { latitude: latitude - AROUND, longitude: longitude - AROUND },
      { latitude: latitude + AROUND, longitude: longitude + AROUND },
    );
    onShow?.({ latitude, longitude });
    settle();
  });

  const findMe = async (onFailure?: (failure: unknown) => void) => {
    const move = (latestMove.current += 1);
    try {
      const position = await getCurrentLocation();
      if (move === latestMove.current) show(position);
      else settle();
    } catch (failure) {
      if (move === latestMove.current && isFocused()) onFailure?.(failure);
    }
  };
  /** Whoever asks for it learns why the map stays. */
  const locateMe = useEvent(() => (isPermitted === false ? showPermissionDeniedAlert() : findMe(tellFailure)));

  useEffect(() => {
    if (location) show(location);
  }, [location, show]);
  const start = useEvent(() => (latestMove.current === 0 ? findMe() : undefined));
  useEffect(() => {
    if (isPermitted) void start();
  }, [isPermitted, start]);

  return { isSettled, locateMe, keepStill };
};
