/*
 * Checks area membership, zone outlines and distances with figures that can be worked out by hand.
 */
import { convertDataToPolygons, getCoordDistanceMeter, isInMultiPolygon } from "./geometry";

test("holes don't belong to an area, and a zone is drawn by its outline", () => {
  const square = (from: number, to: number) => [
    [from, from],
    [from, to],
    [to, to],
    [to, from],
    [from, from],
  ];
  const withHole = [square(0, 10), square(4, 6)];
  const at = (degrees: number) => ({ latitude: degrees, longitude: degrees });
  // 1 lies in the outline only, 5 also in the hole from 4 to 6, and 11 outside both.
  expect([1, 5, 11].map((degrees) => isInMultiPolygon(at(degrees), [withHole]))).toEqual([true, false, false]);

  const zone = { geoPolygon: { coordinates: [[[["127.1", "37.2"]]], [square(0, 1)]] } };
  expect(convertDataToPolygons([zone])).toEqual([[{ latitude: 37.2, longitude: 127.1 }]]);
});

test("distances follow the earth's surface", () => {
  const seoul = { latitude: 37.5, longitude: 127 };
  expect(getCoordDistanceMeter(seoul, { ...seoul })).toBe(0);
  expect(getCoordDistanceMeter(seoul, { latitude: 38.5, longitude: 127 })).toBeCloseTo(111195, 0);
  // A degree east shrinks by the cosine of the latitude, about 111195 × 0.793; precision -2 allows
  // 50 m either way.
  expect(getCoordDistanceMeter(seoul, { latitude: 37.5, longitude: 128 })).toBeCloseTo(88215, -2);
});
