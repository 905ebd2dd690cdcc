/** Milliseconds by which the service's clock is ahead of the phone's. */
let ahead = 0;

/** Each answer tells the service's time, by the second. */
export const noteServiceTime = (date: unknown): void => {
  const time = typeof date === "string" ? Date.parse(date) : NaN;
  if (!Number.isNaN(time)) ahead = time - Date.now();
};

/** Now by the service's clock, or a little earlier. */
export const serviceTime = (): number => Date.now() + ahead;

const KOREA_AHEAD = 9 * 60 * 60 * 1000;

/** Today in Korea, such as "2024-05-01": what "once a day" goes by. */
export const koreanDay = (): string => new Date(serviceTime() + KOREA_AHEAD).toISOString().slice(0, 10);
