import type { SimpleSpotRow } from "@/api";
import type { Location } from "@/utils";

/** In metres to the east and north of a spot. */
type Point = readonly [x: number, y: number];

const METERS_PER_DEGREE = 111_195;
const CORNERS = 72;

const circle = (radius: number): Point[] =>
  Array.from({ length: CORNERS }, (_, corner) => {
    const angle = (corner / CORNERS) * 2 * Math.PI;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

/** Leaves to a neighbour what lies nearer to it. */
const cut = (area: Point[], [x, y]: Point): Point[] => {
  const beyondHalfway = (point: Point) => point[0] * x + point[1] * y - (x * x + y * y) / 2;
  return area.flatMap((corner, index): Point[] => {
    const next = area[(index + 1) % area.length];
    const [from, to] = [beyondHalfway(corner), beyondHalfway(next)];
    const kept = from <= 0 ? [corner] : [];
    if (from > 0 === to > 0) return kept;
    const share = from / (from - to);
    return [...kept, [corner[0] + share * (next[0] - corner[0]), corner[1] + share * (next[1] - corner[1])]];
  });
};

type Spot = Pick<SimpleSpotRow, "id" | "lat" | "lng">;

/**
 * What lies within the radius of each spot. Where spots stand close, the ground between them is shared out: drawn over
 * each other, their circles would hide the map.
 */
export const takenAreas = (spots: Spot[], radius: number): { id: number; points: Location[] }[] =>
  spots.flatMap(({ id, lat, lng }, index) => {
    const metersPerLongitude = METERS_PER_DEGREE * Math.cos((lat * Math.PI) / 180);
    const neighbours = spots.map((each): Point => [
      (each.lng - lng) * metersPerLongitude,
      (each.lat - lat) * METERS_PER_DEGREE,
    ]);
    const isSame = ([x, y]: Point) => x === 0 && y === 0;
    if (neighbours.findIndex(isSame) < index) return [];
    const area = neighbours
      .filter((neighbour) => !isSame(neighbour) && Math.hypot(...neighbour) < 2 * radius)
      .reduce(cut, circle(radius));
    const points = area.map(([x, y]) => ({
      latitude: lat + y / METERS_PER_DEGREE,
      longitude: lng + x / metersPerLongitude,
    }));
    return [{ id, points }];
  });
