/*
 * Builds a set of small animations, each as a size, a frame rate, a length in frames and a list of
 * layers. The layers come from drawn or writing, and their keys pair a frame with a value and
 * sometimes an easing. Repeated pieces are made from an index, which shifts their start so that
 * they move in turns. The strip of a walk shares its stops, dots and lights between two animations
 * and a still picture. All of them are built once, when the module is loaded.
 */
import { type Art, box, circle, ink, line, place, ring, sparkle, star } from "../kit";
import { type Animation, drawn, type Layer, type Motion, writing } from "./motion";

/**
 * A number from 0 up to but not including 1 that looks random but is the same for the same index
 * and salt, so a new run draws the same confetti. Each property takes its own salt so that they
 * vary apart from each other.
 */
const scattered = (index: number, salt: number) => {
  const value = Math.sin(index * 127.1 + salt * 311.7) * 43758.5453;
  return value - Math.floor(value);
};

/** A purple disc pops up, the check is written into it, and joy sprays from it. */
const check = (): Animation => ({
  width: 200,
  height: 200,
  rate: 60,
  frames: 72,
  layers: [
    drawn(ring(0, 0, 60, ink.purpleSoft, 8), {
      at: [100, 100],
      from: 12,
      to: 40,
      scale: [
        [12, 90, "out"],
        [40, 155],
      ],
      opacity: [
        [12, 90],
        [40, 0],
      ],
    }),
    ...Array.from({ length: 8 }, (_, index): Layer => {
      // Eight directions, 45 degrees apart.
      const angle = ((index * 45 + 22) * Math.PI) / 180;
      const at = (radius: number) => [100 + radius * Math.cos(angle), 100 + radius * Math.sin(angle)];
      // Odd pieces start four frames after the even ones. The last end at frame 54, well within
      // the 72.
      const from = 16 + (index % 2) * 4;
      return drawn(circle(0, 0, index % 2 ? 5 : 7, [ink.lime, ink.yellow, ink.red, ink.purpleSoft][index % 4]), {
        from,
        to: from + 34,
        at: [
          [from, at(58), "out"],
          [from + 34, at(90)],
        ],
        scale: [
          [from, 40, "out"],
          [from + 10, 100, "in"],
          [from + 34, 0],
        ],
      });
    }),
    drawn(circle(0, 0, 62, ink.purple), {
      at: [100, 100],
      scale: [
        [0, 0, "out"],
        [16, 112],
        [24, 95],
        [32, 100],
      ],
    }),
    writing(
      line("M71 102l20 20l39-42", ink.white, 15),
      [
        [14, 0, "out"],
        [36, 100],
      ],
      { from: 14 },
    ),
  ],
});

/** Paper rains from two bursts at the lower corners, within a second. */
const confetti = (): Animation => {
  // Neighbouring pieces differ in colour, and as the count of colours is even, each side keeps to
  // three of them: the left to purple, yellow and blue.
  const colors = [ink.purple, ink.lime, ink.yellow, ink.red, ink.blue, ink.purpleSoft];
  const pieces = Array.from({ length: 60 }, (_, index): Layer => {
    const side = index % 2 ? 1 : -1;
    const color = colors[index % colors.length];
    const size = 7 + scattered(index, 1) * 8;
    const art =
      index % 3 === 0 ? circle(0, 0, size / 2, color) : box(-size / 2, -size * 0.8, size, size * 1.6, 2, color);
    // The bursts start at -13 and 387, just beyond the edges of the 375 wide page, and each piece
    // flies inwards by 60 to 390.
    const start = 187 + side * 200;
    const reach = start - side * (60 + scattered(index, 2) * 330);
    const top = 60 + scattered(index, 3) * 520;
    // Starts lie between frames 0 and 6 and peaks 22 to 30 frames later, so each piece is past its
    // peak by frame 36 and has time to fall.
    const from = Math.round(scattered(index, 4) * 6);
    const peak = from + 22 + Math.round(scattered(index, 5) * 8);
    // Squeezing the height to 15 percent and back every 14 frames looks like paper that turns over
    // in the air.
    const flat: Motion = Array.from(
      { length: 5 },
      (_, turn) => [from + turn * 14, turn % 2 ? [100, 15] : [100, 100]] as [number, number[]],
    );
    return drawn(art, {
      from,
      at: {
        x: [
          [from, start, "out"],
          [60, reach],
        ],
        y: [
          [from, 720, "out"],
          [peak, top, "in"],
          [66, top + 190 + scattered(index, 6) * 160],
        ],
      },
      turn: [
        [from, scattered(index, 7) * 180, "even"],
        [60, scattered(index, 8) * 900 - 300],
      ],
      scale: flat,
      opacity: [
        [48, 100],
        [60, 0],
      ],
    });
  });
  return { width: 375, height: 812, rate: 60, frames: 60, layers: pieces };
};

// The way of a walk: from where I am to the kickboard and on to the station, each beside its row.

const stop = (y: number, color: string): Art => circle(12, y, 7, color) + circle(12, y, 3, ink.white);
/**
 * The three dots between a stop and the next, which is 37 further down: from 8 they stand at 22,
 * 27.5 and 33, clear of the stops' discs.
 */
const between = (from: number): number[] => [0, 1, 2].map((index) => from + 14 + index * 5.5);
const firstHalf = between(8);
const secondHalf = between(45);
const dots = (places: number[], color: string) => places.map((y) => circle(12, y, 1.6, color)).join("");

/**
 * A disc that swells from a stop and fades within 26 frames. Both callers start it at 20, so it
 * ends at 46 of the strip's 48 frames.
 */
const answer = (y: number, color: string, from = 0): Layer =>
  drawn(circle(0, 0, 7, color), {
    at: [12, y],
    from,
    scale: [
      [from, 90, "out"],
      [from + 26, 112],
    ],
    opacity: [
      [from, 60],
      [from + 26, 0],
    ],
  });

/**
 * One dot lights up and goes out in 18 frames. Callers start the three dots at 2, 8 and 14, so the
 * next begins before the last is out; the third is brightest at 21, just as the stop answers.
 */
const light = (y: number, from: number): Layer =>
  drawn(circle(0, 0, 1.6, ink.purple), {
    at: [12, y],
    from,
    to: from + 18,
    scale: [
      [from, 100],
      [from + 7, 175],
      [from + 18, 100],
    ],
    opacity: [
      [from, 0],
      [from + 7, 100],
      [from + 18, 0],
    ],
  });

/** The strip as it stands still, before a kickboard is taken. */
export const restingWay: Art =
  dots([...firstHalf, ...secondHalf], ink.grey5) + stop(8, ink.grey6) + stop(45, ink.grey6) + stop(82, ink.grey6);

/**
 * Both animations of the strip share this frame, so they can replace each other in place. At 30
 * frames a second, 48 last 1.6 seconds.
 */
const way = (layers: Layer[]): Animation => ({ width: 24, height: 90, rate: 30, frames: 48, layers });

/** Reserved: light runs from me to the kickboard. */
const reserved = (): Animation =>
  way([
    drawn(dots(firstHalf, ink.purplePale) + dots(secondHalf, ink.grey5)),
    ...firstHalf.map((y, index) => light(y, 2 + index * 6)),
    answer(45, ink.purple, 20),
    drawn(stop(8, ink.purple) + stop(45, ink.purple) + stop(82, ink.grey6)),
  ]);

/** Under way: light runs from the kickboard to the station. */
const ongoing = (): Animation =>
  way([
    drawn(dots(firstHalf, ink.purple) + dots(secondHalf, ink.purplePale)),
    ...secondHalf.map((y, index) => light(y, 2 + index * 6)),
    answer(82, ink.leafSoft, 20),
    drawn(stop(8, ink.purple) + stop(45, ink.purple) + stop(82, ink.leafSoft)),
  ]);

/** Two arrowheads that fall one after the other. */
const scrollDown = (): Animation => {
  // Each arrowhead falls by 18 in 42 frames and is invisible at both ends. The second starts at 8
  // and is gone at 50, before the animation ends at 54.
  const arrow = (y: number, from: number) =>
    drawn(line("M-15 0l15 13l15-13", ink.purple, 6), {
      at: [
        [from, [40, y - 9]],
        [from + 20, [40, y]],
        [from + 42, [40, y + 9]],
      ],
      opacity: [
        [from, 0],
        [from + 16, 100],
        [from + 28, 100],
        [from + 42, 0],
      ],
    });
  return { width: 80, height: 80, rate: 30, frames: 54, layers: [arrow(26, 0), arrow(48, 8)] };
};

/** Stars that twinkle in turns. */
const shiningStar = (): Animation => {
  // Grows from nothing, turns by 60 degrees and shrinks again within 26 frames. A start later than
  // 34 would be cut off by the 60 frames; the last one starts at 33.
  const twinkle = (x: number, y: number, size: number, from: number, color: string) =>
    drawn(sparkle(color), {
      anchor: [50, 50],
      at: [x, y],
      scale: [
        [from, 0, "out"],
        [from + 12, size, "in"],
        [from + 26, 0],
      ],
      turn: [
        [from, -30],
        [from + 26, 30],
      ],
    });
  // The large star ends with the scale and turn that it began with, so a repeat joins without a
  // jump.
  return {
    width: 120,
    height: 120,
    rate: 30,
    frames: 60,
    layers: [
      drawn(place(star(), 0, 0, 100), {
        anchor: [50, 50],
        at: [60, 60],
        scale: [
          [0, 46],
          [15, 54],
          [30, 46],
          [45, 54],
          [60, 46],
        ],
        turn: [
          [0, -8],
          [15, 8],
          [30, -8],
          [45, 8],
          [60, -8],
        ],
      }),
      twinkle(22, 32, 34, 0, ink.yellowSoft),
      twinkle(98, 26, 40, 12, ink.yellow),
      twinkle(100, 92, 30, 24, ink.white),
      twinkle(24, 94, 38, 33, ink.yellow),
    ],
  };
};

/** Three dots that wait in turns; they stand on a dark page. */
const threeDots = (): Animation => ({
  width: 60,
  height: 60,
  rate: 30,
  frames: 36,
  layers: [0, 1, 2].map((index) => {
    // Each dot starts 6 frames after its neighbour and hops for 18. The last lands at 30, which
    // leaves 6 frames of rest before a repeat.
    const from = index * 6;
    return drawn(circle(0, 0, 6, ink.white), {
      at: [
        [from, [12 + index * 18, 34]],
        [from + 8, [12 + index * 18, 22]],
        [from + 18, [12 + index * 18, 34]],
      ],
      opacity: [
        [from, 55],
        [from + 8, 100],
        [from + 18, 55],
      ],
    });
  }),
});

/** Four dots that bounce, for a page that is being prepared. */
const refreshLoading = (): Animation => ({
  width: 1920,
  height: 1080,
  rate: 60,
  frames: 60,
  version: "5.7.11",
  layers: [782, 902, 1022, 1142].map((x, index) => {
    // The starts are set by hand, so a fifth dot needs one too. The last dot's 30 frames end at 55
    // of 60.
    const from = [0, 9, 17, 25][index];
    return drawn(circle(0, 0, 60, ink.purple), {
      at: [
        [from, [x, 540]],
        [from + 14, [x, 500]],
        [from + 30, [x, 540]],
      ],
      scale: [
        [from, 50],
        [from + 14, 75],
        [from + 30, 50],
      ],
      opacity: [
        [from, 25],
        [from + 14, 100],
        [from + 30, 25],
      ],
    });
  }),
});

/**
 * The values are finished animations, not functions, and each key has to stay unique.
 */
export const signs: Record<string, Animation> = {
  CHECK: check(),
  CONFETTI: confetti(),
  DOCK_ON_PLUS_STATUS_ONGOING: ongoing(),
  DOCK_ON_PLUS_STATUS_RESERVED: reserved(),
  REFRESH_LOADING: refreshLoading(),
  SCROLL_DOWN: scrollDown(),
  SHINING_STAR: shiningStar(),
  THREE_DOT_LOADING: threeDots(),
};
