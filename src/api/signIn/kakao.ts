import { kakaoKit } from "@/platform/signIn";
import { toString } from "@/utils/values";

import type { SocialParams } from "../account";
import { SignInFailure } from "./failure";

const FAILED = "카카오 로그인에 실패했습니다.";

/** A failure of the kit itself, such as a cancellation, passes on with its own code. */
export const requestKakaoAuthorization = async (): Promise<SocialParams> => {
  const tokens = await kakaoKit.login();
  if (!tokens) throw new SignInFailure(FAILED);
  const pId = toString((await kakaoKit.getProfile()).id);
  if (!pId) throw new SignInFailure(FAILED);
  return { provider: "kakao", accessToken: tokens.accessToken, refreshToken: tokens.refreshToken, pId };
};
