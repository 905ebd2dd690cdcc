import { AppError, requestPmDeviceWithPmServerInfo } from "@/api";
import { MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD } from "@/constants";
import { findRunningWalk } from "@/missions/dockOn/runningWalk";
import { useMountChecker } from "@/missions/dockOn/useMountChecker";
import { useDialog } from "@/hooks";
import { build, changed, MapElements } from "@/models";
import { useScreenNavigation } from "@/navigation";
import { getCurrentPosition } from "@/platform/location";

import type { Scan } from "./scan";

const { Device } = MapElements;

const OTHER_KICKBOARD = "선택한 킥보드와 다른 킥보드의\nQR코드가 촬영되었습니다";

type Options = {
  /** The kickboard that was picked on the map. */
  picked?: MapElements.Device;
  /** In development: tells why the kickboard would be refused, and goes on all the same. */
  isUnchecked: boolean;
};

/** From the scanned kickboard to the rules of walking it to a station. */
export const useDockOnScan = ({ picked, isUnchecked }: Options): Scan => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const { check, handleError, passCheck } = useMountChecker({ autoHandle: false, deviceSelected: Boolean(picked) });

  /** The picked one keeps what the map knew of it. Nothing for a kickboard that the service doesn't give. */
  const find = async (pmId: string): Promise<MapElements.Device | undefined> => {
    if (picked?.serial === pmId) return picked;
    try {
      const { rows } = await requestPmDeviceWithPmServerInfo(pmId);
      return build(Device, rows.at(0));
    } catch (failure) {
      if (AppError.from(failure).isPassing) throw failure;
      return undefined;
    }
  };

  /** The user may be the one who walks it, and the app never have heard that the walk had begun. */
  const goOnWith = async (device: MapElements.Device): Promise<boolean> => {
    const running = await findRunningWalk(device.id).catch(() => undefined);
    if (running) navigation.navigate("DockOnGuide", { device, running });
    return !!running;
  };

  const scan: Scan = async ({ pmId }) => {
    const device = await find(pmId);
    if (!device) return tellImpossible();
    if (device.isUsing || device.disabled) {
      if (!(await goOnWith(device))) await tellImpossible(device);
      return;
    }

    const location = await getCurrentPosition().catch(() => undefined);
    if (!location) return;
    if (isUnchecked) return passCheck(device, location);

    const offer = await check({ pmId, location }).catch(async (failure: unknown) => {
      const isInUse = AppError.from(failure).errorCode === "CANNOT_DOCK_ON_PROCEEDING_SPOT_ACTIVITY";
      if (!isInUse || !(await goOnWith(device))) throw failure;
    });
    if (!offer) return;
    if ((device.getDistance(location) ?? 0) > MOUNTABLE_DISTANCE_BETWEEN_USER_AND_KICKBOARD) {
      return void (await alert("zuva가 불가능한 기기예요"));
    }
    const offered = changed(device, {
      hasGoldenChance: offer.isGoldenActivity,
      dynamicPoint: device.dynamicPoint || offer.dynamicPoint,
    });
    navigation.navigate("DockOnRequiredGuide", { device: offered });
  };

  const tellImpossible = async (device?: MapElements.Device) => {
    if (picked && picked !== device) await alert(OTHER_KICKBOARD, "촬영한 킥보드는 zuva 불가능한 기기예요.");
    else await alert(device ? "zuva가 불가능한 기기예요" : "촬영한 킥보드는 zuva 불가능한 기기예요");
  };

  return async (code) => {
    if (!code.pmId) {
      if (picked) await alert(`${OTHER_KICKBOARD}.`, "촬영한 킥보드는 zuva 불가능한 기기예요.");
      else await alert("zuva가 불가능한 기기예요.");
      return;
    }
    try {
      await scan(code);
    } catch (failure) {
      await handleError(failure);
    }
  };
};
