/*
 * Builds the moving light behind two buttons, a hand that points, and the opening animation with
 * the berry. Both lights come from one disc larger than its canvas, which drifts, grows and turns.
 * These and the hand end on the values they began with, so they can loop; the opening runs once
 * through to a settled face. There a joint carries the drop and the squash, and the berry, leaves
 * and faces held by it only add their own movement.
 */
import { berry, ellipse, face, ink, leaves, line, shape, sparkle } from "../kit";
import { type Animation, drawn, heldBy, joint, lit, type Motion } from "./motion";

/**
 * Shared by the lights and the hand: 90 frames last about 3 seconds, 105 about 3.5.
 */
const RATE = 29.9700012207031;

/** A great disc of moving light that a button shows a part of. */
const light = (at: Motion, turn: Motion, scale: Motion) =>
  lit(
    1505,
    1504,
    ink.purple,
    [
      { x: 420, y: 430, r: 620, color: "#6A35D9" },
      { x: 1120, y: 480, r: 560, color: "#C04DF0" },
      { x: 1010, y: 1120, r: 600, color: "#5B3BE8" },
      { x: 380, y: 1090, r: 520, color: "#A66BFF" },
    ],
    { anchor: [752.5, 752], at, turn, scale },
  );

/**
 * The disc has to cover the canvas throughout. At frame 0 the farthest corner is about 684 from
 * its centre, within the radius of 752. Ending the turn at 360 instead of 0 keeps it going the
 * same way round when it repeats.
 */
const wideLight = (): Animation => ({
  width: 1340,
  height: 224,
  rate: RATE,
  frames: 90,
  layers: [
    light(
      [
        [0, [670, 89]],
        [54, [772, 156]],
        [90, [670, 89]],
      ],
      [
        [0, 0, "even"],
        [54, 240, "even"],
        [90, 360],
      ],
      [
        [0, 100],
        [54, 133.551],
        [90, 100],
      ],
    ),
  ],
});

/**
 * At frame 0 the disc reaches past the circle inscribed in the canvas, whose farthest point is
 * about 659 from the disc's centre, but not into the lower right corner.
 */
const roundLight = (): Animation => ({
  width: 1000,
  height: 1000,
  rate: RATE,
  frames: 105,
  layers: [
    light(
      [
        [0, [468, 344]],
        [60, [636, 456]],
        [105, [468, 344]],
      ],
      [
        [0, 0, "even"],
        [60, 240, "even"],
        [105, 360],
      ],
      [
        [0, [100, 100]],
        [60, [144, 145.594]],
        [105, [100, 100]],
      ],
    ),
  ],
});

/** A hand in a purple sleeve whose finger points up, 260 × 388. */
const hand =
  shape("M74 330h112v34q0 24-24 24h-64q-24 0-24-24z", ink.purple) +
  shape("M66 312q0-14 14-14h100q14 0 14 14v16q0 14-14 14h-100q-14 0-14-14z", ink.lime) +
  shape(
    "M104 30a24 24 0 0 1 48 0v112q6-10 20-10q18 0 22 16q6-5 16-5q22 2 22 26v42q0 44-24 72q-6 8-6 17h-116q0-12-8-20l-52-62q-12-16 0-28q14-12 30 2l48 40z",
    ink.white,
  ) +
  line(
    "M104 206v-176a24 24 0 0 1 48 0v112M152 176v-26q0-18 20-18q22 0 22 20v30M194 182v-22q0-17 16-17q22 2 22 26v42q0 44-24 72q-6 8-6 15M86 298q0-12-8-20l-52-62q-12-16 0-28q14-12 30 2l48 40",
    ink.black,
    11,
  );

/**
 * The hand is 388 high and anchored at its middle, so at 266 its lower end meets the canvas's
 * bottom edge at 460. The ellipse lies behind it and is widest at frame 10, when the fingertip is
 * at its highest.
 */
const pointingHand = (): Animation => ({
  width: 260,
  height: 460,
  rate: RATE,
  frames: 20,
  layers: [
    drawn(ellipse(63, 16.5, 63, 16.5, ink.purpleSoft), {
      anchor: [63, 16.5],
      at: [130, 18],
      scale: [
        [0, 0],
        [10, 100],
        [20, 0],
      ],
      opacity: 70,
    }),
    drawn(hand, {
      anchor: [130, 194],
      at: [
        [0, [130, 266]],
        [10, [130, 195]],
        [20, [130, 266]],
      ],
    }),
  ],
});

/** The service's logo: the berry drops in, its leaves unfold, and it smiles. */
const splash = (): Animation => {
  // Anchored near the berry's bottom, so the squash after the landing at frame 14 presses it
  // against the ground instead of shrinking it towards its middle. The shadow's beats at 14, 24
  // and 34 match the landing, the bounce and the second landing.
  const head = joint({
    anchor: [50, 88],
    at: [
      [0, [45, -30], "in"],
      [14, [45, 80], "out"],
      [24, [45, 60], "in"],
      [34, [45, 80]],
      [72, [45, 80]],
    ],
    scale: [
      [0, [84, 94]],
      [13, [83, 95]],
      [17, [100, 76], "out"],
      [25, [84, 91]],
      [34, [93, 83]],
      [42, [87, 87]],
      [72, [87, 87]],
    ],
  });
  // The joint has to be in this list, because held layers refer to it by its position here. The
  // leaves come before the berry and so lie behind it. The smile and the happy face both jump at
  // frame 46, so one replaces the other without a gap or an overlap.
  return {
    width: 90,
    height: 90,
    // Quick, since every start waits for its end.
    rate: 140,
    frames: 84,
    layers: [
      drawn(ellipse(45, 82, 26, 4, ink.purpleDeep), {
        anchor: [45, 82],
        at: [45, 82],
        scale: [
          [0, 0, "in"],
          [14, 100, "out"],
          [24, 70, "in"],
          [34, 100],
        ],
        opacity: 60,
      }),
      head,
      ...heldBy(head, [
        drawn(leaves, {
          anchor: [50, 24],
          at: [50, 24],
          scale: [
            [30, 0, "out"],
            [42, 118],
            [50, 100],
          ],
          turn: [
            [30, -40],
            [44, 14],
            [54, -5],
            [62, 0],
          ],
        }),
        drawn(berry(ink.white, ink.purplePale)),
        drawn(face("smile"), {
          opacity: [
            [0, 100, "jump"],
            [46, 0],
          ],
        }),
        drawn(face("happy"), {
          anchor: [50, 56],
          at: [50, 56],
          opacity: [
            [0, 0, "jump"],
            [46, 100],
          ],
          scale: [
            [46, 86, "out"],
            [54, 106],
            [62, 100],
          ],
        }),
      ]),
      drawn(sparkle(ink.yellow), {
        anchor: [50, 50],
        at: [80, 22],
        from: 48,
        scale: [
          [48, 0, "out"],
          [58, 22],
          [76, 0],
        ],
      }),
      drawn(sparkle(ink.lime), {
        anchor: [50, 50],
        at: [9, 36],
        from: 54,
        scale: [
          [54, 0, "out"],
          [64, 16],
          [80, 0],
        ],
      }),
    ],
  };
};

export const controls: Record<string, Animation> = {
  CHECKINABLE_BUTTON_BACKGROUND: wideLight(),
  CHECKINABLE_CIRCLE_BUTTON_BACKGROUND: roundLight(),
  POINTING_HAND: pointingHand(),
  SPLASH: splash(),
};
