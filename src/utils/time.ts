import dayjs, { type ConfigType } from "dayjs";
import "dayjs/locale/ko";
import relativeTime from "dayjs/plugin/relativeTime";

dayjs.extend(relativeTime);

/** The library takes a moment that isn't there for now. */
const isMoment = (date: ConfigType): boolean => !!date && dayjs(date).isValid();

/** A moment as text; one that isn't there has none. */
export const formatDate = (date: ConfigType, pattern = "YYYY.MM.DD"): string =>
  isMoment(date) ? dayjs(date).format(pattern) : "";

/** How long ago a moment was, in words. */
export const getSomeTimeAgo = (date: ConfigType): string => (isMoment(date) ? dayjs(date).locale("ko").fromNow() : "");

/** How long ago a moment was while that says something, and its date when more than `recentDays` have gone by. */
export const getRecentTimeOrDate = (date: ConfigType, recentDays = 30): string =>
  Math.abs(dayjs(date).diff(dayjs(), "day")) > recentDays ? formatDate(date) : getSomeTimeAgo(date);

/** The time until a moment. The hours go on past 24; after the moment everything is 0. */
export const calculateTimeLeft = (moment: ConfigType) => {
  const seconds = Math.max(0, Math.floor(dayjs(moment).diff(dayjs()) / 1000));
  return {
    hours: Math.floor(seconds / 3600),
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
};

/** Full years since a birth date. */
export const calculateAge = (birth: ConfigType): number => {
  const today = dayjs();
  const born = dayjs(birth);
  const hadBirthday = today.month() > born.month() || (today.month() === born.month() && today.date() >= born.date());
  return today.year() - born.year() - (hadBirthday ? 0 : 1);
};
