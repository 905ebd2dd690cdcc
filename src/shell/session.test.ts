/*
 * Runs the session's stores, the client's interceptors and the query cache together against a
 * network the tests answer by hand. Requests go through the adapter into `calls`, and each test
 * chooses when, in which order and with what status they are answered, so that a sign-in, sign-out
 * or change can fall in between. The stores and the cache are shared by the whole module, so what
 * a test leaves behind reaches the next one unless it is reset.
 */
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from "axios";

import type { CustomerRow } from "@/api";
import { client } from "@/api/client";
import { queryClient } from "@/query";
import {
  changeUser,
  fetchUserOfSession,
  useAlertStore,
  useBottomSheetModalStore,
  useStatesStore,
  useUserStore,
} from "@/stores";

import { registerServerSteps } from "./serverSteps";
import { followSession } from "./session";

jest.mock("@/analytics", () => ({
  customOnboardingCategories: {},
  identifyBy: jest.fn(),
  reportSignOut: jest.fn(),
  sendView: jest.fn(),
}));
jest.mock("./Maintenance", () => ({}));

/**
 * Only the id is filled in. Several tests compare by identity, so the very object that was
 * answered must end up in the store.
 */
const first = { id: 1 } as CustomerRow;
const second = { id: 2 } as CustomerRow;

/**
 * Token and customer share a number: customer 2 holds "token 2", which tells whose token a request
 * carried.
 */
const signIn = (user: CustomerRow) => {
  useUserStore.getState().saveAuthorization(`token ${user.id}`);
  useUserStore.getState().saveUser(user);
};

/** Calls wait here until the test answers them, in the order in which they were made. */
const calls: { answer: (status: number, data: object, token?: string) => void; authorization: unknown }[] = [];

// Once for all tests: the interceptors and subscriptions add up, and a second registration would
// run every step twice.
beforeAll(() => {
  registerServerSteps();
  followSession();
  // An adapter stands where the request would leave, so the request interceptor has already set
  // the token and session, and the answer still passes the response interceptor.
  client.defaults.adapter = (config: InternalAxiosRequestConfig) =>
    new Promise((resolve, reject) =>
      calls.push({
        authorization: config.headers.get("authorization"),
        // Without a token the header is undefined and the interceptor leaves the session alone.
        // Any status but 200 rejects, as the service's refusals do.
        answer: (status, data, token) => {
          const response = { status, data, config, headers: { authorization: token }, statusText: "" } as AxiosResponse;
          if (status === 200) resolve(response);
          else reject(new AxiosError("Refused", "ERR_BAD_REQUEST", config, undefined, response));
        },
      }),
    );
});

beforeEach(() => {
  // Emptied in place, since the adapter pushes to this same array. Each test can then count its
  // calls from 0.
  calls.length = 0;
  useUserStore.getState().clearUser();
  useAlertStore.getState().dismiss();
});

/**
 * A real timer, not just a resolved promise: the cache is reset in a `setTimeout` of its own after
 * a sign-out, and that has to run first.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

test("the next customer finds nothing of the last one, however the session ended", async () => {
  signIn(first);
  queryClient.setQueryData(["/customers/me/personal-spots"], ["우리 집 앞"]);
  useUserStore.getState().clearUser();
  await settle();
  expect(queryClient.getQueryData(["/customers/me/personal-spots"])).toBeUndefined();
  queryClient.clear();
});

// The first request left without a token. Its 401 comes after "token 2" was saved, so it says
// nothing about the new customer, and a second request goes out with that token.
test("whoever signs in while a guest's question is on its way is asked for anew", async () => {
  const user = fetchUserOfSession();
  await settle();
  useUserStore.getState().saveAuthorization("token 2");
  calls[0].answer(401, { statusCode: 401 });
  await settle();
  expect(calls[1].authorization).toBe("token 2");
  calls[1].answer(200, { row: second });
  expect(await user).toBe(second);
});

// Both attempts start before the sign-out, so their session number is out of date. `startsSession`
// returning true lets their tokens in all the same.
test("an accepted sign-in counts, whatever a guest was refused meanwhile, and the last one holds", async () => {
  const attempts = ["first", "second"].map((name) =>
    client.post("/customer/signin", { name }, { startsSession: () => true }),
  );
  await settle();
  useUserStore.getState().clearUser();
  calls[0].answer(200, { row: first }, "token 1");
  await attempts[0];
  expect(useUserStore.getState().authorization).toBe("token 1");
  useUserStore.getState().saveUser(first);
  // The interceptor clears the user before it saves the new token. That is why the first customer
  // is gone although no record of the second has been saved yet.
  calls[1].answer(200, { row: second }, "token 2");
  await attempts[1];
  expect(useUserStore.getState()).toMatchObject({ authorization: "token 2", user: undefined });
});

// `startsSession` returns false here, so "token 1" is dropped, yet the answer still reaches the
// caller and `attempt` resolves.
test("a sign-in that was given up signs nobody in", async () => {
  const attempt = client.post("/customer/signin", {}, { startsSession: () => false });
  await settle();
  signIn(second);
  calls[0].answer(200, { row: first }, "token 1");
  await attempt;
  expect(useUserStore.getState()).toMatchObject({ authorization: "token 2", user: second });
});

// A put from an ended session is turned into a `CanceledError`, even though the service answered
// 200.
test("a change that is answered after the sign-out brings nobody back, and is told to nobody", async () => {
  signIn(first);
  const change = changeUser(() => client.put("/customers/me").then(({ data }) => data as { row: CustomerRow }));
  await settle();
  useUserStore.getState().clearUser();
  calls[0].answer(200, { row: first });
  await expect(change).rejects.toMatchObject({ code: "ERR_CANCELED" });
  expect(useUserStore.getState().user).toBeUndefined();
});

// `calls[0]` is the reading, `calls[1]` the change. The old record comes last and is not kept; the
// reading asks once more as `calls[2]`, and ends only when that is answered.
test("a record that was read before a change doesn't undo it", async () => {
  signIn(first);
  const reading = useUserStore.getState().refetchUser();
  await settle();
  const change = changeUser(() => client.put("/customers/me").then(({ data }) => data as { row: CustomerRow }));
  await settle();
  const renamed = { ...first, nick: "새 이름" };
  calls[1].answer(200, { row: renamed });
  await change;
  calls[0].answer(200, { row: first });
  await settle();
  expect(useUserStore.getState().user).toBe(renamed);
  calls[2].answer(200, { row: renamed });
  await reading;
  expect(useUserStore.getState().user).toBe(renamed);
});

test.each([
  [401, false],
  [500, true],
])("a record that is refused with %i leaves the customer signed in: %s", async (status, isSignedIn) => {
  useStatesStore.setState({ isLaunched: true });
  signIn(first);
  const reading = useUserStore.getState().refetchUser();
  await settle();
  calls[0].answer(status, { statusCode: status });
  await reading;
  expect(!!useUserStore.getState().user).toBe(isSignedIn);
  // Else the balance would be gone without a word.
  expect(useBottomSheetModalStore.getState().signInModalVisible).toBe(!isSignedIn);
  // `beforeEach` doesn't reset this store, so the 401 case would leave its modal open for the next
  // one.
  useBottomSheetModalStore.getState().dismissSignInModal();
});

test("a sign-in on another phone is told once, behind an open dialog, and never to the next customer", async () => {
  const refusal = { errorCode: "alreadyLogOutedBecauseOfDuplicateLogin", message: "다른 기기에서 로그인" };
  const { show, dismiss } = useAlertStore.getState();
  signIn(first);
  // Three requests of one session: two are refused while it ends, the third only after the next
  // customer has signed in.
  const answers = Promise.allSettled([client.get("/a"), client.get("/b"), client.get("/c")]);
  await settle();
  // The store shows one alert at a time and drops others, so the message has to wait until this
  // dialog is dismissed.
  show({ title: "로그아웃 하시겠습니까?" });
  calls[0].answer(401, refusal);
  calls[1].answer(401, refusal);
  await settle();
  expect(useUserStore.getState().user).toBeUndefined();
  expect(useAlertStore.getState().title).toBe("로그아웃 하시겠습니까?");
  dismiss();
  await settle();
  expect(useAlertStore.getState()).toMatchObject({ visible: true, title: refusal.message });
  dismiss();

  signIn(second);
  // This refusal belongs to the first customer's session. It must neither sign out the second nor
  // open an alert.
  calls[2].answer(401, refusal);
  await answers;
  await settle();
  expect(useAlertStore.getState().visible).toBe(false);
  expect(useUserStore.getState().user).toBe(second);
});
