import { useEffect, useRef, useState } from "react";

import { AppError, type SpotGroupWithCustomerInfo } from "@/api";
import { spotActivityType, strings } from "@/constants";
import { useDialog } from "@/hooks";
import { deviceViewActivity, type SlotRow } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { useStationActivityStore } from "@/stores";

import { canGetDeviceBenefit, getDeviceIsGbike, getSlots } from "../../../rules";

export type ActedSlot = {
  spotGroup: SpotGroupWithCustomerInfo;
  slot: SlotRow;
  /** Where the slot stands in the station's list. */
  position: number;
  refetch: () => Promise<{ data?: SpotGroupWithCustomerInfo }>;
};

/** What begins at a slot. Each action finds out where it leads; whoever has closed the sheet meanwhile isn't led there. */
export const useSlotActions = ({ spotGroup, slot, position, refetch }: ActedSlot) => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const { setPmDeviceId, setPmDevice, setPreviousSpotGroup } = useStationActivityStore();
  const [isRunning, setIsRunning] = useState(false);
  const isOnShow = useRef(false);
  useEffect(() => {
    isOnShow.current = true;
    return () => {
      isOnShow.current = false;
    };
  }, []);

  const board = slot.pmDevice;
  const place = { spotGroupId: spotGroup.id, selectedSlotNumber: position, fromStation: true };
  const scan = () => navigation.navigate("QrCamera", { isRental: true });

  const tellNotParked = () =>
    void alert(strings.RETRY_ON_PARKED_STATE, strings.TEMPLATE_RENTAL_DOCK_FLOW(strings.DOCK_OFF));

  const isParkedNow = async () => {
    const { data } = await refetch();
    return !!data && !!getSlots(data)[position]?.pmDevice;
  };

  const findDockOff = async () => {
    if (!(await isParkedNow()) || !board) return tellNotParked;
    const { id: deviceId, pmId, rxId } = board;
    if (!deviceId || !pmId || !rxId) return scan;
    setPreviousSpotGroup({ deviceId, pmId, rxId, spotGroup });
    const params = { ...place, deviceViewActivity: deviceViewActivity.DOCK_OFF };
    if (await canGetDeviceBenefit(board)) {
      return () => navigation.navigate("DeviceActivityGuide", { ...params, isBonusDevice: true });
    }
    return () => navigation.navigate("DeviceActivityConfirm", { ...params, previous: spotActivityType.DOCK_OUT });
  };

  const findRental = async () => {
    if (!board) return () => void alert(strings.MESSAGE_INVALID_ACCESS);
    const isParked = await isParkedNow();
    if (!isParked && slot.shouldDockOut) return tellNotParked;
    if (!board.id || !board.pmId || !board.rxId) return scan;
    setPmDevice({ device: board, pmCompany: board.pmCompany });
    const params = { ...place, deviceViewActivity: deviceViewActivity.RENTAL, isGbike: getDeviceIsGbike(board) };
    if (await canGetDeviceBenefit(board)) {
      return () => navigation.navigate("DeviceActivityGuide", { ...params, isBonusDevice: true });
    }
    setPmDeviceId(board.id);
    const previous = spotActivityType.DOCK_OUT_FOR_PM_SERVICE;
    return () => navigation.navigate("DeviceActivityConfirm", { ...params, previous, isParked: isParkedNow });
  };

  const run = async (findWay: () => Promise<() => void>, tell: (message: string) => void) => {
    setIsRunning(true);
    try {
      const goOn = await findWay();
      if (isOnShow.current) goOn();
    } catch (failure) {
      if (isOnShow.current) tell(AppError.from(failure).message);
    }
    setIsRunning(false);
  };

  return {
    isRunning,
    dockOff: () => run(findDockOff, (message) => void alert(message)),
    rent: () => run(findRental, (message) => void alert("", message)),
  };
};
