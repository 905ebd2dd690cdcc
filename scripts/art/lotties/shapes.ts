// The kit's art as shapes of a Lottie document: the same drawing, ready to move.

import type { Art } from "../kit";

type Value = number | number[] | Bezier;
export type Item = { ty: string; [name: string]: unknown };

interface Bezier {
  /** The points, and the handles that lead into and out of each, measured from it. */
  v: number[][];
  /**
   * Both handles are offsets from their own point, not places in the drawing, and a straight side
   * has handles of [0, 0].
   */
  i: number[][];
  o: number[][];
  /** Whether it is closed. */
  c: boolean;
}

/**
 * A Lottie property with a: 0 holds one fixed value in k, while one with a: 1 holds keyframes
 * there.
 */
export const still = (k: Value) => ({ a: 0, k });

/**
 * toFixed gives text, so Number turns it back and drops trailing zeros: 1.504 becomes 1.5.
 */
export const round = (value: number) => Number(value.toFixed(2));

/**
 * Reads the pairs of digits at 1, 3 and 5, so the colour must be written as #rrggbb. Lottie counts
 * channels from 0 to 1: "#ff8000" becomes [1, 0.5, 0, 1], with the last number for alpha.
 */
export const hexColor = (hex: string) =>
  [1, 3, 5].map((at) => round(parseInt(hex.slice(at, at + 2), 16) / 255)).concat(1);

// Outlines

const arities: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, Q: 4, T: 2, C: 6, A: 7, Z: 0 };

/** An elliptic arc as curves of at most a quarter turn: [handle, handle, end] each. */
const arcCurves = (from: number[], [rx, ry, tilt, isLarge, isClockwise, endX, endY]: number[]) => {
  // The steps below take the ellipse's axes to be level, so a tilt would silently give a wrong
  // curve.
  if (tilt) throw new Error("A tilted arc can't be animated");
  // Half the way between the ends, measured in radii, which turns the ellipse into a circle of
  // radius 1.
  const half = [(from[0] - endX) / 2 / rx, (from[1] - endY) / 2 / ry];
  const length = Math.hypot(half[0], half[1]);
  // Radii too short to span the ends grow until they just do, as SVG asks. From (0, 0) to (10, 0)
  // with a radius of 3, the length is 1.67 and the radius becomes 5.
  const stretch = Math.max(1, length);
  const [radiusX, radiusY] = [rx * stretch, ry * stretch];
  const [x, y] = [half[0] / stretch, half[1] / stretch];
  // The two flags choose between the two centres that fit. After a stretch the root's content is
  // about 0 and rounding can push it below, which Math.max keeps from becoming NaN.
  const side = (isLarge === isClockwise ? -1 : 1) * Math.sqrt(Math.max(0, 1 / (x * x + y * y) - 1));
  const [middleX, middleY] = [side * y, -side * x];
  const start = Math.atan2(y - middleY, x - middleX);
  // The difference of two angles may go the wrong way round, so a full turn is added or taken off
  // until its sign fits the arc's direction. As y points down, a positive turn is clockwise.
  let turn = Math.atan2(-y - middleY, -x - middleX) - start;
  if (isClockwise && turn < 0) turn += 2 * Math.PI;
  if (!isClockwise && turn > 0) turn -= 2 * Math.PI;
  const center = [(from[0] + endX) / 2 + middleX * radiusX, (from[1] + endY) / 2 + middleY * radiusY];
  // The small allowance keeps a rounding error from costing a curve: a half turn gives 2, not 3,
  // even when it comes out a hair too long.
  const count = Math.ceil(Math.abs(turn) / (Math.PI / 2) - 0.001);
  const step = turn / count;
  // The handle length, in radii, with which a cubic curve follows a circle closely; about 0.55 for
  // a quarter turn. It is negative for a negative step, so the handles still point along the arc.
  const reach = (4 / 3) * Math.tan(step / 4);
  // The point at an angle, moved along the tangent there by a share of the radii; with 0 it lies
  // on the arc.
  const at = (angle: number, along: number) => [
    center[0] + radiusX * (Math.cos(angle) - along * Math.sin(angle)),
    center[1] + radiusY * (Math.sin(angle) + along * Math.cos(angle)),
  ];
  return Array.from({ length: count }, (_, index) => {
    const angle = start + index * step;
    return [at(angle, reach), at(angle + step, -reach), at(angle + step, 0)];
  });
};

/** The curves of an SVG outline, one for each of its parts. */
const beziers = (d: string): Bezier[] => {
  const paths: Bezier[] = [];
  // Kept unrounded while curves are drawn, so that rounding errors don't add up over a run of
  // relative commands.
  let point = [0, 0];
  let lastHandle: number[] | undefined;

  // Adds one point and completes the one before it, whose leading-out handle is known only now. It
  // needs a path that an M has begun.
  const curveTo = (first: number[], second: number[], end: number[]) => {
    const path = paths[paths.length - 1];
    path.o[path.o.length - 1] = [first[0] - point[0], first[1] - point[1]].map(round);
    path.v.push(end.map(round));
    path.i.push([second[0] - end[0], second[1] - end[1]].map(round));
    path.o.push([0, 0]);
    point = end;
  };
  // Turns a quadratic curve into a cubic one: each handle lies two thirds of the way from its end
  // to the shared one. From (0, 0) over (3, 6) to (6, 0) they are (2, 4) and (4, 4).
  const bend = (handle: number[], end: number[]) => {
    const towards = (from: number[]) => [0, 1].map((axis) => from[axis] + (2 / 3) * (handle[axis] - from[axis]));
    curveTo(towards(point), towards(end), end);
    lastHandle = handle;
  };

  for (const [, letter, rest] of d.matchAll(/([a-z])([^a-z]*)/gi)) {
    const command = letter.toUpperCase();
    const isRelative = command !== letter;
    // The two flags of an arc may be written without a gap after them.
    const text =
      command === "A"
        ? rest.replace(/([\d.-]+[ ,]+[\d.-]+[ ,]+[\d.-]+[ ,]+)([01])[ ,]*([01])[ ,]*/g, "$1$2 $3 ")
        : rest;
    // A minus or a second dot starts a new number without a gap: "20-5.5.5" gives 20, -5.5 and
    // 0.5.
    const numbers = (text.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const arity = arities[command];
    if (arity === undefined) throw new Error(`Unknown outline command ${letter}`);

    if (command === "Z") {
      const path = paths[paths.length - 1];
      path.c = true;
      point = path.v[0];
      continue;
    }
    // One letter may be followed by several groups of numbers, and each group is a command of its
    // own.
    for (let at = 0; at < numbers.length; at += arity) {
      const given = numbers.slice(at, at + arity);
      const base = isRelative ? point : [0, 0];
      const pair = (index: number) => [given[index] + base[0], given[index + 1] + base[1]];
      // Cleared before each drawing command and set again by bend, so a T that follows a line, for
      // example, finds no handle to mirror and comes out straight.
      const previousHandle = lastHandle;
      lastHandle = undefined;
      // Only the first pair after an M starts a path; further pairs are lines, as in SVG.
      if (command === "M" && at === 0) {
        point = pair(0);
        paths.push({ v: [point.map(round)], i: [[0, 0]], o: [[0, 0]], c: false });
      } else if (command === "M" || command === "L") curveTo(point, pair(0), pair(0));
      else if (command === "H") curveTo(point, [given[0] + base[0], point[1]], [given[0] + base[0], point[1]]);
      else if (command === "V") curveTo(point, [point[0], given[0] + base[1]], [point[0], given[0] + base[1]]);
      else if (command === "C") curveTo(pair(0), pair(2), pair(4));
      else if (command === "Q") bend(pair(0), pair(2));
      else if (command === "T")
        bend(previousHandle ? [0, 1].map((axis) => 2 * point[axis] - previousHandle[axis]) : point, pair(0));
      else
        for (const [first, second, end] of arcCurves(point, [...given.slice(0, 5), ...pair(5)]))
          curveTo(first, second, end);
    }
  }
  return paths;
};

// Elements

/** [a, b, c, d, e, f] as in SVG. */
type Matrix = number[];

/**
 * The product applies n to a point first and m after it, so swapping the two changes the result.
 */
const multiply = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

/**
 * Multiplies from left to right, so the transform written last acts on the drawing first, as in
 * SVG. Without any transform the identity remains.
 */
const matrixOf = (transform: string): Matrix =>
  [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce<Matrix>(
    (matrix, [, name, inner]) => {
      // A scale with one number uses it for both axes; a translate without a second number stays
      // level.
      const [x, y = name === "scale" ? x : 0, z = 0] = inner.split(/[ ,]+/).map(Number);
      if (name === "translate") return multiply(matrix, [1, 0, 0, 1, x, y]);
      if (name === "scale") return multiply(matrix, [x, 0, 0, y, 0, 0]);
      // What is left is read as a rotation by x degrees around the point (y, z), which is why the
      // matrix also carries an offset.
      const [cos, sin] = [Math.cos((x * Math.PI) / 180), Math.sin((x * Math.PI) / 180)];
      return multiply(matrix, [cos, sin, -sin, cos, y - y * cos + z * sin, z - y * sin - z * cos]);
    },
    [1, 0, 0, 1, 0, 0],
  );

/**
 * Takes the matrix apart into the position, scale and rotation of a Lottie transform, which has
 * percent and degrees. The determinant gives the second scale its sign: scale(-1, 1) becomes a
 * rotation of 180 with a scale of [100, -100].
 */
const transformItem = (attributes: Record<string, string>): Item => {
  const [a, b, c, d, e, f] = matrixOf(attributes.transform ?? "");
  const width = Math.hypot(a, b);
  return {
    ty: "tr",
    p: still([round(e), round(f)]),
    a: still([0, 0]),
    s: still([round(width * 100), round(((a * d - b * c) / width) * 100)]),
    r: still(round((Math.atan2(b, a) * 180) / Math.PI)),
    o: still(round(Number(attributes.opacity ?? 1) * 100)),
  };
};

const outlineOf = (tag: string, attributes: Record<string, string>): Item[] => {
  const number = (name: string) => Number(attributes[name] ?? 0);
  if (tag === "circle" || tag === "ellipse") {
    const [rx, ry] = tag === "circle" ? [number("r"), number("r")] : [number("rx"), number("ry")];
    return [{ ty: "el", p: still([number("cx"), number("cy")]), s: still([2 * rx, 2 * ry]) }];
  }
  if (tag === "rect") {
    // Lottie places a rectangle by its middle, SVG by its corner: x 10 with width 20 gives 20.
    const size = [number("width"), number("height")];
    return [
      {
        ty: "rc",
        p: still([number("x") + size[0] / 2, number("y") + size[1] / 2]),
        s: still(size),
        r: still(number("rx")),
      },
    ];
  }
  if (tag === "path") return beziers(attributes.d).map((path) => ({ ty: "sh", ks: still(path as Value) }));
  throw new Error(`<${tag}> can't be animated`);
};

/**
 * Paint comes from the shape's own attributes, not from a group around it, so a shape has to name
 * its fill or say "none". The stroke goes in first because Lottie draws earlier paints on top.
 */
const paintOf = (attributes: Record<string, string>): Item[] => {
  const paints: Item[] = [];
  if (attributes.stroke) {
    paints.push({
      ty: "st",
      c: still(hexColor(attributes.stroke)),
      o: still(Number(attributes["stroke-opacity"] ?? 1) * 100),
      w: still(Number(attributes["stroke-width"])),
      lc: 2,
      lj: 2,
      ...(attributes["stroke-dasharray"] && {
        d: attributes["stroke-dasharray"]
          .split(" ")
          .map((length, index) => ({ n: index ? "g" : "d", v: still(Number(length)) })),
      }),
    });
  }
  if (attributes.fill !== "none") {
    paints.push({
      ty: "fl",
      c: still(hexColor(attributes.fill)),
      o: still(Number(attributes["fill-opacity"] ?? 1) * 100),
      r: attributes["fill-rule"] === "evenodd" ? 2 : 1,
    });
  }
  return paints;
};

/** The shapes of a drawing, the topmost first as Lottie wants them. Texts have to be drawn as outlines. */
export const shapesOf = (art: Art): Item[] => {
  // A stack of the groups still open. Its bottom entry stands for the drawing itself and is never
  // closed by balanced tags.
  const open: { attributes: Record<string, string>; items: Item[] }[] = [{ attributes: {}, items: [] }];
  for (const [, isEnd, tag, written, isEmpty] of art.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (isEnd) {
      if (tag !== "g") continue;
      const { attributes, items } = open.pop()!;
      // Putting each shape at the front reverses SVG's order, where the last one lies on top. The
      // transform has to be the last item of its group.
      open[open.length - 1].items.unshift({ ty: "gr", it: [...items, transformItem(attributes)] });
      continue;
    }
    const attributes = Object.fromEntries(
      [...written.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, name, value]) => [name, value]),
    );
    if (tag === "g" && !isEmpty) open.push({ attributes, items: [] });
    else if (tag !== "text") {
      open[open.length - 1].items.unshift({
        ty: "gr",
        it: [...outlineOf(tag, attributes), ...paintOf(attributes), transformItem(attributes)],
      });
    }
  }
  return open[0].items;
};
