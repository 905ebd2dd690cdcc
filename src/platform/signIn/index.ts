/*
 * Wraps the sign-in libraries of Kakao, Naver, Google and Apple in kits that pass on tokens and
 * profiles. Preparation differs: Kakao's login does its own, Naver and Google have a separate
 * setup call, and Apple's web sign-in is configured on each attempt. Cancelling differs as well:
 * Naver's login returns it as a result, Google's signIn throws it.
 */
import { appleAuth, appleAuthAndroid } from "@invertase/react-native-apple-authentication";
import { login as loginToKakao, me as getKakaoProfile } from "@react-native-kakao/user";
import { getApp } from "@react-native-firebase/app";
import { AppleAuthProvider, getAuth, signInWithCredential } from "@react-native-firebase/auth";
import { GoogleSignin, statusCodes } from "@react-native-google-signin/google-signin";
import NaverLogin from "@react-native-seoul/naver-login";

import { appPlatform } from "../app";
import { config } from "../config";
import { prepareKakao } from "../kakao";
import type { AppleKit, GoogleKit, KakaoKit, NaverKit } from "./types";

export type { KitFailure } from "./types";

const APPLE_SERVICE_ID = "com.vrk.orvesta-android";

export const kakaoKit: KakaoKit = {
  login: async () => {
    // The library has to be ready before its login is called.
    await prepareKakao();
    return loginToKakao();
  },
  getProfile: getKakaoProfile,
};

export const naverKit: NaverKit = {
  initialize: (appName) =>
    NaverLogin.initialize({
      appName,
      consumerKey: config.NAVER_CLIENT_ID,
      consumerSecret: config.NAVER_CLIENT_SECRET,
      ...(appPlatform === "ios" && { serviceUrlSchemeIOS: config.NAVER_IOS_URL_SCHEME }),
    }),
  login: async () => {
    const { isSuccess, successResponse, failureResponse } = await NaverLogin.login();
    if (isSuccess && successResponse) {
      return { isSuccess, accessToken: successResponse.accessToken, refreshToken: successResponse.refreshToken };
    }
    // Without details of the failure it counts as an error, not as cancelled.
    return { isSuccess: false, isCancel: failureResponse?.isCancel ?? false };
  },
  getProfile: (accessToken) => NaverLogin.getProfile(accessToken),
};

export const googleKit: GoogleKit = {
  configure: () =>
    GoogleSignin.configure({
      webClientId: appPlatform === "ios" ? config.GOOGLE_CLIENT_ID_IOS : config.GOOGLE_CLIENT_ID_ANDROID,
    }),
  signOut: async () => {
    await GoogleSignin.signOut();
  },
  // Nothing is returned; a missing Play Services shows as a rejection, after the library has
  // offered its update dialog where that can help.
  checkPlayServices: async () => {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
  },
  signIn: async () => {
    const answer = await GoogleSignin.signIn();
    if (answer.type === "success") return answer.data.user;
    // The library reports cancelling as an ordinary answer. Throwing it with the code that
    // codes.CANCELLED holds lets callers treat it like the other failures.
    throw Object.assign(new Error("Cancelled"), { code: statusCodes.SIGN_IN_CANCELLED });
  },
  getTokens: () => GoogleSignin.getTokens(),
  codes: {
    CANCELLED: statusCodes.SIGN_IN_CANCELLED,
    IN_PROGRESS: statusCodes.IN_PROGRESS,
    PLAY_SERVICES_NOT_AVAILABLE: statusCodes.PLAY_SERVICES_NOT_AVAILABLE,
  },
};

export const appleKit: AppleKit = {
  requestLogin: () => appleAuth.performRequest({ requestedOperation: appleAuth.Operation.LOGIN }),
  signInOnWeb: ({ nonce, state }) => {
    // Must come before signIn, which uses this configuration, and on each attempt, since nonce and
    // state belong to one request.
    appleAuthAndroid.configure({
      clientId: APPLE_SERVICE_ID,
      redirectUri: `https://${getApp().options.projectId}.firebaseapp.com/__/auth/handler`,
      responseType: appleAuthAndroid.ResponseType.ALL,
      scope: appleAuthAndroid.Scope.ALL,
      nonce,
      state,
    });
    return appleAuthAndroid.signIn();
  },
  signInToFirebase: async ({ identityToken, nonce }) => {
    // The nonce must belong to the request that brought the token, as Firebase checks one against
    // the other.
    const credential = AppleAuthProvider.credential(identityToken ?? "", nonce);
    const { additionalUserInfo } = await signInWithCredential(getAuth(), credential);
    // The profile's fields are untyped, so sub is passed on only if it is a string.
    const sub = additionalUserInfo?.profile?.sub;
    return { token: identityToken ?? "", sub: typeof sub === "string" ? sub : undefined };
  },
};
