import { World } from "../world";
import { seedCommunity } from "./community";
import { seedContent } from "./content";
import { seedCustomers } from "./customers";
import { seedMissions } from "./missions";
import { seedPlaces } from "./places";
import { seedRewards } from "./rewards";
import type { Seeder, SeedName } from "./seeder";

/** Later areas find the earlier ones filled. */
const seeders: Seeder[] = [seedCustomers, seedContent, seedPlaces, seedRewards, seedMissions, seedCommunity];

/** A fresh world, as it stands at every start. */
export const createWorld = (seed: SeedName = "town"): World => {
  const world = new World();
  for (const fill of seeders) fill(world, seed);
  return world;
};
