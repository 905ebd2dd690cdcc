import { onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHookAsync as renderHook } from "@testing-library/react-native";
import { AxiosError } from "axios";
import type { PropsWithChildren } from "react";

import { AppError } from "@/api/AppError";
import { NETWORK_LOSS_CODE } from "@/api/client";

import { noteDeed } from "./deeds";
import { invalidate, queryClient } from "./queryClient";
import { usePagedQuery, useServerQuery } from "./useServerQuery";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const lost = () => AppError.from(new AxiosError("Network Error", NETWORK_LOSS_CODE));
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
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

  queryFn.mockRejectedValueOnce(lost()).mockRejectedValueOnce(lost()).mockResolvedValue("after");
  noteDeed();
  await wait(1000);
  expect(queryFn).toHaveBeenCalledTimes(2);
  expect(result.current).toBe("before");
  await wait(10_000);
  expect(queryFn).toHaveBeenCalledTimes(4);
  expect(result.current).toBe("after");
  expect(onFailed).not.toHaveBeenCalled();
});

test("an answer that was asked for before a deed is no answer to it, though it is the first", async () => {
  const queryFn = jest.fn(async () => "after");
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
    await new Promise((answer) => setTimeout(answer, 1000));
    return { rows: [`${words} ${page}`], nextPage: page + 1, isLast: page === 2 };
  });
  const { result } = await renderHook(() => usePagedQuery({ key: "list", queryFn }), { wrapper });
  await wait(1100);
  words = "after";
  noteDeed();
  await wait(500);
  await act(async () => result.current.loadMore());
  await wait(5000);
  expect(result.current.rows).toEqual(["after 1", "after 2"]);
});

test("what is opened outdated is read until there is an answer, too", async () => {
  const queryFn = jest.fn(async () => "after");
  queryFn.mockRejectedValueOnce(lost()).mockRejectedValueOnce(lost());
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
  expect(result.current).toEqual([undefined, "old", "old"]);

  reads.known.mockClear();
  onlineManager.setOnline(false);
  onlineManager.setOnline(true);
  await wait(100);
  expect(result.current).toEqual(["new", "new", "old"]);
  expect(reads.known).not.toHaveBeenCalled();
});
