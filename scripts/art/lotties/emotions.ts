/*
 * Builds five animated faces on a canvas of 1200 by 1200, each 50 frames long and ending as it
 * began. A shared builder makes a joint from the head's movement and lets it hold the skin and
 * features, which are drawn in a space of 100 by 100 and enlarged elevenfold. Movements of the
 * features therefore add to those of the head. Hearts, flying drops and lines around the face are
 * not held and use canvas units.
 */
import { type Art, circle, face, heart, ink, line, type Mood, place, shape, sparkle } from "../kit";
import { type Animation, drawn, heldBy, joint, type Layer, type Motion, type Movement } from "./motion";

// The same faces as the emotions among the icons: at rest they look alike, and pressed they come alive.

const skin = (color: string): Art => circle(50, 50, 48, color);
const features = (mood: Mood): Art => place(face(mood), -25, -31, 150);

const emotion = (head: Movement, layers: Layer[], around: Layer[] = []): Animation => {
  // The head's own settings come last and replace these defaults one by one: a head that gives
  // only a scale still stands at 600, 600. At 1100 percent the skin's radius of 48 becomes 528,
  // which leaves a margin of 72.
  const holder = joint({ anchor: [50, 50], at: [600, 600], scale: 1100, ...head });
  // The joint must stay in the list, since held layers find their parent by its position. What
  // goes around comes last and lies over the face.
  return {
    width: 1200,
    height: 1200,
    rate: 29.9700012207031,
    frames: 50,
    layers: [holder, ...heldBy(holder, layers), ...around],
  };
};

/** A part of the face that moves around its middle. */
const feature = (art: Art, movement: Movement = {}) => drawn(art, { anchor: [50, 50], at: [50, 50], ...movement });

const beat: Motion = [
  [0, 1100],
  [6, 920, "out"],
  [14, 1160],
  [22, 1060],
  [30, 1130],
  [38, 1100],
  [50, 1100],
];

/**
 * Each heart rises 510, the first from 750 to 240, and is gone by frame 47. Its start must stay
 * below 29, or the beat at start + 9 would no longer come before the one at 38.
 */
const joy = emotion(
  { scale: beat },
  [
    feature(skin(ink.yellow)),
    feature(features("love"), {
      scale: [
        [0, 100],
        [8, 92, "out"],
        [16, 114],
        [24, 100],
        [32, 110],
        [40, 100],
        [50, 100],
      ],
    }),
  ],
  [
    { x: 210, lift: 330, size: 230, from: 8 },
    { x: 960, lift: 260, size: 290, from: 13 },
    { x: 700, lift: 130, size: 180, from: 18 },
  ].map(({ x, lift, size, from }) =>
    drawn(heart(), {
      anchor: [50, 50],
      from,
      at: [
        [from, [x, lift + 420], "out"],
        [46, [x, lift - 90]],
      ],
      scale: [
        [from, 0, "out"],
        [from + 9, size],
        [38, size],
        [47, 0],
      ],
      turn: [
        [from, -14],
        [from + 12, 12],
        [46, -10],
      ],
    }),
  ),
);

/**
 * Two drops leave each side, at frames 6 and 18. Their sides move separately so that they fly in
 * an arc: steadily outwards, but up to 420 and then down to 760. The turn is mirrored, so the
 * pointed end faces the head on both sides.
 */
const laugh = emotion(
  {
    turn: [
      [0, 0],
      [6, -13],
      [12, 13],
      [18, -12],
      [24, 12],
      [30, -9],
      [36, 7],
      [44, 0],
      [50, 0],
    ],
    at: [
      [0, [600, 600]],
      [6, [600, 560]],
      [12, [600, 610]],
      [18, [600, 560]],
      [24, [600, 610]],
      [30, [600, 570]],
      [38, [600, 600]],
      [50, [600, 600]],
    ],
  },
  [
    feature(skin(ink.yellow)),
    feature(features("laugh"), {
      scale: [
        [0, 100],
        [10, 110],
        [36, 110],
        [46, 100],
        [50, 100],
      ],
    }),
  ],
  [-1, 1].flatMap((side) =>
    [0, 12].map((from) =>
      drawn(shape("M0-50q34 46 34 66a34 34 0 0 1-68 0q0-20 34-66z", ink.blueSoft), {
        from: from + 6,
        to: from + 26,
        at: {
          x: [
            [from + 6, 600 + side * 330, "out"],
            [from + 26, 600 + side * 560],
          ],
          y: [
            [from + 6, 500, "out"],
            [from + 13, 420, "in"],
            [from + 26, 760],
          ],
        },
        turn: side * -50,
        scale: [
          [from + 6, 40],
          [from + 12, 130],
        ],
        opacity: [
          [from + 18, 100],
          [from + 26, 0],
        ],
      }),
    ),
  ),
);

/**
 * Positions are in the face's space, so a tear moves along with the head. It drifts outwards, from
 * 27 to 24 or from 73 to 76, and fades before it reaches 104, below the skin's edge at 98.
 */
const tear = (x: number, from: number) =>
  drawn(shape("M0-9q8 10 8 15a8 8 0 0 1-16 0q0-5 8-15z", ink.blueSoft), {
    from,
    to: from + 20,
    at: [
      [from, [x, 60], "in"],
      [from + 20, [x + (x < 50 ? -3 : 3), 104]],
    ],
    scale: [
      [from, 0, "out"],
      [from + 6, 100],
    ],
    opacity: [
      [from + 13, 100],
      [from + 20, 0],
    ],
  });

/**
 * The features sink 4 units of their own, 44 on the canvas, on top of the head's 36. Tears
 * alternate between the sides, and the last one, from 28, ends at 48, within the 50 frames.
 */
const sadness = emotion(
  {
    at: [
      [0, [600, 600]],
      [10, [600, 636]],
      [16, [586, 636]],
      [20, [614, 636]],
      [24, [586, 636]],
      [28, [614, 636]],
      [34, [600, 630]],
      [46, [600, 600]],
      [50, [600, 600]],
    ],
  },
  [
    feature(skin(ink.yellow)),
    feature(features("cry"), {
      at: [
        [0, [50, 50]],
        [10, [50, 54]],
        [40, [50, 54]],
        [50, [50, 50]],
      ],
    }),
    tear(27, 6),
    tear(73, 12),
    tear(27, 22),
    tear(73, 28),
  ],
);

/**
 * The head flattens as it dips, then stretches as it jumps. The lines are drawn 540 to 610 above
 * their own origin, which is also the default anchor, so turning them by the four angles fans them
 * out over the head.
 */
const surprise = emotion(
  {
    at: [
      [0, [600, 600]],
      [5, [600, 650], "out"],
      [13, [600, 566], "in"],
      [22, [600, 600]],
      [50, [600, 600]],
    ],
    scale: [
      [0, [1100, 1100]],
      [5, [1180, 980], "out"],
      [13, [1040, 1120], "in"],
      [22, [1150, 1040]],
      [30, [1100, 1100]],
      [50, [1100, 1100]],
    ],
  },
  [
    feature(skin("#FF9A3D")),
    feature(features("surprised"), {
      scale: [
        [0, 100],
        [5, 88, "out"],
        [13, 120],
        [34, 120],
        [44, 100],
        [50, 100],
      ],
    }),
  ],
  [-52, -18, 18, 52].map((angle) =>
    drawn(line("M0-540v-70", ink.redDeep, 46), {
      at: [600, 640],
      turn: angle,
      from: 9,
      to: 32,
      scale: [
        [9, 78, "out"],
        [17, 96],
      ],
      opacity: [
        [9, 0],
        [12, 100],
        [24, 100],
        [32, 0],
      ],
    }),
  ),
);

const sunglasses = shape("M12 34h76q-2 24-17 24t-19-15h-4q-4 15-19 15t-17-24z", ink.black);

/**
 * The glasses rise 28 units, wait from frame 10 to 16, drop 3 too far and settle at 27. The
 * sparkle starts at 26, as they come to rest, and is held by the head so that it stays on the lens
 * while the head tilts.
 */
const cool = emotion(
  {
    turn: [
      [0, 0],
      [12, -6],
      [24, 5],
      [34, 0],
      [50, 0],
    ],
  },
  [
    feature(skin(ink.yellow)),
    feature(features("proud")),
    feature(sunglasses, {
      at: [
        [0, [50, 50], "out"],
        [10, [50, 22]],
        [16, [50, 22], "in"],
        [23, [50, 53]],
        [27, [50, 50]],
        [50, [50, 50]],
      ],
      turn: [
        [0, 0],
        [10, -12],
        [16, -12],
        [23, 0],
      ],
    }),
    drawn(sparkle(ink.white), {
      anchor: [50, 50],
      at: [72, 40],
      from: 26,
      scale: [
        [26, 0, "out"],
        [33, 34],
        [42, 0],
      ],
      turn: [
        [26, -45],
        [42, 30],
      ],
    }),
  ],
);

export const emotions: Record<string, Animation> = {
  EMOTION_COOL: cool,
  EMOTION_HYPE: laugh,
  EMOTION_JOY: joy,
  EMOTION_SADNESS: sadness,
  EMOTION_SURPRISE: surprise,
};
