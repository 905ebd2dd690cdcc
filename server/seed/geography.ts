/*
 * Builds the regions and addresses that places are later put on. Each neighbourhood near the
 * default position becomes a region with random addresses along its roads, while the far ones
 * become plain squares without addresses. The random numbers start from a fixed seed, so the same
 * code gives the same map each time. addressFor then derives an address for a new place from the
 * nearest stored one, which means seedGeography has to run before it.
 */
import type { RegionRow } from "@/api/addresses";
import { DEFAULT_LOCATION } from "@/constants/limits";
import { isInMultiPolygon } from "@/utils/geometry";

import type { World } from "../world";
import { addressOf, nearest, type Position } from "../world/places/geography";
import { type Random, randomFrom } from "../random";

/** Latitude and longitude of each corner. */
type Outline = [number, number][];
/**
 * Corners are listed in order around the outline, without repeating the first one; rowOf closes
 * the ring.
 */
type Neighbourhood = { id: number; depth1: string; depth2: string; depth3: string; outline: Outline; roads: string[] };

/** The neighbourhoods on both banks of the river, as far as one can walk around the default position. */
const neighbourhoods: Neighbourhood[] = [
  {
    id: 1,
    depth1: "서울",
    depth2: "영등포구",
    depth3: "여의도동",
    outline: [
      [37.5335, 126.9085],
      [37.5385, 126.9135],
      [37.5215, 126.9435],
      [37.5165, 126.9355],
    ],
    roads: ["여의나루로", "여의동로", "국제금융로", "의사당대로", "은행로", "여의대로"],
  },
  {
    id: 2,
    depth1: "서울",
    depth2: "영등포구",
    depth3: "당산동",
    outline: [
      [37.5215, 126.89],
      [37.534, 126.89],
      [37.5375, 126.901],
      [37.53, 126.9085],
      [37.5215, 126.904],
    ],
    roads: ["당산로", "선유로", "양평로", "국회대로"],
  },
  {
    id: 3,
    depth1: "서울",
    depth2: "영등포구",
    depth3: "영등포동",
    outline: [
      [37.513, 126.899],
      [37.5215, 126.904],
      [37.529, 126.909],
      [37.52, 126.924],
      [37.513, 126.917],
    ],
    roads: ["영등포로", "영신로", "버드나루로"],
  },
  {
    id: 4,
    depth1: "서울",
    depth2: "영등포구",
    depth3: "신길동",
    outline: [
      [37.498, 126.906],
      [37.513, 126.906],
      [37.513, 126.917],
      [37.5165, 126.921],
      [37.498, 126.923],
    ],
    roads: ["신길로", "가마산로", "여의대방로"],
  },
  {
    id: 5,
    depth1: "서울",
    depth2: "동작구",
    depth3: "대방동",
    outline: [
      [37.498, 126.923],
      [37.5165, 126.921],
      [37.515, 126.933],
      [37.498, 126.933],
    ],
    roads: ["대방동길", "등용로", "알마타길"],
  },
  {
    id: 6,
    depth1: "서울",
    depth2: "동작구",
    depth3: "노량진동",
    outline: [
      [37.503, 126.933],
      [37.515, 126.933],
      [37.513, 126.953],
      [37.503, 126.953],
    ],
    roads: ["노량진로", "만양로", "장승배기로"],
  },
  {
    id: 7,
    depth1: "서울",
    depth2: "마포구",
    depth3: "합정동",
    outline: [
      [37.5445, 126.905],
      [37.552, 126.905],
      [37.552, 126.918],
      [37.546, 126.918],
    ],
    roads: ["양화로", "토정로", "포은로"],
  },
  {
    id: 8,
    depth1: "서울",
    depth2: "마포구",
    depth3: "상수동",
    outline: [
      [37.546, 126.918],
      [37.552, 126.918],
      [37.552, 126.929],
      [37.5445, 126.929],
    ],
    roads: ["와우산로", "독막로", "어울마당로"],
  },
  {
    id: 9,
    depth1: "서울",
    depth2: "마포구",
    depth3: "용강동",
    outline: [
      [37.5395, 126.935],
      [37.5445, 126.933],
      [37.545, 126.944],
      [37.5385, 126.944],
    ],
    roads: ["토정로", "큰우물로", "대흥로"],
  },
  {
    id: 10,
    depth1: "서울",
    depth2: "마포구",
    depth3: "도화동",
    outline: [
      [37.537, 126.944],
      [37.5445, 126.944],
      [37.543, 126.954],
      [37.536, 126.952],
    ],
    roads: ["마포대로", "새창로", "도화길"],
  },
];

/** Neighbourhoods far away, which a search finds; nothing stands there yet. */
const farAway: [id: number, depth1: string, depth2: string, depth3: string, lat: number, lng: number][] = [
  [21, "경기", "수원시 영통구", "영통동", 37.2512, 127.0713],
  [22, "경기", "수원시 팔달구", "행궁동", 37.2819, 127.0146],
  [23, "경기", "안산시 단원구", "고잔동", 37.3166, 126.8309],
  [24, "경기", "용인시 수지구", "죽전동", 37.3249, 127.1074],
  [25, "인천", "연수구", "송도동", 37.3826, 126.6564],
  [26, "세종", "세종시", "어진동", 36.5046, 127.2606],
  [27, "전북", "전주시 완산구", "풍남동", 35.8152, 127.1531],
  [28, "울산", "남구", "삼산동", 35.5389, 129.3386],
];

/**
 * Turns an outline into GeoJSON order: each corner is swapped from latitude first to longitude
 * first, so [37.5335, 126.9085] becomes [126.9085, 37.5335], and the first corner is repeated at
 * the end because a ring has to be closed.
 */
const rowOf = ({ id, depth1, depth2, depth3, outline }: Omit<Neighbourhood, "roads">): RegionRow => ({
  id,
  regionDepth1: depth1,
  regionDepth2: depth2,
  regionDepth3: depth3,
  geoPolygon: {
    type: "MultiPolygon",
    coordinates: [[[...outline, outline[0]].map(([lat, lng]): [number, number] => [lng, lat])]],
  },
});

/** Somewhere inside a neighbourhood, away from its edges. */
export const somewhereIn = ({ geoPolygon }: RegionRow, random: Random): Position => {
  // The outer ring of the first polygon; holes or further polygons would be ignored, and rowOf
  // makes neither.
  const corners = geoPolygon.coordinates[0][0];
  const [lngs, lats] = [corners.map(([lng]) => lng), corners.map(([, lat]) => lat)];
  const between = (values: number[]) => Math.min(...values) + random() * (Math.max(...values) - Math.min(...values));
  // In degrees: about 89 metres north to south, and about 70 east to west at this latitude.
  const margin = 0.0008;
  // Draws points from the bounding box until one fits. It would never end for a region too narrow
  // to hold a square of twice the margin, so keep new outlines wider than that.
  for (;;) {
    const [lat, lng] = [between(lats), between(lngs)];
    // All four corners of a square around the point must lie inside, not just the point itself,
    // which keeps it off the edges.
    const isInside = [-margin, margin].every((step) =>
      [-margin, margin].every((side) =>
        isInMultiPolygon({ latitude: lat + step, longitude: lng + side }, geoPolygon.coordinates),
      ),
    );
    if (isInside) return { lat, lng };
  }
};

/**
 * About 111,195 metres, for a degree of latitude. A degree of longitude shrinks with the cosine of
 * the latitude, which is why the eastward step below divides by that as well.
 */
const METRES_PER_DEGREE = (6_371_000 * Math.PI) / 180;

/** A position so many metres east and north of the default one. */
export const at = (east: number, north: number): Position => ({
  lat: DEFAULT_LOCATION.latitude + north / METRES_PER_DEGREE,
  lng: DEFAULT_LOCATION.longitude + east / (METRES_PER_DEGREE * Math.cos((DEFAULT_LOCATION.latitude * Math.PI) / 180)),
});

const buildings = [
  "센트럴타워",
  "리버뷰아파트",
  "강변오피스텔",
  "상가빌딩",
  "주민센터",
  "작은도서관",
  "체육센터",
  "한빛빌딩",
];

/**
 * Every draw comes from one sequence, so an added road, house or call to random changes all that
 * is drawn after it.
 */
export const seedGeography = ({ places: { geography } }: World) => {
  const random = randomFrom(1);
  // The upper bound is left out: whole(1, 14) gives 1 to 13.
  const whole = (from: number, to: number) => from + Math.floor(random() * (to - from));
  for (const neighbourhood of neighbourhoods) {
    const region = rowOf(neighbourhood);
    geography.regions.push(region);
    const { depth1, depth2, depth3, roads } = neighbourhood;
    for (const road of roads) {
      for (let house = 0; house < 9; house++) {
        const lot = `${whole(1, 90)}-${whole(1, 30)}`;
        // Street numbers rise in steps of 14, so they can't clash on a road: house 0 gets 1 to 13,
        // house 1 gets 15 to 27, and house 8 ends at 125, below the 130 from which addressFor
        // counts. Odd houses get a building named after the road without its ending, so 국회대로 gives
        // 국회.
        geography.addresses.push({
          ...somewhereIn(region, random),
          zipCode: `07${whole(200, 400)}`,
          street: `${depth1} ${depth2} ${road} ${house * 14 + whole(1, 14)}`,
          zibun: `${depth1} ${depth2} ${depth3} ${lot}`,
          detail: lot,
          regionDepth1: depth1,
          regionDepth2: depth2,
          regionDepth3: depth3,
          building: house % 2 ? `${road.replace(/(대로|로|길)$/, "")} ${buildings[whole(0, buildings.length)]}` : null,
        });
      }
    }
  }
  for (const [id, depth1, depth2, depth3, lat, lng] of farAway) {
    // Half the side of the square in degrees, roughly 890 metres to the north and south of the
    // centre.
    const side = 0.008;
    const outline: Outline = [
      [lat - side, lng - side],
      [lat + side, lng - side],
      [lat + side, lng + side],
      [lat - side, lng + side],
    ];
    geography.regions.push(rowOf({ id, depth1, depth2, depth3, outline }));
  }
};

/** Gives a house at this position its number on the nearest road, so that no two places share an address. */
export const addressFor = ({ places: { geography } }: World, position: Position) => {
  // The assertion holds only once there are addresses to search.
  const neighbour = nearest(geography.addresses, position)!;
  // Grows with each call, because the new house is stored below. The ten neighbourhoods have 34
  // roads with 9 houses each, 306 in all, so the first number is 436 and its lot is 49-8.
  const number = 130 + geography.addresses.length;
  const lot = `${(number % 97) + 1}-${(number % 13) + 1}`;
  const house = {
    ...neighbour,
    lat: position.lat,
    lng: position.lng,
    street: neighbour.street.replace(/\d+$/, String(number)),
    zibun: neighbour.zibun.replace(/\S+$/, lot),
    detail: lot,
    building: null,
  };
  // Must be stored, or the next call would hand out the same number again.
  geography.addresses.push(house);
  return addressOf(house);
};
