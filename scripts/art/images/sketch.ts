/*
 * Composes a simple picture around one given thing: a wide one gets a pale ground and the waving
 * mascot, a square or tall one shows the thing alone.
 */
import { type Art, box, greyed, ink, mascot, picture, place } from "../kit";

/** A first drawing: the mascot beside the thing that the picture is about. */
export const sketch = (width: number, height: number, thing: Art, inactive = false) => {
  // Used by the wide layout only. At 375 × 250 it is 150: the mascot spans x 37.5 to 187.5 and the
  // thing, 120 wide, starts at 210.
  const size = Math.min(height, width) * 0.6;
  const middle = width / 2;
  // A square counts as tall: 120 × 120 gives the thing 96, with 12 free on each side. Since the
  // width is then the shorter side, 80% of it also fits the height.
  const art =
    width > height
      ? box(0, 0, width, height, 0, ink.purpleMist) +
        place(mascot({ mood: "happy", arms: "wave" }), middle - size, (height - size) / 2, size) +
        place(thing, middle + size * 0.15, (height - size * 0.8) / 2, size * 0.8)
      : place(thing, width * 0.1, (height - width * 0.8) / 2, width * 0.8);
  // Greying works on the finished art, so the ground and mascot lose their colour along with the
  // thing.
  return picture(width, height, inactive ? greyed(art) : art);
};
