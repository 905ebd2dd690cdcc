import { AppError, client, requestFetchDockOnAvailability, requestFetchNearestSpot } from "@/api";
import type { useDialog } from "@/hooks";
import type { MapElements } from "@/models";
import { navigationRef } from "@/navigation";
import { config } from "@/platform/config";
import { type Location, now, sleep } from "@/utils";

type Dialogs = ReturnType<typeof useDialog>;

/** Farther away nobody stands before the kickboard. */
const REACH_METRES = 120;

const freeFromStation = async ({ rxModuleId }: MapElements.Device) => {
  const report = {
    evt_type: "DOCKOFF",
    rx_id: rxModuleId,
    station_index: "123456789A",
    slot_index: 0,
    timestamp: now().toISOString(),
  };
  await client.post("/v1/dock/status", report, { headers: { "x-api-key": config.DOCK_STATUS_KEY } });
};

/** What today's failures forbid; they are forgotten, so that the next try finds none. */
const forgetFailures = async (device: MapElements.Device) => {
  try {
    await requestFetchDockOnAvailability(device.id);
  } catch (failure) {
    const { errorCode } = AppError.from(failure);
    const hasFailedToday = errorCode === "CANNOT_DOCK_ON_BECAUSE_ALREADY_FAIL_TODAY";
    const hasFailedThrice = errorCode === "CANNOT_DOCK_ON_BECAUSE_CONSECUTIVE_3_FAILURES";
    if (errorCode && !hasFailedToday && !hasFailedThrice) throw failure;
    if (errorCode) await client.delete("/customers/me/spot-activities");
    return { hasFailedToday, hasFailedThrice };
  }
  return { hasFailedToday: false, hasFailedThrice: false };
};

/** For development: says why a kickboard would be refused, clears what can be cleared, and goes on all the same. */
export const passCheck = async (device: MapElements.Device, location: Location, { alert, confirm }: Dialogs) => {
  if (config.ENV !== "DEVELOPMENT") return;
  try {
    const isUserFar = (device.getDistance(location) ?? 0) > REACH_METRES;
    const { row: station } = await requestFetchNearestSpot(device.location ?? location, "stationOnly");
    await sleep(500);

    if (device.isParked) {
      const question = "기기가 주차되어 있습니다.\n탈거 하시겠습니까?";
      if (!(await confirm("[TEST]", question, { altOK: "탈거", altCancel: "취소" }))) return;
      await freeFromStation(device);
      await alert("[TEST]", "탈거되었습니다. 5분 후 시도할 수 있습니다.");
      return;
    }

    const { hasFailedToday, hasFailedThrice } = await forgetFailures(device);
    if (isUserFar || !station.isWithin100Meters || hasFailedToday || hasFailedThrice) {
      const lines = [
        `사용자 거리 초과: ${isUserFar}`,
        `스테이션 거리 초과: ${!station.isWithin100Meters}`,
        `오늘 실패: ${hasFailedThrice ? "unknown" : hasFailedToday}`,
        `오늘 3회 연속 실패: ${hasFailedToday ? "unknown" : hasFailedThrice}`,
      ];
      await alert(`[${device.companyEnum.toUpperCase()} - ${device.serial}]`, lines.join("\n"));
    }
    navigationRef.navigate("DockOnRequiredGuide", { device });
  } catch (failure) {
    const { errorCode, name, message } = AppError.from(failure);
    if (errorCode) await alert("Error", errorCode);
    else await alert(name, message, { type: "Error", dismissable: false });
  }
};
