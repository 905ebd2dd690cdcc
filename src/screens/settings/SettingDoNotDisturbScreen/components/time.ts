/** Four digits, hour and minute, as the service keeps a time of day. */
export type HHmm = string;

const twoDigits = (value: number) => String(value).padStart(2, "0");

export const toHHmm = (hour: number, minute: number): HHmm => twoDigits(hour) + twoDigits(minute);

export const readTime = (time: HHmm) => ({ hour: Number(time.slice(0, 2)), minute: Number(time.slice(2)) });

export const MERIDIEMS = ["오전", "오후"];
/** Of each half of the day, from its first on. */
export const HALF_DAY_HOURS = Array.from({ length: 12 }, (_, hour) => twoDigits(hour || 12));
export const HOURS = Array.from({ length: 24 }, (_, hour) => twoDigits(hour));
export const MINUTES = Array.from({ length: 60 }, (_, minute) => twoDigits(minute));

/** "2230" reads "오후 10:30". */
export const formatTime = (time: HHmm): string => {
  const { hour, minute } = readTime(time);
  return `${MERIDIEMS[Math.floor(hour / 12)]} ${HALF_DAY_HOURS[hour % 12]}:${MINUTES[minute]}`;
};
