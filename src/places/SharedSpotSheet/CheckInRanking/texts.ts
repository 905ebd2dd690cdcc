import type { Dayjs } from "dayjs";

import { daysUntil } from "@/models";
import { formatDate } from "@/utils";

/** The hour as of which the ranking holds. */
export const issueTimeText = (issuedAt: Dayjs): string => {
  const hour = Number(formatDate(issuedAt, "H"));
  const half = hour < 12 ? "오전" : "오후";
  return `${formatDate(issuedAt, "M월 D일")} ${half} ${hour > 12 ? hour - 12 : hour}시 기준`;
};

type Remaining = { hours: string; minutues: string };

/** When the first of the ranking becomes the owner: within a day the time left, else the day. */
export const ownerChangeText = (resetAt: Dayjs, { hours, minutues }: Remaining): string => {
  if (daysUntil(resetAt) < 1) return `${hours}시간 ${minutues}분 뒤에 체크인 랭킹 1위가 주인이 돼요!`;
  return `${formatDate(resetAt.add(1, "day"), "M월 D일")}에 체크인 랭킹 1위가 주인이 돼요!`;
};
