import type { SeedName, World } from "../world";
import { seedCommunity } from "./community";
import { seedContent } from "./content";
import { seedCustomers } from "./customers";
import { seedMissions } from "./missions";
import { seedPlaces } from "./places";
import { seedRewards } from "./rewards";

/** Fills a fresh world with one area's first rows. Later areas find the earlier ones filled. */
export type Seeder = (world: World, seed: SeedName) => void;

export const seeders: Seeder[] = [seedCustomers, seedContent, seedPlaces, seedRewards, seedMissions, seedCommunity];
