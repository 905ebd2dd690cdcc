import type { MediaRow } from "@/api/media";

import type { Picture } from "../../scripts/art/kit";
import type { Frame } from "../../scripts/art/render";
import type { World } from "../world";

/** Each picture is rendered once, however often the world begins anew. */
const rendered = new WeakMap<Picture, Promise<Uint8Array<ArrayBuffer>>>();

const render = async (design: Picture, frame?: Frame): Promise<Uint8Array<ArrayBuffer>> => {
  const { toPng } = await import("../../scripts/art/render");
  return new Uint8Array(await toPng(design, 2, frame));
};

/**
 * A picture of the app's drawing kit, for banners and whatever else holds words. It is served as a PNG,
 * since a drawing inside a page can't use the app's font. With a frame only that part of it is.
 */
export const designed = (world: World, design: Picture, frame?: Frame): MediaRow =>
  world.media.add({
    type: "image/png",
    content: () => {
      const known = rendered.get(design) ?? render(design, frame);
      rendered.set(design, known);
      return known;
    },
  });
