/*
 * Drives waitForVerdict on fake time with scripted answers instead of the network. Each test
 * queues its answers through run, which moves the clock far enough for the polling to end and
 * returns the outcome.
 */
import type { SpotActivityRow } from "@/api";

import { fetchActivity } from "../activity";
import { waitForVerdict } from "./waitForVerdict";

jest.mock("../activity", () => ({ fetchActivity: jest.fn() }));

const ask = jest.mocked(fetchActivity);
const activity = (isSuccess: boolean | null) => ({ id: 7, isSuccess }) as SpotActivityRow;

beforeEach(() => {
  jest.useFakeTimers();
  // Once the queued answers are used up, the service keeps saying that it doesn't know yet.
  ask.mockReset().mockResolvedValue(activity(null));
});
afterEach(() => jest.useRealTimers());

/** The verdict on a walk whose time is up after so many seconds, once the answers have come. */
const run = async (secondsLeft: number, answers: (boolean | Error)[] = []) => {
  for (const answer of answers) {
    if (answer instanceof Error) ask.mockRejectedValueOnce(answer);
    else ask.mockResolvedValueOnce(activity(answer));
  }
  const verdict = waitForVerdict(7, new Date(Date.now() + secondsLeft * 1000), () => false);
  await jest.advanceTimersByTimeAsync(300_000);
  return (await verdict).outcome;
};

test("a success counts also when it is late, a failure by when it comes", async () => {
  await expect(run(180, [true])).resolves.toBe("success");
  // With 0 s left the end is the present moment, which already counts as late.
  await expect(run(0, [true])).resolves.toBe("success");
  await expect(run(180, [false])).resolves.toBe("failure");
  await expect(run(0, [false])).resolves.toBe("tooLate");
});

test("a broken connection ends nothing", async () => {
  await expect(run(180, [new Error("torn"), new Error("torn"), true])).resolves.toBe("success");
});

test("after the time limit ten answers without a verdict are the end", async () => {
  // Late questions fall at 6, 8 and so on to 24 s, well within the 300 s that run lets pass.
  await expect(run(6)).resolves.toBe("tooLate");
  // At once, after 3 s and then late.
  expect(ask).toHaveBeenCalledTimes(2 + 10);
});
