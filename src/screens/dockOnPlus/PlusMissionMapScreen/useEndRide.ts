import { useState } from "react";

import { customDockOnPlusEventCategories as events, sendClick } from "@/analytics";
import { requestFetchCanParking } from "@/api";
import { useDialog, useSingleFlight } from "@/hooks";
import type { TargetStation } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { tellFailure } from "@/stores";
import type { Location } from "@/utils";

import { currentMissionWith } from "../shared/currentMission";
import { endRide } from "../shared/endRide";

/** Ends the ride before its goal; where kickboards must not stand, another screen warns first. */
export const useEndRide = ({ device, position }: { device?: TargetStation.TargetPm; position?: Location }) => {
  const navigation = useScreenNavigation();
  const { confirm } = useDialog();
  const [isEnding, setIsEnding] = useState(false);

  const end = useSingleFlight(async () => {
    if (!device) return;
    sendClick(events.KICKMAP_PLUS_MODAL_PROG_CANCEL_BTN);
    const goesOn = await confirm(
      "zuva플러스 절차를 종료하시겠어요?",
      "zuva 플러스 참여 후 종료하는 경우에는 zuva 실패 처리돼요.",
      { altOK: "계속하기", altCancel: "종료하기", dismissable: false },
    );
    if (goesOn === null) return;
    sendClick(goesOn ? events.POPUP_PLUS_PROG_STOP_CANCEL_BTN : events.POPUP_PLUS_PROG_STOP_GOON_BTN);
    if (goesOn) return;

    setIsEnding(true);
    try {
      const { areaType } = await requestFetchCanParking(device.pmDevice.pmId);
      if (areaType === "NO_PARKING") {
        if (navigation.isFocused()) navigation.navigate("PlusNoParkingZoneGuide", { targetPmId: device.id });
      } else {
        const { activityId } = await currentMissionWith(device.id);
        if (activityId !== null) await endRide({ activityId, targetPmId: device.id, position });
      }
    } catch (failure) {
      tellFailure(failure);
    }
    setIsEnding(false);
  });

  return { end, isEnding };
};
