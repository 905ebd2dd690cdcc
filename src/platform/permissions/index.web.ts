/*
 * Answers from testControls when it holds a status for the kind, and otherwise from the browser. A
 * request starts with the same check and goes further only on "denied": it sets off the browser's
 * question, then reads the status anew.
 */
import { testControls } from "../testControls.web";
import type { PermissionKind, Permissions, PermissionStatus } from "./types";

export type { PermissionKind, PermissionStatus } from "./types";

/**
 * The browser's "denied" is final and so becomes "blocked", while "prompt" can still be asked and
 * becomes "denied".
 */
const statusOf: Record<PermissionState, PermissionStatus> = { granted: "granted", prompt: "denied", denied: "blocked" };

/** Position and camera are the browser's own to give; pictures come through its file dialog. */
const askBrowser = async (kind: PermissionKind): Promise<PermissionStatus> => {
  if (kind === "gallery" || kind === "push") return "granted";
  const name = kind === "location" ? "geolocation" : "camera";
  const { state } = await navigator.permissions.query({ name: name as PermissionName });
  return statusOf[state];
};

export const checkPermission: Permissions["checkPermission"] = async (kind) =>
  testControls.permissions[kind] ?? askBrowser(kind);

/** Makes the browser show its question: it does so when the thing itself is asked for. */
const promptFor: Partial<Record<PermissionKind, () => Promise<void>>> = {
  // A refusal resolves too, because requestPermission reads the resulting state afterwards.
  location: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        () => resolve(),
      ),
    ),
  camera: async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    // Only the question was wanted; tracks left running would keep the camera on.
    stream.getTracks().forEach((track) => track.stop());
  },
};

export const requestPermission: Permissions["requestPermission"] = async (kind) => {
  const status = await checkPermission(kind);
  if (status !== "denied") return status;
  // A "denied" set by a test turns into "granted" for later checks as well.
  if (testControls.permissions[kind]) {
    testControls.permissions[kind] = "granted";
    return "granted";
  }
  try {
    await promptFor[kind]?.();
  } catch (failure) {
    // Other failures, a refusal among them, fall through to the check below.
    if (failure instanceof DOMException && failure.name === "NotFoundError") return "unavailable";
  }
  return checkPermission(kind);
};

export const openSettings: Permissions["openSettings"] = async () => {
  testControls.openedUrls.push("app-settings:");
};
