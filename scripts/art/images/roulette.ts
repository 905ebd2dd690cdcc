/*
 * Draws the roulette wheel as one piece of art from a list of eight prizes. Each entry becomes a
 * wedge of 45 degrees with its amount and a coin badge, laid between the rim discs below and the
 * lamps and hub above. The order of the list is the order on the wheel, so moving an entry changes
 * which prize a given turn brings under the pin.
 */
import { type Art, circle, coinBadge, ink, shape, words } from "../kit";
import { centred } from "./scenery";

// The wheel turns against the clock, and the pin stands at its top: so the sectors are counted
// clockwise from there, and the amounts stand where the wheel's stops expect them.

export const sectors: { points: number; color: string; text: string }[] = [
  { points: 500, color: ink.purpleSoft, text: ink.black },
  { points: 300, color: ink.white, text: ink.black },
  { points: 100, color: ink.lime, text: ink.black },
  { points: 500, color: ink.white, text: ink.black },
  { points: 300, color: ink.purpleSoft, text: ink.black },
  { points: 3000, color: ink.yellow, text: ink.black },
  { points: 100, color: ink.white, text: ink.black },
  { points: 1000, color: ink.purple, text: ink.white },
];

/**
 * The radius is that of the coloured wedges only; the white edge and purple rim are wider. At a
 * size of 320 it becomes 140.
 */
const WHEEL = { x: 50, y: 50, r: 43.75 };

/**
 * The 45 degrees are fixed, so the list must keep eight entries to close the circle without gap or
 * overlap.
 */
const sector = ({ points, color, text }: (typeof sectors)[number], index: number): Art => {
  const { x, y, r } = WHEEL;
  // Zero degrees is the top and angles grow clockwise, hence sine for x and a subtracted cosine
  // for y, which grows downwards. 0 gives 50.00 6.25 and 90 gives 93.75 50.00.
  const corner = (degrees: number) =>
    `${(x + r * Math.sin((degrees * Math.PI) / 180)).toFixed(2)} ${(y - r * Math.cos((degrees * Math.PI) / 180)).toFixed(2)}`;
  // Half a wedge past its first edge: the sixth entry, index 5, gets 247.5 degrees.
  const middle = index * 45 + 22.5;
  // Amount and badge are set upright above the centre, then turned together about it, so one pair
  // of distances serves every wedge. Amounts over 999 gain a comma and a digit, so they are set
  // smaller.
  return (
    shape(`M${x} ${y}L${corner(index * 45)}A${r} ${r} 0 0 1 ${corner(index * 45 + 45)}z`, color) +
    `<g transform="rotate(${middle} ${x} ${y})">${words(x, y - 30.5, points > 999 ? 7.2 : 7.8, points.toLocaleString("en"), { color: text })}${centred(coinBadge(), x, y - 21, 8)}</g>`
  );
};

/** The wheel, filling a 100 × 100 box. */
export const rouletteWheel: Art =
  circle(WHEEL.x, WHEEL.y, 49.5, ink.purpleDeep) +
  circle(WHEEL.x, WHEEL.y, 48.2, ink.purple) +
  circle(WHEEL.x, WHEEL.y, WHEEL.r + 0.6, ink.white) +
  sectors.map(sector).join("") +
  Array.from({ length: 16 }, (_, index) => {
    // Sixteen lamps stand 22.5 degrees apart: even ones, in white, on the edges between wedges and
    // odd ones, in yellow, at their middles.
    const angle = (index * Math.PI) / 8;
    // At 46 from the centre with a radius of 1.25, a lamp covers 44.75 to 47.25 and stays within
    // the purple rim, which shows from 44.35 to 48.2.
    return circle(
      WHEEL.x + 46 * Math.sin(angle),
      WHEEL.y - 46 * Math.cos(angle),
      1.25,
      index % 2 ? ink.yellow : ink.white,
    );
  }).join("") +
  circle(WHEEL.x, WHEEL.y, 13.75, ink.purpleDeep);
