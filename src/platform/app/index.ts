import { reloadAppAsync, requireNativeModule } from "expo";
import * as Application from "expo-application";
import * as Device from "expo-device";
import { Platform } from "react-native";

import type { App } from "./types";

export type { AppPlatform } from "./types";

export const appPlatform: App["appPlatform"] = Platform.OS === "ios" ? "ios" : "android";

/** Of our own, in `modules/exit-app`. */
const exitModule = requireNativeModule<Pick<App, "exitApp">>("ExitApp");

export const exitApp: App["exitApp"] = () => exitModule.exitApp();

export const reloadApp: App["reloadApp"] = () => void reloadAppAsync();

export const bundleId: App["bundleId"] = () => Application.applicationId ?? "";

export const appVersion: App["appVersion"] = () => Application.nativeApplicationVersion ?? "";

export const systemVersion: App["systemVersion"] = () => parseInt(Device.osVersion ?? "", 10) || 0;

export const isEmulator: App["isEmulator"] = () => !Device.isDevice;
