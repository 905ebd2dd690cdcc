import { strings } from "@/constants";
import type { DockOnParams } from "@/navigation/params/dockOn";
import type { RouteRows } from "@/navigation/route";

export const dockOnRoutes: RouteRows<DockOnParams> = {
  KelvaStore: {
    screen: () => import("./KelvaStoreScreen"),
    header: "hidden",
    slideFrom: "left",
    needs: ["activity"],
    objects: ["activity", "device"],
  },
  SlotGuide: { screen: () => import("./SlotGuideScreen"), title: strings.SLOT_GUIDE },
  Camera: { header: "transparent", swipeBack: false, needs: ["previous"] },
  DeviceInfo: { needs: ["pmDevice"], objects: ["pmDevice"] },
  DockOutTimer: { back: "none", swipeBack: false },
  DockOnTimer: {
    screen: () => import("./DockOnTimerScreen"),
    swipeBack: false,
    needs: ["activity", "device", "station"],
    objects: ["activity", "device", "station"],
  },
  DockOnConfirm: { screen: () => import("./DockOnConfirmScreen"), needs: ["device"], objects: ["device"] },
  DockOnComplete: { screen: () => import("./DockOnCompleteScreen") },
  QrCamera: {
    screen: () => import("./QrCameraScreen"),
    header: "transparent",
    back: "white",
    swipeBack: false,
    objects: ["device", "plusDevice"],
  },
  QrPoint: { header: "transparent", back: "none", swipeBack: false },
  DeviceActivityGuide: { needs: ["deviceViewActivity"] },
  DockOnGuide: { screen: () => import("./DockOnGuideScreen"), needs: ["device"], objects: ["device"] },
  DockOnRequiredGuide: { screen: () => import("./DockOnRequiredGuideScreen"), needs: ["device"], objects: ["device"] },
  DockOnFailure: { screen: () => import("./DockOnFailureScreen"), needs: ["dockOnFailureCode"] },
  DeviceActivityConfirm: { needs: ["previous", "deviceViewActivity"], objects: ["isParked"] },
  DockActivityHistory: { title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: { screen: () => import("./DockOnUnlockFailureScreen") },
  GoldenChanceRandomPoint: { screen: () => import("./GoldenChanceRandomPointScreen") },
};
