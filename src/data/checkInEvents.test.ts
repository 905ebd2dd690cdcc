/*
 * Checks which card a check-in shows, by spot and by time, against the production events. The
 * clock is faked for each case, and the cases sit on either side of the midnights at which an
 * event starts and ends.
 */
import { eventCardOf } from "./checkInEvents";

// Development builds have events of their own.
jest.mock("@/platform/config", () => {
  // The other settings stay real; only the environment is replaced.
  const { config } = jest.requireActual("@/platform/config");
  return { config: { ...config, ENV: "PRODUCTION" } };
});

const ansan = 1822;
const incheon = 1344;
const yongin = 1962;
const elsewhere = 1;

const storeCard = { image: "CHECKIN_COMPLETE_ZUDEDO_STORE_CARD", clickEnable: false };
const ansanEvent = { image: "CHECKIN_ANSAN_CARD", clickEnable: true, eventId: 29 };
const incheonEvent = { image: "CHECKIN_INCHEON_CARD", clickEnable: true, eventId: 28 };

afterEach(() => jest.useRealTimers());

test.each([
  ["2024-06-09T23:59:59", ansan, storeCard],
  ["2024-06-10T00:00:00", ansan, storeCard],
  ["2024-06-10T00:00:01", ansan, ansanEvent],
  ["2024-06-22T23:59:59", incheon, incheonEvent],
  ["2024-06-23T00:00:00", incheon, storeCard],
  ["2024-06-15T12:00:00", yongin, storeCard],
  ["2024-06-15T12:00:00", elsewhere, undefined],
  ["2024-06-15T12:00:00", undefined, undefined],
])("at %s Korean time a check-in at spot %s shows %j", (time, spotId, card) => {
  // The explicit offset makes the cases independent of the time zone of the machine that runs
  // them.
  jest.useFakeTimers({ now: new Date(`${time}+09:00`) });
  expect(eventCardOf(spotId)).toEqual(card);
});
