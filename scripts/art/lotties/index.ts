/*
 * Gathers five sets of animations into one record; where sets share a name, the later spread wins.
 */
import { characters } from "./characters";
import { coins } from "./coins";
import { controls } from "./controls";
import { emotions } from "./emotions";
import type { Animation } from "./motion";
import { signs } from "./signs";

export const lotties: Record<string, Animation> = { ...characters, ...coins, ...controls, ...emotions, ...signs };
