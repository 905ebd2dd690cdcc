import type { MediaRow } from "@/api/media";

import type { World } from "../../world";
import { places } from "./places";
import { portraits } from "./portraits";
import { things } from "./things";

/**
 * The town's photographs, drawn: each 800 by 600. `tone` turns a scene's main colour, so that no two shops look the
 * same.
 */
const scenes = { ...places, ...portraits, ...things };

export type Scene = keyof typeof scenes;

/** `variant`, any whole number, gives the same scene other colours. */
export const drawScene = (scene: Scene, variant = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">` +
  `${scenes[scene](variant * 47, variant)}</svg>`;

/** A picture for the seed. */
export const picture = (world: World, scene: Scene, variant?: number): MediaRow =>
  world.media.add({ type: "image/svg+xml", content: drawScene(scene, variant) });
