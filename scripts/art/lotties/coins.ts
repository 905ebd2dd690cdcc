/*
 * Builds four coin animations once, when the module loads: a rain, a growing pile, a single
 * turning coin and a burst. The builders return plain data whose frame numbers follow from counts
 * and indexes, so an animation's length and the beats inside it have to be changed together. The
 * rain and the burst place groups, which are stored once by id; the other two draw straight into
 * layers. Scatter comes from an index and a salt, not from chance.
 */
import { type Art, box, circle, coin, ellipse, ink, shape, sparkle } from "../kit";
import { type Animation, drawn, following, group, type Layer, type Motion, placed } from "./motion";

const letter: Art = shape("M37 30h15q15 0 15 13t-15 13h-6v11h-9zM46 38v10h5q7 0 7-5t-7-5z", ink.white);

/** The kit's coin with its letter as an outline. */
export const pointCoin: Art = coin("") + letter;

/**
 * The rain places this one group 34 times, yet its art is written once. Groups are stored by id,
 * so another one with the same id in an animation would replace it.
 */
const turning = group("coin", 100, 100, [drawn(pointCoin)]);

/** Numbers that look thrown together but are the same at every run. */
const scattered = (index: number, salt: number) => {
  const value = Math.sin(index * 127.1 + salt * 311.7) * 43758.5453;
  // Taking the floor away leaves a fraction from 0 up to, but not including, 1, for negative
  // values too: -3.2 becomes 0.8.
  return value - Math.floor(value);
};

/** A coin that turns around its upright axis, as a narrowing and widening of its picture. */
const spin = (from: number, to: number, turns: number, size: number): Motion => {
  // Four quarters to a turn: one turn gives five beats, full, narrow, full, narrow, full. Zero
  // turns would divide by zero in the step; the rain passes 1 or 2.
  const count = turns * 4;
  const step = (to - from) / count;
  // On edge the coin keeps 8 percent of its size, so a sliver stays visible. Leaving full width
  // slowly and the edge quickly resembles an even turn.
  return Array.from(
    { length: count + 1 },
    (_, index) =>
      [from + index * step, [index % 2 ? size * 0.08 : size, size], index % 2 ? "out" : "in"] as [
        number,
        number[],
        "out" | "in",
      ],
  );
};

/** Coins rain over the whole screen. */
const rain = (): Animation => {
  const frames = 75;
  const coins = Array.from({ length: 34 }, (_, index): Layer => {
    const size = 44 + scattered(index, 1) * 44;
    const from = Math.round(scattered(index, 2) * 36) - 4;
    // A start lies between -4 and 32, negative ones being already under way at the first frame. A
    // fall takes 30 to 42 frames, so the latest end is 74, within the 75.
    const to = from + 30 + Math.round(scattered(index, 3) * 12);
    // Steps of the golden ratio spread the columns without clumps: index 1 lands near 229, index 2
    // near 94.
    const x = 10 + ((index * 0.618034) % 1) * 355;
    return placed(turning, {
      anchor: [50, 50],
      from,
      to,
      at: {
        x: [
          [from, x, "even"],
          [to, x + (scattered(index, 4) - 0.5) * 90],
        ],
        y: [
          [from, -50, "fall"],
          [to, 880],
        ],
      },
      scale: spin(from, to, 1 + Math.round(scattered(index, 5)), size),
      turn: [
        [from, (scattered(index, 6) - 0.5) * 60, "even"],
        [to, (scattered(index, 7) - 0.5) * 160],
      ],
    });
  });
  return { width: 375, height: 812, rate: 30, frames, layers: coins };
};

/** Coins drop one after the other onto a pile, which then gleams. */
const stack = (): Animation => {
  const piece = (color: string = ink.yellow): Art =>
    shape("M-62 -11v20q0 19 62 19t62-19v-20z", ink.yellowDeep) +
    ellipse(0, -11, 62, 19, color) +
    ellipse(0, -11, 45, 12, ink.yellowSoft) +
    ellipse(0, -9.5, 45, 11, color);
  // Later layers lie on top, so the middle pile comes last: its ground is 26 lower, in front of
  // the other two.
  const piles = [
    { x: 118, height: 3 },
    { x: 258, height: 5 },
    { x: 188, height: 8 },
  ];
  let fallen = 0;
  const coins = piles.flatMap(({ x, height }, pile) =>
    Array.from({ length: height }, (_, index) => {
      // The count runs on across the piles, so the 16 coins start at 4, 8 and so on up to 64, each
      // while the one before is still falling.
      const from = 4 + fallen++ * 4;
      const ground = (pile === 2 ? 392 : 366) - index * 25;
      const aside = (scattered(index, pile) - 0.5) * 9;
      return drawn(piece(), {
        from,
        at: [
          [from, [x + aside * 4, ground - 330], "in"],
          [from + 11, [x + aside, ground], "out"],
          [from + 14, [x + aside, ground - 7], "in"],
          [from + 17, [x + aside, ground]],
        ],
        turn: [
          [from, aside * 5, "in"],
          [from + 11, 0],
        ],
      });
    }),
  );
  const gleam = (x: number, y: number, size: number, from: number, color: string) =>
    drawn(sparkle(color), {
      anchor: [50, 50],
      at: [x, y],
      from,
      scale: [
        [from, 0, "out"],
        [from + 9, size * 1.2],
        [from + 15, size],
      ],
      turn: [
        [from, -40, "out"],
        [from + 15, 0],
      ],
    });
  // Has to come after the piles are built, as building them counts the fallen coins up to 16: 4 +
  // 64 + 14 = 82, one frame after the last coin settles at 81.
  const end = 4 + fallen * 4 + 14;
  return {
    width: 375,
    height: 450,
    rate: 30,
    frames: end + 36,
    layers: [
      drawn(circle(187.5, 232, 165, ink.purpleMist), {
        anchor: [187.5, 232],
        at: [187.5, 232],
        scale: [
          [0, 80, "out"],
          [16, 100],
        ],
      }),
      drawn(ellipse(187.5, 404, 142, 20, ink.purplePale)),
      ...coins,
      drawn(pointCoin, {
        anchor: [50, 50],
        from: end - 12,
        at: [
          [end - 12, [188, 60], "out"],
          [end - 2, [188, 122]],
          [end + 12, [188, 114]],
          [end + 24, [188, 122]],
        ],
        scale: [
          [end - 12, [0, 0], "out"],
          [end - 4, [10, 84], "out"],
          [end + 4, [92, 92]],
          [end + 10, [84, 84]],
        ],
      }),
      gleam(82, 150, 34, end, ink.yellow),
      gleam(300, 118, 44, end + 5, ink.lime),
      gleam(318, 214, 24, end + 9, ink.yellow),
    ],
  };
};

/** A coin that turns around its upright axis, seen from the front with its rim. */
const spinning = (): Animation => {
  const rim = 34;
  const angle = (progress: number) => progress * 2 * Math.PI;
  /** Which way the visible face leans: it changes where the coin is seen from its edge. */
  const side = (progress: number) => (Math.cos(angle(progress)) >= 0 ? 1 : -1) * Math.sin(angle(progress)) * rim;
  // One beat every 2 frames, 12 degrees apart, up to frame 60. The first and last values agree, so
  // the turn can repeat without a jump.
  const sampled = (value: (progress: number) => number | number[]): Motion =>
    Array.from(
      { length: 31 },
      (_, index) => [index * 2, value(index / 30), "even"] as [number, number | number[], "even"],
    );
  const width = (progress: number) => Math.max(1, Math.abs(Math.cos(angle(progress))) * 640);
  // Back disc, rim and front face are stacked in this order. The faces part by up to 68 and the
  // box fills the gap: its 588.8 is the disc's diameter of 92 at 640 percent, and its width of 100
  // makes percent equal to units.
  return {
    width: 800,
    height: 800,
    rate: 29.9700012207031,
    frames: 60,
    layers: [
      drawn(circle(50, 50, 46, ink.yellowDeep), {
        anchor: [50, 50],
        at: sampled((progress) => [400 - side(progress), 400]),
        scale: sampled((progress) => [width(progress), 640]),
      }),
      drawn(box(-50, -294.4, 100, 588.8, 0, ink.yellowDeep), {
        at: [400, 400],
        scale: sampled((progress) => [Math.max(0.1, 2 * Math.abs(side(progress))), 100]),
      }),
      drawn(
        circle(50, 50, 46, ink.yellow) + circle(50, 50, 37, ink.yellowDeep) + circle(50, 50, 33, ink.yellow) + letter,
        {
          anchor: [50, 50],
          at: sampled((progress) => [400 + side(progress), 400]),
          scale: sampled((progress) => [width(progress), 640]),
        },
      ),
      drawn(sparkle(ink.white), {
        anchor: [50, 50],
        at: [250, 230],
        scale: [
          [0, 0],
          [52, 0, "out"],
          [56, 120],
          [60, 0],
        ],
      }),
      drawn(sparkle(ink.white), {
        anchor: [50, 50],
        at: [560, 250],
        scale: [
          [0, 0, "out"],
          [5, 150],
          [12, 0],
          [60, 0],
        ],
      }),
    ],
  };
};

/** Pieces of gold fly up from the middle and fall past it. */
const burst = (): Animation => {
  const pieces = [
    [41, 28],
    [23, 21],
    [22, 29],
    [27, 23],
    [19, 16],
  ].map(([width, height], index) =>
    group(`piece${index}`, width, height, [
      drawn(
        ellipse(width / 2, height / 2 + 2, width / 2, height / 2 - 2, ink.yellowDeep) +
          ellipse(width / 2, height / 2 - 1, width / 2, height / 2 - 2.5, ink.yellow) +
          ellipse(width / 2, height / 2 - 1, width / 3.2, height / 3.6, ink.yellowSoft),
      ),
    ]),
  );
  const flights = [-190, -146, -96, -48, 6, 56, 104, 150, 196];
  const field = group(
    "burst",
    459,
    459,
    flights.map((reach, index) => {
      const piece = pieces[(index * 2) % pieces.length];
      // The further a piece goes sideways, the lower it flies: a reach of 6 gives 201.7, one of
      // -190 gives 100.5. The arc peaks at progress 0.4 and is back at its starting height at
      // frame 22.4, just after the piece has faded out.
      const height = 205 - Math.abs(reach) * 0.55 + (index % 2) * 45;
      return placed(piece, {
        anchor: [piece.width / 2, piece.height / 2],
        at: {
          x: [
            [0, 229, "even"],
            [28, 229 + reach * 1.1],
          ],
          y: following(0, 28, 2, (progress) => 258 - height * 6.2 * progress * (0.8 - progress)),
        },
        turn: [
          [0, 0, "even"],
          [28, (index % 2 ? 1 : -1) * (240 + index * 30)],
        ],
        scale: 150,
        opacity: [
          [0, 100],
          [12, 100, "even"],
          [22, 0],
        ],
      });
    }),
  );
  // The scale brings the group's 459 up to the canvas's 500.
  return {
    width: 500,
    height: 500,
    rate: 25,
    frames: 28,
    version: "5.5.5",
    layers: [placed(field, { anchor: [229.5, 229.5], at: [250, 250], scale: 108.933 })],
  };
};

export const coins: Record<string, Animation> = {
  COIN: rain(),
  GOLD_COIN2: burst(),
  ONBOARDING_SPIN_COIN: spinning(),
  STACKED_COIN: stack(),
};
