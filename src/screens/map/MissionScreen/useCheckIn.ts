import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useState } from "react";

import { customCheckInEventCategories, customMapEventCategories, sendClick, sendView } from "@/analytics";
import { AppError } from "@/api";
import type { SheetModalHandle } from "@/components";
import { useEvent, useSingleFlight } from "@/hooks";
import type { MapElements } from "@/models";
import { tellCheckInFailure, useSendCheckIn } from "@/places/checkIn";
import { getCurrentPosition } from "@/platform/location";
import { useSnackBarStore } from "@/stores";
import type { Location } from "@/utils";

import type { MapSpot } from "./elements";
import { getCanCheckInSpots } from "./nearbySpots";

const NO_SPOT_MESSAGE = "근처에 체크인 가능한 스팟이 없어요\n지도에서 체크인 가능한 스팟을 찾아보세요";

type Options = {
  /** The loaded places. */
  rows: MapElements.SpotRow[];
  /** The watched position; none before the first, or without the permission. */
  location?: Location;
  /** Asks at which of several places. */
  selector: RefObject<SheetModalHandle | null>;
};

/** Checking in from the map: at the one place within reach, or at the one that the user picks. */
export const useCheckIn = ({ rows, location, selector }: Options) => {
  const isFocused = useIsFocused();
  const sendCheckIn = useSendCheckIn();
  const [isLocating, setIsLocating] = useState(false);
  const [isCheckingIn, setIsCheckingIn] = useState(false);
  /** Stands in for a watched position that is slow to come. */
  const [freshLocation, setFreshLocation] = useState<Location>();

  const here = location ?? freshLocation;
  const candidates = here ? getCanCheckInSpots(here, rows) : [];

  const checkIn = useSingleFlight(async (spot: MapSpot) => {
    if (!isFocused) return;
    sendClick(customMapEventCategories.MAP_CHECKIN_CHECKIN_BTN);
    selector.current?.close();
    setIsCheckingIn(true);
    try {
      await sendCheckIn(spot, here ?? (await getCurrentPosition()));
    } catch (failure) {
      tellCheckInFailure(failure);
    }
    setIsCheckingIn(false);
  });

  const show = (label: string) => useSnackBarStore.getState().show({ label, position: "top" });

  /** The user may have left the map, and the map may have loaded more, before the position was there. */
  const checkInAround = useEvent((position: Location) => {
    if (!isFocused) return;
    setFreshLocation(position);
    const spots = getCanCheckInSpots(position, rows);
    if (!spots.some(({ canGetBenefit }) => canGetBenefit)) {
      show(NO_SPOT_MESSAGE);
    } else if (spots.length === 1) {
      checkIn(spots[0]);
    } else {
      selector.current?.present();
      sendView(customCheckInEventCategories.map_checkin_multi_modal);
    }
  });

  const findAndCheckIn = useSingleFlight(async () => {
    setIsLocating(true);
    await getCurrentPosition().then(checkInAround, (failure) => show(AppError.from(failure).message));
    setIsLocating(false);
  });

  return {
    /** Where the user could check in now, nearest first. */
    candidates,
    isBusy: isLocating || isCheckingIn,
    checkIn,
    findAndCheckIn,
  };
};
