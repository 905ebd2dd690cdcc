import { initializeKakaoSDK } from "@react-native-kakao/core";

import { config } from "./config";

let isReady = false;

/** What Kakao's libraries, for signing in and for sharing, need before their first call. */
export const prepareKakao = async (): Promise<void> => {
  if (!isReady) await initializeKakaoSDK(config.KAKAO_NATIVE_APP_KEY);
  isReady = true;
};
