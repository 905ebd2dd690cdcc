import { useEffect, useState } from "react";

import { useScreenNavigation } from "@/navigation/navigationRef";
import { openSettings, requestPermission } from "@/platform/permissions";
import { useEvent } from "@/platform/useEvent";

import { useDialog } from "./useDialog";

/** For a screen that is nothing without the camera: asks for it, and goes back when there is none to have. */
export const useCameraAccess = () => {
  const navigation = useScreenNavigation();
  const { alert } = useDialog();
  const [isPermitted, setIsPermitted] = useState(false);

  const tellMissing = useEvent(async () => {
    await alert("카메라를 사용할 수 있는 기기인지 확인해주세요");
    navigation.goBack();
  });

  const ask = useEvent(async () => {
    const status = await requestPermission("camera").catch(() => "unavailable" as const);
    if (status === "granted") return setIsPermitted(true);
    if (status === "unavailable") return tellMissing();
    const answer = await alert("QR스캔, 주차사진을 찍기 위해\n카메라 사용 권한을 허용해주세요.");
    // Without the explanation nobody knows what to do in the settings.
    if (answer !== null) await openSettings().catch(() => {});
    navigation.goBack();
  });

  useEffect(() => void ask(), [ask]);
  return { isPermitted, tellMissing };
};
