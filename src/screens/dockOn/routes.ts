import { strings } from "@/constants";
import type { DockOnParams } from "@/navigation/params/dockOn";
import type { RouteRows } from "@/navigation/route";

export const dockOnRoutes: RouteRows<DockOnParams> = {
  KelvaStore: { header: "hidden", slideFrom: "left", needs: ["activity"], objects: ["activity", "device"] },
  SlotGuide: { title: strings.SLOT_GUIDE },
  Camera: { header: "transparent", swipeBack: false, needs: ["previous"] },
  DeviceInfo: { needs: ["pmDevice"], objects: ["pmDevice"] },
  DockOutTimer: { back: "none", swipeBack: false },
  DockOnTimer: {
    swipeBack: false,
    needs: ["activity", "device", "station"],
    objects: ["activity", "device", "station"],
  },
  DockOnConfirm: { needs: ["device"], objects: ["device"] },
  DockOnComplete: {},
  QrCamera: {
    screen: () => import("./QrCameraScreen"),
    header: "transparent",
    back: "white",
    swipeBack: false,
    objects: ["device", "plusDevice"],
  },
  QrPoint: { header: "transparent", back: "none", swipeBack: false },
  DeviceActivityGuide: { needs: ["deviceViewActivity"] },
  DockOnGuide: { needs: ["device"], objects: ["device"] },
  DockOnRequiredGuide: { needs: ["device"], objects: ["device"] },
  DockOnFailure: { needs: ["dockOnFailureCode"] },
  DeviceActivityConfirm: { needs: ["previous", "deviceViewActivity"], objects: ["isParked"] },
  DockActivityHistory: { title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: {},
  GoldenChanceRandomPoint: {},
};
