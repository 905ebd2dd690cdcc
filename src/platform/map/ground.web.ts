import { type Coords, GridLayer } from "leaflet";

/**
 * The ground under the browser's map when no tiles are given: a city of our own with streets, blocks, parks and a
 * river. Everything follows from the place alone, so it looks the same at every visit.
 *
 * The city is a grid of streets that is turned a little and bent in slow waves. `along` and `across` are kilometres
 * in that grid; every 4th lane is a street, every 20th an avenue, and so on (see `classes`).
 */

const DETAIL_ZOOM = 20;
/** Points of the world map at `DETAIL_ZOOM` in a kilometre, at the latitude of Korea. */
const POINTS_IN_KM = 8450;
const LANE_DISTANCE = 0.1;
const TURN = 0.21;

type Point = { x: number; y: number };
type Place = { along: number; across: number };
type Direction = "along" | "across";
type Box = { lowest: Place; highest: Place };

const colors = {
  land: "#f4f2ed",
  park: "#d5e8c6",
  campus: "#ebe7ef",
  campusBuilding: "#ddd6e4",
  wood: "#dcebd1",
  water: "#abd3ec",
  building: "#e9e5dc",
  edge: "#dcd8cf",
  street: "#ffffff",
  avenue: "#ffeab0",
  avenueEdge: "#ecd089",
  label: "#7b7f86",
  parkLabel: "#5c8a4a",
  waterLabel: "#4d86ab",
};

type StreetClass = { every: number; fromZoom: number; meters: number; leastWidth: number; fill: string; edge: string };

const trunk = { every: 640, fromZoom: 7, meters: 34, leastWidth: 1.6, fill: colors.avenue, edge: colors.avenueEdge };
const highway = { ...trunk, every: 160, fromZoom: 9 };
const avenue = { ...trunk, every: 20, fromZoom: 11, meters: 26 };
const plainAvenue = { ...avenue, leastWidth: 1.4, meters: 18, fill: colors.street, edge: colors.edge };
const street = { every: 4, fromZoom: 13, meters: 13, leastWidth: 1.4, fill: colors.street, edge: colors.edge };
const lane = { every: 1, fromZoom: 15, meters: 7, leastWidth: 1.2, fill: colors.street, edge: colors.edge };
const classes: StreetClass[] = [trunk, highway, avenue, street, lane];

const avenueNames = [
  "벚꽃로",
  "한빛대로",
  "은하수로",
  "느티나무길",
  "새벽대로",
  "물빛로",
  "달맞이길",
  "바람개비로",
  "햇살로",
  "솔밭대로",
];
const parkNames = ["솔숲공원", "나들이공원", "구름공원", "단풍공원", "새싹공원", "별마루공원"];
const RIVER_NAME = "너른강";

/** A number from 0 to 1 that belongs to the two given ones. */
const chance = (a: number, b: number) => {
  let mixed = Math.imul(a | 0, 374761393) ^ Math.imul(b | 0, 668265263) ^ 0x5bf03635;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
};

const classOf = (number: number, direction: Direction) => {
  const kind = classes.find(({ every }) => number % every === 0) ?? lane;
  return kind === avenue && chance(number, direction === "along" ? 21 : 22) < 0.5 ? plainAvenue : kind;
};

/** Streets run beside one another, so all of a direction bend alike. */
const bend = {
  along: (across: number) => 0.3 * Math.sin(across / 1.7) + 0.5 * Math.sin(across / 6.1),
  across: (along: number) => 0.35 * Math.sin(along / 2.3 + 1) + 0.4 * Math.sin(along / 7.3),
};

/** Where the street lies before it is bent; no two lanes are equally far apart. */
const offsetOf = (number: number, direction: Direction) =>
  (number + (number % 4 === 0 ? 0 : 0.5 * (chance(number, direction === "along" ? 1 : 2) - 0.5))) * LANE_DISTANCE;

const onStreet = (number: number, direction: Direction, distance: number): Place =>
  direction === "along"
    ? { along: offsetOf(number, "along") + bend.along(distance), across: distance }
    : { along: distance, across: offsetOf(number, "across") + bend.across(distance) };

/** The corner where two streets meet, given by their places before the bend. */
const cornerAt = (along: number, across: number): Place => {
  let place = { along, across };
  for (let step = 0; step < 4; step++) {
    place = { along: along + bend.along(place.across), across: across + bend.across(place.along) };
  }
  return place;
};

const RIVER_DISTANCE = 75;
const RIVER_WIDTH = 0.3;
const riverAt = (number: number, along: number): Place => ({
  along,
  across: (number + 0.171) * RIVER_DISTANCE + 1.6 * Math.sin(along / 6 + number) + 0.5 * Math.sin(along / 2.1),
});

const isInRiver = ({ along, across }: Place) =>
  Math.abs(across - riverAt(Math.floor(across / RIVER_DISTANCE), along).across) < RIVER_WIDTH;

const boxAround = (places: Place[]): Box => {
  const alongs = places.map(({ along }) => along);
  const acrosses = places.map(({ across }) => across);
  return {
    lowest: { along: Math.min(...alongs), across: Math.min(...acrosses) },
    highest: { along: Math.max(...alongs), across: Math.max(...acrosses) },
  };
};

/** Numbers of the things `distance` apart inside the box, and of `more` on either side. */
const numbersBetween = ({ lowest, highest }: Box, direction: Direction, distance: number, more: number) => {
  const first = Math.floor(lowest[direction] / distance) - more;
  const last = Math.ceil(highest[direction] / distance) + more;
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
};

/** One tile's view of the city. */
class Tile {
  private readonly scale: number;
  /** What the tile shows, and the same before the bend, where the streets are straight. */
  private readonly shown: Box;
  private readonly straight: Box;

  constructor(
    private readonly context: CanvasRenderingContext2D,
    private readonly coords: Coords,
    private readonly size: number,
  ) {
    this.scale = POINTS_IN_KM * 2 ** (coords.z - DETAIL_ZOOM);
    const steps = [0, 0.25, 0.5, 0.75, 1].map((part) => part * size);
    const places = steps.flatMap((x) => steps.map((y) => this.toPlace({ x, y })));
    this.shown = boxAround(places);
    this.straight = boxAround(
      places.map(({ along, across }) => ({
        along: along - bend.along(across),
        across: across - bend.across(along),
      })),
    );
  }

  private toPlace({ x, y }: Point): Place {
    const east = (this.coords.x * this.size + x) / this.scale;
    const south = (this.coords.y * this.size + y) / this.scale;
    return {
      along: east * Math.cos(TURN) + south * Math.sin(TURN),
      across: south * Math.cos(TURN) - east * Math.sin(TURN),
    };
  }

  private toPoint({ along, across }: Place): Point {
    const east = along * Math.cos(TURN) - across * Math.sin(TURN);
    const south = along * Math.sin(TURN) + across * Math.cos(TURN);
    return { x: east * this.scale - this.coords.x * this.size, y: south * this.scale - this.coords.y * this.size };
  }

  draw() {
    const { context, size, coords } = this;
    context.fillStyle = colors.land;
    context.fillRect(0, 0, size, size);
    this.drawWoods();
    if (coords.z >= 16) this.drawHouses();
    this.drawStreets([lane]);
    if (coords.z >= 13) this.drawWholeBlocks();
    this.drawStreets([street]);
    this.drawRiver();
    this.drawStreets([plainAvenue, avenue, highway, trunk]);
    if (coords.z >= 14) this.drawNames();
  }

  /** Numbers of the streets or blocks, `distance` apart, that may touch the tile. */
  private streetsIn(direction: Direction, distance: number) {
    return numbersBetween(this.straight, direction, distance, 1);
  }

  private trace(places: Place[]) {
    const { context } = this;
    context.beginPath();
    for (const place of places) {
      const { x, y } = this.toPoint(place);
      context.lineTo(x, y);
    }
  }

  private fill(places: Place[], color: string) {
    this.trace(places);
    this.context.fillStyle = color;
    this.context.fill();
  }

  /** Places on a line that crosses the whole tile in the direction. */
  private lineThrough(direction: Direction, placeAt: (distance: number) => Place) {
    const from = this.shown.lowest[direction] - 0.1;
    const length = this.shown.highest[direction] + 0.1 - from;
    const steps = Math.min(48, Math.max(6, Math.ceil(length / 0.15)));
    return Array.from({ length: steps + 1 }, (_, step) => placeAt(from + (length * step) / steps));
  }

  private drawWoods() {
    const distance = 9;
    for (const column of numbersBetween(this.shown, "along", distance, 1)) {
      for (const row of numbersBetween(this.shown, "across", distance, 1)) {
        if (chance(column, row + 900) > 0.3) continue;
        const radius = 1.5 + 3 * chance(column, row + 901);
        const centre = {
          along: (column + chance(column, row + 902)) * distance,
          across: (row + chance(column, row + 903)) * distance,
        };
        const edge = Array.from({ length: 36 }, (_, index) => {
          const angle = (index / 36) * 2 * Math.PI;
          const reach = radius * (1 + 0.18 * Math.sin(3 * angle + column) + 0.1 * Math.sin(5 * angle + row));
          return {
            along: centre.along + reach * Math.cos(angle),
            across: centre.across + 0.7 * reach * Math.sin(angle),
          };
        });
        this.fill(edge, colors.wood);
      }
    }
  }

  /** The blocks that no lane cuts through: parks, and the grounds of schools and the like. */
  private drawWholeBlocks() {
    const distance = street.every * LANE_DISTANCE;
    for (const column of this.streetsIn("along", distance)) {
      for (const row of this.streetsIn("across", distance)) {
        const west = column * distance;
        const north = row * distance;
        const block = boxOf(west, north, west + distance, north + distance);
        if (isPark(column, row)) this.fill(block, colors.park);
        else if (chance(column, row + 600) < 0.12) {
          this.fill(block, colors.campus);
          if (this.coords.z < 15) continue;
          for (let wing = 0; wing < 3; wing++) {
            const left = west + 0.05 + wing * 0.11;
            const top = north + 0.06 + 0.08 * chance(column + wing, row + 601);
            this.fill(boxOf(left, top, left + 0.05, top + 0.18), colors.campusBuilding);
          }
        }
      }
    }
  }

  private drawHouses() {
    for (const column of this.streetsIn("along", LANE_DISTANCE)) {
      for (const row of this.streetsIn("across", LANE_DISTANCE)) {
        const west = offsetOf(column, "along") + 0.012;
        const east = offsetOf(column + 1, "along") - 0.012;
        const north = offsetOf(row, "across") + 0.012;
        const south = offsetOf(row + 1, "across") - 0.012;
        const houses = 2 + Math.floor(3 * chance(column, row));
        const width = (east - west) / houses;
        const middle = north + (south - north) * (0.4 + 0.2 * chance(column, row + 50));
        for (let house = 0; house < houses; house++) {
          const left = west + house * width;
          const right = left + width - 0.005;
          const setBack = 0.006 * chance(column * 7 + house, row);
          if (chance(column * 5 + house, row + 70) > 0.08) {
            this.fill(boxOf(left, north + setBack, right, middle - 0.004), colors.building);
          }
          if (chance(column * 5 + house, row + 80) > 0.08) {
            this.fill(boxOf(left, middle + 0.004, right, south - setBack), colors.building);
          }
        }
      }
    }
  }

  private drawStreets(drawn: StreetClass[]) {
    const { context, coords, scale } = this;
    const shown = drawn.filter(({ fromZoom }) => coords.z >= fromZoom);
    if (!shown.length) return;
    const finest = Math.min(...shown.map(({ every }) => every));

    const lines = (["along", "across"] as const).flatMap((direction) =>
      this.streetsIn(direction, finest * LANE_DISTANCE).flatMap((index) => {
        const number = index * finest;
        const kind = classOf(number, direction);
        if (!shown.includes(kind)) return [];
        const other = direction === "along" ? "across" : "along";
        return [{ kind, places: this.lineThrough(other, (distance) => onStreet(number, direction, distance)) }];
      }),
    );
    context.lineJoin = "round";
    for (const part of ["edge", "fill"] as const) {
      for (const { kind, places } of lines) {
        const width = Math.max(kind.leastWidth, (kind.meters / 1000) * scale);
        this.trace(places);
        context.strokeStyle = kind[part];
        context.lineWidth = part === "edge" ? width + 1.5 : width;
        context.stroke();
      }
    }
  }

  private drawRiver() {
    const { context, scale } = this;
    context.strokeStyle = colors.water;
    context.lineWidth = Math.max(2.5, RIVER_WIDTH * scale);
    for (const number of numbersBetween(this.shown, "across", RIVER_DISTANCE, 1)) {
      this.trace(this.lineThrough("along", (along) => riverAt(number, along)));
      context.stroke();
    }
  }

  private drawNames() {
    for (const direction of ["along", "across"] as const) {
      const other = direction === "along" ? "across" : "along";
      const distance = avenue.every * LANE_DISTANCE;
      for (const index of this.streetsIn(direction, distance)) {
        const number = index * avenue.every;
        const name = avenueNames[Math.floor(chance(index, direction === "along" ? 11 : 12) * avenueNames.length)];
        const pause = this.coords.z < 16 ? 1.4 : 0.5;
        for (const step of numbersBetween(this.shown, other, pause, 0)) {
          const placeAt = (ahead: number) => onStreet(number, direction, (step + 0.5) * pause + ahead);
          this.write(name, placeAt(0), placeAt(0.01), colors.label, 11);
        }
      }
    }
    const block = street.every * LANE_DISTANCE;
    for (const column of this.streetsIn("along", block)) {
      for (const row of this.streetsIn("across", block)) {
        if (!isPark(column, row)) continue;
        const centre = cornerAt((column + 0.5) * block, (row + 0.5) * block);
        if (isInRiver(centre)) continue;
        this.write(
          parkNames[Math.floor(chance(column, row + 31) * parkNames.length)],
          centre,
          undefined,
          colors.parkLabel,
          12,
        );
      }
    }
    for (const number of numbersBetween(this.shown, "across", RIVER_DISTANCE, 1)) {
      for (const step of numbersBetween(this.shown, "along", 1.5, 0)) {
        const placeAt = (ahead: number) => riverAt(number, (step + 0.5) * 1.5 + ahead);
        this.write(RIVER_NAME, placeAt(0), placeAt(0.01), colors.waterLabel, 13);
      }
    }
  }

  /** Writes where the whole text has room on this tile, turned the way `towards` shows. */
  private write(text: string, place: Place, towards: Place | undefined, color: string, textSize: number) {
    const { context, size } = this;
    const { x, y } = this.toPoint(place);
    const room = text.length * textSize * 0.55 + 4;
    if (x < room || y < room || x > size - room || y > size - room) return;

    const next = towards ? this.toPoint(towards) : { x: x + 1, y };
    let angle = Math.atan2(next.y - y, next.x - x);
    if (Math.abs(angle) > Math.PI / 2) angle -= Math.PI * Math.sign(angle);
    context.save();
    context.translate(x, y);
    context.rotate(angle);
    context.font = `${textSize}px "SpoqaHanSansNeo-Medium", sans-serif`;
    context.textAlign = "center";
    context.textBaseline = "middle";
    context.strokeStyle = "rgba(255, 255, 255, .85)";
    context.lineWidth = 3;
    context.strokeText(text, 0, 0);
    context.fillStyle = color;
    context.fillText(text, 0, 0);
    context.restore();
  }
}

const isPark = (column: number, row: number) => chance(column, row + 500) < 0.07;

const boxOf = (west: number, north: number, east: number, south: number) => [
  cornerAt(west, north),
  cornerAt(east, north),
  cornerAt(east, south),
  cornerAt(west, south),
];

export class Ground extends GridLayer {
  override createTile(coords: Coords) {
    const size = this.getTileSize().x;
    const sharpness = Math.min(2, window.devicePixelRatio);
    const canvas = document.createElement("canvas");
    canvas.width = size * sharpness;
    canvas.height = size * sharpness;
    const context = canvas.getContext("2d");
    if (context) {
      context.scale(sharpness, sharpness);
      new Tile(context, coords, size).draw();
    }
    return canvas;
  }
}
