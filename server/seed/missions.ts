import type { Seeder } from ".";

export const seedMissions: Seeder = () => {};
