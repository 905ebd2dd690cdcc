// Layers and their motion: the small part of the Lottie format that the app's animations need.

import { type Art, ellipse } from "../kit";
import { hexColor, type Item, round, shapesOf, still } from "./shapes";

/** How a movement towards its value goes. */
type Ease = "soft" | "out" | "in" | "fall" | "even" | "jump";

/** The frame, the value at that frame, and how the movement goes on from there. */
type Beat = [frame: number, value: number | number[], ease?: Ease];
export type Motion = number | number[] | Beat[];

const handles: Record<Exclude<Ease, "jump">, { out: [number, number]; in: [number, number] }> = {
  soft: { out: [0.42, 0], in: [0.58, 1] },
  out: { out: [0.22, 0.61], in: [0.36, 1] },
  in: { out: [0.55, 0.06], in: [0.68, 0.19] },
  fall: { out: [0.4, 0.22], in: [0.78, 0.64] },
  even: { out: [0.33, 0.33], in: [0.67, 0.67] },
};

const isMoving = (motion: Motion): motion is Beat[] => Array.isArray(motion) && Array.isArray(motion[0]);

/** Values in the format's own form; positions and sizes of layers have a third, flat side. */
const animated = (motion: Motion, toValue: (value: number | number[]) => number[]) => {
  if (!isMoving(motion)) {
    const value = toValue(motion);
    return still(value.length === 1 ? value[0] : value);
  }
  return {
    a: 1,
    k: motion.map(([frame, value, ease = "soft"], index) => {
      const key = { t: frame, s: toValue(value) };
      if (index === motion.length - 1) return key;
      if (ease === "jump") return { ...key, h: 1 };
      const handle = handles[ease];
      // A handle for each side that moves; positions take one for all of them.
      return {
        ...key,
        o: { x: [handle.out[0]], y: [handle.out[1]] },
        i: { x: [handle.in[0]], y: [handle.in[1]] },
      };
    }),
  };
};

const single = (value: number | number[]) => [value].flat();
const flat = (value: number | number[]) => [...(value as number[]).map(round), 0];
const sized = (value: number | number[]) => (Array.isArray(value) ? [...value, 100] : [value, value, 100]).map(round);

/** Beats that follow a formula closely, such as an arc. */
export const following = (from: number, to: number, step: number, value: (progress: number) => number): Motion => {
  const count = Math.ceil((to - from) / step);
  return Array.from({ length: count + 1 }, (_, index): Beat => [
    Math.min(to, from + index * step),
    round(value(Math.min(1, (index * step) / (to - from)))),
    "even",
  ]);
};

const isSplit = (at: Movement["at"]): at is { x: Motion; y: Motion } => typeof at === "object" && "x" in at;

export interface Movement {
  /** Where the anchor stands; the two sides may move each in its own way. */
  at?: Motion | { x: Motion; y: Motion };
  /** The point of the layer's own art that is placed, turned and scaled around. */
  anchor?: number[];
  /** Percent; one number, or width and height. */
  scale?: Motion;
  /** Degrees, clockwise. */
  turn?: Motion;
  /** Percent. */
  opacity?: Motion;
  /** The frames between which it shows. */
  from?: number;
  to?: number;
}

export type Layer = { ty: number; movement: Movement; holder?: Layer; content?: Group } & Record<string, unknown>;

/** A layer drawn with the kit. */
export const drawn = (art: Art, movement: Movement = {}): Layer => ({ ty: 4, movement, shapes: shapesOf(art) });

interface Glow {
  x: number;
  y: number;
  r: number;
  color: string;
}

/** A disc of one colour with lights in it that fade towards their edges. */
export const lit = (width: number, height: number, color: string, glows: Glow[], movement: Movement): Layer => ({
  ty: 4,
  movement,
  shapes: [
    ...glows.map(({ x, y, r, color: tint }): Item => {
      const [red, green, blue] = hexColor(tint);
      return {
        ty: "gr",
        it: [
          { ty: "el", p: still([x, y]), s: still([2 * r, 2 * r]) },
          {
            ty: "gf",
            t: 2,
            o: still(100),
            r: 1,
            s: still([x, y]),
            e: still([x + r, y]),
            g: { p: 2, k: still([0, red, green, blue, 1, red, green, blue, 0, 1, 1, 0]) },
          },
          { ty: "tr", p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      };
    }),
    ...shapesOf(ellipse(width / 2, height / 2, width / 2, height / 2, color)),
  ],
});

/** A line that is drawn from its start: `shown` in percent of its length. */
export const writing = (art: Art, shown: Motion, movement: Movement = {}): Layer => ({
  ty: 4,
  movement,
  shapes: [...shapesOf(art), { ty: "tm", s: still(0), e: animated(shown, single), o: still(0), m: 1 } satisfies Item],
});

/** Something unseen that others hold on to: they are placed in its space and move with it. */
export const joint = (movement: Movement): Layer => ({ ty: 3, movement });

export const heldBy = (holder: Layer, layers: Layer[]): Layer[] => {
  for (const layer of layers) layer.holder ??= holder;
  return layers;
};

/** Layers that move as one; given to several animations or places, they are stored once. */
interface Group {
  id: string;
  width: number;
  height: number;
  layers: Layer[];
}

export const group = (id: string, width: number, height: number, layers: Layer[]): Group => ({
  id,
  width,
  height,
  layers,
});

export const placed = (content: Group, movement: Movement = {}): Layer => ({ ty: 0, movement, content });

export interface Animation {
  width: number;
  height: number;
  /** Frames in a second, and how many there are. */
  rate: number;
  frames: number;
  version?: string;
  /** The last one lies on top. */
  layers: Layer[];
}

const writeLayers = (layers: Layer[], frames: number, groups: Map<string, Group>) =>
  layers
    .map(({ ty, movement, holder, content, ...rest }, index) => {
      const { at = [0, 0], anchor = [0, 0], scale = 100, turn = 0, opacity = 100, from = 0, to = frames } = movement;
      if (content) groups.set(content.id, content);
      return {
        ty,
        ind: index + 1,
        ip: from,
        op: to,
        st: 0,
        ddd: 0,
        ks: {
          o: animated(opacity, single),
          r: animated(turn, single),
          p: isSplit(at) ? { s: true, x: animated(at.x, single), y: animated(at.y, single) } : animated(at, flat),
          a: still([...anchor, 0]),
          s: animated(scale, sized),
        },
        ...(holder && { parent: layers.indexOf(holder) + 1 }),
        ...(content && { refId: content.id, w: content.width, h: content.height }),
        ...rest,
      };
    })
    .reverse();

/** The whole document in the Lottie format. */
export const toDocument = ({ width, height, rate, frames, version = "4.8.0", layers }: Animation) => {
  const groups = new Map<string, Group>();
  const written = writeLayers(layers, frames, groups);
  // Groups may hold further groups, which this adds while it goes along.
  const assets: object[] = [];
  for (const held of groups.values()) assets.push({ id: held.id, layers: writeLayers(held.layers, frames, groups) });
  return { v: version, fr: rate, ip: 0, op: frames, w: width, h: height, ddd: 0, assets, layers: written };
};
