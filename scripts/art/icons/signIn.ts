import { circle, type Pictures, place, providerMarks } from "../kit";
import { square } from "./draw";

const providers = {
  APPLE: { tile: "#242426", ink: "#FFFFFF" },
  GOOGLE: { tile: "#F3F4F5", ink: "#1B7FDC" },
  KAKAO: { tile: "#FEE500", ink: "#2E3338" },
  NAVER: { tile: "#03CF5D", ink: "#FFFFFF" },
};

/** On a sign-in button, whose ground is already the provider's colour, stands the bare mark. */
export const signIn: Pictures = Object.fromEntries(
  Object.entries(providers).flatMap(([name, look]) => {
    const mark = providerMarks[name as keyof typeof providers](look.ink);
    return [
      [`SOCIAL_${name}`, square(24, place(mark, 10, 10, 80))],
      [`SOCIAL_CIRCLE_${name}`, square(24, circle(50, 50, 50, look.tile) + place(mark, 24, 24, 52))],
    ];
  }),
);
