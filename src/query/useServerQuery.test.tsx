/*
 * Runs the query hooks against the process's real `queryClient` under fake timers, and checks when
 * data is read anew: after a deed, on opening an outdated entry and when the connection returns.
 * Each test scripts the answers and failures of a mocked `queryFn`, moves the clock with `wait`,
 * then compares what is shown with the number of calls. The last group sends its deeds through the
 * real request code, with only the adapter replaced.
 */
import { onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHookAsync as renderHook } from "@testing-library/react-native";
import { AxiosError } from "axios";
import type { PropsWithChildren } from "react";

import { AppError } from "@/api/AppError";
import { client, NETWORK_LOSS_CODE } from "@/api/client";
import { requestBody } from "@/api/request";

import { noteDeed, noteTouch } from "./deeds";
import { invalidate, queryClient } from "./queryClient";
import { usePagedQuery } from "./usePagedQuery";
import { useServerQuery } from "./useServerQuery";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const lost = () => AppError.from(new AxiosError("Network Error", NETWORK_LOSS_CODE));
/**
 * The async form lets promises settle between timers, and `act` has React draw the outcome before
 * the next expectation.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The cache outlives a rendered hook, and several tests use the key "place": without this, one
  // would start with another's answer.
  queryClient.clear();
  jest.useRealTimers();
});

test("what a deed has outdated is read until there is an answer, and nobody is told of the failures", async () => {
  const queryFn = jest.fn(async () => "before");
  const onFailed = jest.fn();
  const { result } = await renderHook(() => useServerQuery({ key: "place", queryFn, retry: false, onFailed }).data, {
    wrapper,
  });
  await wait(100);
  expect(result.current).toBe("before");

  // With `retry: false` the library doesn't repeat a failed read, so the repeats counted below
  // come from the deed: one first read, two failures and the success make four calls.
  queryFn.mockRejectedValueOnce(lost()).mockRejectedValueOnce(lost()).mockResolvedValue("after");
  noteDeed();
  await wait(1000);
  expect(queryFn).toHaveBeenCalledTimes(2);
  expect(result.current).toBe("before");
  await wait(10_000);
  expect(queryFn).toHaveBeenCalledTimes(4);
  expect(result.current).toBe("after");
  // The failures are of the uncertain kind and the entry is being read again by itself, so
  // `useAnswers` keeps them back.
  expect(onFailed).not.toHaveBeenCalled();
});

test("an answer that was asked for before a deed is no answer to it, though it is the first", async () => {
  const queryFn = jest.fn(async () => "after");
  // This answer is due at 5000 ms, the deed comes at 1000 and the check at 5500: if the early call
  // still counted, "before" would be on show.
  queryFn.mockImplementationOnce(() => new Promise((answer) => setTimeout(() => answer("before"), 5000)));
  const { result } = await renderHook(() => useServerQuery({ key: "place", queryFn }).data, { wrapper });
  await wait(1000);
  noteDeed();
  await wait(4500);
  expect(result.current).toBe("after");
  expect(queryFn).toHaveBeenCalledTimes(2);
});

test("the next page of a list doesn't keep it from being read anew after a deed", async () => {
  let words = "before";
  const queryFn = jest.fn(async (page: number) => {
    // `words` is looked up after the delay, so a row tells when its answer was given, not when it
    // was asked for.
    await new Promise((answer) => setTimeout(answer, 1000));
    return { rows: [`${words} ${page}`], nextPage: page + 1, isLast: page === 2 };
  });
  const { result } = await renderHook(() => usePagedQuery({ key: "list", queryFn }), { wrapper });
  await wait(1100);
  words = "after";
  noteDeed();
  await wait(500);
  // Comes 500 ms after the deed, while a reread of 1000 ms is still under way; `loadMore` has to
  // wait for it, or page 1 would stay "before".
  await act(async () => result.current.loadMore());
  await wait(5000);
  expect(result.current.rows).toEqual(["after 1", "after 2"]);
});

test("what is opened outdated is read until there is an answer, too", async () => {
  const queryFn = jest.fn(async () => "after");
  queryFn.mockRejectedValueOnce(lost()).mockRejectedValueOnce(lost());
  // Stands for an answer left by an earlier visit, so the hook opens with data and its reread is
  // what fails twice.
  queryClient.setQueryData(["place"], "before");
  const { result } = await renderHook(() => useServerQuery({ key: "place", queryFn }).data, { wrapper });
  await wait(10_000);
  expect(result.current).toBe("after");
});

test("when the connection is back, only what has failed is read, also where an old answer stands", async () => {
  const reads = {
    first: jest.fn(async () => "new"),
    again: jest.fn(async () => "old"),
    known: jest.fn(async () => "old"),
  };
  const useRead = (key: keyof typeof reads) => useServerQuery({ key, queryFn: reads[key], retry: false }).data;
  reads.first.mockRejectedValueOnce(lost());
  const { result } = await renderHook(() => [useRead("first"), useRead("again"), useRead("known")], { wrapper });
  await wait(100);
  reads.again.mockRejectedValueOnce(lost()).mockResolvedValue("new");
  await act(() => invalidate("again"));
  // A failed reread keeps "old" on show but puts the entry in the error state, which is what
  // `refetchOnReconnect` looks for.
  expect(result.current).toEqual([undefined, "old", "old"]);

  reads.known.mockClear();
  // The manager tells its listeners only of a change, so it has to go offline before going online
  // means anything.
  onlineManager.setOnline(false);
  onlineManager.setOnline(true);
  await wait(100);
  expect(result.current).toEqual(["new", "new", "old"]);
  expect(reads.known).not.toHaveBeenCalled();
});

describe("a deed that is done again and again", () => {
  const { adapter } = client.defaults;
  const post = jest.fn(() => requestBody({ method: "post", url: "/readings" }));
  const error = jest.spyOn(console, "error");
  beforeEach(() => {
    // Answers every request at once with an empty success, so `post` takes the app's own path
    // without a network.
    client.defaults.adapter = async (config) => ({ data: {}, status: 200, statusText: "", headers: {}, config });
    error.mockReset();
    post.mockClear();
  });
  afterEach(() => void (client.defaults.adapter = adapter));

  // Each answer posts, and each post outdates the list, which is then read and answered again. At
  // about 500 ms a round, 60 seconds would allow some 120 posts; 11 show that the circle was
  // broken, with a single console message.
  test("by what is read after it ends, and the console names it", async () => {
    const queryFn = jest.fn(async () => {
      await new Promise((answer) => setTimeout(answer, 500));
      return "inbox";
    });
    await renderHook(() => useServerQuery({ key: "inbox", queryFn, onFetched: () => void post() }), { wrapper });
    await wait(60_000);
    expect(post).toHaveBeenCalledTimes(11);
    expect(error.mock.calls).toEqual([[expect.stringContaining('"post /readings"')]]);
    queryFn.mockClear();
    // Breaking the circle must not leave the entry deaf: a deed from elsewhere still has it read.
    noteDeed();
    await wait(100);
    expect(queryFn).toHaveBeenCalled();
  });

  test("by somebody's quick presses has everything read anew each time", async () => {
    const queryFn = jest.fn(async () => "hearts");
    await renderHook(() => useServerQuery({ key: "hearts", queryFn }), { wrapper });
    for (let press = 0; press < 30; press++) {
      // The touch marks the deed as a person's. Thirty presses within about 1.5 seconds are far
      // more than the 11 posts above, yet none is held back: one read on opening and thirty after
      // presses make 31.
      noteTouch();
      await post();
      await wait(50);
    }
    expect(queryFn).toHaveBeenCalledTimes(31);
    expect(error).not.toHaveBeenCalled();
  });
});
