/*
 * Checks the pace of the location watch with fake timers and a position search that stays open
 * until the test makes it fail.
 */
import { act, renderHookAsync as renderHook } from "@testing-library/react-native";

import { currentAppState } from "@/platform/appState";
import { isLocationSimulated } from "@/platform/location";

import { useMockLocationWatch } from "./useMockLocationWatch";

jest.mock("@/platform/location", () => ({ isLocationSimulated: jest.fn() }));
jest.mock("@/platform/appState", () => ({ currentAppState: jest.fn(() => "active"), onAppState: jest.fn() }));

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test("the phone looks for its position once at a time, and not while the app is behind others", async () => {
  jest.useFakeTimers();
  let fail = () => {};
  jest.mocked(isLocationSimulated).mockImplementation(() => new Promise((_, reject) => (fail = reject)));
  await renderHook(useMockLocationWatch);
  // The check at the start is still pending, so the ticks at 5 and 10 seconds are skipped.
  await pass(12_000);
  expect(isLocationSimulated).toHaveBeenCalledTimes(1);

  fail();
  // Reaches 17 seconds. The failure has freed the watch, and the tick at 15 asks again.
  await pass(5000);
  expect(isLocationSimulated).toHaveBeenCalledTimes(2);

  fail();
  jest.mocked(currentAppState).mockReturnValue("background");
  // The ticks at 20 and 25 seconds find the app in the background, though no check is pending.
  await pass(12_000);
  expect(isLocationSimulated).toHaveBeenCalledTimes(2);
});
