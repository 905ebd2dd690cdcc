import dayjs, { type ConfigType } from "dayjs";
import relativeTime from "dayjs/plugin/relativeTime";

import { formatDate, isMoment, koreanDay, now } from "./clock";

dayjs.extend(relativeTime);

/** How long ago a moment was, in words. What has just happened isn't told as still to come. */
export const getSomeTimeAgo = (date: ConfigType): string => {
  if (!isMoment(date)) return "";
  const time = now();
  return dayjs(time.isBefore(date) ? time : date)
    .locale("ko")
    .from(time);
};

/** How long ago a moment was while that says something, and its date when more than `recentDays` have gone by. */
export const getRecentTimeOrDate = (date: ConfigType, recentDays = 30): string =>
  Math.abs(dayjs(date).diff(now(), "day")) > recentDays ? formatDate(date) : getSomeTimeAgo(date);

/** The time until a moment. The hours go on past 24; after the moment everything is 0. */
export const calculateTimeLeft = (moment: ConfigType) => {
  const seconds = Math.max(0, Math.floor(dayjs(moment).diff(now()) / 1000));
  return {
    hours: Math.floor(seconds / 3600),
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  };
};

/** Full years since a birth date. */
export const calculateAge = (birth: ConfigType): number => {
  const today = dayjs(koreanDay());
  const born = dayjs(birth);
  const hadBirthday = today.month() > born.month() || (today.month() === born.month() && today.date() >= born.date());
  return today.year() - born.year() - (hadBirthday ? 0 : 1);
};
