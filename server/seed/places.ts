import type { Seeder } from ".";

export const seedPlaces: Seeder = () => {};
