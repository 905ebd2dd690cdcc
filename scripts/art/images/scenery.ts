// What illustrations are staged with: the town, its ground and sky, and the mascot at its favourite
// doings. Sizes are in points; `ground` is the height on which things stand.

import {
  apple,
  type Art,
  banana,
  box,
  circle,
  cloud,
  ellipse,
  house,
  ink,
  line,
  mapPin,
  mascot,
  type MascotLook,
  move,
  place,
  ring,
  scooter,
  scooterFront,
  shape,
  sparkle,
  station,
  store,
  strawberry,
  tree,
  words,
} from "../kit";

/** The mascot's friends, who differ by their colour. */
export const friend: MascotLook["color"] = { body: ink.yellow, shade: ink.yellowDeep };
export const neighbour: MascotLook["color"] = { body: ink.redSoft, shade: ink.red };

/** Puts a thing of the kit on the ground, its middle at x. */
export const stand = (art: Art, x: number, ground: number, size: number, turn?: number): Art =>
  place(art, x - size / 2, ground - size * 0.94, size, { turn });

/** Puts the mascot on the ground with a shadow under its feet. */
export const actor = (look: MascotLook, x: number, ground: number, size: number, mirrored = false): Art =>
  ellipse(x, ground, size * 0.3, size * 0.045, ink.black).replace("<ellipse", '<ellipse opacity="0.12"') +
  place(mascot(look), x - size / 2, ground - size * 0.97, size, { mirrored });

/** Art (100 × 100) with its middle at x, y. */
export const centred = (art: Art, x: number, y: number, size: number, turn?: number): Art =>
  place(art, x - size / 2, y - size / 2, size, { turn });

export const sparkles = (places: [x: number, y: number, size: number, color?: string][]): Art =>
  places.map(([x, y, size, color = ink.yellow]) => centred(sparkle(color), x, y, size)).join("");

// The town

const windows = (x: number, y: number, columns: number, rows: number, color: string): Art =>
  Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) => box(x + column * 13, y + row * 15, 7, 8, 1.5, color)).join(""),
  ).join("");

/** A plain block of flats that stands on the ground. */
export const building = (
  x: number,
  ground: number,
  columns: number,
  rows: number,
  wall: string = ink.white,
  pane: string = ink.purplePale,
): Art => {
  const width = columns * 13 + 7;
  const height = rows * 15 + 14;
  return (
    box(x, ground - height, width, height + 2, 3, wall) + windows(x + 6.5, ground - height + 8, columns, rows, pane)
  );
};

/** Far roofs along the whole width, in one pale colour. */
const skyline = (width: number, ground: number, height: number, color: string = ink.purplePale): Art => {
  const steps = [0.55, 0.85, 0.62, 1, 0.7, 0.48, 0.9, 0.6, 0.76, 0.52];
  let x = -6;
  let art = "";
  for (let index = 0; x < width; index++) {
    const part = 26 + ((index * 17) % 19);
    const rise = steps[index % steps.length] * height;
    const hasGap = index % 3 === 2;
    // Neighbours touch: a hairline of sky between them would flicker.
    art += box(x, ground - rise, hasGap ? part : part + 2, rise + 2, 3, color);
    x += part + (hasGap ? 10 : 1);
  }
  return art;
};

export const clouds = (places: [x: number, y: number, size: number][], color: string = ink.white): Art =>
  places.map(([x, y, size]) => centred(cloud(color), x, y, size)).join("");

export const trees = (ground: number, places: [x: number, size: number][]): Art =>
  places.map(([x, size]) => stand(tree(), x, ground + size * 0.02, size)).join("");

/** A road seen from the side, with its dashes. */
export const road = (width: number, y: number, height: number): Art =>
  box(0, y, width, height, 0, ink.grey5) +
  line(`M10 ${y + height / 2}H${width}`, ink.white, Math.max(2, height * 0.08), `${height * 0.6} ${height * 0.7}`);

interface Outdoors {
  sky?: string;
  far?: string;
  grass?: string;
  /** Where the ground begins, from the top. */
  ground: number;
  /** How high the far roofs rise. */
  roofs?: number;
}

/** Sky, far roofs and grass over the whole picture. */
export const outdoors = (
  width: number,
  height: number,
  { sky = ink.purpleMist, far = ink.purplePale, grass = "#E3F8BB", ground, roofs = 70 }: Outdoors,
): Art =>
  box(0, 0, width, height, 0, sky) +
  (roofs ? skyline(width, ground, roofs, far) : "") +
  box(0, ground, width, height - ground, 0, grass);

/** A soft island that a small scene stands on, for pictures without a background. */
export const island = (x: number, ground: number, width: number, color: string = ink.purpleMist, hill = 0.42): Art =>
  shape(
    `M${x - width / 2} ${ground}q${width * 0.06} ${-width * hill} ${width * 0.34} ${-width * hill}q${width * 0.12} ${-width * 0.16} ${width * 0.3} ${-width * 0.08}q${width * 0.3} ${width * 0.04} ${width * 0.36} ${width * (hill + 0.08)}z`,
    color,
  ) + ellipse(x, ground, width / 2, width * 0.045, color);

export const sun = (x: number, y: number, r: number): Art =>
  circle(x, y, r * 1.5, ink.yellowPale) + circle(x, y, r, ink.yellowSoft);

/** A row of the neighbourhood: houses and a shop between trees. */
export const neighbourhood = (width: number, ground: number, size = 76): Art =>
  Array.from({ length: Math.ceil(width / (size * 0.95)) + 1 }, (_, index) => {
    const x = size * 0.4 + index * size * 0.95;
    if (index % 4 === 1) return stand(store(ink.red), x, ground + size * 0.04, size);
    if (index % 4 === 3) return stand(house(ink.white, ink.purpleSoft), x, ground + size * 0.04, size);
    if (index % 4 === 2)
      return trees(ground, [
        [x - size * 0.15, size * 0.7],
        [x + size * 0.28, size * 0.5],
      ]);
    return stand(house(ink.white, ink.purple), x, ground + size * 0.04, size);
  }).join("");

// The mascot and its scooter, each filling a 100 × 100 box

/** Riding to the right, with a helmet. */
export const rider = ({ mood = "happy", color = ink.lime }: { mood?: MascotLook["mood"]; color?: string } = {}): Art =>
  place(scooter(color), 6, 12, 88) +
  place(mascot({ mood, wears: "helmet", arms: ["M22 60q-8 4-9 12", "M78 60q20-8 13-48"] }), 8, 18, 60);

/** Walking a scooter to the right. */
export const walker = ({
  mood = "happy",
  color = ink.lime,
  wears,
}: { mood?: MascotLook["mood"]; color?: string; wears?: MascotLook["wears"] } = {}): Art =>
  place(scooter(color), 40, 41, 58) +
  place(mascot({ mood, wears, legs: "walk", arms: ["M20 62q-6 4-6 10", "M78 60q20 0 29-30"] }), 0, 31, 68);

/** Fruits that run in a row. */
export const fruitRun = (width: number, ground: number, size: number): Art => {
  /** Arms and legs begin inside the fruit, which lies over them. */
  const runner = (fruit: Art, hips: [left: number, right: number], shade: string): Art =>
    line(`M${hips[0]} 80l-9 26-8-4M${hips[1]} 80l13 26h8`, shade, 8) + fruit;
  return [
    runner(apple("happy"), [42, 58], ink.redDeep),
    runner(banana("happy"), [40, 60], ink.yellowDeep),
    runner(strawberry("happy"), [43, 57], ink.redDeep),
  ]
    .map((fruit, index) => {
      const x = width * (0.2 + index * 0.3);
      return (
        ellipse(x, ground, size * 0.34, size * 0.05, ink.black).replace("<ellipse", '<ellipse opacity="0.12"') +
        place(fruit, x - size * 0.43, ground - size * 0.94, size * 0.86)
      );
    })
    .join("");
};

/** Scooters side by side in the slots of a station, each beside the lit lamp of its own. */
export const parkedRow = (x: number, ground: number, size: number, colors: string[]): Art =>
  stand(station(), x, ground, size * 1.05) +
  box(
    x + size * 0.34,
    ground - size * 0.1,
    colors.length * size * 0.42 + size * 0.3,
    size * 0.1,
    size * 0.05,
    ink.grey10,
  ) +
  colors
    .map((color, index) => {
      const middle = x + size * (0.74 + index * 0.42);
      return (
        box(middle + size * 0.16, ground - size * 0.26, size * 0.08, size * 0.19, size * 0.03, ink.grey6) +
        circle(middle + size * 0.2, ground - size * 0.2, size * 0.02, ink.lime) +
        stand(scooterFront(color), middle, ground - size * 0.02, size * 0.82)
      );
    })
    .join("");

/** A scooter that was left lying on the street. */
export const fallenScooter = (x: number, ground: number, size: number, color: string = ink.grey7): Art =>
  ellipse(x, ground, size * 0.56, size * 0.06, ink.black).replace("<ellipse", '<ellipse opacity="0.12"') +
  // Seen from above and from the side at once: it lies flat.
  `<g transform="translate(${x} ${ground}) skewX(-32) scale(${size / 100} ${size / 210}) translate(-50 -94)">${scooter(color)}</g>`;

/** A speech bubble with art in it; its tail points down to the left. */
export const bubble = (
  x: number,
  y: number,
  width: number,
  height: number,
  inner: Art,
  color: string = ink.white,
  tailRight = false,
): Art => {
  const tail = tailRight ? width * 0.72 : width * 0.28;
  return (
    box(x, y, width, height, Math.min(height / 2, 16), color) +
    shape(`M${x + tail - 7} ${y + height - 2}h14l${tailRight ? 3 : -17} 12q-1 1-1-1z`, color) +
    move(inner, x, y)
  );
};

/** A pin whose head shows a kind of place, as on the map. */
export const placePin = (sign: Art, color: string = ink.purple): Art => mapPin(color, place(sign, 32, 21, 36));

/** A label with text, its middle at x, y. */
export const label = (
  x: number,
  y: number,
  text: string,
  {
    size = 13,
    color = ink.white,
    background = ink.purple,
    wide = 0,
  }: { size?: number; color?: string; background?: string; wide?: number } = {},
): Art => {
  const width =
    wide ||
    [...text].reduce((sum, letter) => sum + (/[가-힣]/.test(letter) ? 0.92 : letter === " " ? 0.25 : 0.58), 0) * size +
      size * 1.7;
  return box(x - width / 2, y - size, width, size * 2, size, background) + words(x, y, size, text, { color });
};

/** Rings of light behind something worth looking at. */
export const glow = (x: number, y: number, r: number, color: string): Art =>
  ring(x, y, r, color, r * 0.16) + circle(x, y, r * 0.72, color);
