/*
 * Checks how waitForUnlock turns a series of service answers into one outcome. The two requests it
 * makes are mocked, while errors are built with the real AppError, so their classification is
 * tested along with the loop. Fake timers stand in for the pauses between questions: the answers
 * are queued first, the wait is started, and then the clock is moved on.
 */
import { AxiosError } from "axios";

import { AppError, requestUpdateSpotActivityReferenceCode, type SpotActivityRow } from "@/api";

import { fetchActivity } from "../activity";
import { waitForUnlock } from "./unlock";

jest.mock("../activity", () => ({ fetchActivity: jest.fn() }));
// Everything but the acknowledging request stays real, AppError above all, as unlock.ts decides by
// its errorCode and isUncertain.
jest.mock("@/api", () => ({
  ...jest.requireActual("@/api"),
  requestUpdateSpotActivityReferenceCode: jest.fn(),
}));

const ask = jest.mocked(fetchActivity);
const acknowledge = jest.mocked(requestUpdateSpotActivityReferenceCode);

/**
 * Carries just the fields that the loop reads. isSuccess null means that there is no verdict yet,
 * and a set activityStartAt that the kickboard has unlocked.
 */
const activity = (isSuccess: boolean | null, activityStartAt: string | null = null) =>
  ({ id: 7, isSuccess, activityStartAt }) as SpotActivityRow;
const waiting = activity(null);
const unlocked = activity(null, "2026-12-23T03:00:00.000Z");

// mockReset also drops queued answers that a test left over, which would otherwise be served to
// the next one. Acknowledging succeeds unless a test says otherwise.
beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset();
  acknowledge.mockReset().mockResolvedValue({ row: unlocked });
});
afterEach(() => jest.useRealTimers());

/**
 * Sixty seconds leave room for about twenty questions at one every three seconds, far more than
 * the queued answers need.
 */
const run = async (answers: SpotActivityRow[], isLeft = () => false) => {
  for (const answer of answers) ask.mockResolvedValueOnce(answer);
  const end = waitForUnlock(waiting, isLeft);
  await jest.advanceTimersByTimeAsync(60_000);
  return end;
};

test("asks until the kickboard has unlocked, and says that the app knows", async () => {
  await expect(run([waiting, waiting, unlocked])).resolves.toEqual({ outcome: "unlocked", activity: unlocked });
  expect(acknowledge).toHaveBeenCalledWith(7);
});

// The first part fails twice, unlocks, fails to acknowledge and then asks again: a lost
// acknowledgement goes back into the loop instead of ending it.
test("waits on while answers don't come in time, but not for ever", async () => {
  const late = new AppError(new AxiosError("timeout of 8000ms exceeded", "ECONNABORTED"));
  ask.mockRejectedValueOnce(late).mockRejectedValueOnce(late);
  acknowledge.mockRejectedValueOnce(late);
  await expect(run([unlocked, unlocked])).resolves.toMatchObject({ outcome: "unlocked" });
  // A call that puts the app to sleep, and a phone that finds its network again.
  ask.mockRejectedValueOnce(late);
  const afterCall = waitForUnlock(waiting, () => false);
  await jest.advanceTimersByTimeAsync(1000);
  // Moves the clock by ten minutes without running timers, as when the app was asleep. The next
  // late answer must not count that gap as patience used up.
  jest.setSystemTime(Date.now() + 600_000);
  ask.mockRejectedValueOnce(late).mockResolvedValueOnce(unlocked);
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(afterCall).resolves.toMatchObject({ outcome: "unlocked" });

  ask.mockRejectedValue(late);
  // The catch is attached before time moves on, so that the rejection has a handler when it comes.
  const end = waitForUnlock(waiting, () => false).catch(({ message }: Error) => message);
  await jest.advanceTimersByTimeAsync(70_000);
  await expect(end).resolves.toBe(late.message);
});

// The loop looks at activityStartAt before the verdict, so a start with isSuccess false is
// "unlocked", and a verdict without a start is "locked", even if it is a success.
test("a start counts as one even where the verdict has come with it; a verdict alone doesn't", async () => {
  const both = activity(false, unlocked.activityStartAt);
  await expect(run([both])).resolves.toMatchObject({ outcome: "unlocked" });
  await expect(run([activity(true)])).resolves.toEqual({ outcome: "locked" });
});

test("tells when the time was over before the app noticed, but for a walk that has succeeded", async () => {
  const refusal = Object.assign(AppError.of({ message: "종료된 활동" }), {
    errorCode: "CANNOT_DELETE_REFERENCE_CODE_ENDED_SPOT_ACTIVITY",
  });
  // A standing refusal, since both cases below run into it. Each then fetches the activity once
  // more: the second queued answer decides between "missed" and "unlocked".
  acknowledge.mockRejectedValue(refusal);
  await expect(run([unlocked, activity(false)])).resolves.toEqual({ outcome: "missed" });
  const docked = activity(true, unlocked.activityStartAt);
  await expect(run([unlocked, docked])).resolves.toEqual({ outcome: "unlocked", activity: docked });
});

test("whoever has left hears nothing of the failure that followed, and nobody asks on", async () => {
  let isLeft = false;
  // Leaves while the question is under way. The answer alone would mean "locked", so "left" shows
  // that leaving is checked before the answer is read.
  ask.mockImplementationOnce(async () => {
    isLeft = true;
    return activity(false);
  });
  await expect(run([], () => isLeft)).resolves.toEqual({ outcome: "left" });
  expect(ask).toHaveBeenCalledTimes(1);
});
