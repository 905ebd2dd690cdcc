/** The last second of the roulette. */
export const rouletteEndedDate = "2024-12-31T23:59:59+09:00";
