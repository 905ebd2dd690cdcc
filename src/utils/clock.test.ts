/*
 * Sets a faked phone clock against a service time, then checks that the derived time, day and
 * texts follow the service. The offset lives in the clock module and outlasts a test, so it has to
 * be brought back after each one.
 */
import { endOfDay, koreanDay, formatDate, now, setClock, startOfDay } from "./clock";
import { getSomeTimeAgo } from "./time";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** An answer that took a second, and what the phone's clock shows then. */
const hear = (time: string, phoneIsAhead: number) => {
  const phoneTime = Date.parse(time) + phoneIsAhead;
  jest.useFakeTimers({ now: phoneTime });
  // toUTCString drops milliseconds, as a Date header does.
  setClock(new Date(time).toUTCString(), phoneTime - 1000);
};

afterEach(() => {
  // This leaves an offset of 0 to 2000 ms. It must run before real timers return, as it installs
  // fake ones itself.
  hear("2026-05-10T12:00:00+09:00", 0);
  jest.useRealTimers();
});

test.each([
  ["is exact", "2026-05-10T12:00:00+09:00", 0, "2026-05-10"],
  ["is three minutes ahead", "2026-05-10T23:58:30+09:00", 3 * MINUTE, "2026-05-10"],
  ["is three minutes behind", "2026-05-11T00:01:30+09:00", -3 * MINUTE, "2026-05-11"],
  ["is two days behind", "2026-05-10T00:00:10+09:00", -48 * HOUR, "2026-05-10"],
  ["was set to the hour of Los Angeles", "2026-03-08T18:30:00+09:00", -16 * HOUR, "2026-03-08"],
])("a phone that %s knows the service's time and Korea's day", (_, time, phoneIsAhead, day) => {
  hear(time, phoneIsAhead);
  // Two seconds is the full width allowed: one for the call, one for the header's whole second.
  expect(Math.abs(now().diff(time))).toBeLessThanOrEqual(2000);
  expect(koreanDay()).toBe(day);
  expect([startOfDay(), endOfDay()].map((moment) => moment.toISOString())).toEqual([
    new Date(`${day}T00:00+09:00`).toISOString(),
    new Date(`${day}T23:59:59+09:00`).toISOString(),
  ]);
  // After a phone that was behind, now() equals time, so this moment lies half a second ahead and
  // must still read as past.
  expect(getSomeTimeAgo(new Date(Date.parse(time) + 500))).toBe("몇 초 전");
});

test("answers that are slow, or say no time, move no clock", () => {
  hear("2026-05-10T12:00:00+09:00", 0);
  const before = now().valueOf();
  // Written 5 s ago and sent 8 s ago, this permits offsets from -5 to 4 s; the one held already
  // fits and stays.
  setClock("Sun, 10 May 2026 02:59:55 GMT", Date.now() - 8000);
  setClock(undefined, Date.now());
  expect(now().valueOf()).toBe(before);
});

test("a moment is told as Korea's clocks show it", () => {
  expect(formatDate("2026-12-31T15:05:00Z", "YYYY.MM.DD (dd) HH:mm")).toBe("2027.01.01 (금) 00:05");
  expect(formatDate("2026-03-08T10:30:00Z", "M/D HH:mm")).toBe("3/8 19:30");
});
