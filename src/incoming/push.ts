import { requestFetchPlusActivity } from "@/api";
import { plusParkingActivityType, type PlusParkingActivityType, storageKey } from "@/constants";
import { navigationRef } from "@/navigation/navigationRef";
import { storage } from "@/platform/storage";
import { noteDeed } from "@/query";
import {
  afterAlert,
  getIsLaunched,
  tellFailureAnywhere,
  useDockOnPlusActivityStore,
  useBottomSheetModalStore,
  useUserStore,
} from "@/stores";

import {
  type IncomingRoute,
  type Payload,
  routeOfFirstCompletion,
  routeOfPayload,
  routeOfRoulette,
} from "./pushRoutes";

export { getFcmToken } from "@/platform/push";

/** The kind of notification under which the phone's settings list those of the app. */
export const notificationChannelInfo = { id: "orvesta_notification", name: "푸시 알림" };

const lostRides: PlusParkingActivityType[] = [
  plusParkingActivityType.FORCE_CANCEL_ACTIVITY,
  plusParkingActivityType.TIMEOUT_CANCEL_ACTIVITY,
  plusParkingActivityType.SELF_CANCEL_ACTIVITY,
];

/** How a ride has ended is the service's to say, not the push's. */
const openPlusResult = async (activityId: number, params: object): Promise<void> => {
  const { status } = (await requestFetchPlusActivity(activityId)).row;
  const isSuccess = status === plusParkingActivityType.FINISHED_ACTIVITY;
  if (isSuccess || lostRides.includes(status)) {
    const { activity, setIsPolling } = useDockOnPlusActivityStore.getState();
    const last = activity?.activityId === activityId ? activity : undefined;
    if (last) {
      // The watch over the ride needn't tell it a second time.
      setIsPolling(false);
      noteDeed();
    }
    // The push doesn't name the station, by which the sum is known.
    const spotGroupId = last?.spotGroupId ?? undefined;
    navigationRef.openOverTabs("DockOnPlusResult", { ...params, activityId, spotGroupId, isSuccess });
  } else navigationRef.navigate("PlusMissionHistory");
};

export const openRoute = ({ name, screen, params }: IncomingRoute): void => {
  const activityId = params?.activityId;
  if (name === "DockOnPlusResult" && typeof activityId === "number") {
    return afterAlert(() => void openPlusResult(activityId, { ...params }).catch(tellFailureAnywhere));
  }
  navigationRef.follow(name === "MainTab" ? { name, params: { screen, params } } : { name, params: { ...params } });
};

/** While the app is still starting, the route waits in the storage until the splash has finished. */
const openOrKeep = (route: IncomingRoute): void => {
  if (getIsLaunched()) openRoute(route);
  else void storage.setItem(storageKey.common.PUSH, JSON.stringify(route)).catch(() => {});
};

/** Goes where a push or an entry of the inbox leads. */
export const handlePayloadNavigate = ({ data, from }: { data: Payload; from: "push" | "notificationList" }): void => {
  const route = routeOfPayload(data);
  if (from === "push") openOrKeep(route);
  else openRoute(route);
};

/** Somebody who isn't signed in is asked to, and goes on once that is done. */
export const whenSignedIn = (goOn: () => void): void => {
  if (useUserStore.getState().user) return goOn();
  useBottomSheetModalStore.getState().showSignInModal();
  const stop = useBottomSheetModalStore.subscribe(({ signInModalVisible }) => {
    if (signInModalVisible) return;
    stop();
    if (useUserStore.getState().user) goOn();
  });
};

/** A notification was tapped: it may have started the app, and no screen may be there yet. */
export const onNotification = (data: Payload): void => {
  const firstCompletion = routeOfFirstCompletion(data);
  if (firstCompletion) return openOrKeep(firstCompletion);
  if (getIsLaunched() && !useUserStore.getState().user) return whenSignedIn(() => onNotification(data));
  // It tells of something new, maybe on the very screen that is open.
  if (getIsLaunched()) noteDeed();

  const roulette = routeOfRoulette(data);
  if (roulette) openOrKeep({ ...roulette, params: { ...roulette.params, isPush: true } });
  else handlePayloadNavigate({ data, from: "push" });
};
