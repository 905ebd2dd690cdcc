import { type Art, box, coin, ink, picture, place, puzzlePiece } from "../../../scripts/art/kit";

/** Shown in a circle. */
const disc = (ground: string, thing: Art) => picture(60, 60, box(0, 0, 60, 60, 0, ground), place(thing, 9, 9, 42));

/** What stands beside the changes of a balance that come from no place. */
export const pointPictures = {
  coin: disc(ink.yellowPale, coin()),
  puzzle: disc(ink.purplePale, puzzlePiece()),
};
