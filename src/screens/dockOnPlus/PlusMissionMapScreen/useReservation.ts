/*
 * Reserves and cancels for one kickboard, each action in its own single flight with its own
 * loading flag. Reserving runs through checks on the station, the gate, the position and the
 * distance; the first that fails answers the user and stops, and what is left goes to the shared
 * reserve function. Cancelling asks first, then finds the reservation and leaves the screen once
 * it is gone.
 */
import { useState } from "react";

import { RESERVATION_LIMIT_BOUNDARY_METER, RESERVATION_LIMIT_TIME } from "@/constants";
import { useDialog, useSingleFlight } from "@/hooks";
import { useCheckCanDockOnPlus } from "@/missions/dockOnPlus/useCheckCanDockOnPlus";
import { cancelReservation, useReserve } from "@/missions/dockOnPlus/useReserve";
import type { TargetStation } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCoordDistanceMeter, type Location } from "@/utils";

import { currentMissionWith } from "../shared/currentMission";

type Options = { targetPmId: number; station?: TargetStation; position?: Location };

/** Reserves the kickboard for the chosen station, and gives the reservation up again. */
export const useReservation = ({ targetPmId, station, position }: Options) => {
  const navigation = useScreenNavigation();
  const { alert, tellFailure } = useDialog();
  const { checkCanDockOnPlus } = useCheckCanDockOnPlus();
  const { reserve: reserveKickboard, tellWhyNot, askToCancel } = useReserve();
  const [isReserving, setIsReserving] = useState(false);
  const [isCancelling, setIsCancelling] = useState(false);

  // The station and position are those of the render the press came from, even when the gate takes
  // a while to answer.
  const tryToReserve = async () => {
    if (!station) return alert("유효하지 않은 접근입니다");
    const { callback: openGate } = await checkCanDockOnPlus();
    if (openGate) return openGate();
    if (!position) {
      return alert("현재 위치 정보를 확인할 수 없어요", "설정에서 위치 권한을 허용해야 예약 가능해요!");
    }
    const { pmLocation, pmDevice } = station.targetPm;
    // Only a greater distance is refused; one exactly at the limit passes.
    if (getCoordDistanceMeter(pmLocation, position) > RESERVATION_LIMIT_BOUNDARY_METER) {
      return alert("킥보드와 너무 멀리 떨어져 있어요", "킥보드와 일정거리 이내 있을 때 예약 가능해요!");
    }
    const { pmCompanyName, pmCompanyLogo } = pmDevice.pmCompany;
    await reserveKickboard({
      targetPmId,
      station: station.spotGroup,
      reward: station.formattedRewardValue,
      position,
      kickboard: { pmCompanyName, pmCompanyLogo, maskedSerial: pmDevice.maskedSerial },
      limitTime: RESERVATION_LIMIT_TIME,
    });
  };

  const reserve = useSingleFlight(async () => {
    setIsReserving(true);
    // A rejection ends in tellWhyNot, so the line that clears the flag is still reached.
    await tryToReserve().catch(tellWhyNot);
    setIsReserving(false);
  });

  const cancel = useSingleFlight(async () => {
    if (!(await askToCancel())) return;
    setIsCancelling(true);
    try {
      // The id is fetched here because the hook is given only the kickboard. A failure in this
      // step or the next skips the way back to the top.
      const { reservationId } = await currentMissionWith(targetPmId);
      await cancelReservation(reservationId);
      navigation.popToTop();
    } catch (failure) {
      tellFailure(failure);
    }
    setIsCancelling(false);
  });

  return { reserve, isReserving, cancel, isCancelling };
};
