import { openSettings } from "@/platform/permissions";
import { getAdvertisingId } from "@/platform/tracking";
import { tellAnywhere } from "@/stores";

/** Campaigns are for those who allow tracking: anybody else is asked to allow it in the system's settings. */
export const requireAdvertisingId = (): string | null => {
  const id = getAdvertisingId();
  if (!id) {
    tellAnywhere({
      title: "이벤트 참여를 위해 앱 추적 권한 허용이 필요해요!",
      description: "원활한 이벤트 참여 및 포인트 획득을 위하여 앱 추적 권한을 허용해 주세요.",
      actions: [{ label: "허용하기", onPress: () => void openSettings().catch(() => {}) }, { label: "취소" }],
    });
  }
  return id;
};
