import dayjs from "dayjs";

/** The last second of the roulette, in the phone's own time zone. */
export const rouletteEndedDate = dayjs("2024-12-31T23:59:59").format();
