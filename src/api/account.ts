import type { Social } from "@/constants/enums/account";
import { SERVICE_NAME } from "@/constants/service";
import { getFcmToken } from "@/platform/push";
import { sleep } from "@/utils/values";

import type { MediaRow } from "./media";
import { requestBody } from "./request";
import type { Sent } from "./sent";

/** Which notices the customer wants. Sent flat, read back inside `account`. */
export type PushConsents = {
  pushReceivable: boolean;
  marketingPushReceivable: boolean;
  attendancePushReceivable: boolean;
  checkInPushReceivable: boolean;
  devicePushReceivable: boolean;
  communityPushReceivable: boolean;
  additionalFeaturesPushReceivable: boolean;
  storePushReceivable: boolean;
  messageReceivable: boolean;
  /** "HHmm", or nothing while notices may come at any time. */
  disturbForbiddenHHMMStartAt: string | undefined;
  disturbForbiddenHHMMEndAt: string | undefined;
};

/** What the app keeps with the customer. The service replaces it whole at every change. */
export type CustomerJson = {
  onboarding?: "leave" | "complete";
  isAgreePointDeductionGuide?: boolean;
  puzzleNotificationReminderLatestSawDate?: string;
  storeNotificationReminderLatestSawDate?: string;
  etcNotificationReminderLatestSawDate?: string;
  allNotificationReminderLatestSawDate?: string;
};

/** The customer as the service tells it. */
export type CustomerRow = {
  id: number;
  aId: string;
  nick: string;
  profileMedia: MediaRow | undefined;
  totalPoint: number;
  checkInCnt: number;
  badgeCnt: number;
  hasGoldenChance: boolean;
  goldenChanceExpireAt: string | undefined;
  isAuthorizedCustomer: boolean;
  /** The end of a ban from writing in the community. */
  penaltyEndAt: string | undefined;
  account: PushConsents & { providers: { provider: Social }[] };
  json: CustomerJson;
};

/** What a sign-in provider gave: who it is, and the proof of it. */
export type SocialParams = { provider: Social; pId: string; accessToken: string; refreshToken?: string };

/** What the sign-up screens gather, one after another. */
export type SignUpParams = {
  socialParams: SocialParams;
  optionalTermsIds: number[];
  pushReceivable?: boolean;
  marketingReceivable?: boolean;
  authResult: { resSeq: string };
  nickname: string;
  inviteCode?: string;
};

export type CustomerBody = { row: CustomerRow };

const PUSH_TOKEN_WAIT = 3000;

/** A phone may have no address for pushes, or not yet: it is delivered later, and nobody waits for it to come in. */
const pushTokenOfDevice = async (): Promise<string | undefined> => {
  const found = getFcmToken().catch(() => null);
  const token = await Promise.race([found, sleep(PUSH_TOKEN_WAIT).then(() => null)]);
  return token ?? undefined;
};

type SignIn = {
  socialParams: SocialParams;
  /** An answer to a sign-in that was given up meanwhile signs nobody in. */
  isAwaited?: () => boolean;
};

/** Fails with 404 when nobody has an account with this identity. */
export const requestSignIn = async ({ socialParams, isAwaited = () => true }: SignIn): Promise<CustomerBody> =>
  requestBody({
    method: "post",
    url: "/customer/signin",
    startsSession: isAwaited,
    requestBody: {
      provider: socialParams.provider,
      pId: socialParams.pId,
      oauthAccessToken: socialParams.accessToken,
      oauthRefreshToken: socialParams.refreshToken,
      keepLogin: true,
      pushToken: await pushTokenOfDevice(),
    },
  });

export const requestSignUp = async ({ signUpParams }: { signUpParams: SignUpParams }): Promise<CustomerBody> => {
  const { socialParams, authResult, nickname, optionalTermsIds, inviteCode } = signUpParams;
  const wantsPush = signUpParams.pushReceivable ?? false;
  return requestBody({
    method: "post",
    url: "/customer/signup",
    startsSession: () => true,
    requestBody: {
      pushReceivable: true,
      attendancePushReceivable: wantsPush,
      checkInPushReceivable: wantsPush,
      devicePushReceivable: wantsPush,
      communityPushReceivable: wantsPush,
      additionalFeaturesPushReceivable: wantsPush,
      marketingPushReceivable: signUpParams.marketingReceivable ?? false,
      messageReceivable: wantsPush,
      service: SERVICE_NAME,
      provider: socialParams.provider,
      pId: socialParams.pId,
      oauthAccessToken: socialParams.accessToken,
      oauthRefreshToken: socialParams.refreshToken,
      resSeq: authResult.resSeq,
      nick: nickname,
      optionalTermsIds,
      pushToken: await pushTokenOfDevice(),
      // Whoever has typed one and deleted it has none.
      inviteCode: inviteCode || undefined,
    },
  });
};

export const requestFetchUser = (call: { isBackground?: boolean } = {}): Promise<CustomerBody> =>
  requestBody({ method: "get", url: "/customers/me", ...call });

export type CustomerChanges = Partial<Sent<PushConsents>> & { nickname?: string; json?: CustomerJson };

/** Changes only what is given; `json` must be given whole. */
export const requestModifyUser = ({ nickname, ...changes }: CustomerChanges): Promise<CustomerBody> =>
  requestBody({ method: "put", url: "/customers/me", requestBody: { nick: nickname, ...changes } });

/** Without a picture the customer goes back to the default one. */
export const requestModifyUserAvatar = ({ mediaId }: { mediaId?: number | null }): Promise<CustomerBody> =>
  requestBody({ method: "put", url: "/customers/me/media", requestBody: { mediaId: mediaId ?? null } });

/** Ends the account for good. */
export const requestExit = (): Promise<object> =>
  // Nothing is read anew for whoever has gone: the refusals would ask them to sign in.
  requestBody({ method: "delete", url: "/customers/me", isInPlace: true });

/** Ends this phone's session at the service. The app itself only forgets its token. */
export const requestSignOut = (): Promise<object> => requestBody({ method: "delete", url: "/customer/signout" });

type DuplicationRow = { conflicted: boolean; customer?: Pick<CustomerRow, "account"> };

/** Whether somebody already has an account with this key, such as the proof of an identity check. */
export const requestUserDuplication = (type: "NICE_RESSEQ", key: string): Promise<{ row: DuplicationRow }> =>
  requestBody({ method: "get", url: "/customer/duplicate", queryParams: { type, key } });

const succeeds = async (url: string, queryParams?: object): Promise<boolean> => {
  try {
    await requestBody({ method: "get", url, queryParams });
    return true;
  } catch {
    return false;
  }
};

/** Whether the person with this proof of identity once had an account and left; without an answer, no. */
export const requestHasLeft = (resSeq: string) => succeeds(`/customer-archives/${encodeURIComponent(resSeq)}`);

/** Whether the code invites to the service; without an answer, no. */
export const requestIsInviteCode = (inviteCode: string) => succeeds("/invite-code", { inviteCode });

/** The code with which the customer invites others. */
export const requestFetchInviteCode = async (): Promise<string> => {
  const { row } = await requestBody<{ row: { inviteCode: string } }>({
    method: "get",
    url: "/customers/me/invite-code",
  });
  return row.inviteCode;
};

export const requestFetchAccountSession = (): Promise<{ row: { pushToken?: string } }> =>
  requestBody({ method: "get", url: "/customers/me/account-histories/this" });

export const requestUpdateAccountSession = ({ pushToken }: { pushToken: string }): Promise<object> =>
  requestBody({
    method: "put",
    url: "/customers/me/account-histories/this",
    requestBody: { pushToken },
    isInPlace: true,
  });

/** A code for one visit to the gift shop, which knows the customer by it. */
export const requestCreateAuthCode = (): Promise<{ row: { authorizationCode: string } }> =>
  requestBody({ method: "post", url: "/gifting/authorization-codes", requestBody: {}, isInPlace: true });
