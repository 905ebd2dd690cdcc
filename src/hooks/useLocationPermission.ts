import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

import { AppError } from "@/api";
import { strings } from "@/constants";
import { getCurrentPosition, type Position, watchPosition } from "@/platform/location";
import { checkPermission, openSettings, type PermissionStatus, requestPermission } from "@/platform/permissions";
import { systemAlert } from "@/platform/systemAlert";
import { useEvent } from "@/platform/useEvent";

import { useAppState } from "./useAppState";

type LocationOptions = {
  /** Asks for the permission instead of only looking. */
  autoRequest?: boolean;
  /** Watches the position while the screen is in front. */
  autoWatch?: boolean;
  /** Ends the watch when the screen leaves the front, behind another one or with the whole app. */
  autoClear?: boolean;
};

/** A screen's way to the user's position and to the permission for it. */
export const useLocationPermission = ({
  autoRequest = true,
  autoWatch = true,
  autoClear = true,
}: LocationOptions = {}) => {
  const isFocused = useIsFocused();
  const appState = useAppState();
  const [location, setLocation] = useState<Position>();
  const [result, setResult] = useState<PermissionStatus>();
  const [error, setError] = useState<AppError>();
  const endWatch = useRef<() => void>(undefined);

  const take = async (read: typeof checkPermission): Promise<PermissionStatus | undefined> => {
    try {
      const status = await read("location");
      setResult(status);
      return status;
    } catch (failure) {
      setError(AppError.from(failure));
    }
  };
  const check = useEvent(() => take(checkPermission));
  const retry = useEvent(async () => (await take(requestPermission)) ?? null);

  useEffect(() => {
    void check().then(() => (autoRequest ? retry() : undefined));
  }, [autoRequest, check, isFocused, retry]);

  // The user may come back from the phone's settings.
  useEffect(() => {
    if (appState === "active") void check();
  }, [appState, check]);

  const startWatch = useEvent(() => {
    if (result !== "granted" || endWatch.current) return;
    endWatch.current = watchPosition(setLocation);
    getCurrentPosition()
      .then(setLocation)
      .catch(() => {});
  });
  const clearWatch = useEvent(() => {
    endWatch.current?.();
    endWatch.current = undefined;
  });

  useEffect(() => {
    if (autoWatch && appState === "active" && (isFocused || !autoClear)) startWatch();
    return () => {
      if (autoClear) clearWatch();
    };
  }, [appState, autoClear, autoWatch, clearWatch, isFocused, result, startWatch]);

  const showPermissionDeniedAlert = useEvent(() => {
    if (!isFocused) return;
    systemAlert({
      title: "위치 서비스 사용",
      message: strings.REQUEST_LOCATION_PERMISSION_DESCRIPTION,
      buttons: [
        { label: "취소", isCancel: true },
        { label: "설정으로 이동", onPress: () => void openSettings() },
      ],
    });
  });

  return {
    location,
    result,
    /** Absent until it is known. */
    isPermitted: result === undefined ? undefined : result === "granted" || result === "limited",
    error,
    getCurrentLocation: getCurrentPosition,
    startWatch,
    clearWatch,
    check,
    retry,
    showPermissionDeniedAlert,
  };
};
