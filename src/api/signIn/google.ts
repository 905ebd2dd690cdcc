/*
 * Gets an identity from Google through the platform's sign-in kit. The kit calls run one after
 * another, and an error from any step ends in the exported function, which turns it into a
 * SignInFailure. The code on that failure decides whether requestSocialAuthorization tells the
 * user.
 */
import { googleKit } from "@/platform/signIn";
import { toString } from "@/utils/values";

import type { SocialParams } from "../account";
import { codeOf, SignInFailure } from "./failure";

const FAILED = "구글 로그인에 실패하였습니다.";

const authorize = async (): Promise<SocialParams> => {
  // Otherwise the account used last would be taken without asking.
  await googleKit.signOut();
  await googleKit.checkPlayServices();
  const pId = toString((await googleKit.signIn()).id);
  const accessToken = toString((await googleKit.getTokens()).accessToken);
  if (!pId || !accessToken) throw new SignInFailure(FAILED);
  return { provider: "google", accessToken, pId };
};

export const requestGoogleAuthorization = async (): Promise<SocialParams> => {
  try {
    return await authorize();
  } catch (failure) {
    const message = failure instanceof Error ? failure.message : "";
    const { CANCELLED, IN_PROGRESS, PLAY_SERVICES_NOT_AVAILABLE } = googleKit.codes;
    switch (codeOf(failure)) {
      case CANCELLED:
        // Keeps the kit's code, because requestSocialAuthorization answers a code other than
        // "Unexpected" with an empty record. The cases below take the default code, so their text
        // reaches the user.
        throw new SignInFailure(message, CANCELLED);
      case IN_PROGRESS:
        throw new SignInFailure(message || `${FAILED}\nSign-in is in progress already`);
      case PLAY_SERVICES_NOT_AVAILABLE:
        throw new SignInFailure(message || `${FAILED}\nPlay services not available or outdated`);
      default:
        throw new SignInFailure(FAILED);
    }
  }
};
