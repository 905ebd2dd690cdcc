import { appPlatform } from "@/platform/app";
import { appleKit } from "@/platform/signIn";
import { uuid } from "@/platform/uuid";
import { toString } from "@/utils/values";

import type { SocialParams } from "../account";
import { SignInFailure } from "./failure";

const FAILED = "애플 로그인에 실패하였습니다.";

type Identity = { accessToken: string; pId: unknown };

/** The system's own request. */
const authorizeOnIos = async (): Promise<Identity> => {
  const answer = await appleKit.requestLogin();
  if (!answer) throw new SignInFailure(FAILED);
  const { identityToken, nonce, user } = answer;
  const { token } = await appleKit.signInToFirebase({ identityToken, nonce });
  return { accessToken: token, pId: user };
};

/** Apple's web page; its answer counts only when it belongs to this very sign-in. */
const authorizeOnAndroid = async (): Promise<Identity> => {
  const [nonce, state] = [uuid(), uuid()];
  const answer = await appleKit.signInOnWeb({ nonce, state });
  if (answer.state !== state) throw new SignInFailure(FAILED);
  const { token, sub } = await appleKit.signInToFirebase({ identityToken: answer.id_token ?? null, nonce });
  return { accessToken: token, pId: sub };
};

/** A failure of the kit or of Firebase, such as a cancellation, passes on with its own code. */
export const requestAppleAuthorization = async (): Promise<SocialParams> => {
  const identity = await (appPlatform === "ios" ? authorizeOnIos() : authorizeOnAndroid());
  const pId = toString(identity.pId);
  if (!pId) throw new SignInFailure(FAILED);
  return { provider: "apple", accessToken: identity.accessToken, pId };
};
