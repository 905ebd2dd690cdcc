import { type RefObject, useEffect, useRef, useState } from "react";

import { useDialog } from "@/hooks/useDialog";
import { useLocationPermission } from "@/hooks/useLocationPermission";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { useEvent } from "@/platform/useEvent";
import type { MapHandle } from "@/platform/map";
import type { Location } from "@/utils/geometry";

import { useWayThere } from "./useWayThere";

/** Degrees that the map shows on every side of the place that it is taken to. */
const AROUND = 0.0005;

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
  const { tellFailure } = useDialog();
  const { isPermitted, error, getCurrentLocation, showPermissionDeniedAlert } = useLocationPermission({
    autoWatch: false,
  });
  const { destination, setOut } = useWayThere();
  const [isSettled, setIsSettled] = useState(false);
  const [isLocating, setIsLocating] = useState(true);

  /** A position may be slow to come; by then the user may have moved the map, searched, or asked again. */
  const latestMove = useRef(0);
  const keepStill = () => {
    latestMove.current += 1;
    setIsLocating(false);
  };

  const show = useEvent(({ latitude, longitude }: Location) => {
    keepStill();
    const arrival = map.current?.fitBox(
      { latitude: latitude - AROUND, longitude: longitude - AROUND },
      { latitude: latitude + AROUND, longitude: longitude + AROUND },
    );
    setOut({ latitude, longitude }, arrival);
    void arrival?.then(() => setIsSettled(true));
    onShow?.({ latitude, longitude });
  });

  const findMe = async (onFailure?: (failure: unknown) => void) => {
    const move = (latestMove.current += 1);
    setIsLocating(true);
    try {
      const position = await getCurrentLocation();
      if (move === latestMove.current) show(position);
      else setIsSettled(true);
    } catch (failure) {
      if (move !== latestMove.current) return;
      setIsLocating(false);
      if (isFocused()) onFailure?.(failure);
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
  const mayCome = isPermitted !== false && !error;

  return {
    /** The pin may answer to a finger. */
    isSettled,
    /** Nobody means the place that the map is about to leave. */
    isOnTheWay: (isLocating && mayCome) || destination !== undefined,
    show,
    locateMe,
    keepStill,
  };
};
