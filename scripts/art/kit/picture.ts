import type { Art } from "./svg";

/** A finished picture: its natural size in points and what it shows, in points from the top left. */
export interface Picture {
  width: number;
  height: number;
  art: Art;
}

/** The pictures of one family by catalogue key. */
export type Pictures = Record<string, Picture>;

export const picture = (width: number, height: number, ...art: Art[]): Picture => ({
  width,
  height,
  art: art.join(""),
});
