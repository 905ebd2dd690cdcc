import { requestPmDeviceWithPmServerInfo, requestTodaysSpotActivities, type SpotActivityRow } from "@/api";
import { spotActivityType, storageKey } from "@/constants";
import { build, MapElements } from "@/models";
import { navigationRef } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";

/** After that a dock-on has ended, however long its kickboard took to unlock. */
const LONGEST = 5 * 60_000;

/** The user's own dock-on that goes on at the service; with a kickboard, only if it is that one's. */
export const findRunningWalk = async (pmDeviceId?: number): Promise<SpotActivityRow | undefined> => {
  const running = { pmDeviceId, spotActivityTypes: [spotActivityType.DOCK_ON], isSuccessNull: true };
  return (await requestTodaysSpotActivities(running)).rows.at(0);
};

/** Called when a dock-on is asked for, so that the app finds back to it when it was ended on the way. */
export const rememberWalk = ({ serial }: MapElements.Device): void => {
  const walk = JSON.stringify({ serial, askedAt: Date.now() });
  void storage.setItem(storageKey.common.RUNNING_WALK, walk).catch(() => {});
};

/** Leads back to the walk on which the app was ended, if it still runs. */
export const openRememberedWalk = async (): Promise<void> => {
  const stored = await storage.getItem(storageKey.common.RUNNING_WALK);
  if (!stored) return;
  const { serial, askedAt } = JSON.parse(stored) as { serial: string; askedAt: number };
  if (Math.abs(Date.now() - askedAt) > LONGEST) return storage.removeItem(storageKey.common.RUNNING_WALK);
  const running = await findRunningWalk();
  if (!running) return;
  const { rows } = await requestPmDeviceWithPmServerInfo(serial);
  navigationRef.navigate("DockOnGuide", { device: build(MapElements.Device, rows[0]), running });
};
