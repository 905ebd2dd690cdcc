import { useIsFocused } from "@react-navigation/native";
import { type RefObject, useState } from "react";

import { customCheckInEventCategories, customMapEventCategories, sendClick, sendView } from "@/analytics";
import { AppError, requestPersonalSpotCheckIn, requestSharedSpotCheckIn, requestStoreSpotCheckIn } from "@/api";
import type { SheetModalHandle } from "@/components";
import { refreshAfterCheckIn, useEvent, useSingleFlight, useSpotCheckin } from "@/hooks";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useAlertStore, useSnackBarStore } from "@/stores";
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
  const navigation = useScreenNavigation();
  const isFocused = useIsFocused();
  const { sharedSpotCheckInResult } = useSpotCheckin();
  const [isLocating, setIsLocating] = useState(false);
  const [isCheckingIn, setIsCheckingIn] = useState(false);
  /** Stands in for a watched position that is slow to come. */
  const [freshLocation, setFreshLocation] = useState<Location>();

  const here = location ?? freshLocation;
  const candidates = here ? getCanCheckInSpots(here, rows) : [];

  /** Gives the way to the screen that shows what the check-in brought. */
  const post = async ({ type, id: spotId }: MapSpot, at: Location) => {
    switch (type) {
      case "personalSpot": {
        const activity = await requestPersonalSpotCheckIn({ location: at, spotId });
        return () => navigation.navigate("PersonalSpotCheckInComplete", { activity });
      }
      case "spotGroup": {
        const activity = await requestSharedSpotCheckIn({ location: at, spotId });
        return () => sharedSpotCheckInResult(activity);
      }
      case "store": {
        const activity = await requestStoreSpotCheckIn({ location: at, spotId });
        return () => navigation.navigate("StoreSpotCheckInComplete", { activity, spotId });
      }
    }
  };

  const checkIn = useSingleFlight(async (spot: MapSpot) => {
    if (!isFocused) return;
    sendClick(customMapEventCategories.MAP_CHECKIN_CHECKIN_BTN);
    selector.current?.close();
    setIsCheckingIn(true);
    try {
      const showResult = await post(spot, here ?? (await getCurrentPosition()));
      refreshAfterCheckIn(spot);
      showResult();
    } catch (failure) {
      const { errorCode, message } = AppError.from(failure);
      const title = errorCode === "CONCURRENCY_CHECK_IN" ? "잠시 후 다시 체크인 해주세요!" : message;
      useAlertStore.getState().show({ title, actions: [{ label: "확인" }] });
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
