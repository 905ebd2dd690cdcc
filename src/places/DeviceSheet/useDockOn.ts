import { customDockOnEventCategories, sendCustomDetailEvent } from "@/analytics";
import { MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD } from "@/constants";
import { useMountChecker } from "@/missions/dockOn/useMountChecker";
import { useDialog } from "@/hooks";
import type { MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";
import { useDeviceSheetStore } from "@/stores";

/** The ways from a kickboard on the map to its scan: after the service has agreed, or in development at once. */
export const useDockOn = (device: MapElements.Device) => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const { check, handleError } = useMountChecker({ autoHandle: false, deviceSelected: false });
  /** The user may have gone on to another kickboard, and doesn't want to hear of this one any more. */
  const isOnShow = () => useDeviceSheetStore.getState().device?.id === device.id;

  const sendClick = () => {
    const key = device.hasGoldenChance
      ? customDockOnEventCategories.MAP_STAND_GOLDKICK_MODAL_BTN
      : customDockOnEventCategories.MAP_KICK_STAND_PIN_MODAL_STAND_BTN;
    sendCustomDetailEvent({ key, action: "click" });
  };
  const scan = () => navigation.navigate("QrCamera", { device });

  const dockOn = async (): Promise<void> => {
    sendClick();
    try {
      const location = await getCurrentPosition();
      await check({ pmId: device.serial ?? "", location });
      if (!isOnShow()) return;
      const distance = device.getDistance(location) ?? 0;
      if (distance <= MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD) scan();
      else await alert("지금 이 킥보드를 찾아서\nzuva를 해보세요.");
    } catch (failure) {
      if (isOnShow()) await handleError(failure);
    }
  };

  const dockOnUnchecked = () => {
    sendClick();
    scan();
  };

  return { dockOn, dockOnUnchecked };
};
