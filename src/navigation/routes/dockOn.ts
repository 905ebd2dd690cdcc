import { strings } from "@/constants";

import type { RouteRows } from "../route";

/** Walking a scooter back to its station. */
export type DockOnParams = {
  KelvaStore: object | undefined;
  SlotGuide: object | undefined;
  Camera: object | undefined;
  DeviceInfo: object | undefined;
  DockOutTimer: object | undefined;
  DockOnTimer: object | undefined;
  DockOnConfirm: object | undefined;
  DockOnComplete: object | undefined;
  QrCamera: object | undefined;
  QrPoint: object | undefined;
  DeviceActivityGuide: object | undefined;
  DockOnGuide: object | undefined;
  DockOnRequiredGuide: object | undefined;
  DockOnFailure: object | undefined;
  DeviceActivityConfirm: object | undefined;
  DockActivityHistory: object | undefined;
  DockOnUnlockFailure: object | undefined;
  GoldenChanceRandomPoint: object | undefined;
};

export const dockOnRoutes: RouteRows<DockOnParams> = {
  KelvaStore: { header: "hidden", slideFrom: "left" },
  SlotGuide: { title: strings.SLOT_GUIDE },
  Camera: { header: "transparent", swipeBack: false },
  DeviceInfo: {},
  DockOutTimer: { back: "none", swipeBack: false },
  DockOnTimer: { swipeBack: false },
  DockOnConfirm: {},
  DockOnComplete: {},
  QrCamera: { header: "transparent", back: "white", swipeBack: false },
  QrPoint: { header: "transparent", back: "none", swipeBack: false },
  DeviceActivityGuide: {},
  DockOnGuide: {},
  DockOnRequiredGuide: {},
  DockOnFailure: {},
  DeviceActivityConfirm: {},
  DockActivityHistory: { title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: {},
  GoldenChanceRandomPoint: {},
};
