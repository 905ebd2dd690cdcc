/*
 * Describes four short mascot scenes as layers with keyframes. A keyframe holds a frame number, a
 * value and sometimes an easing, and its times count from the start of the scene. Where several
 * parts move as one, a `joint` carries the motion and `heldBy` ties the parts to it. Moving parts
 * return to their first pose, or have faded or shrunk away, by the last frame, so a scene can
 * repeat without a jump.
 */
import {
  circle,
  handFlag,
  heart,
  helmetOn,
  ink,
  line,
  mascot,
  place,
  puzzlePiece,
  ring,
  scooter,
  sparkle,
} from "../kit";
import { type Animation, drawn, heldBy, joint, type Layer, type Motion } from "./motion";
import { pointCoin } from "./coins";
import { arms, puppet } from "./puppet";

/**
 * Frames per second: 60 frames last about two seconds, 52 about 1.7.
 */
const RATE = 29.9700012207031;

/** The mascot jumps with its flag where it has arrived, and waves of joy go out from there. */
const checkIn = (): Animation => {
  // The ring is drawn around 0, 0, so it spreads from the point in `at` without needing an anchor.
  // Its scale is about four times as wide as high, which makes it look flat on the ground. It
  // lives for 30 frames and is fully faded at the end; a `from` above 30 would run past the
  // scene's 60 frames.
  const wave = (from: number): Layer =>
    drawn(ring(0, 0, 50, ink.lime, 7), {
      at: [166, 326],
      from,
      to: from + 30,
      scale: [
        [from, [60, 14], "out"],
        [from + 30, [310, 76]],
      ],
      opacity: [
        [from, 100],
        [from + 30, 0],
      ],
    });
  // The same x with a y smaller by 46: the jump goes straight up.
  const [ground, air] = [
    [148, 338],
    [148, 292],
  ];
  // Two equal jumps, 28 frames apart, leave the ground at 4 and 32 and land at 18 and 46. The
  // scale follows them: wide and low before the leap, narrow and tall at 9 and 37 on the way up,
  // squashed again on landing. Move the frames in `at` and `scale` together, or the squash no
  // longer meets the ground. The waves start at 16 and 30, and the second one ends with the scene.
  return {
    width: 332,
    height: 363,
    rate: RATE,
    frames: 60,
    layers: [
      wave(16),
      wave(30),
      ...puppet(
        {
          at: [
            [0, ground],
            [4, ground, "out"],
            [11, air, "in"],
            [18, ground],
            [32, ground, "out"],
            [39, air, "in"],
            [46, ground],
            [60, ground],
          ],
          scale: [
            [0, [232, 232]],
            [4, [244, 214]],
            [9, [226, 240]],
            [18, [246, 212]],
            [25, [232, 232]],
            [32, [244, 214]],
            [37, [226, 240]],
            [46, [246, 212]],
            [53, [232, 232]],
            [60, [232, 232]],
          ],
        },
        {
          mood: "happy",
          left: {
            ...arms.leftUp,
            turn: [
              [0, 0],
              [15, 22],
              [30, 0],
              [45, 22],
              [60, 0],
            ],
          },
          right: {
            ...arms.rightUp,
            turn: [
              [0, -4],
              [15, 12],
              [30, -4],
              [45, 12],
              [60, -4],
            ],
            holds: place(handFlag(ink.lime), 70, -6, 46),
          },
          sway: [
            [0, -8],
            [15, 10],
            [30, -8],
            [45, 10],
            [60, -8],
          ],
        },
      ),
    ],
  };
};

/** The mascot pushes a scooter into its dock; the dock's lamp turns green. */
const mount = (): Animation => {
  // Arrives from 16 to the left at frame 20, stands until 42 and is back at the start by 52. The
  // green lamp and the hearts are timed to this arrival.
  const push: Motion = [
    [0, [-16, 0], "out"],
    [20, [0, 0]],
    [42, [0, 0], "soft"],
    [52, [-16, 0]],
  ];
  // Carries the push for the scooter and the mascot alike, so neither repeats it. It has to be
  // listed among the layers itself as well as being passed to `heldBy`.
  const pair = joint({ at: push });
  // Both colours share one position, so the green lamp exactly covers the red one.
  const lamp = (color: string) => circle(208, 172, 8, color);
  // The red lamp belongs to the post and stays throughout; the green one switches on at 20 and off
  // at 46 without a fade. The ground and the post are outside the joint and stand still. The
  // second heart starts 6 frames after the first, is smaller and drifts further right, but both
  // fade between 38 and 48, before their layers end at 50.
  return {
    width: 227,
    height: 272,
    rate: RATE,
    frames: 52,
    layers: [
      drawn(line("M12 262h203", ink.grey4, 8)),
      pair,
      ...heldBy(pair, [
        drawn(scooter(ink.lime), { at: [66, 122], scale: 144 }),
        ...puppet(
          { at: [72, 258], scale: 152 },
          {
            mood: "happy",
            legs: ["M40 84l-9 9-4-3", "M58 85l7 9h6"],
            left: arms.leftDown,
            right: {
              line: "M78 60q10 2 18-6",
              shoulder: [78, 60],
              turn: [
                [0, 4],
                [20, -4],
                [44, -4],
                [52, 4],
              ],
            },
            body: {
              turn: [
                [0, 5],
                [20, 0],
                [26, -4],
                [32, 0],
                [52, 5],
              ],
            },
            sway: [
              [0, -14],
              [20, 10],
              [30, 0],
              [52, -14],
            ],
          },
        ),
      ]),
      drawn(line("M208 258v-88", ink.grey9, 20) + lamp(ink.red)),
      drawn(lamp("#39FF88"), {
        opacity: [
          [0, 0, "jump"],
          [20, 100, "jump"],
          [46, 0],
        ],
      }),
      ...[0, 1].map((index) =>
        drawn(heart(), {
          anchor: [50, 50],
          from: 20 + index * 6,
          to: 50,
          at: [
            [20 + index * 6, [150 + index * 34, 130], "out"],
            [48, [136 + index * 62, 78 + index * 12]],
          ],
          scale: [
            [20 + index * 6, 0, "out"],
            [30 + index * 6, index ? 34 : 48],
          ],
          opacity: [
            [38, 100],
            [48, 0],
          ],
        }),
      ),
    ],
  };
};

/** The mascot rides past, a coin ahead of it. */
const mountPlus = (): Animation => {
  // Lifts the scooter and its rider by 7 at frames 15 and 45. The body is stretched at the same
  // frames and squashed at 0, 30 and 60, so the two have to keep the same beat.
  const ride = joint({
    at: [
      [0, [0, 0]],
      [15, [0, -7]],
      [30, [0, 0]],
      [45, [0, -7]],
      [60, [0, 0]],
    ],
  });
  // A streak crosses from x 150 to -20 in 22 frames at an even speed, against the direction of the
  // ride. It fades in over the first 6 frames and out over the last 8, so it never pops in or out.
  // The latest one starts at 36 and is gone at 58, within the scene.
  const wind = (y: number, from: number, length: number): Layer =>
    drawn(line(`M0 0h${length}`, ink.purpleSoft, 7), {
      from,
      to: from + 22,
      at: [
        [from, [150, y], "even"],
        [from + 22, [-20, y]],
      ],
      opacity: [
        [from, 0],
        [from + 6, 100],
        [from + 14, 100],
        [from + 22, 0],
      ],
    });
  // The coin seems to spin because only its width changes: from 98 down to 8 at frame 15, when it
  // is seen edge-on, and back to 98 at 30. After that it keeps its width while it sinks back to
  // its starting height. The sparkle swells twice, at 15 and 45, and is at nothing on the first
  // and last frame.
  return {
    width: 230,
    height: 400,
    rate: RATE,
    frames: 60,
    layers: [
      wind(196, 0, 34),
      wind(262, 12, 46),
      wind(216, 26, 40),
      wind(280, 36, 30),
      ride,
      ...heldBy(ride, [
        drawn(scooter(ink.lime), { at: [4, 166], scale: 222 }),
        ...puppet(
          { at: [90, 336], scale: 204, turn: 3 },
          {
            mood: "happy",
            wears: helmetOn(),
            left: {
              ...arms.leftUp,
              turn: [
                [0, 0],
                [15, 20],
                [30, 0],
                [45, 20],
                [60, 0],
              ],
            },
            right: { line: "M78 62q12 0 18-9", shoulder: [78, 62] },
            body: {
              scale: [
                [0, [102, 98]],
                [15, [99, 102]],
                [30, [102, 98]],
                [45, [99, 102]],
                [60, [102, 98]],
              ],
            },
          },
        ),
      ]),
      drawn(pointCoin, {
        anchor: [50, 50],
        at: [
          [0, [150, 72]],
          [30, [150, 56]],
          [60, [150, 72]],
        ],
        scale: [
          [0, [98, 98], "in"],
          [15, [8, 98], "out"],
          [30, [98, 98]],
          [60, [98, 98]],
        ],
      }),
      drawn(sparkle(), {
        anchor: [50, 50],
        at: [56, 66],
        scale: [
          [0, 0],
          [15, 50],
          [30, 0],
          [45, 36],
          [60, 0],
        ],
      }),
    ],
  };
};

/** The mascot shows a piece of the puzzle, and two stars swell and vanish twice. */
const puzzle = (): Animation => ({
  width: 169,
  height: 169,
  rate: RATE,
  frames: 60,
  layers: [
    drawn(mascot({ mood: "happy", arms: "wave", holds: puzzlePiece(ink.yellow) }), {
      anchor: [54, 50],
      at: [79, 90],
      scale: 150,
    }),
    drawn(sparkle(), {
      anchor: [50, 50],
      at: [24, 50],
      from: 8,
      scale: [
        [8, 0],
        [18, 22],
        [28, 0],
        [43, 40],
        [60, 0],
      ],
    }),
    drawn(sparkle(), {
      anchor: [50, 50],
      at: [150, 118],
      scale: [
        [0, 0],
        [10, 26],
        [20, 0],
        [35, 38],
        [52, 0],
      ],
    }),
  ],
});

/**
 * Each scene is built once, when the module loads, and the keys name the finished animations. In
 * the puzzle scene the mascot stands still and only the two sparkles move: the left one runs 8
 * frames behind the right, so their peaks fall at 18 and 43 against 10 and 35.
 */
export const characters: Record<string, Animation> = {
  CHARACTER_CHECKIN: checkIn(),
  CHARACTER_MOUNT: mount(),
  CHARACTER_MOUNT_PLUS: mountPlus(),
  CHARACTER_PUZZLE: puzzle(),
};
