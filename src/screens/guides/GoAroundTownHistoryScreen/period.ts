/*
 * Writes a walk's first and last day as one text, with two-digit years.
 */
import { formatDate } from "@/utils";
const dayOf = (date?: string) => formatDate(date, "YY년 MM월 DD일");

type Period = { missionFromDate?: string; missionToDate?: string };

export const periodOf = ({ missionFromDate, missionToDate }: Period) =>
  `${dayOf(missionFromDate)} ~ ${dayOf(missionToDate)}`;
