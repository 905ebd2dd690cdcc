/*
 * Seeds the stations with their slots, the kickboards in and outside them, the missions to move
 * boards and the zones where parking is forbidden. Boards are all made by addKickboard and
 * stations by addStation, which ties a slot and its board together from both sides. One run of
 * random numbers feeds everything in turn, so an extra draw early on changes what comes after. The
 * missions pick their goals from the stations already in the world, so they must follow the main
 * list of stations.
 */
import type { PmCompany } from "@/constants";

import { ago, DAY } from "../../clock";
import type { World } from "../../world";
import { distance, type Position } from "../../world/places/geography";
import type { Kickboard, Slot, Station } from "../../world/places/kickboards";
import { Visits } from "../../world/places/place";
import { addressFor, at, somewhereIn } from "../geography";
import { neighbours } from "../people";
import { picture } from "../pictures";
import { kickboardIds, stationIds } from "../placeIds";
import { pick, type Random, randomFrom } from "../../random";
import type { SeedName } from "../seeder";

/**
 * Random boards get one of these three. The prefixes below also cover "deer", which a board has
 * only when its caller names it.
 */
const companies: PmCompany[] = ["xingxing", "gbike", "alpaca"];
const prefixes: Record<PmCompany, string> = { xingxing: "XG", gbike: "GB", alpaca: "AP", deer: "DR" };

/**
 * A station's id follows from its place in this list, counted on from stationIds.near, so new ones
 * belong at the end if the others are to keep their ids.
 */
const stations: [name: string, lat: number, lng: number][] = [
  ["여의도역 스테이션", 37.5208, 126.9256],
  ["국회의사당역 스테이션", 37.5292, 126.9181],
  ["샛강역 스테이션", 37.5186, 126.9334],
  ["여의도공원 스테이션", 37.5274, 126.9222],
  ["당산역 스테이션", 37.5325, 126.9015],
  ["선유도역 스테이션", 37.5332, 126.8945],
  ["영등포시장역 스테이션", 37.5226, 126.9071],
  ["영등포구청역 스테이션", 37.5257, 126.8967],
  ["신길역 스테이션", 37.5172, 126.9171],
  ["대방역 스테이션", 37.5134, 126.9264],
  ["노량진역 스테이션", 37.5131, 126.9427],
  ["합정역 스테이션", 37.5495, 126.9138],
  ["상수역 스테이션", 37.5477, 126.9229],
  ["마포역 스테이션", 37.5397, 126.9459],
  ["공덕역 스테이션", 37.5432, 126.9512],
];

/** Adds a kickboard that stands free and in good order, unless `known` says otherwise. */
export const addKickboard = (world: World, random: Random, known: Position & Partial<Kickboard>): Kickboard => {
  const { kickboards } = world.places;
  // In an empty map the first automatic id is 33001. Boards with an id of their own count towards
  // the size too, so numbers may be skipped, but two automatic ids don't clash as long as no board
  // is removed. An id given by hand must stay clear of this range, or one board replaces the other
  // in the map.
  const id = known.id ?? 33_001 + kickboards.size;
  const company = known.company ?? pick(random, companies);
  // Board 33001 of xingxing gets the serial XG3001. A random battery lies between 25 and 99, and
  // about three boards in ten get points. These draws are made even when `known` overrides the
  // result, so setting a battery by hand doesn't shift the numbers that follow. Id and company are
  // repeated after the spread, so that an undefined one in `known` can't wipe out the value chosen
  // above.
  const board: Kickboard = {
    serial: `${prefixes[company]}${id - 30_000}`,
    battery: 25 + Math.floor(random() * 75),
    isActivated: true,
    isStopped: false,
    isRidden: false,
    rxId: `RX${id}`,
    dynamicPoint: random() < 0.3 ? pick(random, [150, 200, 300]) : 0,
    stationId: null,
    dockedOffAt: null,
    usual: { lat: known.lat, lng: known.lng, stationId: known.stationId ?? null },
    ...known,
    id,
    company,
  };
  kickboards.set(id, board);
  return board;
};

/**
 * An object describes the board standing in a slot; the two words stand for slots without one.
 */
type Standing = Partial<Kickboard> | "empty" | "disabled";

export const seedKickboards = (world: World, seed: SeedName) => {
  const random = randomFrom(4);
  const { geography, spotGroups } = world.places;

  const addStation = (id: number, name: string, position: Position, standing: Standing[]) => {
    const visits = new Visits();
    // In the quiet seed nobody has visited and these numbers aren't drawn, so the random values
    // that follow differ between the two seeds.
    if (seed !== "quiet")
      for (const neighbour of neighbours.slice(0, 5)) visits.add(neighbour, ago(3 * DAY), Math.ceil(random() * 9));
    // Slot ids are the station's id times ten plus the position, which leaves room for ten slots
    // before they run into the next station's. The board is put on the map while the slot is being
    // made: the slot keeps its id, and the board keeps the station's.
    const slots = standing.map((stands, index): Slot => ({
      id: id * 10 + index,
      isDisabled: stands === "disabled",
      kickboardId:
        typeof stands === "string" ? null : addKickboard(world, random, { ...position, stationId: id, ...stands }).id,
    }));
    const station: Station = {
      ...addressFor(world, position),
      ...position,
      kind: "station",
      id,
      name,
      media: picture(world, "station", id),
      createdAt: ago(150 * DAY).toISOString(),
      deletedAt: null,
      slots,
      visits,
      bookmarkedBy: new Set(),
    };
    spotGroups.set(id, station);
  };

  // Every state that a slot can be in.
  addStation(stationIds.near, "여의나루역 스테이션", at(14, -16), [
    { company: "xingxing", battery: 100 },
    { company: "gbike", battery: 56 },
    "empty",
    "disabled",
    { company: "alpaca", battery: 95, isActivated: false },
    { company: "gbike", battery: 92, isStopped: true },
    { company: "xingxing", battery: 44, rxId: null },
    "empty",
  ]);
  stations.forEach(([name, lat, lng], index) => {
    // Gives four to eight slots; with the empty one added in front, a station has five to nine,
    // within the ten its slot ids allow.
    const standing = Array.from({ length: 4 + Math.floor(random() * 5) }, (): Standing => {
      // One draw decides the slot: below 0.08 it is disabled, from there to 0.5 empty, and
      // otherwise a board stands in it. About two in five of those boards are full, the others
      // between 40 and 89.
      const chance = random();
      if (chance < 0.08) return "disabled";
      return chance < 0.5 ? "empty" : { battery: random() < 0.4 ? 100 : 40 + Math.floor(random() * 50) };
    });
    // Each has room for at least one more.
    addStation(stationIds.near + 1 + index, name, { lat, lng }, ["empty", ...standing]);
  });

  // One of each operator: near, just within the 200 m of a dock-on, and just beyond them.
  addKickboard(world, random, {
    id: kickboardIds.near,
    ...at(-50, 0),
    company: "alpaca",
    battery: 71,
    dynamicPoint: 200,
  });
  // The offsets run along both axes, so the distance is the diagonal: 140.7 each way is about 199
  // m, and 142.2 each way, for the next board, about 201 m. Rounding them could move a board
  // across the limit.
  addKickboard(world, random, { id: kickboardIds.withinReach, ...at(-140.7, -140.7), company: "gbike", battery: 38 });
  addKickboard(world, random, { id: kickboardIds.beyondReach, ...at(142.2, -142.2), company: "xingxing", battery: 83 });
  // Random batteries never start below 25, so a nearly empty board has to be set by hand.
  addKickboard(world, random, { id: kickboardIds.lowOnCharge, ...at(120, 40), company: "xingxing", battery: 12 });
  addKickboard(world, random, {
    id: kickboardIds.ridden,
    ...at(-95, -70),
    company: "gbike",
    battery: 64,
    isRidden: true,
  });
  for (const region of geography.regions.filter(({ id }) => id <= 10)) {
    const count = region.id === 1 ? 24 : 7;
    for (let index = 0; index < count; index++) addKickboard(world, random, somewhereIn(region, random));
  }

  // Wanted elsewhere: the first stands near, and each may go to one of three stations.
  const wanted: (Position & { company: PmCompany })[] = [
    { ...at(62, -58), company: "gbike" },
    { ...at(-210, -60), company: "xingxing" },
    ...[1, 1, 2, 3, 6].map((regionId, index) => ({
      ...somewhereIn(
        geography.regions.find(({ id }) => id === regionId)!,
        random,
      ),
      company: index % 2 ? ("gbike" as const) : ("xingxing" as const),
    })),
  ];
  // The missions get ids 501 to 507 and batteries from 55 to 85. The id belongs to the mission;
  // the board gets an automatic one from addKickboard.
  wanted.forEach((place, index) => {
    const id = 501 + index;
    const board = addKickboard(world, random, { ...place, battery: 55 + index * 5 });
    // The three nearest stations more than 250 m away, nearest first. The filter returns a new
    // array, so sorting it leaves the world's own list as it was.
    const goals = world.places.stations
      .filter((station) => distance(station, board) > 250)
      .sort((one, other) => distance(one, board) - distance(other, board))
      .slice(0, 3);
    // The rank indexes both tables, which have three entries to match the three goals: the nearest
    // pays 1500 with a limit of 20 minutes, the third 800 with 30. Mission 501 has the goals 5010,
    // 5011 and 5012.
    world.missions.plusTargets.set(id, {
      id,
      kickboardId: board.id,
      stations: goals.map((station, rank) => ({
        id: id * 10 + rank,
        stationId: station.id,
        rewardValue: [1500, 1200, 800][rank],
        limitMinutes: [20, 25, 30][rank],
      })),
    });
  });

  // Far from the others, in a town of its own.
  addStation(stationIds.suwon, "행궁동 스테이션", { lat: 37.2819, lng: 127.0146 }, [
    { company: "gbike", battery: 97 },
    "empty",
  ]);

  // Gives the corners of a box around a centre, with the first repeated at the end because a
  // GeoJSON ring must be closed. The height is 0.7 of the width: with a half of 90 the box is 180
  // m by 126 m.
  const square = (east: number, north: number, half: number): [number, number][] =>
    [
      [-1, -1],
      [1, -1],
      [1, 1],
      [-1, 1],
      [-1, -1],
    ].map(([x, y]) => {
      const { lat, lng } = at(east + x * half, north + y * half * 0.7);
      // GeoJSON puts longitude before latitude, the reverse of how positions are written elsewhere
      // here.
      return [lng, lat];
    });
  // A MultiPolygon is a list of polygons, each a list of rings, so a single ring is wrapped twice.
  world.places.noParkingZones.push(
    ...[square(-420, 180, 90), square(380, -330, 70), square(-700, -260, 120)].map((ring, index) => ({
      id: index + 1,
      geoPolygon: { type: "MultiPolygon" as const, coordinates: [[ring]] },
    })),
  );
};
