import { useEffect } from "react";

import { checkPermission, type PermissionKind, type PermissionStatus, requestPermission } from "@/platform/permissions";
import { useEvent } from "@/platform/useEvent";

import { useSingleFlight } from "./useSingleFlight";

type PermissionStatuses = Partial<Record<PermissionKind, PermissionStatus>>;

type PermissionAnswers = {
  /** Asks when the screen mounts. */
  autoRequest?: boolean;
  onSuccess: (statuses: PermissionStatuses) => void;
  onError?: (failure: unknown) => void;
};

const isAllowed = (status?: PermissionStatus) => status === "granted" || status === "limited";

/** One question after the other: the system shows only one at a time. */
const statusesOf = async (kinds: PermissionKind[], read: (kind: PermissionKind) => Promise<PermissionStatus>) => {
  const statuses: PermissionStatuses = {};
  for (const kind of kinds) statuses[kind] = await read(kind);
  return statuses;
};

/** Asks for what a screen needs of the phone. Notifications are asked apart and never part of the statuses. */
export const usePermission = (kinds: PermissionKind[], { autoRequest, onSuccess, onError }: PermissionAnswers) => {
  const ownKinds = kinds.filter((kind) => kind !== "push");

  const requestPush = async () => kinds.includes("push") && isAllowed(await requestPermission("push"));

  const requestPermissions = useSingleFlight(async () => {
    await requestPush().catch(() => false);
    try {
      const tested = await statusesOf(ownKinds, checkPermission);
      const missing = ownKinds.filter((kind) => tested[kind] !== "granted");
      onSuccess(missing.length > 0 ? await statusesOf(missing, requestPermission) : tested);
    } catch (failure) {
      onError?.(failure);
    }
  });

  /** True when everything was allowed. */
  const requestPermissionAsync = useEvent(async (): Promise<boolean> => {
    const statuses = await statusesOf(ownKinds, requestPermission);
    if (kinds.includes("push") && !(await requestPush())) return false;
    return Object.values(statuses).every(isAllowed);
  });

  useEffect(() => {
    if (autoRequest) requestPermissions();
  }, [autoRequest, requestPermissions]);

  return { requestPermissions, requestPermissionAsync };
};
