/*
 * Exports a community seeder that adds nothing to the world.
 */
import type { Seeder } from ".";

export const seedCommunity: Seeder = () => {};
