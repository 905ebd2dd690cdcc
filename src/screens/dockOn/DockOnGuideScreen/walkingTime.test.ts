/*
 * Covers no distance, seconds alone, whole minutes and both together.
 */
import { getWalkingTime } from "./walkingTime";

test.each([
  [0, ""],
  [50, "40초"],
  [100, "01분 20초"],
  [150, "02분"],
  [1000, "13분 20초"],
])("%i metres take %s", (metres, time) => expect(getWalkingTime(metres)).toBe(time));
