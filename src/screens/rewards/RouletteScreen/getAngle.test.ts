/*
 * Checks getAngle against the sector list of the art script, so that the angles and the order of
 * the fields can't drift apart unnoticed.
 */
import { sectors } from "../../../../scripts/art/images/roulette";
import { getAngle } from "./getAngle";

const FIELD = 45;

test("the pin points at what was won, and between two fields for anything else", () => {
  // For 1000 the angle is 3937.5, which leaves 337.5 after the full turns and gives 7.5: the
  // middle of the field at index 7.
  const placeOf = (point: number) => (getAngle(point) % 360) / FIELD;
  for (const { points } of sectors) {
    expect(sectors[Math.floor(placeOf(points))].points).toBe(points);
    expect(placeOf(points) % 1).toBe(0.5);
  }
  for (const point of [0, 200]) expect(placeOf(point) % 1).toBe(0);
});
