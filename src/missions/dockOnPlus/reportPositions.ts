import { requestCreateUserLocation, requestFetchPlusParkingStatus } from "@/api";
import { colors, plusParkingActivityType } from "@/constants";
import { isBackgroundTaskRunning, startBackgroundTask, stopBackgroundTask } from "@/platform/background";
import { getCurrentPosition } from "@/platform/location";
import { useUserStore } from "@/stores";
import { sleep } from "@/utils";

const REPORT_EVERY = 30_000;

/** Gives false once the ride is over. */
const report = async (): Promise<boolean> => {
  const { row } = await requestFetchPlusParkingStatus();
  if (row.activityStatus !== plusParkingActivityType.ON_ACTIVITY || !row.activityId) return false;
  await requestCreateUserLocation({ activityId: row.activityId, location: await getCurrentPosition() });
  return true;
};

/** Without a position or a connection the ride still goes on, and so do the reports. */
const reportWhileRiding = async () => {
  while (isBackgroundTaskRunning() && useUserStore.getState().user) {
    if (!(await report().catch(() => true))) break;
    await sleep(REPORT_EVERY);
  }
  await stopBackgroundTask();
};

/** Tells the service where the rider is until the ride ends, also while the app is behind others. */
export const reportPositions = (): void => {
  if (isBackgroundTaskRunning()) return;
  startBackgroundTask(reportWhileRiding, {
    name: "userLocationTracking",
    title: "zuva 플러스가 진행중입니다.",
    text: "zuva 플러스 진행중인 경우 앱을 종료하지 마세요.",
    color: colors.MAIN5,
    link: "orvesta",
  }).catch(() => {});
};
