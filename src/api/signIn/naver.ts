/*
 * Gets an identity from Naver: the kit's login gives the tokens, and the profile fetched with the
 * access token gives the id. A cancelled login travels as a return value until the exported
 * function turns it into a failure.
 */
import { strings } from "@/constants/strings";
import { naverKit } from "@/platform/signIn";

import type { SocialParams } from "../account";
import { SignInFailure } from "./failure";

const FAILED = "네이버 로그인에 실패하였습니다.";
/** What the profile says when its token is not accepted. */
const AUTHENTICATION_FAILED = "024";

const authorize = async (): Promise<SocialParams | "cancelled"> => {
  naverKit.initialize(strings.APP_NAME);
  const login = await naverKit.login();
  if (!login.isSuccess) {
    if (login.isCancel) return "cancelled";
    throw new SignInFailure(FAILED);
  }
  const { resultcode, response } = await naverKit.getProfile(login.accessToken);
  if (resultcode === AUTHENTICATION_FAILED || !response.id) throw new SignInFailure(FAILED);
  return { provider: "naver", accessToken: login.accessToken, refreshToken: login.refreshToken, pId: response.id };
};

export const requestNaverAuthorization = async (): Promise<SocialParams> => {
  // Every error becomes FAILED here, with its own code lost. A cancellation thrown inside
  // authorize would therefore be told to the user.
  const outcome = await authorize().catch(() => {
    throw new SignInFailure(FAILED);
  });
  if (outcome === "cancelled") throw new SignInFailure("", "Cancelled");
  return outcome;
};
