/**
 * Writes `src/data/regionIds.*.json`: which places take part in the regional content of each city, as ids of
 * spot groups. The service numbers places as they open, so a city's first places stand in a row and later ones
 * are scattered. The fixed numbers below are known places; the others are drawn, always the same ones.
 *
 *   npx tsx scripts/regions.ts
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";

type List = {
  count: number;
  /** Numbers known to be in the list: its beginning, its end and single places. */
  known: number[];
  /** Numbers that only the test service knows. */
  development?: number[];
};

const run = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Places of Suwon that take part in Yongin's events too. */
const SHARED_WITH_YONGIN = [7072, 8848];

const eventCities: Record<string, List> = {
  ansan: { count: 150, known: [...run(1822, 1846), 20335], development: [20665, 21045, 21109, 21110] },
  incheon: { count: 95, known: [...run(1344, 1358), 20324], development: [21044, 21046, 21111, 21112] },
  jeonju: { count: 226, known: [...run(2397, 2431), 21090], development: [21043, 21376] },
  ulsan: { count: 454, known: [...run(1610, 1665), 21228], development: [21051, 21374] },
  yongin: {
    count: 623,
    known: [...run(1962, 1988), ...SHARED_WITH_YONGIN, 21345],
    development: [21107, 21375],
  },
};

const suwon = {
  stations: { count: 52, known: [7, 28, 29, 30, 35, 60, 163, 249, 250, 251, 252, 5236], drawn: [164, 248] },
  spots: { count: 716, known: [91, ...SHARED_WITH_YONGIN, 11329] },
};
const sejong = {
  stations: { count: 104, known: [...run(254, 328), 359, 360, 361, 363, 365], drawn: [330, 358] },
  spots: { count: 949, known: [495, 13580] },
};

const developmentStore = { dorvane_stations: [30, 20315], dorvane_spots: [21048, 21058] };

let seed = 20230701;
/** A number from 0 up to 1; the same row of numbers at every run. */
const random = () => {
  seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0;
  return seed / 2 ** 32;
};

const taken = new Set<number>([
  ...[suwon, sejong].flatMap(({ stations, spots }) => [...stations.known, ...spots.known]),
  ...Object.values(developmentStore).flat(),
  // The number behind a city's opening row belongs to somebody else, or the row would go on.
  ...Object.values(eventCities).flatMap(({ known, development = [] }) => [
    ...known,
    ...development,
    known.find((id) => !known.includes(id + 1))! + 1,
  ]),
]);

/** Fills a list up to its count with free numbers between its first and last, or within `drawn`. */
const fill = ({ count, known, drawn }: List & { drawn?: number[] }): number[] => {
  const [first, last] = drawn ?? [known[0], known[known.length - 1]];
  const ids = [...known];
  while (ids.length < count) {
    const id = first + Math.floor(random() * (last - first + 1));
    if (taken.has(id)) continue;
    taken.add(id);
    ids.push(id);
  }
  return ids.sort((a, b) => a - b);
};

const storeCity = ({ stations, spots }: typeof suwon) => ({
  dorvane_stations: fill(stations),
  dorvane_spots: fill(spots),
});

const production: Record<string, Record<string, number[]>> = { suwon: storeCity(suwon), sejong: storeCity(sejong) };
const development: typeof production = { suwon: developmentStore, sejong: developmentStore };
for (const [city, list] of Object.entries(eventCities)) {
  const spots = fill(list);
  production[city] = { event_stations: [], event_spots: spots };
  development[city] = {
    event_stations: [],
    event_spots: [...spots, ...list.development!].sort((a, b) => a - b),
  };
}

for (const [build, ids] of Object.entries({ production, development })) {
  writeFileSync(join(__dirname, `../src/data/regionIds.${build}.json`), `${JSON.stringify(ids)}\n`);
}
