import { type Coords, GridLayer } from "leaflet";

/**
 * The ground under the browser's map when no tiles are given: a city of our own with streets, blocks, parks and a
 * river. Everything follows from the place alone, so it looks the same at every visit.
 *
 * The city is a grid of streets that is turned a little and bent in slow waves. `along` and `across` are kilometres
 * in that grid; street number 0, 20, 40 … is an avenue, and so on (see `classes`).
 */

const DETAIL_ZOOM = 20;
/** Points of the world map at `DETAIL_ZOOM` in a kilometre, at the latitude of Korea. */
const POINTS_IN_KM = 8450;
const LANE_DISTANCE = 0.1;
const TURN = 0.21;

type Point = { x: number; y: number };
type Place = { along: number; across: number };
type Direction = "along" | "across";

const colors = {
  land: "#f4f2ed",
  park: "#d5e8c6",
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

const highway = { every: 160, fromZoom: 7, meters: 34, leastWidth: 2, fill: colors.avenue, edge: colors.avenueEdge };
const avenue = { every: 20, fromZoom: 11, meters: 26, leastWidth: 1.6, fill: colors.avenue, edge: colors.avenueEdge };
const street = { every: 4, fromZoom: 13, meters: 13, leastWidth: 1.4, fill: colors.street, edge: colors.edge };
const lane = { every: 1, fromZoom: 15, meters: 7, leastWidth: 1.2, fill: colors.street, edge: colors.edge };
const classes: StreetClass[] = [highway, avenue, street, lane];

const avenueNames = ["벚꽃로", "한빛대로", "은하수로", "느티나무길", "새벽대로", "물빛로", "달맞이길", "바람개비로", "햇살로", "솔밭대로"];
const parkNames = ["솔숲공원", "나들이공원", "구름공원", "단풍공원", "새싹공원", "별마루공원"];
const RIVER_NAME = "너른강";

/** A number from 0 to 1 that belongs to the two given ones. */
const chance = (a: number, b: number) => {
  let mixed = Math.imul(a | 0, 374761393) ^ Math.imul(b | 0, 668265263) ^ 0x5bf03635;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
};

const classOf = (number: number) => classes.find(({ every }) => number % every === 0) ?? lane;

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

const RIVER_DISTANCE = 34;
const RIVER_WIDTH = 0.85;
const riverAt = (number: number, along: number): Place => ({
  along,
  across: (number + 0.555) * RIVER_DISTANCE + 1.6 * Math.sin(along / 6 + number) + 0.5 * Math.sin(along / 2.1),
});

/** One tile's view of the city. */
class Tile {
  private readonly scale: number;
  private readonly lowest: Place;
  private readonly highest: Place;

  constructor(
    private readonly context: CanvasRenderingContext2D,
    private readonly coords: Coords,
    private readonly size: number,
  ) {
    this.scale = POINTS_IN_KM * 2 ** (coords.z - DETAIL_ZOOM);
    const corners = [0, size].flatMap((x) => [0, size].map((y) => this.toPlace({ x, y })));
    const alongs = corners.map(({ along }) => along);
    const acrosses = corners.map(({ across }) => across);
    this.lowest = { along: Math.min(...alongs), across: Math.min(...acrosses) };
    this.highest = { along: Math.max(...alongs), across: Math.max(...acrosses) };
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
    if (coords.z >= 13) this.drawBlocks();
    this.drawStreets([lane, street]);
    this.drawRiver();
    this.drawStreets([avenue, highway]);
    if (coords.z >= 14) this.drawNames();
  }

  /** Numbers of what lies `distance` apart and may touch the tile, bends included. */
  private numbersIn(direction: Direction, distance: number, margin: number) {
    const first = Math.floor((this.lowest[direction] - margin) / distance);
    const last = Math.ceil((this.highest[direction] + margin) / distance);
    return Array.from({ length: last - first + 1 }, (_, index) => first + index);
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
    const from = this.lowest[direction] - 0.1;
    const length = this.highest[direction] + 0.1 - from;
    const steps = Math.min(48, Math.max(6, Math.ceil(length / 0.15)));
    return Array.from({ length: steps + 1 }, (_, step) => placeAt(from + (length * step) / steps));
  }

  private drawWoods() {
    const distance = 9;
    for (const column of this.numbersIn("along", distance, distance)) {
      for (const row of this.numbersIn("across", distance, distance)) {
        if (chance(column, row + 900) > 0.3) continue;
        const radius = 1.5 + 3 * chance(column, row + 901);
        const centre = {
          along: (column + chance(column, row + 902)) * distance,
          across: (row + chance(column, row + 903)) * distance,
        };
        const edge = Array.from({ length: 36 }, (_, index) => {
          const angle = (index / 36) * 2 * Math.PI;
          const reach = radius * (1 + 0.18 * Math.sin(3 * angle + column) + 0.1 * Math.sin(5 * angle + row));
          return { along: centre.along + reach * Math.cos(angle), across: centre.across + 0.7 * reach * Math.sin(angle) };
        });
        this.fill(edge, colors.wood);
      }
    }
  }

  /** The blocks between the streets: a park here and there, and houses between the lanes of the others. */
  private drawBlocks() {
    const distance = street.every * LANE_DISTANCE;
    for (const column of this.numbersIn("along", distance, 1)) {
      for (const row of this.numbersIn("across", distance, 1)) {
        if (isPark(column, row)) {
          const west = column * distance;
          const north = row * distance;
          this.fill(boxOf(west, north, west + distance, north + distance), colors.park);
        } else if (this.coords.z >= 16) {
          this.drawHouses(column * street.every, row * street.every);
        }
      }
    }
  }

  private drawHouses(firstColumn: number, firstRow: number) {
    for (let column = firstColumn; column < firstColumn + street.every; column++) {
      for (let row = firstRow; row < firstRow + street.every; row++) {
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
      this.numbersIn(direction, finest * LANE_DISTANCE, 1).flatMap((index) => {
        const number = index * finest;
        const kind = classOf(number);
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
    for (const number of this.numbersIn("across", RIVER_DISTANCE, RIVER_DISTANCE)) {
      this.trace(this.lineThrough("along", (along) => riverAt(number, along)));
      context.stroke();
    }
  }

  private drawNames() {
    for (const direction of ["along", "across"] as const) {
      const other = direction === "along" ? "across" : "along";
      const distance = avenue.every * LANE_DISTANCE;
      for (const index of this.numbersIn(direction, distance, 1)) {
        const number = index * avenue.every;
        const name = avenueNames[Math.floor(chance(index, direction === "along" ? 11 : 12) * avenueNames.length)];
        // One name every half kilometre, wherever the tiles begin.
        for (const step of this.numbersIn(other, 0.5, 0)) {
          const placeAt = (ahead: number) => onStreet(number, direction, (step + 0.5) * 0.5 + ahead);
          this.write(name, placeAt(0), placeAt(0.01), colors.label, 11);
        }
      }
    }
    const block = street.every * LANE_DISTANCE;
    for (const column of this.numbersIn("along", block, 1)) {
      for (const row of this.numbersIn("across", block, 1)) {
        if (!isPark(column, row)) continue;
        const centre = cornerAt((column + 0.5) * block, (row + 0.5) * block);
        this.write(parkNames[Math.floor(chance(column, row + 31) * parkNames.length)], centre, undefined, colors.parkLabel, 12);
      }
    }
    for (const number of this.numbersIn("across", RIVER_DISTANCE, RIVER_DISTANCE)) {
      for (const step of this.numbersIn("along", 1.5, 0)) {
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
