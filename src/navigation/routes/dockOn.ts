import type { NearestSpotRow, SpotActivityRow } from "@/api";
import { strings } from "@/constants";
import type { MapElements, NewPmDetail } from "@/models";

import type { RouteRows } from "../route";

/** Walking a scooter back to its station. */
export type DockOnParams = {
  KelvaStore: object | undefined;
  SlotGuide: object | undefined;
  Camera: object | undefined;
  DeviceInfo: object | undefined;
  DockOutTimer: object | undefined;
  DockOnTimer: { activity: SpotActivityRow; device: MapElements.Device; station: NearestSpotRow };
  DockOnConfirm: object | undefined;
  DockOnComplete: object | undefined;
  QrCamera:
    | { device?: MapElements.Device; isRental?: boolean; plusDevice?: NewPmDetail; targetStationId?: number }
    | undefined;
  QrPoint: object | undefined;
  DeviceActivityGuide: object | undefined;
  DockOnGuide: { device: MapElements.Device; alreadyGotBenefit?: boolean };
  DockOnRequiredGuide: { device: MapElements.Device; alreadyGotBenefit?: boolean };
  DockOnFailure: { dockOnFailureCode: string };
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
  DockOnTimer: {
    swipeBack: false,
    needs: ["activity", "device", "station"],
    objects: ["activity", "device", "station"],
  },
  DockOnConfirm: {},
  DockOnComplete: {},
  QrCamera: {
    screen: () => import("@/screens/dockOn/QrCameraScreen"),
    header: "transparent",
    back: "white",
    swipeBack: false,
    objects: ["device", "plusDevice"],
  },
  QrPoint: { header: "transparent", back: "none", swipeBack: false },
  DeviceActivityGuide: {},
  DockOnGuide: { needs: ["device"], objects: ["device"] },
  DockOnRequiredGuide: { needs: ["device"], objects: ["device"] },
  DockOnFailure: { needs: ["dockOnFailureCode"] },
  DeviceActivityConfirm: {},
  DockActivityHistory: { title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: {},
  GoldenChanceRandomPoint: {},
};
