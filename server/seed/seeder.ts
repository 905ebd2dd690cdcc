import type { World } from "../world";

/** "town" has something on every screen; in "quiet" the same people live, and nothing has happened yet. */
export type SeedName = "town" | "quiet";

/** Fills a fresh world with one area's first rows. */
export type Seeder = (world: World, seed: SeedName) => void;
