import { act, renderHookAsync as renderHook } from "@testing-library/react-native";

import { useFinish } from "./useFinish";

const second = { v: "5", fr: 30, ip: 0, op: 30, w: 1, h: 1, assets: [], layers: [] };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("each play ends once, whether the player tells its end or not", async () => {
  const onFinish = jest.fn();
  const { result, unmountAsync } = await renderHook(() => useFinish(second, onFinish));

  await act(() => result.current.start());
  await act(() => jest.advanceTimersByTime(1000));
  expect(onFinish).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1000));
  expect(onFinish).toHaveBeenCalledTimes(1);

  await act(() => result.current.start());
  await act(() => result.current.finish());
  await act(() => jest.advanceTimersByTime(5000));
  expect(onFinish).toHaveBeenCalledTimes(2);

  await act(() => result.current.start());
  await unmountAsync();
  jest.advanceTimersByTime(5000);
  expect(onFinish).toHaveBeenCalledTimes(2);
});
