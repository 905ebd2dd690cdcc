/*
 * Maps the route names of the dock-on screens to their components and header or gesture options,
 * as plain data for the navigation code. Each component sits behind a function, so its module is
 * evaluated when that function is called and not when this table is imported. The needs and
 * objects lists hold names of route parameters, and a name can stand in one without the other.
 */
import { strings } from "@/constants";
import type { DockOnParams } from "@/navigation/params/dockOn";
import type { RouteRows } from "@/navigation/route";

/**
 * The row type takes DockOnParams, so the names used here and the parameters declared there have
 * to be changed together.
 */
export const dockOnRoutes: RouteRows<DockOnParams> = {
  KelvaStore: {
    // The path stays a literal inside the call because the bundler resolves require statically; a
    // path put together at run time wouldn't be found.
    screen: () => require("./KelvaStoreScreen"),
    header: "hidden",
    slideFrom: "left",
    needs: ["activity"],
    objects: ["activity", "device"],
  },
  SlotGuide: { screen: () => require("./SlotGuideScreen"), title: strings.SLOT_GUIDE },
  Camera: {
    screen: () => require("./CameraScreen"),
    isResult: true,
    header: "transparent",
    needs: ["previous"],
  },
  DeviceInfo: { screen: () => require("./DeviceInfoScreen"), needs: ["pmDevice"], objects: ["pmDevice"] },
  DockOutTimer: { screen: () => require("./DockOutTimerScreen"), isResult: true, back: "none" },
  DockOnTimer: {
    // The station is listed among the objects but not among the needs, unlike the activity and the
    // device, which are in both.
    screen: () => require("./DockOnTimerScreen"),
    needs: ["activity", "device"],
    objects: ["activity", "device", "station"],
  },
  DockOnConfirm: { screen: () => require("./DockOnConfirmScreen"), needs: ["device"], objects: ["device"] },
  DockOnComplete: { screen: () => require("./DockOnCompleteScreen"), isResult: true },
  QrCamera: {
    screen: () => require("./QrCameraScreen"),
    header: "transparent",
    back: "white",
    swipeBack: false,
    objects: ["device", "plusDevice"],
  },
  QrPoint: {
    // Hides the back arrow and turns the swipe off as well; these are two separate options, and
    // DockOutTimer sets only the first.
    screen: () => require("./QrPointScreen"),
    isResult: true,
    header: "transparent",
    back: "none",
    swipeBack: false,
  },
  DeviceActivityGuide: { screen: () => require("./DeviceActivityGuideScreen"), needs: ["deviceViewActivity"] },
  DockOnGuide: { screen: () => require("./DockOnGuideScreen"), needs: ["device"], objects: ["device", "running"] },
  DockOnRequiredGuide: { screen: () => require("./DockOnRequiredGuideScreen"), needs: ["device"], objects: ["device"] },
  DockOnFailure: { screen: () => require("./DockOnFailureScreen"), isResult: true, needs: ["dockOnFailureCode"] },
  DeviceActivityConfirm: {
    screen: () => require("./DeviceActivityConfirmScreen"),
    needs: ["previous", "deviceViewActivity"],
    objects: ["isParked"],
  },
  DockActivityHistory: { screen: () => require("./DockActivityHistoryScreen"), title: strings.ACTION_HISTORY_LIST },
  DockOnUnlockFailure: { screen: () => require("./DockOnUnlockFailureScreen"), isResult: true },
  GoldenChanceRandomPoint: { screen: () => require("./GoldenChanceRandomPointScreen"), forMembers: true },
};
