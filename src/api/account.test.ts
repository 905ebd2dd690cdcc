/** @jest-environment node */
import { getFcmToken } from "@/platform/push";
import { providerAccounts } from "@/platform/signIn/accounts";

import { spotIds } from "../../server/seed/placeIds";
import { testService } from "../../server/testing";
import {
  requestExit,
  requestFetchAccountSession,
  requestFetchUser,
  requestModifyUser,
  requestModifyUserAvatar,
  requestSignIn,
  requestSignUp,
  requestUpdateAccountSession,
  requestUserDuplication,
  type SignUpParams,
} from "./account";
import { client } from "./client";
import { requestFetchSharedSpot } from "./spotGroups";

// Without an address for pushes, `pushToken` is undefined in the request and so drops out of its
// JSON.
jest.mock("@/platform/push", () => ({ getFcmToken: jest.fn(async () => null) }));

const service = testService();
// The tests rename and delete customers and move the clock on one shared service, so each has to
// begin with a reset.
beforeEach(() => service.reset());

const { pId } = providerAccounts.stranger;
/**
 * `pushReceivable` is left out on purpose of the checks below: the request then sends false for
 * the single kinds of notice, while marketing follows its own field.
 */
const signUpParams: SignUpParams = {
  socialParams: { provider: "google", pId, accessToken: "token" },
  optionalTermsIds: [5],
  marketingReceivable: true,
  authResult: { resSeq: "NICE_1" },
  nickname: "처음이",
  inviteCode: "ORV00002",
};

// The steps build on each other: the same identity is unknown, signs up, is found as a duplicate,
// leaves, and signs up once more.
test("a stranger signs up, is a customer from then on, and is known again after having left", async () => {
  await expect(requestSignIn(signUpParams)).rejects.toMatchObject({ statusCode: 404 });
  expect((await requestUserDuplication("NICE_RESSEQ", "NICE_1")).row).toEqual({ conflicted: false });

  const { row } = await requestSignUp({ signUpParams });
  expect(row).toMatchObject({ nick: "처음이", totalPoint: 500, account: { providers: [{ provider: "google" }] } });
  // The request sends `pushReceivable` as true whatever was chosen; the missing choice shows only
  // in the single kinds, such as check-ins.
  expect(row.account).toMatchObject({ pushReceivable: true, checkInPushReceivable: false, messageReceivable: false });
  // The last request received is the sign-up only as long as no other call comes in between.
  const sent = JSON.parse((await service.received()).at(-1)!.body) as object;
  // One key per expectation: a negated `arrayContaining` with both keys would pass as soon as one
  // of them was absent.
  expect(Object.keys(sent)).not.toEqual(expect.arrayContaining(["pushToken"]));
  expect(Object.keys(sent)).not.toEqual(expect.arrayContaining(["oauthRefreshToken"]));

  expect((await requestFetchUser()).row).toEqual(row);
  expect((await requestUserDuplication("NICE_RESSEQ", "NICE_1")).row).toMatchObject({
    conflicted: true,
    customer: { account: { providers: [{ provider: "google" }] } },
  });
  // Only `pId` differs. The proof of identity and the nickname are still those of the account just
  // made, so another provider identity doesn't open a second one.
  const again = { ...signUpParams, socialParams: { ...signUpParams.socialParams, pId: "other" } };
  await expect(requestSignUp({ signUpParams: again })).rejects.toMatchObject({ statusCode: 409 });

  await requestExit();
  await expect(requestFetchUser()).rejects.toMatchObject({ statusCode: 401 });
  // Called directly because `requestHasLeft` would turn a failure into false; here a rejection
  // fails the test.
  await client.get("/customer-archives/NICE_1");
  // The same person may return after leaving. The empty invite code is sent as undefined and so
  // vanishes from the body, and the total is 0 instead of the 500 that came with the code.
  expect((await requestSignUp({ signUpParams: { ...signUpParams, inviteCode: "" } })).row.totalPoint).toBe(0);
  expect((await service.received()).at(-1)!.body).not.toContain("inviteCode");
});

test("whoever leaves makes room for those who came less often", async () => {
  // Fetches anew at each call, so the two expectations compare the ranking before and after the
  // exit.
  const first = async () => (await requestFetchSharedSpot(spotIds.golden)).top10[0];
  await service.signIn("rich");
  expect(await first()).toMatchObject({ nickname: "여의도산책러", rank: 1 });
  await requestExit();
  // The exit has ended the session, so somebody else must sign in before the spot is read again;
  // rank 1 is then held by another customer.
  await service.signIn("newcomer");
  expect(await first()).toMatchObject({ nickname: expect.not.stringContaining("여의도산책러"), rank: 1 });
});

// The two cases take different ways to the same end: a rejection is caught and becomes null at
// once, while a promise that never settles loses the race against `PUSH_TOKEN_WAIT`, so that
// sign-in goes out only after 3000 ms.
test.each([
  ["can't have an address for pushes", () => Promise.reject(new Error("SERVICE_NOT_AVAILABLE"))],
  ["is still waiting for one", () => new Promise<null>(() => {})],
])("a phone that %s signs in all the same", async (_, answer) => {
  // Replaces the answer for one call only, the one that the sign-in makes; later calls get null
  // again.
  jest.mocked(getFcmToken).mockImplementationOnce(answer);
  const socialParams = { ...signUpParams.socialParams, pId: providerAccounts.rich.pId, provider: "kakao" as const };
  expect((await requestSignIn({ socialParams })).row.id).toBeGreaterThan(0);
});

test("changes touch what was given, and reach the record", async () => {
  await service.signIn("rich");
  const changed = await requestModifyUser({ nickname: "새이름", disturbForbiddenHHMMStartAt: "2200" });
  expect(changed.row).toMatchObject({ nick: "새이름", json: { onboarding: "complete" } });
  expect(changed.row.account.disturbForbiddenHHMMStartAt).toBe("2200");
  // Null clears the start of the quiet time, whereas undefined would drop out of the JSON and
  // change nothing. `json` is replaced whole, which is why `onboarding` is gone below.
  await requestModifyUser({ disturbForbiddenHHMMStartAt: null, json: { isAgreePointDeductionGuide: true } });
  // A missing `mediaId` is sent as null, which takes the picture away.
  await requestModifyUserAvatar({});

  // Reads the customer again, since the answers to the changes alone wouldn't show that they were
  // kept.
  const { row } = await requestFetchUser();
  expect(row).toMatchObject({ nick: "새이름", profileMedia: undefined, json: { isAgreePointDeductionGuide: true } });
  expect(row.json).not.toHaveProperty("onboarding");
  expect(row.account.disturbForbiddenHHMMStartAt).toBeUndefined();
  await expect(requestModifyUser({ nickname: "두부집사" })).rejects.toThrow("사용중인 닉네임 입니다");

  await requestUpdateAccountSession({ pushToken: "phone" });
  expect((await requestFetchAccountSession()).row.pushToken).toBe("phone");
});

test("the service refuses what concerns the whole app with a code of its own", async () => {
  await service.signIn("rich");
  await service.control("sign-in-elsewhere");
  await expect(requestFetchUser()).rejects.toMatchObject({
    errorCode: "alreadyLogOutedBecauseOfDuplicateLogin",
    subMessage: expect.any(String) as string,
  });
  // This helper rejects with the raw response rather than an `AppError`, so the code is looked up
  // in `response.data`.
  await expect(service.signIn("suspended")).rejects.toMatchObject({
    response: { data: { errorCode: "notActivatedUser" } },
  });
  // Signs in afresh, so that the refusal below comes from the maintenance and not from the session
  // lost above.
  await service.signIn("rich");
  await service.control("maintenance");
  await expect(requestFetchUser()).rejects.toMatchObject({ statusCode: 503, errorCode: "inMaintenance" });
});

test("a session that is a day old gets a new token, and the old one still works", async () => {
  // Goes through `client` because `requestSignIn` returns only the body, and the token is in a
  // header.
  const answer = await client.post("/customer/signin", { provider: "kakao", pId: providerAccounts.rich.pId });
  const authorization = String(answer.headers.authorization);
  // 25 * 60 is 1500 minutes, one hour more than a day.
  await service.control("move-clock", { minutes: 25 * 60 });
  const renewed = String((await client.get("/customers/me")).headers.authorization);
  expect(renewed).not.toBe(authorization);
  await expect(requestFetchUser()).resolves.toBeDefined();
});
