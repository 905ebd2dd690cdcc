import { seeders } from "../seed";
import { Community } from "./community";
import { Content } from "./content";
import { Customers } from "./customers";
import { Media } from "./media";
import { Missions } from "./missions";
import { Places } from "./places";
import { Rewards } from "./rewards";

/**
 * Everything the service remembers, in memory. Each field is one area with a module of its own, which
 * also holds the area's changes. A change that reaches several areas, such as `earnPoints`, is a function
 * that takes the whole world.
 */
export class World {
  readonly media = new Media();
  readonly customers = new Customers();
  readonly content = new Content();
  readonly places = new Places();
  readonly missions = new Missions();
  readonly rewards = new Rewards();
  readonly community = new Community();

  private lastId = 10_000;
  /** An id for anything new; those below 10,000 are the seed's. */
  newId(): number {
    return ++this.lastId;
  }
}

/** "town" has something on every screen; in "quiet" the same people live, and nothing has happened yet. */
export type SeedName = "town" | "quiet";

/** A fresh world, as it stands at every start. */
export const createWorld = (seed: SeedName = "town"): World => {
  const world = new World();
  for (const fill of seeders) fill(world, seed);
  return world;
};
