import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";

import { sendClick, sendView } from "@/analytics";
import { AppError } from "@/api";
import { refreshAfterCheckIn, useSingleFlight } from "@/hooks";
import type { MapElements } from "@/models";
import { getCurrentPosition } from "@/platform/location";
import { useAlertStore } from "@/stores";
import type { Location } from "@/utils";

import type { CheckInSpot } from "./CheckInButton";

type Options = {
  /** None while it loads, and where it can't be. */
  spot?: CheckInSpot | null;
  type: MapElements.Spot.Type;
  /** The event of an accepted press. */
  clickEvent: string;
  /** Of the message that the user is too far away, and of its button. */
  tooFarEvents?: { view: string; click: string };
  /** Sends the check-in, and gives the way to the screen that shows what it brought. */
  post: (spotId: number, location: Location) => Promise<() => void>;
  /** In place of the service's own message. */
  messageOf?: (failure: AppError) => string;
};

/** What a press on the check-in button of a place's sheet or page does. */
export const useSpotCheckIn = ({
  spot,
  type,
  clickEvent,
  tooFarEvents,
  post,
  messageOf = ({ message }) => message,
}: Options) => {
  const isFocused = useIsFocused();
  const [isCheckingIn, setIsCheckingIn] = useState(false);

  const tellTooFar = () => {
    const isShown = useAlertStore.getState().show({
      title: "체크인은 스팟 근처에서 할 수 있어요",
      actions: [
        {
          label: "확인",
          onPress: () => tooFarEvents && sendClick(tooFarEvents.click),
        },
      ],
    });
    if (isShown && tooFarEvents) sendView(tooFarEvents.view);
  };

  const checkIn = useSingleFlight(async () => {
    if (!spot || !isFocused) return;
    setIsCheckingIn(true);
    sendClick(clickEvent, { label: spot.name });
    try {
      const location = await getCurrentPosition();
      if (spot.canCheckIn(location)) {
        const showResult = await post(spot.id, location);
        refreshAfterCheckIn({ type, id: spot.id });
        showResult();
      } else {
        tellTooFar();
      }
    } catch (failure) {
      useAlertStore.getState().show({ title: messageOf(AppError.from(failure)), actions: [{ label: "확인" }] });
    }
    setIsCheckingIn(false);
  });

  return { checkIn, isCheckingIn };
};
