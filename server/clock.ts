/** Tests start the service at an hour of their own. */
const aheadAtStart = Number(process.env.CLOCK_AHEAD ?? 0);
/** How far the service's clock is ahead: tests move it, too. */
let ahead = aheadAtStart;

/** The service's time. Everything that the service dates or lets run out asks here, never `Date` itself. */
export const now = () => new Date(Date.now() + ahead);

export const moveClock = (milliseconds: number) => (ahead += milliseconds);
export const resetClock = () => (ahead = aheadAtStart);

/** Does late what was due at a moment, as if it were then. */
export const asOf = (moment: Date, deed: () => void) => {
  const known = ahead;
  ahead = moment.getTime() - Date.now();
  try {
    deed();
  } finally {
    ahead = known;
  }
};

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A moment before now, for what the seed has already seen happen. */
export const ago = (milliseconds: number) => new Date(now().getTime() - milliseconds);

/** The last second of the day in Korea, so many days after a moment: what is good "until the 3rd" is good all through it. */
export const endOfDayIn = (days: number, moment = now()) =>
  new Date(`${koreanDay(new Date(moment.getTime() + days * DAY))}T23:59:59+09:00`).toISOString();

/** Whether a time has come. Null never does. */
export const isPast = (time: string | null) => time !== null && new Date(time) <= now();

/** When so many seconds had passed since a time, if they have. Null never passes. */
export const passedAt = (time: string, seconds: number | null): Date | undefined => {
  const moment = seconds === null ? undefined : new Date(new Date(time).getTime() + seconds * 1000);
  return moment && moment <= now() ? moment : undefined;
};

/** The calendar day in Korea, such as "2024-05-01": what "once a day" goes by. */
export const koreanDay = (moment: Date | string = now()) =>
  new Date(new Date(moment).getTime() + 9 * HOUR).toISOString().slice(0, 10);

/** The order of everything that is dated. */
export const newestFirst = (one: { createdAt: string }, other: { createdAt: string }) =>
  other.createdAt.localeCompare(one.createdAt);

export const startOfToday = () => new Date(`${koreanDay()}T00:00:00+09:00`);
