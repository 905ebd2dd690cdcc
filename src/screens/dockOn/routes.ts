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
  Camera: {
    screen: () => import("./CameraScreen"),
    header: "transparent",
    swipeBack: false,
    needs: ["previous"],
  },
  DeviceInfo: { screen: () => import("./DeviceInfoScreen"), needs: ["pmDevice"], objects: ["pmDevice"] },
  DockOutTimer: { screen: () => import("./DockOutTimerScreen"), back: "none", swipeBack: false },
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
  QrPoint: { screen: () => import("./QrPointScreen"), header: "transparent", back: "none", swipeBack: false },
  DeviceActivityGuide: { screen: () => import("./DeviceActivityGuideScreen"), needs: ["deviceViewActivity"] },
  DockOnGuide: { screen: () => import("./DockOnGuideScreen"), needs: ["device"], objects: ["device"] },
  DockOnRequiredGuide: { screen: () => import("./DockOnRequiredGuideScreen"), needs: ["device"], objects: ["device"] },
  DockOnFailure: { screen: () => import("./DockOnFailureScreen"), needs: ["dockOnFailureCode"] },
  DeviceActivityConfirm: {
    screen: () => import("./DeviceActivityConfirmScreen"),
    needs: ["previous", "deviceViewActivity"],
    objects: ["isParked"],
  },
  DockActivityHistory: { screen: () => import("./DockActivityHistoryScreen"), title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: { screen: () => import("./DockOnUnlockFailureScreen") },
  GoldenChanceRandomPoint: { screen: () => import("./GoldenChanceRandomPointScreen") },
};
