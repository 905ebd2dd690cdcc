/*
 * Plays the sign-in kits of four providers in a browser. Each sign-in opens a panel of accounts,
 * and its outcome is turned into the form in which that provider's kit tells success, cancellation
 * or failure. Kakao, Naver, Google and `signInOnWeb` leave the chosen account in one shared
 * variable, from which later profile, token and Firebase calls answer. Those calls therefore
 * belong after a sign-in; before the first one they speak for the `rich` account.
 */
import { showPanel } from "../panel.web";
import { type ProviderAccount, providerAccounts } from "./accounts";
import type { AppleKit, GoogleKit, KakaoKit, KitFailure, NaverKit } from "./types";

export type { KitFailure } from "./types";

const providers = {
  kakao: { title: "카카오 로그인", accent: { background: "#FEE500", text: "#191600" } },
  naver: { title: "네이버 로그인", accent: { background: "#03C75A", text: "#FFFFFF" } },
  google: { title: "Google 계정으로 로그인", accent: { background: "#4285F4", text: "#FFFFFF" } },
  apple: { title: "Apple로 로그인", accent: { background: "#111111", text: "#FFFFFF" } },
};

type Outcome = ProviderAccount | "cancelled" | "failed";

/** In place of the provider's own page: one of its people signs in, or it is left, or it breaks. */
const askProvider = async (provider: keyof typeof providers): Promise<Outcome> => {
  const outcome = await showPanel<Outcome>({
    ...providers[provider],
    message: "계속할 계정을 선택해 주세요.",
    choices: Object.values(providerAccounts).map((account) => ({
      label: account.name,
      note: account.note,
      value: account,
    })),
    buttons: [
      { label: "로그인 실패", value: "failed" },
      { label: "취소", value: "cancelled" },
    ],
  });
  // A panel that ends without a value counts as a cancellation, so callers have just three
  // outcomes to handle.
  return outcome ?? "cancelled";
};

const failure = (code: string): KitFailure => Object.assign(new Error(code), { code });

/**
 * Built from provider and id alone, so the same account gets the same tokens each time: "kakao"
 * with `pId` "7" gives "kakao-access-7" and "kakao-refresh-7".
 */
const tokensOf = (provider: keyof typeof providers, { pId }: ProviderAccount) => ({
  accessToken: `${provider}-access-${pId}`,
  refreshToken: `${provider}-refresh-${pId}`,
});

/** The account whose profile a kit is asked for after the sign-in. */
let signedIn: ProviderAccount = providerAccounts.rich;

export const kakaoKit: KakaoKit = {
  login: async () => {
    const outcome = await askProvider("kakao");
    if (outcome === "cancelled") throw failure("Cancelled");
    // A failure is the absence of a result here, while a cancellation throws; callers must handle
    // both.
    if (outcome === "failed") return undefined;
    signedIn = outcome;
    return tokensOf("kakao", outcome);
  },
  // The id goes out as a number, so a `pId` that isn't numeric would arrive as NaN.
  getProfile: async () => ({ id: Number(signedIn.pId) }),
};

export const naverKit: NaverKit = {
  initialize: () => {},
  login: async () => {
    const outcome = await askProvider("naver");
    // Both outcomes without an account are strings: "cancelled" gives `isCancel: true`, "failed"
    // gives false.
    if (typeof outcome === "string") return { isSuccess: false, isCancel: outcome === "cancelled" };
    signedIn = outcome;
    return { isSuccess: true, ...tokensOf("naver", outcome) };
  },
  getProfile: async () => ({ resultcode: "00", response: { id: signedIn.pId } }),
};

/**
 * Thrown by `signIn` and also published on the kit, so that a caller's comparison with
 * `googleKit.codes` holds.
 */
const codes = { CANCELLED: "cancelled", IN_PROGRESS: "in-progress", PLAY_SERVICES_NOT_AVAILABLE: "no-play-services" };

export const googleKit: GoogleKit = {
  configure: () => {},
  signOut: async () => {},
  checkPlayServices: async () => {},
  signIn: async () => {
    const outcome = await askProvider("google");
    if (outcome === "cancelled") throw failure(codes.CANCELLED);
    if (outcome === "failed") throw failure("failed");
    signedIn = outcome;
    return { id: outcome.pId };
  },
  getTokens: async () => ({ accessToken: tokensOf("google", signedIn).accessToken }),
  codes,
};

export const appleKit: AppleKit = {
  requestLogin: async () => {
    const outcome = await askProvider("apple");
    if (outcome === "cancelled") throw failure("1001");
    if (outcome === "failed") return undefined;
    return { user: outcome.pId, identityToken: tokensOf("apple", outcome).accessToken, nonce: "nonce" };
  },
  signInOnWeb: async ({ state }) => {
    const outcome = await askProvider("apple");
    if (outcome === "cancelled") throw failure("E_SIGNIN_CANCELLED_ERROR");
    // The failure is an answer whose `state` differs from the one sent, and which has no
    // `id_token`.
    if (outcome === "failed") return { state: "of another sign-in" };
    signedIn = outcome;
    return { state, id_token: tokensOf("apple", outcome).accessToken };
  },
  signInToFirebase: async ({ identityToken }) => ({ token: identityToken ?? "", sub: signedIn.pId }),
};
