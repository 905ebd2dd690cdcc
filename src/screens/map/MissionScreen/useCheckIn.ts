import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useRef, useState } from "react";

import { customCheckInEventCategories, customMapEventCategories, sendClick, sendView } from "@/analytics";
import { AppError } from "@/api";
import type { SheetModalHandle } from "@/components";
import { useDialog, useEvent, useSingleFlight } from "@/hooks";
import type { MapElements } from "@/models";
import { checkInFailure, useSendCheckIn, weakSignal } from "@/places/checkIn";
import { getCurrentPosition, type Position } from "@/platform/location";
import { useSnackBarStore } from "@/stores";
import { isVague, type Location } from "@/utils";

import type { MapSpot } from "./elements";
import { getCanCheckInSpots } from "./nearbySpots";

const NO_SPOT_MESSAGE = "근처에 체크인 가능한 스팟이 없어요\n지도에서 체크인 가능한 스팟을 찾아보세요";

/** Milliseconds within which a second press is a slip of the finger. */
const PAUSE = 1000;

type Options = {
  loadedSpots: MapElements.SpotRow[];
  /** Reads the places there if the map has loaded others. */
  findSpotsAround: (point: Location) => Promise<MapElements.SpotRow[]>;
  /** The watched position; none before the first, or without the permission. */
  location?: Position;
  /** Asks at which of several places. */
  selector: RefObject<SheetModalHandle | null>;
};

/** Checking in from the map: at the one place within reach, or at the one that the user picks. */
export const useCheckIn = ({ loadedSpots, findSpotsAround, location, selector }: Options) => {
  const isFocused = useIsFocused();
  const sendCheckIn = useSendCheckIn();
  const { tellFailure } = useDialog();
  const [isLocating, setIsLocating] = useState(false);
  const [isCheckingIn, setIsCheckingIn] = useState(false);
  /** Where a press has found the user. It counts until the watch tells another place, which it may do late or not at all. */
  const [found, setFound] = useState<{ position: Position; insteadOf?: Position }>();

  /** Where the user stands, for as long as the map holds the places of somewhere else. */
  const [spotsHere, setSpotsHere] = useState<{ rows: MapElements.SpotRow[]; insteadOf: MapElements.SpotRow[] }>();

  const here = found && found.insteadOf === location ? found.position : location;
  const rows = spotsHere?.insteadOf === loadedSpots ? spotsHere.rows : loadedSpots;
  const candidates = here ? getCanCheckInSpots(here, rows) : [];

  const lastPress = useRef(-Infinity);
  /** Whoever has turned to something else in between means the next press, however soon it comes. */
  const closeSelector = useEvent(() => {
    lastPress.current = -Infinity;
    selector.current?.close();
  });

  const tellCheckInFailure = (failure: unknown) => tellFailure(checkInFailure(failure));
  const checkIn = useSingleFlight(async (spot: MapSpot, position: Position | undefined = here) => {
    if (!isFocused) return;
    sendClick(customMapEventCategories.MAP_CHECKIN_CHECKIN_BTN);
    selector.current?.close();
    setIsCheckingIn(true);
    try {
      await sendCheckIn(spot, position ?? (await getCurrentPosition()), { tellFailure: tellCheckInFailure });
    } catch (failure) {
      tellCheckInFailure(failure);
    }
    setSpotsHere(undefined);
    setIsCheckingIn(false);
  });

  /** The user may have left the map while the position and the places were on their way. */
  const tell = useEvent((label: string) => {
    if (isFocused) useSnackBarStore.getState().show({ label, position: "top" });
  });
  const offer = useEvent((position: Position, around: MapElements.SpotRow[]) => {
    if (!isFocused) return;
    setFound({ position, insteadOf: location });
    setSpotsHere({ rows: around, insteadOf: loadedSpots });
    const spots = getCanCheckInSpots(position, around);
    if (!spots.some(({ canGetBenefit }) => canGetBenefit)) {
      tell(isVague(position) ? `${weakSignal.title}\n${weakSignal.description}` : NO_SPOT_MESSAGE);
    } else if (spots.length === 1) {
      checkIn(spots[0], position);
    } else {
      selector.current?.present();
      sendView(customCheckInEventCategories.map_checkin_multi_modal);
    }
  });

  const findAndCheckIn = useSingleFlight(async () => {
    setIsLocating(true);
    try {
      const position = await getCurrentPosition();
      offer(position, await findSpotsAround(position));
    } catch (failure) {
      tell(AppError.from(failure).message);
    }
    setIsLocating(false);
  });

  return {
    /** Where the user could check in now, nearest first. */
    candidates,
    canCheckIn: !!here && !isVague(here) && candidates.some(({ canGetBenefit }) => canGetBenefit),
    isBusy: isLocating || isCheckingIn,
    /** Whether a press on the map's button counts. */
    takesPress: () => {
      const isSlip = Date.now() - lastPress.current < PAUSE;
      if (!isSlip) lastPress.current = Date.now();
      return !isSlip && !isLocating && !isCheckingIn;
    },
    closeSelector,
    checkIn,
    findAndCheckIn,
  };
};
