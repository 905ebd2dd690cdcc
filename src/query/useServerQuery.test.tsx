import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHookAsync as renderHook } from "@testing-library/react-native";
import { AxiosError } from "axios";
import type { PropsWithChildren } from "react";

import { AppError } from "@/api/AppError";
import { NETWORK_LOSS_CODE } from "@/api/client";

import { noteDeed } from "./deeds";
import { queryClient } from "./queryClient";
import { useServerQuery } from "./useServerQuery";

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test("what a deed has outdated is read until there is an answer, and nobody is told of the failures", async () => {
  const lost = () => AppError.from(new AxiosError("Network Error", NETWORK_LOSS_CODE));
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
