import { useState } from "react";

import { sendClick, sendView } from "@/analytics";
import { useDialog, useSingleFlight } from "@/hooks";
import { StoreSpot } from "@/models";
import { useWhenInFront } from "@/navigation/useWhenInFront";
import { getCurrentPosition, type Position } from "@/platform/location";
import { isVague } from "@/utils";

import type { CheckInSpot } from "./CheckInButton";
import { checkInFailure } from "./checkInFailure";
import { type CheckInPlace, useSendCheckIn } from "./useSendCheckIn";
import { weakSignal } from "./weakSignal";

type Options = {
  /** The one on show; none while it loads, and where it can't be. */
  spot?: CheckInSpot | null;
  type: CheckInPlace["type"];
  /** The event of an accepted press. */
  clickEvent: string;
  /** Of the message that the user is too far away, and of its button. */
  tooFarEvents?: { view: string; click: string };
};

/** What a press on the check-in button of a place's sheet or page does. */
export const usePressCheckIn = ({ spot, type, clickEvent, tooFarEvents }: Options) => {
  const whenInFront = useWhenInFront();
  const { tell, tellFailure } = useDialog();
  const sendCheckIn = useSendCheckIn();
  const [isCheckingIn, setIsCheckingIn] = useState(false);

  const tellTooFar = (position: Position) => {
    if (tooFarEvents) sendView(tooFarEvents.view);
    tell({
      ...(isVague(position) ? weakSignal : { title: "체크인은 스팟 근처에서 할 수 있어요" }),
      actions: [
        {
          label: "확인",
          onPress: () => tooFarEvents && sendClick(tooFarEvents.click),
        },
      ],
    });
  };

  const tellRefusal = (failure: unknown) => tellFailure(type === "store" ? checkInFailure(failure) : failure);
  const checkIn = useSingleFlight(async () => {
    if (!spot) return;
    setIsCheckingIn(true);
    sendClick(clickEvent, { label: spot.name });
    try {
      const location = await getCurrentPosition();
      const promisedPoint = spot instanceof StoreSpot && spot.canGetBenefitStore ? spot.checkInAd?.cash : undefined;
      if (spot.canCheckIn(location)) {
        await sendCheckIn({ type, id: spot.id, promisedPoint }, location, { tellFailure: tellRefusal });
      } else {
        whenInFront(() => tellTooFar(location));
      }
    } catch (failure) {
      tellRefusal(failure);
    }
    setIsCheckingIn(false);
  });

  return { checkIn, isCheckingIn };
};
