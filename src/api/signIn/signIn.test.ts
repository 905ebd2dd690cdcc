/*
 * Checks requestSocialAuthorization for the four providers with the platform kits replaced by
 * mocks, so the real provider code runs on top of them. Before each test the mocks are set up for
 * a sign-in that succeeds, and a test overrides just the step it wants to go wrong. The outcomes
 * are an identity, an empty record when the user left, or an error with the text for the user.
 */
import { appleKit, googleKit, kakaoKit, naverKit } from "@/platform/signIn";

import { requestSocialAuthorization } from ".";

// Jest hoists this above the imports, so the provider modules already receive the mocks. The codes
// are plain strings, which resetAllMocks leaves alone.
jest.mock("@/platform/signIn", () => ({
  kakaoKit: { login: jest.fn(), getProfile: jest.fn() },
  naverKit: { initialize: jest.fn(), login: jest.fn(), getProfile: jest.fn() },
  googleKit: {
    signOut: jest.fn(),
    checkPlayServices: jest.fn(),
    signIn: jest.fn(),
    getTokens: jest.fn(),
    codes: { CANCELLED: "cancelled", IN_PROGRESS: "busy", PLAY_SERVICES_NOT_AVAILABLE: "old" },
  },
  appleKit: { signInOnWeb: jest.fn(), signInToFirebase: jest.fn() },
}));

const kakao = jest.mocked(kakaoKit);
const naver = jest.mocked(naverKit);
const google = jest.mocked(googleKit);
const apple = jest.mocked(appleKit);

/**
 * Mimics a kit's error: a real Error that also carries a `code`, which is what codeOf reads.
 */
const kitFailure = (code: string, message = "") => Object.assign(new Error(message), { code });
const tokens = { accessToken: "a", refreshToken: "r" };

beforeEach(() => {
  // Drops the answers that the previous test arranged, so the good defaults have to be set again
  // after it.
  jest.resetAllMocks();
  kakao.login.mockResolvedValue(tokens);
  // A number on purpose: the identity has to carry it as the text "42".
  kakao.getProfile.mockResolvedValue({ id: 42 });
  naver.login.mockResolvedValue({ isSuccess: true, ...tokens });
  naver.getProfile.mockResolvedValue({ resultcode: "00", response: { id: "n" } });
  google.signIn.mockResolvedValue({ id: "g" });
  google.getTokens.mockResolvedValue({ accessToken: "a" });
  // Echoes the state it was given, since an answer with another state is refused, as the last test
  // shows.
  apple.signInOnWeb.mockImplementation(async ({ state }) => ({ state, id_token: "t" }));
  apple.signInToFirebase.mockResolvedValue({ token: "t", sub: "s" });
});

test("each provider gives an identity; only Kakao and Naver have a token to renew it", async () => {
  await expect(requestSocialAuthorization("kakao")).resolves.toEqual({
    socialParams: { provider: "kakao", pId: "42", ...tokens },
  });
  await expect(requestSocialAuthorization("naver")).resolves.toEqual({
    socialParams: { provider: "naver", pId: "n", ...tokens },
  });
  await expect(requestSocialAuthorization("google")).resolves.toEqual({
    socialParams: { provider: "google", pId: "g", accessToken: "a" },
  });
  await expect(requestSocialAuthorization("apple")).resolves.toEqual({
    socialParams: { provider: "apple", pId: "s", accessToken: "t" },
  });
});

test("leaving a provider is no failure", async () => {
  kakao.login.mockRejectedValue(kitFailure("Cancelled"));
  naver.login.mockResolvedValue({ isSuccess: false, isCancel: true });
  // Equals the mocked codes.CANCELLED, so the Google switch takes its cancellation case; another
  // code would end in the default one and be told.
  google.signIn.mockRejectedValue(kitFailure("cancelled"));
  apple.signInOnWeb.mockRejectedValue(kitFailure("1001"));
  for (const provider of ["kakao", "naver", "google", "apple"] as const) {
    await expect(requestSocialAuthorization(provider)).resolves.toEqual({});
  }
});

// The third column holds functions because the table is built before beforeEach runs; an answer
// set directly here would be reset again. The old phone's error has an empty message, so the text
// is the fallback one with its second line.
test.each<["kakao" | "naver" | "google" | "apple", string, () => void, string]>([
  ["kakao", "no answer", () => kakao.login.mockResolvedValue(undefined), "카카오 로그인에 실패했습니다."],
  ["kakao", "no id", () => kakao.getProfile.mockResolvedValue({ id: "" }), "카카오 로그인에 실패했습니다."],
  ["naver", "an error", () => naver.getProfile.mockRejectedValue(new Error()), "네이버 로그인에 실패하였습니다."],
  [
    "naver",
    "a refused profile",
    () => naver.getProfile.mockResolvedValue({ resultcode: "024", response: { id: "n" } }),
    "네이버 로그인에 실패하였습니다.",
  ],
  ["google", "no token", () => google.getTokens.mockResolvedValue({}), "구글 로그인에 실패하였습니다."],
  ["google", "no id", () => google.signIn.mockResolvedValue({ id: "" }), "구글 로그인에 실패하였습니다."],
  [
    "google",
    "an old phone",
    () => google.checkPlayServices.mockRejectedValue(kitFailure("old")),
    "구글 로그인에 실패하였습니다.\nPlay services not available or outdated",
  ],
  ["apple", "no id", () => apple.signInToFirebase.mockResolvedValue({ token: "t" }), "애플 로그인에 실패하였습니다."],
])("%s with %s tells the user", async (provider, _case, arrange, message) => {
  arrange();
  await expect(requestSocialAuthorization(provider)).rejects.toMatchObject({ message });
});

test("an Apple answer of another sign-in never reaches Firebase", async () => {
  apple.signInOnWeb.mockResolvedValue({ state: "other", id_token: "t" });
  await expect(requestSocialAuthorization("apple")).rejects.toThrow("애플 로그인에 실패하였습니다.");
  expect(apple.signInToFirebase).not.toHaveBeenCalled();
});
