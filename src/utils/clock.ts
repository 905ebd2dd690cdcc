import dayjs, { type ConfigType, type Dayjs } from "dayjs";
import "dayjs/locale/ko";
import utc from "dayjs/plugin/utc";

dayjs.extend(utc);

/** How far the service's clock is ahead of the phone's, in milliseconds. */
let ahead = 0;

/**
 * Sets the clock by the `Date` of an answer, the whole second in which it was written. That was after the call was sent
 * and before now: only what can't be true is put right, so that a slow answer moves no countdown.
 */
export const setClock = (date: unknown, sentAt: number) => {
  const writtenAt = typeof date === "string" ? Date.parse(date) : NaN;
  if (Number.isNaN(writtenAt)) return;
  ahead = Math.min(writtenAt + 1000 - sentAt, Math.max(writtenAt - Date.now(), ahead));
};

/**
 * The service's time. Whatever is held against a time of the service, or goes by the day, asks here: a phone may run
 * ahead or behind. What only measures how long something takes may ask `Date`.
 */
export const now = (): Dayjs => dayjs(Date.now() + ahead);

/** The library takes a moment that isn't there for now. */
export const isMoment = (date: ConfigType): boolean => !!date && dayjs(date).isValid();

/** A moment as Korea's clocks and calendars show it, wherever the phone is; one that isn't there has no text. */
export const formatDate = (date: ConfigType, pattern = "YYYY.MM.DD"): string =>
  isMoment(date) ? dayjs.utc(dayjs(date).valueOf()).add(9, "hour").locale("ko").format(pattern) : "";

/** The day in Korea, such as "2024-05-01": days compare as texts. */
export const koreanDay = (moment: ConfigType = now()): string => formatDate(moment, "YYYY-MM-DD");

export const startOfDay = (moment?: ConfigType): Dayjs => dayjs(`${koreanDay(moment)}T00:00:00+09:00`);
/** The last second of the day. */
export const endOfDay = (moment?: ConfigType): Dayjs => dayjs(`${koreanDay(moment)}T23:59:59+09:00`);
