/*
 * Checks how waitForUnlock turns server answers into outcomes, with a mocked request and fake
 * timers so that minutes of polling take no real time. The table covers rides that end after some
 * waiting, the last test the ways of giving up.
 */
import { AxiosError, type AxiosResponse } from "axios";

import { AppError, requestFetchPlusActivity } from "@/api";

import { waitForUnlock } from "./waitForUnlock";

// Only the request is replaced; AppError stays real, since the loop judges failures by it.
jest.mock("@/api", () => ({ ...jest.requireActual<object>("@/api"), requestFetchPlusActivity: jest.fn() }));
const ask = jest.mocked(requestFetchPlusActivity);

const locked = { activityId: 9, activeStartAt: undefined, deviceStatus: "언락대기", status: "활동중" } as const;
/**
 * Has no response, so the loop keeps asking; the 404 below is an answer and ends it at once.
 */
const lost = new AppError(new AxiosError("Network Error", "ERR_NETWORK"));
const refused = new AppError(new AxiosError("Refused", "", undefined, null, { status: 404 } as AxiosResponse));

beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset();
});
afterEach(() => jest.useRealTimers());

const waitFor = async (seconds: number, isLeft = () => false) => {
  const outcome = waitForUnlock(9, isLeft);
  // The async variant lets pending promises settle between timers, without which the loop would
  // never reach its next sleep.
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  return outcome;
};

// The third row carries both signs, a failed unlock and a forced cancellation: "locked" has to win
// over "ended".
test.each([
  ["unlocked", { ...locked, activeStartAt: "2026-12-23T00:00:00Z", deviceStatus: undefined }],
  ["locked", { ...locked, deviceStatus: "언락실패" }],
  ["locked", { ...locked, deviceStatus: "언락실패", status: "강제취소" }],
  ["cancelled", { ...locked, status: "활동취소" }],
  ["ended", { ...locked, status: "강제취소" }],
] as const)("a kickboard is %s after a lost answer and a wait", async (outcome, row) => {
  // Asked at 0, 3 and 6 seconds: lost, still locked, then the row under test. Hence the 7 seconds.
  ask.mockRejectedValueOnce(lost).mockResolvedValueOnce({ row: locked }).mockResolvedValueOnce({ row });
  await expect(waitFor(7)).resolves.toBe(outcome);
});

test("gives up at a refusal, after a minute without an answer, and when the user has left", async () => {
  ask.mockRejectedValueOnce(refused);
  await expect(waitFor(0)).resolves.toBe("locked");
  ask.mockRejectedValue(lost);
  await expect(waitFor(70)).resolves.toBe("locked");
  expect(ask.mock.calls.length).toBeGreaterThan(15);
  await expect(waitFor(0, () => true)).resolves.toBe("left");
});
