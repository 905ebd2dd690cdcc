import type { MediaRow } from "@/api/media";

import type { World } from "../world";

const scenes = {
  person: (hue: number) =>
    `<rect width="600" height="600" fill="hsl(${hue} 60% 82%)"/><circle cx="300" cy="240" r="110" fill="#fff"/>` +
    `<ellipse cx="300" cy="560" rx="220" ry="190" fill="#fff"/>`,
};

export type Scene = keyof typeof scenes;

/** A drawn picture for the seed; `variant` changes its colours. */
export const picture = (world: World, scene: Scene, variant = 0): MediaRow =>
  world.media.add({
    type: "image/svg+xml",
    content: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 600">${scenes[scene]((variant * 47) % 360)}</svg>`,
  });
