/*
 * Draws still lifes as strings of SVG elements, 800 by 600, with later elements over earlier ones.
 * Most start from a shared table, while the books and the gift fill the ground themselves. Where a
 * drawing takes a `tone`, it is a hue from which its changing colours are derived; bread and
 * gimbap take none and look the same each time.
 */
import { color, dot, each, line, oval, rect, shape } from "./shapes";

const table = (fill = "#e8c9a0") => rect(0, 0, 800, 600, "#f6ead9") + rect(0, 330, 800, 270, fill);

export const things = {
  // The stems all start at 400, 500, and the paper drawn after them hides where they meet. Flowers
  // with an odd index stand 46 higher, at y 189 instead of 235, and each is 34 degrees of hue
  // further than the one before.
  bouquet: (tone: number) =>
    table() +
    each([300, 350, 400, 450, 500], (x) => line(`M400 500 L${x} 250`, "#5b9a57", 9)) +
    each(
      [290, 345, 400, 455, 510],
      (x, index) =>
        dot(x, 235 - (index % 2) * 46, 52, color(tone + index * 34, 68, 74)) +
        dot(x, 235 - (index % 2) * 46, 17, "#fff3c4"),
    ) +
    shape("M300 340 H500 L440 540 H360 Z", "#f7f1e6") +
    line("M345 440 H455", color(tone, 55, 55), 14),
  coffee: (tone: number) =>
    table() +
    oval(400, 470, 210, 44, "#fff") +
    shape("M270 270 h260 q0 190 -130 190 q-130 0 -130 -190 z", color(tone, 45, 70)) +
    line("M528 300 q80 10 40 80 q-20 25 -60 22", color(tone, 45, 70), 22) +
    oval(400, 272, 130, 30, "#6b4630") +
    line("M350 215 q18 -28 0 -60 M410 215 q18 -28 0 -60 M470 215 q18 -28 0 -60", "#fff", 9),
  bread: () =>
    table("#dfb98a") +
    rect(140, 440, 520, 46, "#9b6b43", 14) +
    each(
      [260, 400, 540],
      (x) =>
        oval(x, 395, 92, 62, "#d18f45") +
        line(`M${x - 34} 372 l22 38 M${x - 2} 362 l22 44 M${x + 32} 370 l16 30`, "#f5d6a2", 10),
    ),
  // The remainder keeps the food between red and yellow, at hues 8 to 41 for whole tones from 0
  // up: 100 gives 8 + 32 = 40. Whole turns do not repeat here, since 0 gives 8 and 360 gives 28.
  meal: (tone: number) =>
    table("#cf9d6b") +
    dot(330, 400, 140, "#fff") +
    dot(330, 400, 112, color(8 + (tone % 34), 72, 56)) +
    each(
      [
        [280, 370],
        [360, 380],
        [320, 440],
        [390, 430],
      ],
      ([x, y]) => dot(x, y, 22, "#fdf3d0") + dot(x, y, 9, "#f4b93c"),
    ) +
    dot(590, 360, 78, "#fff") +
    dot(590, 360, 58, "#fffdf5") +
    line("M520 520 L740 470 M530 545 L745 497", "#7a4f33", 10),
  books: (tone: number) =>
    rect(0, 0, 800, 600, "#f0e2cd") +
    each(
      [0, 1, 2],
      (shelf) =>
        rect(60, 180 + shelf * 180, 680, 18, "#9b6b43") +
        each([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13], (book) => {
          // Heights vary without chance, in four steps from 105 to 141. Book 3 on shelf 1 has 26 %
          // 4 = 2, so it is 129 high and starts at y 360 - 129 = 231. The tallest still leaves 21
          // free below the shelf above.
          const height = 105 + ((book * 7 + shelf * 5) % 4) * 12;
          return rect(
            80 + book * 46,
            180 + shelf * 180 - height,
            38,
            height,
            color(tone + book * 53 + shelf * 90, 42, 60),
            3,
          );
        }),
    ),
  gift: (tone: number) =>
    rect(0, 0, 800, 600, color(tone, 70, 84)) +
    rect(230, 260, 340, 260, color(tone, 65, 60), 14) +
    rect(205, 215, 390, 75, color(tone, 65, 52), 12) +
    rect(372, 215, 56, 305, "#fff3c4") +
    line("M400 212 C300 60 230 190 400 212 C570 190 500 60 400 212", "#fff3c4", 24),
  gimbap: () =>
    table("#cf9d6b") +
    oval(400, 440, 290, 96, "#fff") +
    oval(400, 432, 250, 74, "#eef1f3") +
    each(
      [230, 315, 400, 485, 570],
      (x, index) =>
        dot(x, 392 + (index % 2) * 26, 54, "#24382f") +
        dot(x, 392 + (index % 2) * 26, 45, "#fffdf5") +
        dot(x - 11, 384 + (index % 2) * 26, 13, "#f4b93c") +
        dot(x + 13, 386 + (index % 2) * 26, 12, "#e2723b") +
        dot(x + 1, 406 + (index % 2) * 26, 13, "#5b9a57"),
    ),
};
