import { useEffect, useState } from "react";

import { AppError } from "@/api/AppError";
import { useScreenNavigation } from "@/navigation/useScreenNavigation";
import { openSettings, type PermissionStatus, requestPermission } from "@/platform/permissions";
import { useEvent } from "@/platform/useEvent";

import { useDialog } from "./useDialog";

/** Asks for the camera, and explains what to do where asking can't help. */
const useCameraPermission = () => {
  const { alert } = useDialog();
  const tellMissing = useEvent(() => alert("카메라를 사용할 수 있는 기기인지 확인해주세요"));

  const requestCameraPermission = useEvent(async (): Promise<PermissionStatus> => {
    const status = await requestPermission("camera").catch((failure) => {
      throw AppError.from(failure);
    });
    if (status === "unavailable") await tellMissing();
    else if (status !== "granted") {
      await alert("QR스캔, 주차사진을 찍기 위해\n카메라 사용 권한을 허용해주세요.");
      await openSettings().catch(() => {});
    }
    return status;
  });

  return { requestCameraPermission, tellMissing };
};

/** For a screen that is nothing without the camera: asks for it, and goes back when there is none to have. */
export const useCameraAccess = () => {
  const navigation = useScreenNavigation();
  const { requestCameraPermission, tellMissing } = useCameraPermission();
  const [isPermitted, setIsPermitted] = useState(false);

  const leave = useEvent(async () => {
    await tellMissing();
    navigation.goBack();
  });
  const ask = useEvent(async () => {
    try {
      if ((await requestCameraPermission()) === "granted") setIsPermitted(true);
      else navigation.goBack();
    } catch {
      void leave();
    }
  });

  useEffect(() => void ask(), [ask]);
  return { isPermitted, tellMissing: leave };
};
