/*
 * Tests the map's pure calculations without drawing it: which places are in reach or overlap, how
 * stations and kickboards cluster, and how a crowd is thinned out. Places are built at exact
 * distances from one point, so each limit is tried from both sides.
 */
import { build, MapElements, type PmDeviceRow } from "@/models";

import { getDevicesCentroids, getStationSpotCentroids } from "./clustering";
import { inFront } from "./components/Map/inFront";
import { getCanCheckInSpots, getNearbySpots } from "./nearbySpots";

const here = { latitude: 37.528042, longitude: 126.929325 };
/**
 * Degrees of latitude in a metre, on a sphere with a radius of 6371 km: about 0.000009, so 100 m
 * are about 0.0009 degrees.
 */
const METRE = 360 / (2 * Math.PI * 6371000);
let id = 0;
/**
 * Moves along the latitude only, as the length of a degree of longitude depends on the latitude.
 * The name tells the distance, and `row` overrides the defaults.
 */
const north = (metres: number, row: object): MapElements.SpotRow =>
  ({
    id: ++id,
    name: `${metres} m`,
    type: "personalSpot",
    lat: here.latitude + metres * METRE,
    lng: here.longitude,
    rewardAvailable: true,
    rewardStatus: "yellow",
    ...row,
  }) as MapElements.SpotRow;
const namesOf = (spots: { name: string }[]) => spots.map(({ name }) => name);

test("a check-in needs a place nearer than 100 m that allows one", () => {
  const rows = [
    north(99.9, {}),
    north(100.1, {}),
    north(50, { type: "store", rewardStatus: "none" }),
    north(51, { rewardStatus: "none" }),
    north(52, { type: "store", rewardStatus: "yellow_with_point" }),
    north(53, { type: "spotGroup", status: "visible", rewardStatus: "gray" }),
    north(54, { type: "spotGroup", status: "request", rewardStatus: "none" }),
  ];
  // 100.1 m is too far, and the places at 50, 53 and 54 m don't allow a check-in. The order is by
  // distance, though 99.9 m was entered first.
  expect(namesOf(getCanCheckInSpots(here, rows))).toEqual(["51 m", "52 m", "99.9 m"]);
});

test("places nearer than 5 m lie over each other, unless they are still to come", () => {
  const rows = [north(4.9, {}), north(5.1, {}), north(1, { type: "spotGroup", status: "request" }), north(0, {})];
  // The spot at 1 m is near enough but still requested, so it drops out.
  expect(namesOf(getNearbySpots(here, rows))).toEqual(["0 m", "4.9 m"]);
});

describe("clusters of the kickboard map", () => {
  const around = [-0.02, 0.02].map((delta) => ({ latitude: 37.5 + delta, longitude: 127 + delta }));
  const station = (lat: number) => build(MapElements.StationSpot, { id: ++id, lat, lng: 127 });
  const kickboard = (lat: number) =>
    build(MapElements.Device, { id: ++id, pmServerDevice: { serial_number: "A", lat, lng: 127 } } as PmDeviceRow);
  const settings = { radius: 24, minPoints: 1 };

  test("hold those standing close together in view, and leave out single stations", () => {
    // The first two stand about 11 m apart and form the one cluster. The third is in view but
    // alone, and the last lies outside the view, which ends at 37.52.
    const stations = [37.5, 37.5001, 37.51, 38].map(station);
    expect(getStationSpotCentroids(stations, 12, around, settings)).toMatchObject([{ count: 2 }]);
  });

  test("give single kickboards back", () => {
    // The last one stands where the first does but loses its location below, so it must turn up
    // neither in the cluster nor among the single ones.
    const [one, other, single, ridden] = [37.5, 37.5001, 37.51, 37.5].map(kickboard);
    const found = getDevicesCentroids([one, other, single, Object.assign(ridden, { location: undefined })], 12, around);
    expect([found.clusters.length, found.devices]).toEqual([1, [single]]);
  });
});

test("of a crowd only the foremost are drawn, the same ones wherever the map looks", () => {
  // 40 columns of 50 places, with steps of about 2 m to the north.
  const crowd = Array.from({ length: 2000 }, (_, index) => ({
    latitude: 37.5 + (index % 50) * 0.00002,
    longitude: 127 + Math.floor(index / 50) * 0.00002,
  }));
  const settings = {
    zoom: 15,
    positionOf: (place: (typeof crowd)[0]) => place,
    rankOf: (place: (typeof crowd)[0]) => -place.latitude,
  };
  const shown = inFront(crowd, settings);
  expect(shown.length).toBeLessThan(20);
  // Neither the order of the input nor one place fewer may change how many are drawn.
  expect(inFront([...crowd].reverse().slice(0, 1999), settings)).toHaveLength(shown.length);
  // 400 of the same places come back whole, so closeness alone doesn't thin them out; their number
  // counts too.
  expect(inFront(crowd.slice(0, 400), settings)).toHaveLength(400);
});
