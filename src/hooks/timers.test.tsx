/*
 * Tests the countdown, debounce and press hooks on a faked clock, so that minutes pass at once and
 * the results are exact. The countdowns are given an end time and not a duration, so the clock and
 * the timers have to move together, except where a test parts them on purpose. App state and
 * navigation are simulated to see when a countdown may redraw.
 */
import { NavigationContext } from "@react-navigation/native";
import { act, renderHookAsync as renderHook } from "@testing-library/react-native";
import dayjs from "dayjs";
import type { ContextType, PropsWithChildren } from "react";

import { testControls } from "@/platform/testControls.web";

import { useFirstPress } from "./useFirstPress";
import { useInputDebounce } from "./useInputDebounce";
import { useRemainTimer } from "./useRemainTimer";
import { useTimer } from "./useTimer";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Runs the due timers inside act, so the state they set has been rendered before the next
 * expectation.
 */
const pass = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));

test("a countdown tells of its end once, at the first tick with less than a second left", async () => {
  const onTimeout = jest.fn();
  const endTime = dayjs().add(1, "minute");
  const { result } = await renderHook(() => useTimer({ endTime, onTimeout }));
  await pass(500);
  // 59.5 seconds are left, and the parts are rounded down.
  expect(result.current.timeLeft).toEqual({ hours: 0, minutes: 0, seconds: 59 });
  // Brings the total to 59 seconds. Exactly one second is left, which isn't yet the end.
  await pass(58_500);
  expect(onTimeout).not.toHaveBeenCalled();
  // Goes well past the end, so a second call would be noticed.
  await pass(5_000);
  expect(onTimeout).toHaveBeenCalledTimes(1);
  expect(result.current.isRunning).toBe(false);
});

test("the countdown in texts fills its parts and ends in zeros", async () => {
  const onEnd = jest.fn();
  const { result } = await renderHook(() => useRemainTimer(true, onEnd));
  // 3725 seconds are 1 hour (3600), 2 minutes (120) and 5 seconds.
  await act(async () => result.current.start(dayjs().add(3725, "second")));
  expect(result.current.remainTime).toEqual({ hours: "01", minutues: "02", seconds: "05", totalRemainSeconds: 3725 });
  await pass(3_800_000);
  expect(result.current.remainTime.totalRemainSeconds).toBe(0);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test("behind another app a countdown draws nothing, ends in time, and is right at once on return", async () => {
  const setAppState = (state: "active" | "background") => act(async () => testControls.setAppState(state));
  const draw = jest.fn();
  const onEnd = jest.fn();
  const { result } = await renderHook(() => {
    draw();
    return useRemainTimer(false, onEnd);
  });
  await act(async () => result.current.start(dayjs().add(60, "second")));
  await setAppState("background");
  // Forgets the draws made so far, so that only those in the background count.
  draw.mockClear();
  await pass(30_000);
  expect(draw).not.toHaveBeenCalled();
  // Phones stop the timers as well.
  jest.setSystemTime(Date.now() + 10_500);
  await setAppState("active");
  // 30 seconds passed with timers and 10.5 without: 60 - 40.5 leaves 19.5, shown as 19.
  expect(result.current.remainTime.seconds).toBe("19");

  await setAppState("background");
  // More than the 19.5 seconds left, so the end has to be told while the app is still in the
  // background.
  await pass(20_000);
  expect(onEnd).toHaveBeenCalledTimes(1);
  await setAppState("active");
  expect(result.current.remainTime.seconds).toBe("0");
});

test("under another page a countdown draws nothing until a finger draws that page away", async () => {
  // Collects the listeners for the start of a transition, so that the test can set one off by
  // hand.
  const told: ((event: object) => void)[] = [];
  const addListener = (type: string, tell: () => void) => {
    if (type === "transitionStart") told.push(tell);
    return () => {};
  };
  // Stands in for a page that is never focused, with no more of the navigation object than this
  // test provides.
  const page = { isFocused: () => false, addListener } as unknown as ContextType<typeof NavigationContext>;
  const wrapper = ({ children }: PropsWithChildren) => <NavigationContext value={page}>{children}</NavigationContext>;
  const { result } = await renderHook(() => useRemainTimer(), { wrapper });
  await act(async () => result.current.start(dayjs().add(60, "second")));
  await pass(30_000);
  // Still the value from before the start, as nothing has been drawn.
  expect(result.current.remainTime.totalRemainSeconds).toBe(0);
  // A transition that isn't closing this page brings it into view, so it has to be right before it
  // gains focus.
  await act(async () => told.forEach((tell) => tell({ data: { closing: false } })));
  expect(result.current.remainTime.seconds).toBe("30");
});

test("a debounced input takes on the last of several quick values", async () => {
  const { result } = await renderHook(() => useInputDebounce(""));
  for (const typed of ["가", "가나", "가나다"]) {
    await act(async () => result.current.setDebouncedState(typed));
    await pass(200);
  }
  // 600 ms have passed since the first value but only 200 since the last, so each new value must
  // have restarted the wait. Another 300 complete it.
  expect(result.current.state).toBe("");
  await pass(300);
  expect(result.current.state).toBe("가나다");
});

test.each([
  ["within the pause of the one that was carried out", false, 2],
  ["until none has come for the whole pause", true, 1],
])("presses are ignored %s", async (_, sinceLast, carriedOut) => {
  const handler = jest.fn();
  const { result } = await renderHook(() => useFirstPress(handler, 5000, sinceLast));
  // The presses come at 0, 2, 4 and 6 seconds. Counted from the press that was carried out, the
  // one at 6 is past the 5-second pause, which makes two; counted from the latest press, the gap
  // is only ever 2 seconds, so the first remains the only one.
  for (let press = 0; press < 4; press += 1) {
    result.current();
    await pass(2000);
  }
  expect(handler).toHaveBeenCalledTimes(carriedOut);
});
