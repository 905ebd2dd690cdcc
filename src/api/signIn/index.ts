import type { Social } from "@/constants/enums/account";

import type { SocialParams } from "../account";
import { requestAppleAuthorization } from "./apple";
import { codeOf, SignInFailure } from "./failure";
import { requestGoogleAuthorization } from "./google";
import { requestKakaoAuthorization } from "./kakao";
import { requestNaverAuthorization } from "./naver";

export { requestAppleAuthorization, requestGoogleAuthorization, requestKakaoAuthorization, requestNaverAuthorization };

const authorizations: Record<Social, () => Promise<SocialParams>> = {
  kakao: requestKakaoAuthorization,
  naver: requestNaverAuthorization,
  google: requestGoogleAuthorization,
  apple: requestAppleAuthorization,
};

/**
 * Lets the user sign in at a provider. Gives the identity, or an empty record when the user left the
 * provider; what the user has to be told is raised, with its text as `message`.
 */
export const requestSocialAuthorization = async (provider: Social): Promise<{ socialParams?: SocialParams | null }> => {
  const authorize = authorizations[provider];
  if (!authorize) return { socialParams: null };
  try {
    return { socialParams: await authorize() };
  } catch (failure) {
    if (codeOf(failure) !== "Unexpected") return {};
    const message = failure instanceof Error ? failure.message : "";
    throw new SignInFailure(message || "로그인에 실패했습니다.");
  }
};
