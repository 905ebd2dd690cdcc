/*
 * Fits the `Seeder` type but does nothing, so the world stays as it is.
 */
import type { Seeder } from ".";

export const seedRewards: Seeder = () => {};
