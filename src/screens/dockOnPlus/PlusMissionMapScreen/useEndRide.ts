/*
 * Ends a running ride in steps that can each stop it: the question, the check of the parking area,
 * then the giving up. Where parking is barred it hands over to the guide screen and gives nothing
 * up itself. The loading flag covers the server calls only, not the time the question is open.
 */
import { useState } from "react";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { requestFetchCanParking } from "@/api";
import { useDialog, useSingleFlight } from "@/hooks";
import { useEndQuestion } from "@/missions/dockOnPlus/useEndQuestion";
import type { TargetStation } from "@/models";
import { useScreenNavigation } from "@/navigation";
import type { Location } from "@/utils";

import { currentMissionWith } from "../shared/currentMission";
import { useGiveUpRide } from "../shared/useGiveUpRide";

/** Ends the ride before its goal; where kickboards must not stand, another screen warns first. */
export const useEndRide = ({ device, position }: { device?: TargetStation.TargetPm; position?: Location }) => {
  const navigation = useScreenNavigation();
  const { tellFailure } = useDialog();
  const giveUpRide = useGiveUpRide();
  const askToEnd = useEndQuestion("zuva 플러스 참여 후 종료하는 경우에는 zuva 실패 처리돼요.");
  const [isEnding, setIsEnding] = useState(false);

  const end = useSingleFlight(async () => {
    if (!device) return;
    sendClick(events.KICKMAP_PLUS_MODAL_PROG_CANCEL_BTN);
    const answer = await askToEnd();
    // Null is neither of the two choices, so it leaves without recording a click.
    if (answer === null) return;
    sendClick(answer === "goOn" ? events.POPUP_PLUS_PROG_STOP_CANCEL_BTN : events.POPUP_PLUS_PROG_STOP_GOON_BTN);
    if (answer === "goOn") return;

    setIsEnding(true);
    try {
      // The area is asked for by the id of the device, while the guide and the mission go by the
      // id of the target.
      const { areaType } = await requestFetchCanParking(device.pmDevice.pmId);
      if (areaType === "NO_PARKING") {
        navigation.navigate("PlusNoParkingZoneGuide", { targetPmId: device.id });
      } else {
        // Looked up at the moment of ending; without an activity id there is no call to give up.
        const { activityId } = await currentMissionWith(device.id);
        if (activityId) await giveUpRide({ activityId, targetPmId: device.id, position });
      }
    } catch (failure) {
      tellFailure(failure);
    }
    // Reached after a failure too, since the catch has dealt with it, so the button does not stay
    // loading.
    setIsEnding(false);
  });

  return { end, isEnding };
};
