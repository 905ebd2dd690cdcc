import { AppError } from "@/api";
import { checkPermission, openSettings, type PermissionStatus, requestPermission } from "@/platform/permissions";
import { useAlertStore } from "@/stores";

/** Asks for the camera and explains what to do where asking can't help. */
export const useCameraPermission = () => {
  const requestCameraPermission = async (): Promise<PermissionStatus> => {
    const { show } = useAlertStore.getState();
    try {
      const status = await checkPermission("camera");
      if (status === "denied") return await requestPermission("camera");
      if (status === "unavailable") {
        show({ title: "카메라를 사용할 수 있는 기기인지 확인해주세요", actions: [{ label: "확인" }] });
      } else if (status !== "granted") {
        show({
          title: "QR스캔, 주차사진을 찍기 위해\n카메라 사용 권한을 허용해주세요",
          actions: [{ label: "확인", onPress: () => void openSettings().catch(() => {}) }],
        });
      }
      return status;
    } catch (failure) {
      throw AppError.from(failure);
    }
  };
  return { requestCameraPermission };
};
