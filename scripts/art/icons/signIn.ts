import { type Art, circle, type Pictures, words } from "../kit";
import { square } from "./draw";

// Neutral letters in the providers' colours; their own logos are not ours to copy.

const providers = {
  APPLE: { letter: "A", tile: "#242426", ink: "#FFFFFF" },
  GOOGLE: { letter: "G", tile: "#F3F4F5", ink: "#1B7FDC" },
  KAKAO: { letter: "K", tile: "#FEE500", ink: "#2E3338" },
  NAVER: { letter: "N", tile: "#03CF5D", ink: "#FFFFFF" },
};

const letter = (text: string, color: string, size: number): Art => words(50, 50, size, text, { color });

/** On a sign-in button, whose ground is already the provider's colour, stands the bare letter. */
export const signIn: Pictures = Object.fromEntries(
  Object.entries(providers).flatMap(([name, look]) => [
    [`SOCIAL_${name}`, square(24, letter(look.letter, look.ink, 84))],
    [`SOCIAL_CIRCLE_${name}`, square(24, circle(50, 50, 50, look.tile) + letter(look.letter, look.ink, 58))],
  ]),
);
