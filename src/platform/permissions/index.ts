import * as ImagePicker from "expo-image-picker";
import * as Location from "expo-location";
import * as Notifications from "expo-notifications";
import { Linking } from "react-native";

import { appPlatform, isEmulator } from "../app";
import { isRough } from "../location/isRough";
import type { PermissionKind, Permissions, PermissionStatus } from "./types";

export type { PermissionKind, PermissionStatus } from "./types";

type Answer = { granted: boolean; canAskAgain: boolean };

const toStatus = ({ granted, canAskAgain }: Answer): PermissionStatus => {
  if (granted) return "granted";
  return canAskAgain ? "denied" : "blocked";
};

/**
 * Check-ins need the exact place, so a rough one counts as not granted. Android offers the exact one when it is asked
 * again; on an iPhone only the settings change it.
 */
const toLocationStatus = (answer: Location.LocationPermissionResponse): PermissionStatus => {
  if (answer.granted && isRough(answer)) return appPlatform === "ios" ? "blocked" : "denied";
  return toStatus(answer);
};

const toGalleryStatus = (answer: ImagePicker.MediaLibraryPermissionResponse) =>
  answer.accessPrivileges === "limited" ? "limited" : toStatus(answer);

/** The simulator of iOS is the one device without a camera. */
const hasCamera = () => appPlatform === "android" || !isEmulator();

const actions: Record<PermissionKind, Record<"check" | "request", () => Promise<PermissionStatus>>> = {
  location: {
    check: async () => toLocationStatus(await Location.getForegroundPermissionsAsync()),
    request: async () => toLocationStatus(await Location.requestForegroundPermissionsAsync()),
  },
  camera: {
    check: async () => (hasCamera() ? toStatus(await ImagePicker.getCameraPermissionsAsync()) : "unavailable"),
    request: async () => (hasCamera() ? toStatus(await ImagePicker.requestCameraPermissionsAsync()) : "unavailable"),
  },
  // On Android the system's own picker hands over only what was picked, and needs no permission.
  gallery: {
    check: async () =>
      appPlatform === "android" ? "granted" : toGalleryStatus(await ImagePicker.getMediaLibraryPermissionsAsync()),
    request: async () =>
      appPlatform === "android" ? "granted" : toGalleryStatus(await ImagePicker.requestMediaLibraryPermissionsAsync()),
  },
  push: {
    check: async () => toStatus(await Notifications.getPermissionsAsync()),
    request: async () => toStatus(await Notifications.requestPermissionsAsync()),
  },
};

export const checkPermission: Permissions["checkPermission"] = (kind) => actions[kind].check();

export const requestPermission: Permissions["requestPermission"] = (kind) => actions[kind].request();

export const openSettings: Permissions["openSettings"] = () => Linking.openSettings();
