import type { Seeder } from ".";

export const seedContent: Seeder = () => {};
