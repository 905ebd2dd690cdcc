import { requestPmDeviceWithPmServerInfo, requestSpotActivities, type SpotActivityRow } from "@/api";
import { inBackground } from "@/api/request";
import { spotActivityType, storageKey } from "@/constants";
import { build, MapElements } from "@/models";
import type { ScreenName } from "@/navigation";
import { navigationRef, rootStack } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";
import { now } from "@/utils";

/** By then a dock-on has long ended, and whoever has walked knows how. */
const MEMORY = 30 * 60_000;
/** No two walks begin so soon after each other, and clocks differ by less. */
const LEEWAY = 2 * 60_000;

/** The user's own dock-ons of the last while, the last one first. Days don't matter: a walk may lead over midnight. */
const fetchWalks = async (
  age: number,
  filters: Pick<Parameters<typeof requestSpotActivities>[0], "pmDeviceId" | "isSuccessNull"> = {},
): Promise<SpotActivityRow[]> => {
  const spotActivityTypes = [spotActivityType.DOCK_ON];
  const { rows } = await requestSpotActivities({ ...filters, spotActivityTypes, direction: "DESC" });
  return rows.filter(({ createdAt }) => now().diff(createdAt) <= age + LEEWAY);
};

/** The user's own dock-on of this kickboard that goes on at the service. */
export const findRunningWalk = async (pmDeviceId: number): Promise<SpotActivityRow | undefined> =>
  (await fetchWalks(MEMORY, { pmDeviceId, isSuccessNull: true })).at(0);

const { RUNNING_WALK } = storageKey.common;

/** Called when a dock-on is asked for, so that the app finds back to it when it was ended on the way. */
export const rememberWalk = ({ serial }: MapElements.Device): void => {
  const walk = JSON.stringify({ serial, askedAt: Date.now() });
  void storage.setItem(RUNNING_WALK, walk).catch(() => {});
};

/** Called when the user knows how it has ended. */
export const forgetWalk = (): void => void storage.removeItem(RUNNING_WALK).catch(() => {});

/** Where a push leads that tells of a walk's reward. */
const rewardPages: (ScreenName | undefined)[] = ["GoldenChanceRandomPoint", "PointHistory", "Roulette"];

/** Leads back to the walk on which the app was ended: it may still run, or nobody has told yet how it has ended. */
export const openRememberedWalk = async (): Promise<void> => {
  const stored = await storage.getItem(RUNNING_WALK);
  if (!stored) return;
  // Whoever has signed in again on the way is there already.
  if (rootStack()?.routes.some(({ name }) => name === "DockOnTimer")) return;
  const { serial, askedAt } = JSON.parse(stored) as { serial: string; askedAt: number };
  const age = Math.abs(Date.now() - askedAt);
  if (age > MEMORY) return forgetWalk();
  const [activity] = await inBackground(() => fetchWalks(age));
  if (!activity) return;
  const hasEnded = typeof activity.isSuccess === "boolean";
  if (hasEnded && rewardPages.includes(navigationRef.currentRouteName())) return forgetWalk();
  if (hasEnded && !activity.activityStartAt) {
    forgetWalk();
    return navigationRef.navigate("DockOnUnlockFailure");
  }
  const { rows } = await inBackground(() => requestPmDeviceWithPmServerInfo(serial));
  const device = build(MapElements.Device, rows[0]);
  if (hasEnded) navigationRef.navigate("DockOnTimer", { activity, device });
  else navigationRef.navigate("DockOnGuide", { device, running: activity });
};
